using System.Numerics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Match3;

/// <summary>Keeps a thing swaying about its place, or turning; also while the game stands still.</summary>
public sealed class Drift : Component
{
    Vector3 home;

    /// <summary>The widest way to each side.</summary>
    public Vector2 Reach { get; init; }

    /// <summary>Seconds of a sway there and back.</summary>
    public float Period { get; init; } = 6;

    /// <summary>Degrees a second.</summary>
    public float Spin { get; init; }

    protected override void Wake() => home = Object.Position;

    protected override void Update()
    {
        var phase = Run.Interface.Now * MathF.Tau / Period + home.X;
        if (Reach != Vector2.Zero) Object.Position = home + new Vector3(Reach * MathF.Sin(phase), 0);
        if (Spin != 0) Object.Turn = new(0, 0, Run.Interface.Now * Spin % 360);
    }
}
