using Playhouse.Engine.Graphics;
using Playhouse.Engine.Physics;
using Playhouse.Engine.Routines;
using Playhouse.Engine.Scenes;
using Playhouse.Engine.Sound;

namespace Playhouse.Game.Games.Racing.Karts;

/// <summary>What the player and its rivals have in common at the wheel: the sound of the engine, the spray, and what collisions do to them.</summary>
public abstract class KartDriver : Component
{
    protected const string Obstacle = "Obstacle", Oil = "Oil", OffRoad = "OffRoad";

    float maxEmission;

    /// <summary>It drives only while this is set.</summary>
    public bool startRace { get; set; }

    /// <summary>Pitch of the engine at rest and at top speed.</summary>
    static readonly (float Idle, float Top) minMaxEnginePitch = (0.33f, 1.5f);

    /// <summary>A boat's spray. Effects on its object's children go along.</summary>
    public Particles? waterParticle { get; init; }

    /// <summary>Something has taken the controls away for a while.</summary>
    public bool offRoadCollided { get; protected set; }

    public KartController kart { get; private set; } = null!;
    protected CircuitManager manager { get; private set; } = null!;

    protected override void Start()
    {
        kart = Get<KartController>();
        manager = Scenes.Get<CircuitManager>();
        maxEmission = waterParticle?.Rate ?? 0;
    }

    protected void ShowSpeed()
    {
        var part = kart.MPH / kart.topSpeedMPH;
        Get<AudioSource>().Pitch = minMaxEnginePitch.Idle + part * (minMaxEnginePitch.Top - minMaxEnginePitch.Idle);
        if (waterParticle == null) return;
        var rate = kart.IsOffRoad || !kart.IsGrounded ? 0 : MathF.Abs(maxEmission * part);
        waterParticle.Rate = rate;
        foreach (var child in waterParticle.Object.Children) child.Get<Particles>().Rate = rate;
    }

    /// <summary>Tells the obstacle and spins; false when this was no obstacle, or the controls are gone already.</summary>
    protected bool HitsObstacle(Contact contact)
    {
        if (offRoadCollided || contact.Object.Tag != Obstacle) return false;
        contact.Object.Send(nameof(CircuitBomb.Hit));
        Begin(CollideWithObstacle());
        return true;
    }

    protected IEnumerator<Wait> CollideWithObstacle()
    {
        offRoadCollided = true;
        kart.Spin(3);
        kart.SpeedPenalty(0.8f, 5, 0.5f);
        yield return Wait.Seconds(3);
        offRoadCollided = false;
    }

    protected IEnumerator<Wait> Wiggle() => Wiggle(2);

    protected IEnumerator<Wait> LittleWiggle() => Wiggle(1);

    IEnumerator<Wait> Wiggle(float seconds)
    {
        offRoadCollided = true;
        kart.Wiggle(seconds);
        kart.Steering = 0;
        yield return Wait.Seconds(seconds);
        offRoadCollided = false;
    }
}
