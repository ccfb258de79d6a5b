namespace Playhouse.Game.Games.Match3;

/// <summary>What the rules tell whoever shows them. Nothing here changes the game.</summary>
public sealed class BoardNews
{
    /// <summary>A key of the sound table.</summary>
    public Action<string>? Sound { get; init; }

    public Action<Chip>? ChipMade { get; init; }
    public Action<Chip, int>? Scored { get; init; }
    public Action<Weed>? WeedGrown { get; init; }
    public Action<Solution>? Matched { get; init; }

    /// <summary>A swap was kept (true) or is taken back.</summary>
    public Action<bool>? Swapped { get; init; }

    /// <summary>A bomb or a combination strikes.</summary>
    public Action<Chip>? Blast { get; init; }

    /// <summary>A bomb or a combination reaches a chip far away.</summary>
    public Action<Chip, Chip>? Reached { get; init; }

    public Action? Shuffles { get; init; }

    /// <summary>The level is won, and what is left of the limit is about to become bombs.</summary>
    public Action? Finale { get; init; }

    /// <summary>A move or a second that was left has become this bomb.</summary>
    public Action<Chip>? Bonus { get; init; }

    /// <summary>The limit is used up and the player may ask for more.</summary>
    public Action? RanOut { get; init; }
}
