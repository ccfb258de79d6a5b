using Playhouse.Engine.Animation;
using Playhouse.Engine.Scenes;
using Playhouse.Engine.Sound;

namespace Playhouse.Game.Hub;

/// <summary>What the pads of a board do: the baby says a sound, or performs something.</summary>
public sealed class SoundBoard : Component
{
    /// <summary>What the baby's mouth follows; the first source of the page unless given.</summary>
    public AudioSource? soundSource;

    /// <summary>The baby's.</summary>
    public required Animator anim;

    protected override void Start() => soundSource ??= Scenes.Find<AudioSource>();

    /// <summary>Plays a sound to one of ten talking gestures, which ends by itself when all is quiet.</summary>
    public void PlaySound(Clip clip)
    {
        soundSource?.Say(clip);
        // Out of whatever it was performing.
        if (!anim.IsSet("IsRudozev") && anim.State != BabyMoves.Idle) anim.Trigger("Idle");
        anim.Set("RudozevIndex", (float)Random.Next(BabyMoves.Gestures));
        anim.Set("IsRudozev", true);
    }

    /// <param name="name">A trigger of the baby's animator.</param>
    public void PlayAnim(string name)
    {
        soundSource?.Stop();
        anim.Set("IsRudozev", false);
        anim.Trigger(name);
    }
}
