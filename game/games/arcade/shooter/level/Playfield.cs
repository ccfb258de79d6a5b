using System.Numerics;
using Playhouse.Engine.Graphics;

namespace Playhouse.Game.Games.Arcade.Shooter;

/// <summary>The part of the plane y = 0 that the camera sees, around the origin. What leaves it on one side comes back on the other.</summary>
/// <param name="HalfWidth">From the middle to the side, with the margin in which things vanish.</param>
/// <param name="HalfHeight">The same, from the middle to the top.</param>
public readonly record struct Playfield(float HalfWidth, float HalfHeight)
{
    const float Margin = 0.75f, Near = 1.6f, Buttons = 2.9f; // units from the edges

    /// <summary>What a camera above the origin sees now.</summary>
    public static Playfield SeenBy(Camera camera)
    {
        var corner = OnPlane(camera, new Vector2(Engine.Run.Current.Screen.Width, Engine.Run.Current.Screen.Height));
        return new(MathF.Abs(corner.X) + Margin, MathF.Abs(corner.Z) + Margin);
    }

    /// <summary>The point of the plane under a point of the picture.</summary>
    public static Vector3 OnPlane(Camera camera, Vector2 point) => camera.RayAt(point).Meets(Vector3.Zero, Vector3.UnitY) ?? Vector3.Zero;

    /// <summary>Brings what has left the field to its other side.</summary>
    public Vector3 Wrap(Vector3 place) => place with { X = Wrap(place.X, HalfWidth), Z = Wrap(place.Z, HalfHeight) };

    /// <summary>That somebody can touch it here: well in the picture, and not below the buttons in the upper corners.</summary>
    public bool IsFree(Vector3 place) =>
        MathF.Abs(place.X) < HalfWidth - Near && MathF.Abs(place.Z) < HalfHeight - Near &&
        (place.Z < HalfHeight - Buttons || MathF.Abs(place.X) < HalfWidth - Buttons);

    /// <summary>Pushes what lies too far out back in.</summary>
    public Vector3 Clamp(Vector3 place, float padding) => place with
    {
        X = Limit(place.X, HalfWidth - padding),
        Z = Limit(place.Z, HalfHeight - padding),
    };

    static float Wrap(float at, float half) => at > half ? -half : at < -half ? half : at;

    static float Limit(float at, float most) => MathF.Max(-most, MathF.Min(most, at));
}
