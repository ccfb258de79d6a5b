namespace Playhouse.Game.Games.Match3;

/// <summary>One play of one level, with all its rules. It needs no scene: whoever holds it calls <see cref="Update"/> once a frame.</summary>
public sealed partial class Session
{
    /// <summary>A chip's full points.</summary>
    public const int scoreC = 10;

    /// <summary>Seconds of calm before anything is decided.</summary>
    const float CalmTime = 1;

    public readonly Field field;

    /// <summary>Swaps under way, chips being destroyed, and chips in motion. The board is calm when all three are 0.</summary>
    public int animate, matching, gravity;

    public int movesCount;
    public float timeLeft;
    public int score;

    /// <summary>Swaps that were kept, and their number when a weed was last broken.</summary>
    public int swapEvent, lastSwapWithCrush;

    /// <summary>Goes up with every swap, match, shuffle step and combination.</summary>
    public int eventCount;

    /// <summary>Chips still to collect, by colour id; they may go below 0.</summary>
    public readonly int[] countOfEachTargetCount = new int[LevelProfile.Colors];

    /// <summary>The colour id for each of the level's colour indices.</summary>
    public readonly int[] colorMask = [.. Enumerable.Range(0, LevelProfile.Colors)];

    /// <summary>Sugar cubes still to bring down, and those that the generators owe.</summary>
    public int targetSugarDropsCount, creatingSugarTask;

    /// <summary>False during a shuffle and after the end.</summary>
    public bool isPlaying = true;

    /// <summary>No swap has been tried yet.</summary>
    public bool firstChipGeneration = true;

    readonly Func<bool> isCalm;
    int lastMovementId;

    /// <summary>Builds the board; its chips are still on their way to their cells.</summary>
    public Session(LevelProfile profile, Random random, BoardNews? news = null)
    {
        (Profile, Random, News) = (profile, random, news ?? new());
        (movesCount, timeLeft) = (profile.moveCount, profile.duraction);
        isCalm = CanIWait;
        Animation = new(this);
        field = new(this);
        field.Build();
        EventCounter();
    }

    public LevelProfile Profile { get; }
    public Random Random { get; }
    public BoardNews News { get; }
    public AnimationAssistant Animation { get; }
    public Timeline Routines { get; } = new();

    /// <summary>Seconds of game time since the board was built.</summary>
    public double Clock { get; private set; }

    /// <summary>Seconds of game time in this frame, and of real time.</summary>
    public float Delta { get; private set; }
    public float RealDelta { get; private set; }

    public bool CanIAnimate() => gravity == 0 && matching == 0;
    public bool CanIMatch() => animate == 0 && gravity == 0;
    public bool CanIGravity() => gravity > 0 || (animate == 0 && matching == 0);
    public bool CanIWait() => animate == 0 && matching == 0 && gravity == 0;
    public int GetMovementID() => ++lastMovementId;
    public void EventCounter() => eventCount++;
    public int GetMovesCount() => movesCount;

    public void StartSession(FieldTarget sessionType, Limitation limitationType)
    {
        Routines.StopAll();
        target = sessionType;
        Routines.Begin(limitationType switch { Limitation.Moves => MovesLimitation(), Limitation.Time => TimeLimitation(), _ => [] });
        Routines.Begin(TargetRoutine());
        Routines.Begin(BaseSession());
        Routines.Begin(ShowingHintRoutine());
        Routines.Begin(ShuffleRoutine());
        Routines.Begin(FindingSolutionsRoutine());
        Routines.Begin(IllnessRoutine());
    }

    /// <param name="seconds">Of game time: 0 while the game is paused.</param>
    public void Update(float seconds, float realSeconds)
    {
        (Delta, RealDelta) = (seconds, realSeconds);
        Clock += seconds;
        if (seconds > 0) field.Update(seconds);
        Routines.Step(seconds, realSeconds);
        field.ClearAway();
    }

    /// <summary>Everything stays as it is now.</summary>
    public void Stop()
    {
        Routines.StopAll();
        (isPlaying, wait) = (false, false);
    }

    internal void Shot(string sound) => News.Sound?.Invoke(sound);

    Pause Calm(float seconds = CalmTime) => Utils.WaitFor(isCalm, seconds);
}
