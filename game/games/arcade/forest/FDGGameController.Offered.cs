namespace Playhouse.Game.Games.Arcade.ForestDefenseGame;

/// <summary>What buttons and bonuses of the scene may call; none does at present.</summary>
public sealed partial class FDGGameController
{
    /// <summary>Only kept: no points are multiplied by it.</summary>
    public int ScoreMultiplier { get; private set; } = 1;

    public void SetScoreMultiplier(int value) => ScoreMultiplier = value;

    /// <summary>Each tip is shown once more.</summary>
    public void ResetTips() => Tips.Reset();
}
