using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Arcade.ZelvoraAirHockey_InApp;

/// <summary>A button that leads to a screen.</summary>
public sealed class ButtonChangeGameState(Game.State changeGameState) : Component
{
    public void ButtonAction() => Game.Instance.gameState = changeGameState;
}
