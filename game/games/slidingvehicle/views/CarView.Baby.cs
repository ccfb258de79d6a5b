/*
 * Chooses what the baby in a vehicle does next and what it is heard doing. Update calls Live while
 * the vehicle has a block and a baby; Live lets a single movement end, or an idle one last its
 * drawn time, then picks another by chance. Drive cuts in from outside with a driving clip. Both
 * start clips through Play, which keeps its pick in currAnim, and that shifts the odds of the next
 * choice. Babble and season noises share one AudioSource, whose Loop flag tells them apart.
 */
using Playhouse.Engine;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Routines;
using Playhouse.Engine.Sound;

namespace Playhouse.Game.Games.SlidingVehicle;

public sealed partial class CarView
{
    // When the baby has nothing to do: up to the first chance it begins to play with the others, up to the second it answers them.
    const float CUSTOM_PERCENTS_LIMIT_LEFT = 0.55f, CUSTOM_PERCENTS_LIMIT_RIGHT = 0.88f; // after something that it did once
    /// <summary>
    /// While idling goes on, 11% begin, 11% answer and 78% idle again; after another movement it is
    /// 55%, 33% and 12%.
    /// </summary>
    const float DEFAULT_PERCENTS_LIMIT_LEFT = 0.11f, DEFAULT_PERCENTS_LIMIT_RIGHT = 0.22f;

    /// <summary>
    /// An idle spell is drawn between 3.11 and 8.28 seconds, since MoreIdle is added on top of
    /// LeastIdle.
    /// </summary>
    const float LeastIdle = 3.11f, MoreIdle = 5.17f; // seconds
    const float SplashIsHeard = 2.1f, SnowIsHeard = 1.1f;

    public const string moveFrontAnimName = "front", moveBackAnimName = "back";

    public static readonly MotionClip[] idleAnims = ["idle_0", "idle_1", "idle_2", "idle_3"];
    public static readonly MotionClip[] moveAnims = ["drive_0", "drive_1", moveFrontAnimName, moveBackAnimName];
    public static readonly MotionClip[] interactionAnimsReply = ["reply_0", "reply_1"];
    public static readonly MotionClip[] exitAnims = ["cheer_0", "cheer_1", "cheer_2"];

    public static readonly MotionClip[] interactionAnimsStart =
    [
        "wave",
        new("paddle")
        {
            Events = { { 0.35f, nameof(SummerSplashBaby.EventAnimationStart) }, { 1.4f, nameof(SummerSplashBaby.EventAnimationStop) } },
        },
    ];

    /// <summary>
    /// Kept after its clip has ended, so that Live can tell what the baby did last.
    /// </summary>
    MotionClip? currAnim;
    float _idleTime, _idleValue;

    /// <summary>Moves the baby that sits in the vehicle.</summary>
    public ClipPlayer? Baby { get; set; }

    /// <summary>
    /// Not a pure question: a match is also stored in currAnim, which Play and Live read.
    /// </summary>
    public bool IsPlayingAnims(MotionClip[] anims)
    {
        foreach (var anim in anims)
        {
            if (anim.Name != Baby?.Playing) continue;
            currAnim = anim;
            return true;
        }
        return false;
    }

    /// <summary>Flows over into one of some movements; not into the present one while there are others.</summary>
    public bool CrossFadeRandomAnim(MotionClip[] anims) => Play(anims, Seasons.crossFadeAnimation);

    public bool PlayRandomAnim(MotionClip[] anims) => Play(anims, 0);

    /// <summary>Lets the baby lean into a drive.</summary>
    public void Drive(bool isForwards)
    {
        // A driving clip that already plays is left alone, so repeated calls during one drive do
        // not restart it.
        if (Baby == null || IsPlayingAnims(moveAnims)) return;
        // Forwards means up or right on the board: a vehicle that looks left and drives forwards
        // gives false, so its baby plays "back".
        var isAhead = isForwards == (orientype is Orientype.Up or Orientype.Right);
        if (orientype == Orientype.None) CrossFadeRandomAnim(moveAnims);
        else Play([Array.Find(moveAnims, anim => anim.Name == (isAhead ? moveFrontAnimName : moveBackAnimName))!], 0.2f);
    }

    /// <summary>The baby looks about, waves to the others and answers them.</summary>
    void Live()
    {
        KeepVolume();
        if (Grid.Instance.state == STATE.Finished) return;
        var isIdle = IsPlayingAnims(idleAnims);
        // Idle clips loop and would never end by themselves, so only their drawn time ends them;
        // other clips play out.
        if (Baby!.IsPlaying && !(isIdle && Time.Now - _idleTime > _idleValue)) return;

        var didOnce = currAnim != null && !idleAnims.Contains(currAnim);
        var (left, right) = didOnce
            ? (CUSTOM_PERCENTS_LIMIT_LEFT, CUSTOM_PERCENTS_LIMIT_RIGHT)
            : (DEFAULT_PERCENTS_LIMIT_LEFT, DEFAULT_PERCENTS_LIMIT_RIGHT);
        var chance = Random.Between(0, 1);
        if (chance < left && CrossFadeRandomAnim(interactionAnimsStart))
        {
            // Both are begun, for a wave as for paddling; the season is checked only after the
            // wait, so at most one is heard.
            Begin(SeasonAudio(Kit.Season.Summer, SplashIsHeard, Seasons.splashAudioClip));
            Begin(SeasonAudio(Kit.Season.Winter, SnowIsHeard, Seasons.snowImpactAudioClip));
            return;
        }
        if (chance >= left && chance < right && CrossFadeRandomAnim(interactionAnimsReply)) return;
        Babble();
        CrossFadeRandomAnim(idleAnims);
        (_idleTime, _idleValue) = (Time.Now, LeastIdle + MoreIdle * Random.Between(0, 1));
    }

    bool Play(MotionClip[] anims, float fade)
    {
        if (Baby == null || anims.Length == 0) return false;
        MotionClip next;
        // Lists of one or two clips may repeat; without the length check, the single clip that
        // Drive passes could loop here forever.
        do next = Random.Pick(anims);
        while (next == currAnim && anims.Length > 2);
        currAnim = next;
        Baby.Play(next, fade, loops: idleAnims.Contains(next));
        return true;
    }

    /// <summary>The source is off unless somebody wants to hear all babies.</summary>
    void Babble()
    {
        if (Object.Find<AudioSource>() is not { Enabled: true } source) return;
        var babble = Run.Content.Get<Clip>(Seasons.babiesBgAudioClip);
        if (source.Clip == babble || source.IsPlaying) return;
        source.Loop = true;
        source.Play(babble);
    }

    void KeepVolume()
    {
        // Looping babble is kept at half volume, single noises at full.
        if (Object.Find<AudioSource>() is { Enabled: true } source) source.Volume = source.Loop ? 0.5f : 1;
    }

    IEnumerator<Wait> SeasonAudio(Kit.Season season, float after, string clip)
    {
        yield return Wait.Seconds(after);
        if (Object.Find<AudioSource>() is not { Enabled: true } source || Seasons.Instance.Current != season) yield break;
        source.Loop = false;
        source.Play(Run.Content.Get<Clip>(clip));
    }
}
