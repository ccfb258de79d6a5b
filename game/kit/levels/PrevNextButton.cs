namespace Playhouse.Game.Kit;

/// <summary>Turns the page of groups or of levels.</summary>
public sealed class PrevNextButton(bool isNext) : KitButton
{
    public override bool IgnoresTremor { get => true; set { } }

    public override void ButtonAction() => Object.GetAbove<LevelScreen>().Turn(isNext ? 1 : -1);
}
