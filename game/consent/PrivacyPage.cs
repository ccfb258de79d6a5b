using Playhouse.Engine;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Consent;

/// <summary>The privacy policy on the web: the maker's for the maker's identifiers, the partner's for all others.</summary>
static class PrivacyPage
{
    public static string Address => IsMakers && !Partner.Publishes ? ZVPrivacyLink : GGPrivacyLink;

    public static bool Exists => Address != "";

    static string ZVPrivacyLink => Publisher.Current.PrivacyPage;
    static string GGPrivacyLink => Publisher.Current.PartnerPrivacyPage;
    static bool IsMakers => Publisher.Current.AppId.Contains("com.zelv") || Publisher.Current.AppId.Contains("ch.zelv");

    public static void Open() => Run.Current.Device.OpenLink(Address);
}
