using System.Numerics;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Hub;

/// <summary>A part of the page: its middle, in fractions of the picture from the top left, and how many times larger it is shown.</summary>
public readonly record struct Shot(float X, float Y, float Zoom);

/// <summary>What to show in an upright page and in a wide one, where the baby has more room.</summary>
public sealed record View(Shot Upright, Shot Wide);

/// <summary>
/// Shows the whole room or a part of it larger. Baby and painted room grow together, as in a photograph, so that its feet stay on
/// the painted floor.
/// </summary>
public sealed class CameraWork : Component
{
    const float Speed = 4.5f;

    readonly Place room = new();
    View view;
    Shot? shown;
    bool wasWide;
    Camera camera = null!;

    /// <param name="painting">The painted room: an object that fills a canvas behind the camera's picture.</param>
    /// <param name="view">What it shows first.</param>
    public CameraWork(SceneObject painting, View view)
    {
        this.view = view;
        painting.Components.Add(room);
    }

    public void Frame(View next) => view = next;

    protected override void Wake()
    {
        camera = Get<Camera>();
        Update();
    }

    protected override void Update()
    {
        var isWide = Run.Screen.IsWide;
        var goal = isWide ? view.Wide : view.Upright;
        if (shown == goal && wasWide == isWide) return;
        var part = wasWide == isWide ? Math.Min(1, Speed * Time.Delta) : 1;
        var from = shown ?? goal;
        shown = new(Near(from.X, goal.X, part), Near(from.Y, goal.Y, part), Near(from.Zoom, goal.Zoom, part));
        wasWide = isWide;
        Show(shown.Value);
    }

    static float Near(float from, float to, float part) => MathF.Abs(to - from) < 1e-4f ? to : from + (to - from) * part;

    void Show(Shot shot)
    {
        var zoom = shot.Zoom;
        var corner = new Vector2(0.5f - shot.X * zoom, 0.5f - shot.Y * zoom); // top left of the enlarged page
        corner = Vector2.Clamp(corner, new(1 - zoom), default);
        camera.Viewport = new(corner.X, 1 - corner.Y - zoom, zoom, zoom);
        (room.Min, room.Max) = (corner, corner + new Vector2(zoom));
    }
}
