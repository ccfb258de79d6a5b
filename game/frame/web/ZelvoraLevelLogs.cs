using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Frame;

/// <summary>Tells the server how far players get. Without a host nothing is sent.</summary>
public sealed class ZelvoraLevelLogs : Component
{
    const float TimeOut = 30; // seconds

    /// <summary>What is told before the start scene has run.</summary>
    const string TestName = "revadedizevadedazerod",
        TestQuery = "own_apps=com.zelv.one|com.zelv.two&app_ver=com.zelv.test&r_adtype=l&app_name=test&app_id=com.zelv.test&app_la=de&app_code=1"
            + "&user_id=test&udid=test&vers_incr=89015.2&vers_rel=4.0.4&vers_sdk=15&build_board=unknown&build_brand=htc_europe&build_dev=endeavoru"
            + "&build_display=IMM76D&build_fingerprint=htc_europe%2Fendeavoru%2Fendeavoru%3A4.0.4%2FIMM76D%2F89015.2%3Auser%2Frelease-keys"
            + "&build_host=ABM041&build_id=IMM76D&build_model=HTC+One+X&build_product=endeavoru&build_tags=release-keys"
            + "&build_time=1344347715000&build_type=user&build_user=unknown&disp_ver=2&dev_width=720&dev_height=1280&dev_density=2.0";

    /// <summary>The first living sender.</summary>
    public static ZelvoraLevelLogs? instance => Scenes.FindAny<ZelvoraLevelLogs>();

    protected override void Wake() => Object.Keep();

    /// <param name="status">How it went, where a game tells.</param>
    /// <param name="branch">What follows the app's name in front of the host.</param>
    public void makeLog(int currentLevel, int currentGroup, string? status = null, string branch = "")
    {
        if (!Run.Device.Network.IsOnline) return;
        var (name, query) = GlobalVariables.Find() is { } settings ? (settings.global_app_name, settings.global_app_query) : (TestName, TestQuery);
        var address = Servers.Current.Address("/android/ad/pread/a.pl", name + branch);
        if (address == "") return;
        var form = new Form { { "a", currentLevel.ToString() }, { "g", currentGroup.ToString() } };
        if (status != null) form.Add("s", status);
        form.AddQuery(query);
        Run.Web.Post(address, form, TimeOut);
    }
}
