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
    const float Pull = 2; // how quickly the current takes things along
    const float Rim = 0.3f, Whole = 0.6f; // units from the picture's edges and the buttons: one can aim at it, and see it whole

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
    public bool IsFree(Vector3 place) => MathF.Abs(place.X) < SeenWidth - Rim && MathF.Abs(place.Z) < SeenHeight - Rim && !IsCovered(place, Rim);

    /// <summary>
    /// The velocity of a thing after a physics step. A current takes along what nobody could aim at for long: straight across the border, and out from
    /// below the buttons.
    /// </summary>
    /// <param name="most">Speed of the current.</param>
    public Vector3 Carry(Vector3 place, Vector3 velocity, float most)
    {
        var current = Current(place, velocity);
        if (current == Vector3.Zero) return velocity;
        var against = MathF.Min(0, Vector3.Dot(velocity, current));
        return Vector3.Lerp(velocity - 2 * against * current, current * most, Engine.Run.Current.Time.Delta * Pull); // what comes against it bounces off
    }

    /// <summary>The nearest place where a present is seen whole.</summary>
    public Vector3 Open(Vector3 place)
    {
        place = Clamp(place, Margin + Whole);
        if (IsCovered(place, Whole)) place.Z = SeenHeight - Whole - (place.X < 0 ? Left : Right).Y;
        return place;
    }

    /// <summary>Pushes what lies too far out back in.</summary>
    public Vector3 Clamp(Vector3 place, float padding) => place with
    {
        X = Limit(place.X, HalfWidth - padding),
        Z = Limit(place.Z, HalfHeight - padding),
    };

    /// <summary>Its direction; zero in the open field.</summary>
    Vector3 Current(Vector3 place, Vector3 velocity)
    {
        if (IsCovered(place, Whole)) return new(-0.4f * MathF.Sign(place.X), 0, -0.9f);
        if (MathF.Abs(place.X) > SeenWidth - Rim) return new(Onward(velocity.X, place.X), 0, 0);
        if (MathF.Abs(place.Z) < SeenHeight - Rim) return Vector3.Zero;
        var wouldHide = place.Z < 0 && IsCovered(place with { Z = HalfHeight }, Whole);
        return wouldHide ? Vector3.UnitZ : new(0, 0, Onward(velocity.Z, place.Z));
    }

    bool IsCovered(Vector3 place, float around)
    {
        var down = SeenHeight - place.Z - around;
        return (down < Left.Y && SeenWidth + place.X - around < Left.X) || (down < Right.Y && SeenWidth - place.X - around < Right.X);
    }

    /// <summary>1 or -1: as it moves, or else towards the middle.</summary>
    static float Onward(float speed, float at) => speed != 0 ? MathF.Sign(speed) : -MathF.Sign(at);

    static float Wrap(float at, float half) => at > half ? -half : at < -half ? half : at;

    static float Limit(float at, float most) => MathF.Max(-most, MathF.Min(most, at));
}
