namespace Playhouse.Game.Kit;

/// <summary>Leads from the groups to the game's first page.</summary>
public sealed class ButtonEntryPage(KitGame game) : KitButton
{
    const float After = 0.2f; // seconds

    protected override bool ActsOnPress => true;

    public override void ButtonAction() => Ways.ToEntryPage(game, After);
}
