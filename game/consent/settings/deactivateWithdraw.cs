using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Consent;

/// <summary>Hides its object from players who were never asked for their consent.</summary>
public sealed class deactivateWithdraw : Component
{
    protected override void Wake()
    {
        var year = GlobalVariables.Find()?.ageVerifYear ?? 0;
        if (year < AgeKeys.AgeOfConsent || !AgeKeys.MayConsent(year)) Object.Active = false;
    }
}
