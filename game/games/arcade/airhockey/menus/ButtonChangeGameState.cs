using Playhouse.Game.Frame.Touching;

namespace Playhouse.Game.Games.Arcade.ZelvoraAirHockey_InApp;

/// <summary>A button that leads to a screen.</summary>
public sealed class ButtonChangeGameState(Game.State changeGameState) : ButtonAct(() => Game.Instance.gameState = changeGameState);
