using System.Numerics;
using Playhouse.Engine.Graphics;

namespace Playhouse.Game.Games.Arcade.Shooter;

/// <summary>The part of the plane y = 0 that the camera sees, around the origin. What leaves it on one side comes back on the other.</summary>
/// <param name="HalfWidth">From the middle to the side, with the margin in which things vanish.</param>
/// <param name="HalfHeight">The same, from the middle to the top.</param>
/// <param name="Left">What the way home, the score and the hearts cover of it in the upper left corner.</param>
/// <param name="Right">What the pause button covers in the upper right one.</param>
public readonly record struct Playfield(float HalfWidth, float HalfHeight, Vector2 Left = default, Vector2 Right = default)
{
    const float Margin = 0.75f; // units beyond the picture
    const float Rim = 0.3f; // units from the picture's edges and the buttons: one can aim at it

    float SeenWidth => HalfWidth - Margin;
    float SeenHeight => HalfHeight - Margin;

    /// <summary>What a camera above the origin sees now, below this display.</summary>
    public static Playfield SeenBy(Camera camera, Display display)
    {
        var screen = Engine.Run.Current.Screen;
        var corner = OnPlane(camera, new Vector2(screen.Width, screen.Height));
        var (halfWidth, halfHeight) = (MathF.Abs(corner.X), MathF.Abs(corner.Z));
        var unit = 2 * halfHeight / screen.Height * display.Scale;
        return new(halfWidth + Margin, halfHeight + Margin, Display.Left * unit, Display.Right * unit);
    }

    /// <summary>The point of the plane under a point of the picture.</summary>
    public static Vector3 OnPlane(Camera camera, Vector2 point) => camera.RayAt(point).Meets(Vector3.Zero, Vector3.UnitY) ?? Vector3.Zero;

    /// <summary>Brings what has left the field to its other side.</summary>
    public Vector3 Wrap(Vector3 place) => place with { X = Wrap(place.X, HalfWidth), Z = Wrap(place.Z, HalfHeight) };

    /// <summary>That somebody can touch it here: in the picture, and not below the buttons in the upper corners.</summary>
    public bool IsFree(Vector3 place) => MathF.Abs(place.X) < SeenWidth - Rim && MathF.Abs(place.Z) < SeenHeight - Rim && !IsCovered(place);

    /// <summary>Pushes what lies too far out back in.</summary>
    public Vector3 Clamp(Vector3 place, float padding) => place with
    {
        X = Limit(place.X, HalfWidth - padding),
        Z = Limit(place.Z, HalfHeight - padding),
    };

    bool IsCovered(Vector3 place)
    {
        var down = SeenHeight - place.Z - Rim;
        return (down < Left.Y && SeenWidth + place.X - Rim < Left.X) || (down < Right.Y && SeenWidth - place.X - Rim < Right.X);
    }

    static float Wrap(float at, float half) => at > half ? -half : at < -half ? half : at;

    static float Limit(float at, float most) => MathF.Max(-most, MathF.Min(most, at));
}
