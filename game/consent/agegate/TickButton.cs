using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Consent;

/// <summary>The box to tick, with its faces "On" and "Off". Only while it is ticked can the consent be confirmed; it is empty at every showing.</summary>
public sealed class TickButton(Button confirmation) : Component
{
    public void Switch()
    {
        Show(!confirmation.Usable);
        Run.Sound.PlayOnce(confirmation.Usable ? "effects/ui_on" : "effects/ui_off");
        if (confirmation.Usable) Scenes.Find<Greeter>()?.BeGlad();
    }

    protected override void SwitchedOn() => Show(false);

    void Show(bool isTicked)
    {
        confirmation.Usable = isTicked;
        Object.Child("On").Active = isTicked;
        Object.Child("Off").Active = !isTicked;
    }
}
