using Playhouse.Engine.Animation;
using Playhouse.Engine.Scenes;
using Playhouse.Engine.Sound;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Hub;

/// <summary>Hears the moments of the baby's movements: sounds, the next dance step, the end of a gesture.</summary>
public sealed class BehavioursHelper : Component
{
    /// <summary>What the baby does by itself on the main page; none elsewhere.</summary>
    public RudozevBehaviours? behaviours;

    /// <summary>Leads the dance on its page; none elsewhere.</summary>
    public PianoBehaviours? pianoBehaviours;

    /// <summary>The scene of a special sequence, when the baby plays in one.</summary>
    public string specialStage = "";

    /// <summary>Sounds that are no voice.</summary>
    public AudioSource? effects;

    Animator animator = null!;
    AudioSource? voice;
    Zelvora_RudozevScript? mic;

    /// <summary>Its sounds come with the scene: the first laugh must not wait for the disk.</summary>
    public BehavioursHelper()
    {
        foreach (var sound in BabyActs.Sounds) Run.Content.Get<Clip>(sound);
    }

    protected override void Start()
    {
        animator = Get<Animator>();
        voice = Scenes.Find("Main Camera")?.Find<AudioSource>();
        mic = Scenes.Find<Zelvora_RudozevScript>();
        behaviours ??= Object.Find<RudozevBehaviours>();
    }

    /// <summary>Somebody speaks: what the baby was about to say is forgotten.</summary>
    bool TurnsToSpeaker => animator.IsSet("IsListen")
        && (animator.NextState == null || animator.NextState.StartsWith("listen_", StringComparison.Ordinal));

    /// <summary>The baby says something that belongs to its movement.</summary>
    public void ReproduceSound(string clip)
    {
        if (TurnsToSpeaker) return;
        voice?.Say(Run.Content.Get<Clip>(clip));
        ResetMic();
        behaviours?.AvoidInterruptions();
    }

    public void PlayEffect(string clip)
    {
        if (!TurnsToSpeaker) effects?.PlayOneShot(clip);
    }

    /// <summary>Drops what the baby was listening to or repeating.</summary>
    public void ResetMic()
    {
        behaviours?.EnableAutoAnimations();
        if (mic is { isLisen: true } or { isRudozev: true }) mic.restartExternMic();
    }

    /// <summary>At the end of each round of a dance: any step may follow.</summary>
    public void ChangeDanceAnim()
    {
        if (pianoBehaviours != null)
        {
            pianoBehaviours.helper.SetRandomDanceAnim();
            return;
        }
        animator.Trigger("ChangeDanceStep");
        animator.Set("danceIndex", Random.Next(BabyMoves.Dances));
    }

    /// <summary>At the end of each round of talking: without a voice nobody talks on.</summary>
    public void EndGesture()
    {
        if (mic is { isRudozev: true } || voice is { IsPlaying: true } || (voice != null && IsHeard(voice))) return;
        animator.Set("IsRudozev", false);
    }

    /// <summary>At the end of a special sequence.</summary>
    public void ReturnToMainMenu()
    {
        if (Scenes.Active.Name == specialStage) Way.To(HubPages.Name(HubPages.Main), doors: false);
    }

    protected override void SwitchedOn()
    {
        if (specialStage != "") Run.BackKey.Listen(this, BackOrder.Leave, EndEarly);
    }

    bool EndEarly()
    {
        ReturnToMainMenu();
        return true;
    }

    static bool IsHeard(AudioSource source)
    {
        Span<float> last = stackalloc float[512];
        source.LastSamples(last);
        return last.ContainsAnyExcept(0);
    }
}
