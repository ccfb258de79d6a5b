using System.Numerics;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Physics;
using Playhouse.Engine.Routines;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Runner;

/// <summary>Takes decoration away on weak machines.</summary>
public sealed class PerformanceDeactivator : Component
{
    /// <summary>Also holds these still.</summary>
    public bool isAnimation;

    public SceneObject? g;
    public ClipPlayer? myAnimation;
    public Animator? myAnimator;

    protected override void Start()
    {
        if (!Peformance.isLowEndDevice) return;
        if (isAnimation && myAnimation != null) myAnimation.Enabled = false;
        if (isAnimation && myAnimator != null) myAnimator.Enabled = false;
        if (g != null) g.Active = false;
    }
}

/// <summary>Is gone half a second after it has appeared.</summary>
public sealed class Deactivate : Component
{
    protected override void SwitchedOn() => Begin(Leave());

    IEnumerator<Wait> Leave()
    {
        yield return Wait.Seconds(0.5f);
        Object.Active = false;
    }
}

/// <summary>Whatever touches it hides one thing; the player also sets off a movement and an effect.</summary>
public sealed class ActivateAnimation : Component
{
    public ClipPlayer anm = null!;
    public SceneObject partical = null!, OtherTrash = null!;

    protected override void ContactBegan(Contact contact) => Act(contact.Other);

    protected override void TriggerEntered(Collider other) => Act(other);

    void Act(Collider other)
    {
        OtherTrash.Active = false;
        if (other.Object.Tag == Tags.Player) Begin(Play());
    }

    IEnumerator<Wait> Play()
    {
        anm.Enabled = true;
        anm.Play();
        yield return Wait.Seconds(0.05f);
        partical.Active = true;
        partical.Get<Particles>()!.Play();
    }
}

/// <summary>Begins from rest whenever it appears.</summary>
public sealed class ResetAnimation : Component
{
    protected override void SwitchedOn()
    {
        Object.Get<ClipPlayer>()?.Stop();
        Object.Get<Animator>()?.Trigger("Rest");
    }
}

/// <summary>Chooses movement 17 of its state machine.</summary>
public sealed class SetAnimatoreVAlue : Component
{
    protected override void SwitchedOn() => Get<Animator>().Set("AnimInt", 17);
}

/// <summary>Stays upright, whatever it hangs on.</summary>
public sealed class RotationZero : Component
{
    protected override void Update() => Object.WorldRotation = Quaternion.Identity;
}
