using System.Numerics;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Hub;

/// <summary>A part of the page: its middle, in fractions of the picture from the top left, and how many times larger it is shown.</summary>
public readonly record struct Shot(float X, float Y, float Zoom);

/// <summary>
/// Shows the whole room or a part of it larger. Baby and painted room grow together, as in a photograph, so that its feet stay on
/// the painted floor.
/// </summary>
public sealed class CameraWork : Component
{
    const float Speed = 4.5f;

    public static readonly Shot Room = new(0.5f, 0.5f, 1), Body = new(0.5f, 0.58f, 1.08f), Face = new(0.5f, 0.52f, 1.24f);

    Shot goal = Room, shown = Room;
    [NotCopied] Camera camera = null!;

    /// <summary>The painted room: an object that fills a canvas behind the camera's picture.</summary>
    public required SceneObject Picture { get; init; }

    public void Frame(Shot shot) => goal = shot;

    protected override void Wake() => camera = Get<Camera>();

    protected override void Update()
    {
        if (shown == goal) return;
        var part = Math.Min(1, Speed * Time.Delta);
        shown = new(Near(shown.X, goal.X, part), Near(shown.Y, goal.Y, part), Near(shown.Zoom, goal.Zoom, part));
        Show();
    }

    static float Near(float from, float to, float part) => MathF.Abs(to - from) < 1e-4f ? to : from + (to - from) * part;

    void Show()
    {
        var zoom = shown.Zoom;
        var corner = new Vector2(0.5f - shown.X * zoom, 0.5f - shown.Y * zoom); // top left of the enlarged page
        corner = Vector2.Clamp(corner, new(1 - zoom), default);
        camera.Viewport = new(corner.X, 1 - corner.Y - zoom, zoom, zoom);
        var page = Picture.Parent!.Get<Engine.Interface.Canvas>()!.Size;
        Picture.Scale = new(zoom, zoom, 1);
        Picture.Position = new((corner + new Vector2(zoom - 1) / 2) * page, 0);
    }
}
