using System.Numerics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Arcade.Shooter;

/// <summary>Keeps a toy's face towards the viewer while it rocks like a boat; a knock makes it squash.</summary>
public sealed class Wobble : Component
{
    const float Pace = 1.7f, Lean = 13, Knocked = 0.35f, Spring = 22, Calm = 7;

    Vector3 size;
    float phase, since = 10;

    public void Knock() => since = 0;

    protected override void Wake() => size = Object.Scale;

    protected override void SwitchedOn() => (phase, since) = (Random.NextSingle() * MathF.Tau, 10);

    protected override void Update()
    {
        since += Time.Delta;
        var (sin, cos) = MathF.SinCos(Time.Now * Pace + phase);
        Object.Turn = new(Lean * 0.6f * cos, Lean * sin, Lean * 0.5f * sin);
        var squash = since > 1 ? 0 : Knocked * MathF.Exp(-Calm * since) * MathF.Cos(Spring * since);
        Object.Scale = size * new Vector3(1 + squash, 1, 1 - squash);
    }
}
