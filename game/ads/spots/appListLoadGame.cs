using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Ads;

/// <summary>On a button of the list of apps: opens an app's page in the store.</summary>
public sealed class appListLoadGame : Component
{
    /// <param name="app">Its id; "": the button's picture is named like it.</param>
    public void onClick(string app) => Run.Device.OpenLink("market://details?id=" + (app != "" ? app : Get<Image>().Picture?.Name));
}
