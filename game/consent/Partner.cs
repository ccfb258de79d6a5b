using Playhouse.Game.Frame;

namespace Playhouse.Game.Consent;

/// <summary>Some editions are published by a partner; the app's identifier tells.</summary>
static class Partner
{
    public const string Name = "Glimmer Games AG";

    public static bool Publishes => Publisher.Current.AppId.Contains("com.glimmer");
}
