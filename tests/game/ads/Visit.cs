using Playhouse.Engine;
using Playhouse.Engine.Graphics;
using Playhouse.Game.Ads;
using Playhouse.Game.Frame;
using Playhouse.Stage;
using Playhouse.Stage.Play;
using Playhouse.Stage.Server;
using Playhouse.Tests.Consent;

namespace Playhouse.Tests.Ads;

/// <summary>The real game against the stand-in server, on a machine with an empty data folder.</summary>
public abstract class Visit : IDisposable
{
    protected const string Order = "videoad_plinx_android.pl";
    protected const string Fox = "com.example.foxrocket";

    readonly DirectoryInfo data = Directory.CreateTempSubdirectory("playhouse");

    protected StandInServer Server { get; } = new();
    protected Player Player { get; private set; } = null!;
    protected Run Run => Player.Run;
    protected string DataFolder => data.FullName;

    public void Dispose()
    {
        string[] errors = Player == null ? [] : [.. Run.Log.Errors];
        Player?.Dispose();
        Server.Dispose();
        data.Delete(recursive: true);
        Assert.Empty(errors);
        GC.SuppressFinalize(this);
    }

    /// <summary>Starts the game, also anew; its settings and its machine may be changed first.</summary>
    protected void Launch(Action? prepare = null, int? age = 6, bool withServer = true)
    {
        Player?.Dispose();
        Player = new(Workbench.Blank, new() { Server = withServer ? Server : null, Age = age, DataFolder = DataFolder });
        Run.Device.Cores = 8;
        Run.Device.Memory = 8000;
        Run.Prefs.SetInt(Playhouse.Game.Consent.RatingKeys.PanelAnswered, 1); // or it would take the quit scene
        prepare?.Invoke();
        Run.Scenes.Load(0);
        Player.Updates(2);
    }

    /// <summary>Starts the game without an advertisement and opens a scene without a break.</summary>
    protected void Open(string scene, Action? prepare = null, int age = 6)
    {
        Server.Replies["pread.pl"] = "none today";
        Launch(prepare, age);
        Player.Reach("Page_Main");
        if (scene != "Page_Main") Run.Scenes.Load(scene);
        Player.Seconds(1);
    }

    protected static PlayerSettings Settings => AdSettings.Current.Player;

    protected string[] OpenedApps => [.. Player.Opened().Select(static page => page.Replace("/store/apps/details?id=", ""))];

    protected void Tap(Area place)
    {
        Player.Tap(place);
        Player.Updates(3);
    }

    /// <summary>Until the game has noticed.</summary>
    protected void Connect(bool online)
    {
        Run.Device.Network.IsOnline = online;
        Player.Until(() => ZVNetwork.ZVOnline() == online, 5.1);
        Player.Update();
    }
}
