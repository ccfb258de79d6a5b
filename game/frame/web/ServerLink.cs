using Playhouse.Engine;

namespace Playhouse.Game.Frame;

/// <summary>A link that a server sent.</summary>
public static class ServerLink
{
    const string StorePage = "market://";

    /// <summary>Opens it when it is a secure web page or a page of the store; false for anything else.</summary>
    public static bool Open(string reply) => OpenUnchanged(reply.Trim().Replace("/?", "?"));

    public static bool OpenUnchanged(string reply) =>
        (reply.StartsWith(StorePage, StringComparison.OrdinalIgnoreCase) || Servers.Current.MayLeadTo(reply)) && Run.Current.Device.OpenLink(reply);
}
