namespace Playhouse.Game.Hub;

/// <summary>A game that the hub can start.</summary>
/// <param name="Scene">The scene with which it begins.</param>
/// <param name="Picture">Of the folder "games".</param>
/// <param name="Rank">Its place on the games page, the lowest first; games of the same rank stand side by side. The page offers none without a rank.</param>
public sealed record HubGame(string Scene, string Picture, int? Rank)
{
    /// <summary>For a game that begins to play at once: tells it to show its menu. Such a game has a second, small button.</summary>
    public Action<LoadLevelDirectly>? Menu { get; init; }

    /// <summary>What is done before it starts.</summary>
    public Action? Prepare { get; init; }
}
