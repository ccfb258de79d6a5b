using System.Numerics;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Hub;

/// <summary>Every touch has an answer: hearts and a squeak from the baby, stars and a sound from the rest of its room.</summary>
public sealed class TouchSparks : Component
{
    const float Distance = 4.6f; // before the baby's face
    const int Count = 6, RingPoints = 9;
    const float RingSize = 0.72f;

    static readonly string[] squeaks = ["effects/squeak_1", "effects/squeak_2", "effects/squeak_3"];

    /// <summary>What sounds at a place of the painted room, given in fractions from its top left.</summary>
    public Func<Vector2, string>? SoundAt;

    readonly Particles hearts = Shapes("ui/heart"), stars = Shapes("ui/star");

    public static SceneObject Make(out TouchSparks sparks, Func<Vector2, string>? soundAt = null)
    {
        sparks = new() { SoundAt = soundAt };
        return new("Sparks")
        {
            Components = { sparks },
            Children = { new("Hearts") { Components = { sparks.hearts } }, new("Stars") { Components = { sparks.stars } } },
        };
    }

    /// <param name="point">In picture pixels from the bottom left.</param>
    public void Burst(Camera camera, Vector2 point, bool onBaby)
    {
        var shapes = onBaby ? hearts : stars;
        Object.Position = camera.ScreenToWorld(point, Distance);
        shapes.Emit(Count);
        if (onBaby) Run.Sound.PlayOnce(squeaks[Random.Next(squeaks.Length)], volume: 0.5f);
        else Run.Sound.PlayOnce(SoundAt?.Invoke(InRoom(camera, point)) ?? "effects/pop_3");
    }

    /// <summary>Stars in a ring around a place in the world, without a sound.</summary>
    public void Surround(Vector3 place)
    {
        for (var i = 0; i < RingPoints; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / RingPoints);
            Object.Position = place + new Vector3(cos, sin, 0) * RingSize;
            stars.Emit(2);
        }
    }

    static Vector2 InRoom(Camera camera, Vector2 point)
    {
        var place = (point / new Vector2(Run.Screen.Width, Run.Screen.Height) - camera.Viewport.Corner) / camera.Viewport.Size;
        return place with { Y = 1 - place.Y };
    }

    static Particles Shapes(string picture) => new(picture)
    {
        PlaysAtOnce = false, InWorld = true, DrawOrder = 10, Most = 60,
        Source = Source.Circle, SourceSize = new(0.12f), Speed = (0.7f, 1.5f), Drag = 2.5f, Gravity = new(0, 0.5f, 0),
        Size = (0.09f, 0.17f), Turn = (-25, 25), Spin = (-60, 60), Life = (0.6f, 1),
        SizeOverLife = [0.3f, 1.15f, 1, 0.9f, 0], ColorOverLife = [Color.White],
    };
}
