using Playhouse.Engine;
using Playhouse.Engine.Physics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Racing.Endless;

/// <summary>Moves a car or a piece of scenery along the way, and takes it out of the world far from the player.</summary>
public sealed class ParallaxScroll : Component
{
    TwoDEndlessPlayerControl playercontrol = null!;

    /// <summary>Moves at the speed of what is near, or of what is far away.</summary>
    public bool Foreground { get; set; } = true;

    /// <summary>Has speed factors of its own, between these two.</summary>
    public bool car { get; init; }
    public float minimumCarSpeed { get; init; } = 1;
    public float maximumCarSpeed { get; init; } = 1;

    public required float DistanceToDestroy { get; init; }

    /// <summary>Comes towards the player.</summary>
    public bool moveoposite { get; set; }

    public int speedmultiplier { get; set; } = 1;

    public float foregroundmultiplier { get; private set; } = 1;
    public float backgroundmultiplier { get; private set; } = 1;
    public float foregroundSpeed { get; private set; } = 0.06f;
    public float backgroundSpeed { get; private set; } = 0.02f;

    /// <summary>Along the way.</summary>
    public float DistanceToPlayer { get; private set; }

    /// <summary>Gives it back to its pool.</summary>
    public void DespawnThis()
    {
        moveoposite = false;
        Pool.Return(Object);
    }

    protected override void SwitchedOn()
    {
        playercontrol = Scenes.Get<TwoDEndlessPlayerControl>();
        DistanceToPlayer = 0;
        if (!car) return;
        foregroundmultiplier = Random.Between(minimumCarSpeed, maximumCarSpeed);
        backgroundmultiplier = Random.Between(minimumCarSpeed, maximumCarSpeed);
    }

    protected override void PhysicsUpdate()
    {
        var player = playercontrol;
        var isUnderWay = player.GameStarted && !player.dead;
        if (isUnderWay)
        {
            foregroundSpeed = player.parallaxforegroundSpeed * foregroundmultiplier;
            backgroundSpeed = player.parallaxbackgroundSpeed * backgroundmultiplier;
            DistanceToPlayer = MathF.Abs(player.Object.Position.X - Object.Position.X);
        }
        // The body moves evenly between two physics steps.
        var body = Get<Body>();
        body.Velocity = body.Velocity with { X = isUnderWay ? Speed(player) : 0 };
        if (DistanceToPlayer > DistanceToDestroy) DespawnThis();
    }

    float Speed(TwoDEndlessPlayerControl player)
    {
        var speed = (Foreground ? foregroundSpeed : backgroundSpeed) * speedmultiplier;
        return moveoposite ? -speed * TwoDEndlessPlayerControl.forwardMovementSpeed : speed;
    }
}
