namespace Playhouse.Game.Kit;

/// <summary>Opens a web page. It is hidden while no link is set.</summary>
public sealed class ButtonUrl(string url) : KitButton
{
    public override void ButtonAction() => NextStep.Do(() => Run.Device.OpenLink(url));

    protected override void Wake() => Object.Active = url != "";
}
