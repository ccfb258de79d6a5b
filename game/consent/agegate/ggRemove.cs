using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Consent;

/// <summary>Hides its object in every edition but the partner's.</summary>
public sealed class ggRemove : Component
{
    protected override void Wake()
    {
        if (!Partner.Publishes) Object.Active = false;
    }
}
