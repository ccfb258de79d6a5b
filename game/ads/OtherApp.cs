namespace Playhouse.Game.Ads;

/// <summary>An app that is advertised without a server.</summary>
/// <param name="Id">Its id in the store.</param>
/// <param name="Icon">A picture of the content folder for the list of apps; "": it is not listed.</param>
/// <param name="Banner">One of 320 x 50 pixels that shows while there is no network; "": none.</param>
public sealed record OtherApp(string Id, string Icon = "", string Banner = "");
