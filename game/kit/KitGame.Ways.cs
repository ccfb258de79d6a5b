namespace Playhouse.Game.Kit;

/// <summary>Where the games on the kit go different ways. What is not set is as in the candy game.</summary>
public sealed partial class KitGame
{
    // The first page

    /// <summary>The hub may start the game straight into play.</summary>
    public bool StartsPlaying { get; init; }

    /// <summary>The level pages wait, hidden, in the scene of the first page.</summary>
    public bool HasLevelsOnEntryPage { get => field || HasOneMenuScene; init; }

    /// <summary>A preference that is 1 while the game keeps a saved board. With it, "Resume" goes on with that board instead of the next level.</summary>
    public string? SavedGameKey { get; init; }

    // The level pages

    /// <summary>A lesson comes before the very first level.</summary>
    public bool HasHowToPlay { get; init; } = true;

    public PageLabel PageLabel { get; init; } = PageLabel.Stage;

    // The way back

    /// <summary>None: the game has no quit controller, and the back key leads from every scene straight to the hub.</summary>
    public QuitRules? QuitRules { get; init; } = QuitRules.Usual;

    /// <summary>The way from the options to the first page, and from the levels to the groups, takes no time.</summary>
    public bool GoesBackAtOnce { get; init; }

    /// <summary>Seconds from a touch of the game's way back to the levels.</summary>
    public float LeavesPlayAfter { get; init; } = NextStep.Moment;

    /// <summary>The game's scene has a button of its own that calls <see cref="Ways.FromPlay"/>.</summary>
    public bool HasOwnBackButton { get; init; }

    // The music

    /// <summary>Null where the game plays its own.</summary>
    public string? SongInPlay => PlayMusic != "" ? PlayMusic : CanPlayInAnyScene ? MenuMusic : null;

    // The end of a level

    /// <summary>The level's end stands aside for it.</summary>
    public LastShow? LastShow { get; init; }

    /// <summary>Seconds after which the next level begins by itself; 0: it waits for the player.</summary>
    public float GoesOnAfter { get; init; }

    /// <summary>Levels of the first group that begin without a break before them.</summary>
    public int LevelsWithoutBreak { get; init; }

    /// <summary>A break may also come before the same level is played again.</summary>
    public bool BreakBeforeReload { get; init; }

    /// <summary>Who played the first level goes on with the fourth; the two between are there for who wants them.</summary>
    public bool SkipsLessons { get; init; }

    /// <summary>After "Next", too, the level pages open on the levels instead of the groups.</summary>
    public bool NextCountsAsReturn { get; init; }

    /// <summary>The icons of other games are only ever made active, never switched on or off.</summary>
    public bool LeavesSpotsAlone { get; init; }

    /// <summary>The buttons fade in while the score counts up, and take no touch until they are nearly there.</summary>
    public bool ButtonsFadeIn { get; init; }

    /// <summary>The level log tells whether the level was won, and goes to the Android branch of the host.</summary>
    public bool LogsOutcome { get; init; }
}
