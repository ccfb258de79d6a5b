using System.Numerics;
using Playhouse.Engine;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Physics;
using Playhouse.Engine.Routines;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Runner;

/// <summary>
/// The chaser: runs behind the player, close after a stumble, far behind otherwise. An obstacle flings it at the camera; a player who has
/// crashed is caught.
/// </summary>
public sealed class SmoothFollow : Component
{
    /// <summary>Squared distance at which it has caught the player.</summary>
    const float Caught = 0.3f;

    const float ThrowRate = 15, ThrowEnds = 3; // a second; units
    const float SplatTime = 1.1f;

    public required SceneObject Target;
    public Vector3 Offset;

    /// <summary>Part of the way to the side and upwards that it goes in a second.</summary>
    public float Speed = 5;

    /// <summary>Part of the way forwards that it goes in a second.</summary>
    public float temSpeed = 15;

    /// <summary>Template of the cloud in which it catches the player.</summary>
    public required SceneObject EffectPartical;

    /// <summary>Where an obstacle flings it.</summary>
    public required SceneObject ThrowPoint;

    /// <summary>How it sticks to the camera then, for a moment.</summary>
    public SceneObject? Splat;

    public required SceneObject Dog;
    public clsAudio DogHitSound = new();
    public MyCharacter? MC2;
    public bool Stop, isHit;

    public void MoveClose()
    {
        if (Object.ActiveInTree) Begin(EnableCollider());
    }

    public void HandheldOnreview()
    {
        isHit = Stop = false;
        Dog.Active = true;
    }

    protected override void SwitchedOn() => MyCharacter.OnReview += HandheldOnreview;

    protected override void SwitchedOff()
    {
        MyCharacter.OnReview -= HandheldOnreview;
        isHit = false; // a rocket may lift the player away while it is flung
    }

    protected override void Start() => MC2 = MyCharacter.Instance;

    protected override void PhysicsUpdate()
    {
        if (Stop || isHit || MC2 == null) return;
        var (own, goal) = (Object.WorldPosition, Target.WorldPosition + Offset);
        var part = Time.Delta * Speed;
        own += (goal - own) * new Vector3(part, part, Time.Delta * temSpeed);
        Object.WorldPosition = own;
        if (MC2.State != RunState.Crashed || Vector3.DistanceSquared(own, goal) >= Caught) return;
        var effect = EffectPartical.Copy(parent: Object);
        effect.Active = Stop = true;
        Begin(DestroyeDog(effect));
    }

    protected override void TriggerEntered(Collider other)
    {
        if (other.Object.Tag != Tags.Obstacles || isHit || MC2 == null) return;
        MC2.Chase.Lose();
        isHit = true;
        Get<Collider>().Enabled = false;
        Begin(MoveTowordsCamera());
    }

    IEnumerator<Wait> EnableCollider()
    {
        yield return Wait.Seconds(3);
        Get<Collider>().Enabled = true;
    }

    IEnumerator<Wait> DestroyeDog(SceneObject effect)
    {
        yield return Wait.Seconds(0.5f);
        if (MC2 is { State: RunState.Crashed }) MC2.Am.Object.Active = false;
        effect.SetParent(null);
        if (MC2 is { State: RunState.Crashed }) Dog.Active = false;
    }

    IEnumerator<Wait> MoveTowordsCamera()
    {
        AudioManager.PlaySoundFx(DogHitSound);
        if (Splat is { Active: false } splat)
        {
            splat.Active = true;
            splat.After(SplatTime, () => splat.Active = false);
        }
        while (true)
        {
            Object.WorldPosition = Vector3.Lerp(Object.WorldPosition, ThrowPoint.WorldPosition, Time.Delta * ThrowRate);
            if (MathF.Abs(Object.WorldPosition.Y - ThrowPoint.WorldPosition.Y) < ThrowEnds) break;
            yield return Wait.Frame;
        }
        isHit = false;
        Object.WorldPosition = Target.WorldPosition + Offset;
    }
}
