using Playhouse.Engine.Routines;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Ads;

/// <summary>A tap on an advertisement: the server is asked where it leads, and that is opened.</summary>
/// <param name="Picture">The name of what was tapped.</param>
sealed record Redirect(string Address, string Picture, Form Form, float Timeout1, float Timeout2)
{
    const string StorePrefix = "market://details/?";

    /// <summary>A reply that is a web address, but no page of the store, is fetched in turn.</summary>
    public bool Follows { get; init; } = true;

    /// <summary>The reply is counted and opened as it came.</summary>
    public bool Unchanged { get; init; }

    /// <summary>The analytics event that counts the tap.</summary>
    public (string Name, string Parameter)? Event { get; init; }

    /// <param name="then">Called at the end, whether or not something was opened.</param>
    public IEnumerator<Wait> Send(Action? then = null)
    {
        var web = ServerCall.Text(Address == "" ? "" : $"{Address}?{Uri.EscapeDataString(Picture)}", Form, Timeout1, Timeout2, Follows);
        while (!web.status) yield return Wait.Frame;
        if (web.error == null) Open(web.textResult);
        then?.Invoke();
    }

    void Open(string reply)
    {
        if (Event is var (name, parameter)) Analytics.Log(name, parameter, Unchanged ? reply : reply.Replace(StorePrefix, ""));
        if (Unchanged) ServerLink.OpenUnchanged(reply);
        else ServerLink.Open(reply);
    }
}
