using Playhouse.Game.Frame;

namespace Playhouse.Game.Consent;

/// <summary>What any scene may use; none does at present.</summary>
public sealed partial class socialNetworksIcon
{
    const float AppTakesOver = 1; // seconds

    /// <summary>In the network's own app, and in the browser when that did not take over.</summary>
    public void OpenFacebookPage()
    {
        var before = Time.Now;
        Run.Device.OpenLink(Publisher.Current.FacebookApp);
        if (Time.Now - before <= AppTakesOver) Run.Device.OpenLink(Publisher.Current.FacebookPage);
    }
}
