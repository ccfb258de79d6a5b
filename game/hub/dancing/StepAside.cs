using System.Numerics;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Hub;

/// <summary>The piano sinks while the baby dances, so that its feet are seen.</summary>
public sealed class StepAside : Component
{
    const float Way = 0.42f, Nearer = 0.05f; // metres

    public DiscoLights Lights = null!;
    public SceneObject Instrument = null!;
    public SceneObject Legs = null!;

    /// <summary>Lies over the keys on a canvas.</summary>
    public SceneObject Cover = null!;

    Vector3 rest;

    protected override void Wake() => rest = Instrument.Position;

    protected override void LateUpdate()
    {
        var part = Lights.Party;
        Instrument.Position = rest - part * new Vector3(0, Way, Nearer);
        Legs.Scale = new(1, Instrument.Position.Y - Legs.Position.Y, 1);
        Cover.Position = new(0, part * 0.1f * Cover.GetAbove<Canvas>()!.Size.Y, 0);
    }
}
