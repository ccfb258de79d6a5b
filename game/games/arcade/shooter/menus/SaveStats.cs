using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.Arcade.Shooter;

/// <summary>Carries the result of a level over to the result scene.</summary>
public sealed class SaveStats : OnePerScene<SaveStats>
{
    public int Score { get; private set; }

    /// <summary>The best score of the level before that.</summary>
    public int BestBefore { get; set; }

    /// <summary>The scene of the level that ended.</summary>
    public string PreviousLevel { get; private set; } = Levels.First.Scene;

    public bool LevelComplete { get; private set; }
    public int CurrentLevel { get; private set; }

    public void Keep(int score, string level, bool complete, int number) =>
        (Score, PreviousLevel, LevelComplete, CurrentLevel) = (score, level, complete, number);

    protected override void Wake()
    {
        base.Wake();
        Object.Keep();
    }
}
