using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.Arcade.DartWheelGame;

/// <summary>What buttons and bonuses of the scene may call; none does at present.</summary>
public sealed partial class DWGGameController
{
    /// <summary>Only kept: no points are multiplied by it.</summary>
    public int ScoreMultiplier { get; private set; } = 1;

    public void SetScoreMultiplier(int value) => ScoreMultiplier = value;

    public void Restart() => Way.To(Scenes.Active.Name, doors: false);

    public void MainMenu() => Way.To(DartScenes.Game.Start, doors: false);
}
