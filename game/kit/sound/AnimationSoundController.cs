using Playhouse.Engine.Animation;
using Playhouse.Engine.Routines;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Kit;

/// <summary>How a button answers a press: with sounds, and with clips of its <see cref="ClipPlayer"/>, each after its own delay.</summary>
public sealed class AnimationSoundController : Component
{
    public List<AudioSetting> audioController { get; init; } = [];
    public List<(MotionClip animation, float playAfterSeconds)> animationController { get; init; } = [];

    public void ButtonActionStart()
    {
        foreach (var sound in audioController) Begin(AudioController.SoundOut(sound));
        foreach (var (clip, seconds) in animationController) Begin(AnimationOut(clip, seconds));
    }

    IEnumerator<Wait> AnimationOut(MotionClip clip, float seconds)
    {
        if (seconds > 0) yield return Wait.RealSeconds(seconds);
        Object.Find<ClipPlayer>()?.Play(clip, loops: false);
    }
}
