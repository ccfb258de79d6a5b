using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Frame;

/// <summary>Tells the server how far players get. Without a host, or before the start scene has run, nothing is sent.</summary>
public sealed class ZelvoraLevelLogs : Component
{
    const float TimeOut = 30; // seconds

    /// <summary>The first living sender.</summary>
    public static ZelvoraLevelLogs? instance => Scenes.FindAny<ZelvoraLevelLogs>();

    protected override void Wake() => Object.Keep();

    /// <param name="status">How it went, where a game tells.</param>
    public void makeLog(int currentLevel, int currentGroup, string? status = null)
    {
        if (GlobalVariables.Find() is not { } settings || !Run.Device.Network.IsOnline) return;
        var address = Servers.Current.Address("/android/ad/pread/a.pl", settings.global_app_name);
        if (address == "") return;
        var form = new Form { { "a", currentLevel.ToString() }, { "g", currentGroup.ToString() } };
        if (status != null) form.Add("s", status);
        form.AddQuery(settings.global_app_query);
        Run.Web.Post(address, form, TimeOut);
    }
}
