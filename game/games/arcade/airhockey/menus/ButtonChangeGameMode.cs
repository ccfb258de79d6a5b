using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Arcade.ZelvoraAirHockey_InApp;

/// <summary>A button that chooses who plays against the first player.</summary>
public sealed class ButtonChangeGameMode(Game.Mode changeGameMode) : Component
{
    public void ButtonAction() => Game.Instance.gameMode = changeGameMode;
}
