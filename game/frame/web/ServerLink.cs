using Playhouse.Engine;

namespace Playhouse.Game.Frame;

/// <summary>A link that a server sent.</summary>
public static class ServerLink
{
    /// <summary>Opens it when it is a web page or a page of the store; false for anything else.</summary>
    public static bool Open(string reply) => Run.Current.Device.OpenLink(reply.Trim().Replace("/?", "?"));
}
