using System.Numerics;
using Playhouse.Engine;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Arcade.Shooter;

/// <summary>A field of stars that drifts against the ship's way.</summary>
public sealed class Stars : Component
{
    Vector3 home;

    public float Speed { get; init; } = 1;

    protected override void Wake() => home = Object.Position;

    protected override void Update()
    {
        if (Scenes.Find<Player>() is not { } ship) return;
        var goal = home - ship.Object.WorldPosition;
        Object.Position = Vector3.Lerp(Object.Position, goal, MathF.Min(1, Time.Delta * Speed));
    }
}

/// <summary>Turns about its own axes.</summary>
/// <param name="speed">Degrees a second.</param>
sealed class SpinObject(Vector3 speed) : Component
{
    protected override void Update()
    {
        var turn = speed * (Time.Delta * MathF.PI / 180);
        Object.Rotation *= Quaternion.CreateFromYawPitchRoll(turn.Y, turn.X, turn.Z);
    }
}

/// <summary>A planet that sways a little as if it hung on a string.</summary>
sealed class Drift(float speed) : Component
{
    const float Reach = 0.5f, Lean = 8; // units and degrees

    Vector3 home;

    protected override void Wake() => home = Object.Position;

    protected override void Update()
    {
        var (sin, cos) = MathF.SinCos(Time.Now * speed * MathF.Tau + home.X);
        Object.Position = home + new Vector3(sin, 0, cos) * Reach;
        Object.Turn = new(90, Lean * cos, 0);
    }
}

/// <summary>Crosses the sky now and then.</summary>
sealed class Comet : Component
{
    const float Flight = 7, Wait = 9, Aside = 26; // seconds and units

    float height, time = Flight + Wait - 4;
    int side = 1;

    protected override void Update()
    {
        time += Time.Delta;
        if (time > Flight + Wait) (time, side, height) = (0, -side, Random.Between(-9, 9));
        var way = time / Flight * 2 - 1;
        Object.Position = new(way * Aside * side, Object.Position.Y, height + 3 * way * way);
        Object.Turn = new(90, side * (90 - 10 * way), 0);
    }
}
