using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Stage.Kit;

/// <summary>A button of a <see cref="TouchController"/> that opens a link: by default the store's page of another game. Hidden without one.</summary>
public sealed class TouchButtonUrl : Component
{
    public string buttonUrl = "";

    public void TouchOnUp() => Run.Device.OpenLink(buttonUrl);

    protected override void Start()
    {
        var (store, app) = (Servers.Current.StorePage, Publisher.Current.OtherAppId);
        if (buttonUrl == "" && store != "" && app != "") buttonUrl = store + app;
        Object.Active = buttonUrl != "";
    }
}
