namespace Playhouse.Game.Games.TapGame;

/// <summary>How a level's end runs. All times are seconds; what is not set is as in the candy game.</summary>
public sealed record Ending
{
    /// <summary>Between the level's last moment and its victory; taps still count.</summary>
    public float WinPause { get; init; }

    /// <summary>Until the clear-out begins.</summary>
    public float AfterWin { get; init; }

    public float AfterLoss { get; init; }

    /// <summary>Between two pieces of the clear-out.</summary>
    public float ClearEvery { get; init; } = 0.1f;

    /// <summary>The clear-out bursts every piece; otherwise every second one, and the rest goes with the container.</summary>
    public bool ClearsAll { get; init; }

    /// <summary>In which the score counts up on the level's end.</summary>
    public float WinCountUp { get; init; } = 3;

    public float LossCountUp { get; init; } = 1;
}
