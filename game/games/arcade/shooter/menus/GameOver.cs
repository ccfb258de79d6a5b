using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Arcade.Shooter;

/// <summary>Shows the result of a level, keeps the best score, and offers the same level again or the next one.</summary>
public sealed class GameOver : Component
{
    public const string SceneName = "Game Over SCN";

    /// <summary>What is shown after a lost level and after a won one.</summary>
    public required SceneObject Lost { get; init; }
    public required SceneObject LevelComplete { get; init; }

    /// <summary>As many come to the party as the number of the level.</summary>
    public required SceneObject[] Friends { get; init; }

    public required SceneObject NextLevel { get; init; }
    public required SceneObject RetryButton { get; init; }
    public required Digits ScoreText { get; init; }

    /// <summary>Shown when the best score was beaten.</summary>
    public required SceneObject Record { get; init; }

    protected override void Start()
    {
        var result = SaveStats.Instance;
        ScoreText.Show(result.Score);
        Record.Active = result.BestBefore < result.Score;
        GameControllerSCN.StoreHighScore(result.PreviousLevel, result.Score);
        (LevelComplete.Active, Lost.Active) = (result.LevelComplete, !result.LevelComplete);
        for (var i = 0; i < Friends.Length; i++) Friends[i].Active = i < result.CurrentLevel;
        NextLevel.Active = result.LevelComplete && (result.CurrentLevel is 1 or 2);
        if (NextLevel.Active) NextLevel.Get<SpaceShooterButton>().SceneToLoad = Levels.All[result.CurrentLevel].Scene;
        RetryButton.Get<SpaceShooterButton>().SceneToLoad = result.PreviousLevel;
    }
}
