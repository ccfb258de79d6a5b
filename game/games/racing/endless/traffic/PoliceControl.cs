using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Racing.Endless;

/// <summary>A police car that wakes up when the player passes right beside it.</summary>
public sealed class PoliceControl : Component
{
    public SceneObject? SireneLights { get; init; }

    /// <summary>Points at its upper and its lower side, from which it looks so far.</summary>
    public required SceneObject RayL { get; init; }
    public required SceneObject RayR { get; init; }
    public required float raydistance { get; init; }

    public required ParallaxScroll scrollcontol { get; init; }

    public bool SireneOn { get; private set; }

    /// <summary>A car that is sent out again has forgotten all.</summary>
    protected override void SwitchedOn() => SireneOn = false;

    protected override void Update()
    {
        SireneLights?.Active = SireneOn;
        scrollcontol.speedmultiplier = SireneOn ? 2 : 1;
    }

    protected override void PhysicsUpdate()
    {
        var across = Object.Parent!.Up;
        if (!SireneOn && (Sees(RayL, across) || Sees(RayR, -across))) TurnOn();
    }

    bool Sees(SceneObject from, System.Numerics.Vector3 way) =>
        Run.Physics.Raycast(from.WorldPosition, way, out var hit, raydistance) && hit.Object.Tag == Tags.Car;

    void TurnOn()
    {
        SireneOn = true;
        Scenes.Find("PoliceRadio")?.Find<PoliceRadio>()?.PlayRadioClip();
    }
}
