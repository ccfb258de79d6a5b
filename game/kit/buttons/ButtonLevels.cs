namespace Playhouse.Game.Kit;

/// <summary>Leads from the game or its lesson back to the levels.</summary>
public sealed class ButtonLevels(KitGame game) : KitButton
{
    public override void ButtonAction() => Ways.FromPlay(game, game.LeavesPlayAfter);
}
