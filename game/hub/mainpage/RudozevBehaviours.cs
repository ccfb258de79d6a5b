using Playhouse.Engine;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Routines;
using Playhouse.Engine.Scenes;
using Playhouse.Engine.Sound;

namespace Playhouse.Game.Hub;

/// <summary>
/// What the baby does by itself: left alone it says or performs something every few seconds. It answers to touches, dances to
/// songs and goes to the dressing room.
/// </summary>
public sealed partial class RudozevBehaviours : Component
{
    /// <summary>The action that stands for one of nine surprises.</summary>
    public const int Surprise = 6;

    const int AfterTalkingBack = 14;
    const int FirstDressingAction = 17, LastDressingAction = 24;
    const float BusySeconds = 20; // more patience with a movement that is still going on

    /// <summary>Somebody has found out that the baby talks back.</summary>
    static readonly PerRun<bool> wasSpokenTo = new(static () => false);

    static readonly int[] surprises = [6, 14, 15, 16, 25, 26, 27, 28, 29];

    public int actionsAnimationsNumber = BabyActs.All.Length;

    /// <summary>Quiet seconds before an idea of its own.</summary>
    public (float Least, float Most) minMaxSpeechTime = (3, 5);

    public Animator? characterAnim;

    /// <summary>Phrases; the main camera speaks for the baby.</summary>
    public AudioSource? musicSource;

    /// <summary>Songs have a player of their own: a giggle must not end them.</summary>
    public AudioPlay? _AudioPlay;

    public AudioSource? animationAudioSource;
    public Clip[] speechClips = [];
    public Clip[] musicClips = [];

    public DressingRoom? dressingRoom;

    Zelvora_RudozevScript? mic;
    Routine? phrase, dance;
    float time, speechTime;
    int bgm;
    bool makingSpeech, interstitial, isJustFinishRudozev, wasTalking, wasListening;

    /// <summary>The dressing room is open.</summary>
    public bool IsCustomizing { get; private set; }

    /// <summary>It holds a hand to its ear.</summary>
    public bool IsInviting => characterAnim is { } animator && (animator.NextState ?? animator.State) == BabyMoves.Invite;

    public bool IsDancing => dance is { Done: false };

    bool IsSayingPhrase => phrase is { Done: false };

    /// <summary>It says anything at all.</summary>
    bool IsSpeaking => musicSource is { IsPlaying: true };

    /// <summary>It listens or talks back.</summary>
    bool IsConversing => mic is { isLisen: true } or { isRudozev: true };

    protected override void Start()
    {
        characterAnim ??= Object.Find<Animator>();
        musicSource = Scenes.Find("Main Camera")?.Find<AudioSource>() ?? musicSource;
        animationAudioSource ??= Object.FindChild("Effects")?.Find<AudioSource>();
        mic = Scenes.Find<Zelvora_RudozevScript>();
        WaitAnew();
    }

    protected override void SwitchedOff() => StopPerforming();

    protected override void Update()
    {
        if (mic == null || characterAnim is not { } animator) return;
        FollowConversation();
        var rests = animator.State == BabyMoves.Idle && animator.NextState == null;
        // A movement that was cut short never tells its end.
        if (makingSpeech && rests && !IsSayingPhrase && !IsSpeaking) EnableAutoAnimations();

        if (makingSpeech || IsConversing || IsDancing || actionsAnimationsNumber < 1 || Time.Now - time <= speechTime) return;
        if (!rests)
        {
            speechTime = animator.StateLength + BusySeconds;
            return;
        }
        if (IsSpeaking || animationAudioSource is { IsPlaying: true }) WaitAnew();
        else HaveIdea();
    }

    /// <summary>A phrase, or something to perform.</summary>
    void HaveIdea()
    {
        if (isJustFinishRudozev)
        {
            isJustFinishRudozev = false;
            DoAction(AfterTalkingBack);
        }
        else if (Random.Next(2) == 1 && speechClips.Length > 0)
        {
            phrase = Begin(SayPhrase(speechClips[Random.Next(speechClips.Length)]));
        }
        else
        {
            characterAnim!.Set(BabyMoves.Invite, !wasSpokenTo.Value && mic!.State != Ears.Deaf);
            DoAction(Random.Next(actionsAnimationsNumber));
        }
    }

    IEnumerator<Wait> SayPhrase(Clip clip)
    {
        makingSpeech = true;
        musicSource?.Say(clip);
        characterAnim!.Set("RudozevIndex", (float)Random.Next(BabyMoves.Gestures));
        characterAnim.Set("IsRudozev", true);
        while (IsSpeaking) yield return Wait.Frame;
        EndPhrase();
    }

    void EndPhrase()
    {
        if (!IsConversing) characterAnim?.Set("IsRudozev", false);
        EnableAutoAnimations();
    }

    /// <summary>Who speaks is not talked over. The first idea after the baby has repeated something is to laugh about it.</summary>
    void FollowConversation()
    {
        var (listens, talks) = (mic!.isLisen, mic.isRudozev);
        if (listens && !wasListening && !IsDancing) StopPerforming();
        if (talks && !wasTalking) isJustFinishRudozev = wasSpokenTo.Value = true;
        if (listens != wasListening || talks != wasTalking) WaitAnew();
        (wasListening, wasTalking) = (listens, talks);
    }

    /// <summary>Performs an action, unless it listens or talks back. In the dressing room only its own actions count.</summary>
    public void DoAction(int n)
    {
        var isForDressing = n is >= FirstDressingAction and <= LastDressingAction;
        if (IsCustomizing && !isForDressing) return;
        if (!IsCustomizing && n == Surprise) n = surprises[Random.Next(surprises.Length)];
        if (IsConversing) return;
        StopPerforming();
        characterAnim?.Trigger($"action_{n}");
        WaitAnew();
    }

    public void TouchHead() => Touch("faceTouch", BabyMoves.FaceTouches);

    public void TouchBelly() => Touch("bodyTouch", BabyMoves.BodyTouches);

    void Touch(string part, int variants)
    {
        if (characterAnim is not { } animator) return;
        animator.Set(part + "Index", Random.Next(variants));
        animator.Trigger(part);
        if (IsSayingPhrase) StopPhrase();
        WaitAnew();
    }

    /// <summary>A movement begins during which nothing else may begin by itself.</summary>
    public void AvoidInterruptions() => makingSpeech = true;

    public void EnableAutoAnimations()
    {
        makingSpeech = false;
        WaitAnew();
    }

    /// <summary>Ends phrase, song and dance with all that they had switched on.</summary>
    void StopPerforming()
    {
        StopPhrase();
        dance?.Stop();
        _AudioPlay?.StopAudio();
        musicSource?.Stop();
        animationAudioSource?.Stop();
        characterAnim?.Set("IsDancing", false);
    }

    void StopPhrase()
    {
        phrase?.Stop();
        EndPhrase();
    }

    void WaitAnew()
    {
        time = Time.Now;
        speechTime = Random.Between(minMaxSpeechTime.Least, minMaxSpeechTime.Most);
    }
}
