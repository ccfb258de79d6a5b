using Playhouse.Engine.Animation;

namespace Playhouse.Game.Hub;

/// <summary>What the baby performs once, and what is heard at which second of it.</summary>
public static class BabyActs
{
    const float AtEnd = float.MaxValue;

    public const int CoinToss = 3;

    /// <summary>So many actions, from 0 on, are what it does by itself.</summary>
    public const int Everyday = 14;

    /// <summary>In their place it holds a hand to its ear until somebody has spoken to it.</summary>
    internal static readonly int[] AfterSpeech = [1, 4, 7, 10, 11, 12, 13];

    /// <summary>The numbered actions. 17 to 24 belong to the dressing room, 14 follows when it has talked back.</summary>
    internal static readonly (float At, string Sound)[][] All =
    [
        [(0.3f, "voice/laugh_0")], // laughs
        [(0.25f, "voice/sneeze_0")], // sneezes
        [(1.25f, "voice/phrase_11")], // peek-a-boo
        [(0.75f, "effects/swish"), (1.8f, "effects/coin"), (2.1f, "voice/yay_1")], // tosses a coin
        [(0.7f, "voice/yawn_0")], // yawns
        [(0.35f, "effects/clap"), (0.4f, "voice/yay_0"), (1, "effects/clap")], // claps
        [(0.45f, "effects/jump"), (0.95f, "effects/land"), (1.3f, "effects/jump"), (1.3f, "voice/whee"), (1.8f, "effects/land")], // hops twice
        [(0.85f, "voice/kiss")], // blows a kiss
        [(0.35f, "voice/phrase_04")], // waves
        [(0.4f, "voice/whee")], // spins
        [(0.4f, "voice/laugh_3")], // tickles itself
        [(0.35f, "voice/uhoh"), (1.75f, "voice/phrase_00")], // hides
        [(0.6f, "voice/brrr")], // is dizzy
        [(0.75f, "voice/yawn_1")], // stretches
        [(0.4f, "voice/laugh_3")], // laughs out loud
        [(0.3f, "voice/phrase_22")], // dances a jig
        [(0.45f, "voice/wow")], // is surprised
        [(0.5f, "voice/ooh"), (2.3f, "voice/yay_1")], // looks down at itself
        [(0.5f, "effects/whoosh_1"), (1.9f, "voice/tada")], // turns round proudly
        [(0.45f, "voice/phrase_14")], // thumbs up
        [(0.5f, "voice/phrase_26")], // admires its sleeves
        [(0.25f, "voice/laugh_0"), (1.1f, "voice/laugh_3")], // giggles
        [(0.35f, "voice/yay_0"), (0.4f, "effects/jump"), (1.3f, "effects/jump")], // jumps for joy
        [(0.8f, "effects/camera"), (1.6f, "effects/camera"), (1.8f, "voice/laugh_3")], // poses
        [(0.4f, "voice/tada")], // takes a bow
        [(0.5f, "voice/hmm"), (1.6f, "voice/yay_1")], // shows its muscles
        [(0.4f, "voice/whee"), (1.6f, "voice/brrr")], // is an aeroplane
        [(0.55f, "effects/thud_soft"), (0.75f, "voice/oops"), (1.6f, "voice/laugh_0")], // sits down with a bump
        [(0.6f, "voice/hmm"), (1.9f, "voice/ooh")], // scratches its head
        [(0.7f, "voice/snore"), (2.4f, "voice/oops")], // nods off
    ];

    static readonly (float At, string Sound)[][] face = [[(0, "voice/laugh_3")], [(0, "voice/ooh"), (0.75f, "voice/laugh_0")], [(0, "voice/aww")]];
    static readonly (float At, string Sound)[][] body = [[(0, "voice/laugh_5")], [(0, "voice/phrase_03")], [(0, "voice/laugh_1")]];

    /// <summary>All that may be heard.</summary>
    public static IEnumerable<string> Sounds => All.Concat(face).Concat(body).SelectMany(static act => act).Select(static moment => moment.Sound);

    public static MotionClip Clip(int action)
    {
        var clip = Held($"action_{action}", All[action]);
        if (action == CoinToss) clip.Events.Add(0, nameof(BabyCoin.TossCoin));
        return clip;
    }

    /// <summary>A hand at its ear: it would like to hear something.</summary>
    public static MotionClip Invitation => Held("listen_0", (0.35f, "voice/huh"));

    public static MotionClip FaceClip(int touch) => Held($"face_{touch}", face[touch]);
    public static MotionClip BodyClip(int touch) => Held($"body_{touch}", body[touch]);

    /// <summary>From its first to its last moment nothing else begins by itself.</summary>
    static MotionClip Held(string name, params (float At, string Sound)[] sounds)
    {
        var clip = new MotionClip(name)
        {
            Events = { { 0, nameof(RudozevBehaviours.AvoidInterruptions) }, { AtEnd, nameof(RudozevBehaviours.EnableAutoAnimations) } },
        };
        foreach (var (at, sound) in sounds)
            clip.Events.Add(at, sound.StartsWith("voice/") ? nameof(BehavioursHelper.ReproduceSound) : nameof(BehavioursHelper.PlayEffect), sound);
        return clip;
    }
}
