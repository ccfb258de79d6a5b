using Playhouse.Engine.Routines;

namespace Playhouse.Game.Frame;

/// <summary>
/// A request that looks after itself: it outlives the scene, and its object goes when it has ended, whether or not the asker is still there.
/// Look at the helper's status once a frame, then read its result.
/// </summary>
public static class ServerCall
{
    public static ZVWeb Text(string url, Form? form, float timeout1, float timeout2, bool follows = true) =>
        Send(web => web.retrieveText(url, form, timeout1, timeout2, follows, keep: true));

    public static ZVWeb Picture(string url, Form? form, float timeout1, float timeout2) =>
        Send(web => web.retrieveImage(url, form, timeout1, timeout2, keep: true));

    public static ZVWeb Bytes(string url, Form? form, float timeout1, float timeout2, int longest) =>
        Send(web => web.retrieveBinary(url, form, timeout1, timeout2, keep: true, longest));

    static ZVWeb Send(Action<ZVWeb> ask)
    {
        var web = ZVWeb.Instance;
        ask(web);
        web.Begin(ClearAway(web));
        return web;
    }

    static IEnumerator<Wait> ClearAway(ZVWeb web)
    {
        do yield return Wait.Frame;
        while (!web.status);
        web.destroyInstance();
    }
}
