using System.Numerics;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Hub;

/// <summary>The piano sinks while the baby dances, so that more of it is seen. In a wide page the dance button hangs below the keys and sinks along.</summary>
public sealed class StepAside : Component
{
    const float Way = 0.42f, WideWay = 0.17f, Nearer = 0.05f; // metres
    const float Metre = 0.24f, WideMetre = 0.31f; // of the page's height

    public required DiscoLights Lights;
    public required SceneObject Instrument;
    public required SceneObject Legs;

    /// <summary>Lies over the keys on a canvas.</summary>
    public required SceneObject Cover;

    /// <summary>The button on the same canvas.</summary>
    public required SceneObject Dance;

    Vector3 rest;

    protected override void Wake() => rest = Instrument.Position;

    protected override void LateUpdate()
    {
        var (part, isWide) = (Lights.Party, Run.Screen.IsWide);
        var way = part * (isWide ? WideWay : Way);
        Instrument.Position = rest - new Vector3(0, way, part * Nearer);
        Legs.Scale = Legs.Scale with { Y = Instrument.Position.Y - Legs.Position.Y };
        Cover.Position = new(0, way * (isWide ? WideMetre : Metre) * Cover.GetAbove<Canvas>().Size.Y, 0);
        Dance.Position = isWide ? Cover.Position : Vector3.Zero;
    }
}
