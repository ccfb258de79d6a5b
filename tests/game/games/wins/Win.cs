using Playhouse.Stage.Play;

namespace Playhouse.Tests.Games.Wins;

/// <summary>Something that a game lets the player win or earn for good.</summary>
/// <param name="Name">The game, and what is won there.</param>
/// <param name="Scene">Where it is won, and where it is looked for after a new start of the program.</param>
/// <param name="Play">Plays up to the update in which it is won, and tells what must be found later.</param>
/// <param name="Find">Tells what is there when the scene is open again.</param>
sealed record Win(string Name, string Scene, Func<Player, object> Play, Func<Player, object> Find)
{
    /// <summary>Plays again, worse than before, and tells what must be found afterwards: what was won, unless results add up or the last one counts.</summary>
    public required Func<Player, object, object> Worse { get; init; }

    /// <summary>What was stored before.</summary>
    public Dictionary<string, string> Preferences { get; init; } = [];

    /// <summary>Of the window; games that are played upright get an upright one.</summary>
    public bool IsWide { get; init; } = true;
}
