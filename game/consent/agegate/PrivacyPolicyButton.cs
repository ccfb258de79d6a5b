using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Consent;

/// <summary>Leads from the year list to the privacy policy.</summary>
public sealed class PrivacyPolicyButton : Component
{
    public void OnClick() => PrivacyPage.Open();
}
