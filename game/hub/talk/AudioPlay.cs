using Playhouse.Engine.Scenes;
using Playhouse.Engine.Sound;

namespace Playhouse.Game.Hub;

/// <summary>Plays songs, one at a time, and picks the steps to them.</summary>
public sealed class AudioPlay : Component
{
    static readonly string[] dances = [.. Enumerable.Range(0, BabyMoves.Dances).Select(static i => "dance_" + i)];

    PianoBehaviours? behaviours;
    int lastDance;

    /// <summary>The first source of the page unless given.</summary>
    public AudioSource? audio;

    protected override void Start()
    {
        audio ??= Scenes.Find<AudioSource>();
        behaviours = Scenes.Find<PianoBehaviours>();
    }

    public void PlayAudio(Clip clip) => audio?.Play(clip);

    public void StopAudio()
    {
        audio?.Stop();
        behaviours?.anim.ResetTrigger(dances[lastDance]); // a step that has not begun yet
    }

    public bool isPLaying() => audio is { IsPlaying: true };

    /// <summary>While the page dances: any of the steps.</summary>
    public void SetRandomDanceAnim()
    {
        if (behaviours is not { isDancing: true }) return;
        behaviours.anim.ResetTrigger(dances[lastDance]);
        lastDance = Random.Next(BabyMoves.Dances);
        behaviours.anim.Trigger(dances[lastDance]);
    }
}
