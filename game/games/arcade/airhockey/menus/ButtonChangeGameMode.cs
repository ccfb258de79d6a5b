using Playhouse.Game.Frame.Touching;

namespace Playhouse.Game.Games.Arcade.ZelvoraAirHockey_InApp;

/// <summary>A button that chooses who plays against the first player.</summary>
public sealed class ButtonChangeGameMode(Game.Mode changeGameMode) : ButtonAct(() => Game.Instance.gameMode = changeGameMode);
