/*
 * Shows the baby, which moves and speaks in answer to pages and to events in play. Make builds it
 * with its own camera; after that Update watches UIServer for a new page, and others call Praise,
 * Wonder, Whirl or Celebrate. All of these end in Perform, which enters a state of the machine
 * from Moves and plays the voice, if there is one. The time of the last voice is shared, so that
 * remarks in play keep their distance.
 */
using Playhouse.Engine;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;
using Playhouse.Engine.Sound;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.Match3;

/// <summary>The baby on its cloud beside board and pop-ups. It has a camera of its own, so it keeps its size while the other one glides.</summary>
public sealed class Companion : Component
{
    const string Claps = "action_5", Hops = "action_6", Waves = "action_8", Spins = "action_9", Amazed = "action_16", ThumbsUp = "action_19";
    const string Jumps = "action_22", Puzzled = "action_28", Dances = "dance_2", Cheers = "cheer", Sad = "sad";

    /// <summary>Seconds between two remarks in play.</summary>
    const float Quiet = 3;

    const float Fade = 0.22f, VoiceVolume = 0.6f;
    const int OverPages = 101;

    /// <summary>Each with the picture of its word.</summary>
    static readonly (string Move, string Voice, string Word)[] praises =
        [(Hops, "yay_0", "yay"), (Amazed, "wow", "wow"), (ThumbsUp, "super", "super"), (Jumps, "yay_1", "yay"), (Claps, "bravo", "bravo")];

    /// <summary>What it does when a page comes.</summary>
    static readonly Dictionary<string, (string Move, string? Voice)> onPage = new()
    {
        ["LevelSelectedPopup"] = (Waves, null),
        ["Field"] = (GuestBaby.Idle, null),
        ["YouWin"] = (Cheers, "well_done"),
        ["LastYouWin"] = (Dances, "phrase_13"),
        ["YouLose"] = (Sad, "try_again"),
        ["NoMoreMoves"] = (Puzzled, "uhoh"),
        ["NoMoreTime"] = (Puzzled, "uhoh"),
    };

    /// <summary>
    /// Perform looks voices up here and throws for a missing one, so a voice used only in a method
    /// must be added by hand, like "hmm" and "whee". OfType drops the silent pages' null, and
    /// Distinct is needed because "uhoh" occurs twice and ToDictionary refuses duplicates.
    /// </summary>
    readonly Dictionary<string, Clip> voices = praises.Select(static praise => praise.Voice).Concat(onPage.Values.Select(static row => row.Voice))
        .Concat(["hmm", "whee"]).OfType<string>().Distinct().ToDictionary(static name => name, static name => Run.Content.Get<Clip>("voice/" + name));

    /// <summary>
    /// The page last reacted to, or null if the next one is to be greeted in any case.
    /// </summary>
    string? page;
    /// <summary>
    /// Starts at -3, so a remark is allowed as soon as the time is above 0.
    /// </summary>
    float lastRemark = -Quiet;

    public static Companion main => Scenes.GetAny<Companion>();

    public static SceneObject Make(Skin skin, Pictures pictures)
    {
        var baby = GuestBaby.Make(Moves());
        baby.Turn = new(0, 14, 0);
        // Keeps it moving while game time is held.
        baby.Get<Animator>().RealTime = true;
        baby.Components.Add(new AudioSource { Volume = VoiceVolume });
        baby.Components.Add(new Companion());
        SceneObject cloud = new("Cloud")
        {
            Position = new(0, -0.2f, 1.2f),
            Components = { new Sprite(pictures["cloud"]) { PixelsPerUnit = 310, Tint = Color.Mix(skin.Clouds, Color.White, 0.5f) } },
        };
        // "Card" is what the clips Rise and Sink move. The swaying needs the object "Float" below
        // it, because Drift sets its own object's position on each update and would undo their
        // movement.
        return new("Companion")
        {
            Position = new(100, 0, 0), // far from the board's camera
            Children =
            {
                new("Camera") { Turn = new(4, 0, 0), Components = { new Camera { Flat = true, Clear = Clear.Depth, Depth = OverPages }, new CornerView() } },
                new("Card") { Children = { new("Float") { Components = { new Drift { Reach = new(0, 0.04f), Period = 4 } }, Children = { baby, cloud } } } },
            },
        };
    }

    /// <summary>
    /// After a voice at second 10 the next remark may come once 13 has passed, and none comes when
    /// the level is decided. It expects a session, so ask only in play.
    /// </summary>
    bool MayRemark => Time.Now > lastRemark + Quiet && !SessionAssistant.main.Session!.IsDecided;

    public void Praise()
    {
        if (!MayRemark) return;
        var (move, voice, word) = Random.Pick(praises);
        Perform((move, voice));
        Cheer.main.Show(word);
    }

    public void Wonder()
    {
        if (MayRemark) Perform((Puzzled, "hmm"));
    }

    /// <summary>
    /// Does not ask MayRemark, but its voice starts the quiet time anew.
    /// </summary>
    public void Whirl() => Perform((Spins, "whee"));

    public void Celebrate()
    {
        Perform((Dances, "phrase_13"));
        Cheer.main.Show("hooray", seconds: 1.7f, scale: 1.3f);
    }

    /// <summary>
    /// Forgets the page, so that the same one is greeted again after switching on.
    /// </summary>
    protected override void SwitchedOff() => page = null;

    protected override void Update()
    {
        if (page == UIServer.main.currentPage) return;
        // Noted before the lookup, so a page without an entry, such as "Pause", leaves the current
        // move alone and is not looked up again.
        page = UIServer.main.currentPage;
        if (page != null && onPage.TryGetValue(page, out var act)) Perform(act);
    }

    static StateMachine Moves()
    {
        // These four go on until another move is entered; those added below play once and then
        // fade back to idle. A new move has to be put in one of the two lists.
        var moves = new StateMachine { States = { new(GuestBaby.Idle, "idle_0"), new(Dances, Dances), new(Cheers, Cheers), new(Sad, Sad) } };
        foreach (var act in new[] { Claps, Hops, Waves, Spins, Amazed, ThumbsUp, Jumps, Puzzled })
        {
            moves.States.Add(new(act, act) { Loops = false });
            moves.Transitions.Add(new(act, GuestBaby.Idle) { Fade = Fade });
        }
        return moves;
    }

    void Perform((string Move, string? Voice) act)
    {
        if (!IsOn) return;
        Get<Animator>().Enter(act.Move, Fade);
        // A silent move leaves the quiet time as it was.
        if (act.Voice == null) return;
        lastRemark = Time.Now;
        Get<AudioSource>().Play(voices[act.Voice]);
    }
}
