using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Frame;

/// <summary>Tells the server how far players get. Without a host nothing is sent.</summary>
public sealed class ZelvoraLevelLogs : Component
{
    const float TimeOut = 30; // seconds

    // Who is told about when a scene was opened without the start scene.
    const string TestApp = "revadedizevadedazerod";

    const string TestQuery = "own_apps=com.zelv.one|com.zelv.two&app_ver=1.0&r_adtype=test&app_name=" + TestApp + "&app_id=com.zelv.test&app_la=en"
        + "&app_code=1&user_id=0&udid=0&vers_incr=1&vers_rel=1&vers_sdk=1&build_board=test&build_brand=test&build_dev=test&build_display=test"
        + "&build_fingerprint=test&build_host=test&build_id=test&build_model=test&build_product=test&build_tags=test&build_time=0"
        + "&build_type=test&build_user=test&disp_ver=1&dev_width=1080&dev_height=1920&dev_density=2";

    /// <summary>The first living sender.</summary>
    public static ZelvoraLevelLogs? instance => Scenes.FindAny<ZelvoraLevelLogs>();

    protected override void Wake() => Object.Keep();

    /// <param name="status">How it went, where a game tells.</param>
    public void makeLog(int currentLevel, int currentGroup, string? status = null)
    {
        if (!Run.Device.Network.IsOnline) return;
        var settings = GlobalVariables.Find();
        var address = Servers.Current.Address("/android/ad/pread/a.pl", settings?.global_app_name ?? TestApp);
        if (address == "") return;
        var form = new Form { { "a", currentLevel.ToString() }, { "g", currentGroup.ToString() } };
        if (status != null) form.Add("s", status);
        form.AddQuery(settings?.global_app_query ?? TestQuery);
        Run.Web.Post(address, form, TimeOut);
    }
}
