namespace Playhouse.Game.Kit;

/// <summary>Leads from the levels of a group to the groups.</summary>
public sealed class BackToGroups(KitGame game) : KitButton
{
    const float After = 0.47f; // seconds

    protected override bool ActsOnPress => true;

    public override void ButtonAction() => Object.GetAbove<LevelScreen>().GoToGroups(game.GoesBackAtOnce ? 0 : After);
}
