using Playhouse.Engine.Animation;
using Playhouse.Engine.Routines;
using Playhouse.Engine.Scenes;
using Playhouse.Engine.Sound;

namespace Playhouse.Game.Hub.Island;

/// <summary>An exercise of the baby: what it needs lies there meanwhile.</summary>
public sealed record GymProperties(int Index, SceneObject[] Item, Clip? SoundClip);

/// <summary>A short show that takes the baby's place for some seconds.</summary>
public sealed record AnimationProperties(SceneObject animObject, Clip clip, bool loopSound, float length);

/// <summary>Lets the baby exercise, and shows short plays in its place.</summary>
public sealed class Playground3D : Component
{
    public GymProperties[] GymItems = [];
    public AnimationProperties[] animations = [];

    /// <summary>Hidden while a show goes on.</summary>
    public required SceneObject babySource;

    public required Animator BabysAnimator;

    /// <summary>The first source of the page unless given.</summary>
    public AudioSource? source;

    AnimationProperties? actualAnimation;

    protected override void Start() => source ??= Scenes.Find<AudioSource>();

    protected override void SwitchedOff()
    {
        DisableAllGymImtes();
        EndShow();
    }

    public void PlayGym(int index)
    {
        EndShow();
        DisableAllGymImtes();
        var entry = Array.Find(GymItems, item => item.Index == index);
        BabysAnimator.Trigger($"Gym_{index}");
        foreach (var item in entry?.Item ?? []) item.Active = true;
        Play(entry?.SoundClip, loops: false);
    }

    public void DisableAllGymImtes()
    {
        foreach (var entry in GymItems)
            foreach (var item in entry.Item) item.Active = false;
    }

    /// <summary>Any of the shows.</summary>
    public void ActivateAnim() => ActivateAnim(Random.Next(animations.Length));

    public void ActivateAnim(int index)
    {
        actualAnimation?.animObject.Active = false;
        StopRoutines();
        actualAnimation = animations[index];
        PlayAnim(actualAnimation);
    }

    void PlayAnim(AnimationProperties show)
    {
        DisableAllGymImtes();
        babySource.Active = false;
        show.animObject.Active = true;
        Play(show.clip, show.loopSound);
        Begin(Finish(show.length));
    }

    IEnumerator<Wait> Finish(float length)
    {
        yield return Wait.Seconds(length);
        EndShow();
    }

    /// <summary>The baby is back at once, also when it is called away in the middle.</summary>
    void EndShow()
    {
        if (actualAnimation is not { } show) return;
        StopRoutines();
        show.animObject.Active = false;
        actualAnimation = null;
        babySource.Active = true;
        source?.Stop();
    }

    void Play(Clip? clip, bool loops)
    {
        source?.Stop();
        if (clip == null || source == null) return;
        source.Loop = loops;
        source.Play(clip);
    }
}
