using System.Numerics;
using Playhouse.Engine;
using Playhouse.Engine.Physics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Runner.Crossing;

/// <summary>Flies in, fizzes, and scatters the cars when its fuse is burnt down or a car touches it.</summary>
public sealed class Bomb : Component
{
    public const float ExplosionRadius = 3.2f; // units

    const float ExplosionForce = 18; // speed that a body of mass 1 gets right beside it
    const float TimeUntilExplode = 3.5f; // seconds of the longest fuse; the shortest is half as long
    const float RingHeight = 0.045f; // above the ground
    const float CarReach = 1.2f; // from a car's middle to its nose, from where on it is pushed
    const float Lift = 1.6f; // units that the blast comes from below: cars hop away

    readonly List<Collider> near = [];
    float fuse;

    /// <summary>Shows on the ground how far the blast will reach.</summary>
    public required SceneObject Ring { get; init; }

    /// <summary>Fills the ring as the fuse burns down.</summary>
    public required SceneObject Filling { get; init; }

    public float TimeLeft { get; private set; }

    protected override void SwitchedOn() => fuse = TimeLeft = Random.Between(TimeUntilExplode / 2, TimeUntilExplode);

    protected override void Update()
    {
        if (TimeLeft <= 0) Explode();
        else TimeLeft -= Time.Delta;
    }

    protected override void LateUpdate()
    {
        Ring.WorldPosition = Object.WorldPosition with { Y = RingHeight };
        Ring.WorldRotation = Quaternion.Identity;
        var burnt = Math.Clamp(1 - TimeLeft / fuse, 0.05f, 1);
        Filling.Scale = new(burnt, 1, burnt);
    }

    protected override void ContactBegan(Contact contact)
    {
        if (contact.Object.Tag == Car.Name) Explode();
    }

    /// <summary>Sets it going anew towards the viewer, and as far as that to either side.</summary>
    public void Throw(float throwForce)
    {
        var body = Get<Body>();
        body.Velocity = Vector3.Zero;
        body.AddImpulse(new(Random.Between(-throwForce, throwForce), 0, -throwForce));
    }

    public void Explode()
    {
        if (!IsOn) return;
        var middle = Object.WorldPosition;
        Run.Physics.OverlapBall(middle, ExplosionRadius, near, triggers: false);
        foreach (var collider in near)
        {
            if (collider.Object.Find<RudIvevaer>() is { } baby) baby.Hit(Vector3.Normalize(middle - baby.Object.WorldPosition));
            else if (collider.Body is { } body && body.Object != Object)
            {
                body.AddBlast(ExplosionForce, middle, ExplosionRadius + CarReach, Lift);
                collider.Object.Find<Car>()?.AffectedByExplosion();
            }
        }
        ExplodeParticle.Explode("Explosion", middle);
        Object.Active = false;
    }
}
