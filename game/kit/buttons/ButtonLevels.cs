namespace Playhouse.Game.Kit;

/// <summary>Leads from the game or its lesson back to the levels.</summary>
public sealed class ButtonLevels(KitGame game) : ActionButton(() => Ways.FromPlay(game, game.LeavesPlayAfter));
