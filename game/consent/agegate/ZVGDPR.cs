using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Consent;

/// <summary>The consent dialog: its texts, the way to the privacy policy and the way back to the years.</summary>
public sealed class ZVGDPR() : Translated("consent", Rotations.Consent)
{
    static SceneObject ageVerfication => Scenes.GetAny(AgeGate.YearPage);

    public void OnClick() => PrivacyPage.Open();

    public void BackToYears()
    {
        ageVerfication.Active = true;
        Object.Active = false;
    }

    protected override void Start() => ShowTexts();

    protected override void SwitchedOn() => Run.BackKey.Listen(this, BackOrder.Dialog, TakeBackKey);

    bool TakeBackKey()
    {
        BackToYears();
        return true;
    }
}
