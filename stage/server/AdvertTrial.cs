/*
 * Measures what advertising costs in waiting and in update time, and prints the figures through
 * Tell. Play runs the trials one after another on a shared temporary data folder: Waits without a
 * server and with a delaying one, then ThirtyIcons, then Storm, which leaves its requests to
 * BreakStorm. The number of faults from Storm decides the exit code, 0 for none and 1 otherwise;
 * the other figures are just printed.
 */
using System.Diagnostics;
using Playhouse.Engine;
using Playhouse.Game.Ads;
using Playhouse.Game.Frame;
using Playhouse.Stage.Play;

namespace Playhouse.Stage.Server;

/// <summary>What advertising costs a player: the waits without a server and with a mute one, thirty icons, and a thousand breaks.</summary>
static class AdvertTrial
{
    const int Breaks = 1000, Icons = 30, Age = 6;

    public static int Play(Arguments asked)
    {
        var data = Directory.CreateTempSubdirectory("playhouse");
        Waits("no server", null, data);
        using (var mute = new StandInServer { Delay = static () => 1000 }) Waits("mute server", mute, data);
        ThirtyIcons(data);
        var faults = Storm(asked.Seed, data);
        data.Delete(recursive: true);
        return faults == 0 ? 0 : 1;
    }

    static void Waits(string name, StandInServer? server, DirectoryInfo data)
    {
        using var player = new Player("PrePostAd", new() { Server = server, Age = Age, DataFolder = data.FullName });
        var start = player.Run.Time.RealNow;
        player.Until(static () => loadingActivityIndicator.Find()!.Enabled);
        Tell($"{name}, seconds until the start scene hands over", player.Run.Time.RealNow - start);
        player.UntilScene("Page_Main");
        // Taken anew, so that the second figure leaves out the time until Page_Main was there.
        start = player.Run.Time.RealNow;
        var asker = Asker.Ask();
        player.Until(() => asker.Answers.Count > 0);
        Tell($"{name}, seconds until a break is answered", player.Run.Time.RealNow - start);
    }

    /// <summary>By the clock on the wall, so that files and pictures are dealt with beside the game, as in play.</summary>
    static void ThirtyIcons(DirectoryInfo data)
    {
        using var server = new StandInServer();
        // Adding i makes the thirty entries differ from one another.
        server.Replies["appspot_list.pl"] = "300," + string.Join(',', Enumerable.Range(0, Icons).Select(static i => SampleApps.Any + i));
        var clock = Stopwatch.StartNew();
        using var run = new Run(new() { WallClock = () => clock.Elapsed.TotalSeconds, DataFolder = data.FullName });
        server.Connect(run);
        var settings = new GlobalVariables();
        run.Scenes.Place(new(GlobalVariables.ObjectName) { Components = { settings, new appSpotPreDownload() } });
        double worst = 0;
        // Counts entries that are null too, so icons that failed also bring the loop to its end;
        // the limit of 60 seconds ends it if entries stay out.
        while (settings.appSpotsImgAndroid.Count < Icons && clock.Elapsed.TotalSeconds < 60)
        {
            // Read before the update, so that the very update that brings the first icon is left
            // out of the worst time.
            var counts = settings.appSpotsImgAndroid.Count > 0; // the first compiles the code
            var before = Stopwatch.GetTimestamp();
            run.Update();
            if (counts) worst = Math.Max(worst, Stopwatch.GetElapsedTime(before).TotalMilliseconds);
            // Sleeps outside the measured span, and lets the wall clock, by which this run goes,
            // advance about a step between updates.
            Thread.Sleep(TimeSpan.FromSeconds(Time.Step));
        }
        // Null entries ended the wait but did not arrive as pictures, so they are left out here.
        Tell("icons that arrived", settings.appSpotsImgAndroid.Count(static icon => icon != null));
        Tell("icons, update ms worst", worst);
    }

    static int Storm(int seed, DirectoryInfo data)
    {
        // Declared before the player and therefore disposed after it, so the server outlasts the
        // game that talks to it.
        using var server = new StandInServer();
        // Starts at Workbench.Blank, so that the setting and the reply below are in place before
        // scene 0 is loaded. The one seed goes to both the game and the storm.
        using var player = new Player(Workbench.Blank, new() { Server = server, Age = Age, Seed = seed, DataFolder = data.FullName });
        AdSettings.Current.Player.AdmobIncentiveActive = true;
        server.Replies["pread.pl"] = "none today";
        player.Run.Scenes.Load(0);
        player.UntilScene("Page_Main");
        player.Run.Scenes.Load("Page_Games");
        player.Seconds(3);
        var storm = new BreakStorm(player, server, seed);
        var faults = storm.Play(Breaks);
        foreach (var fault in faults) Console.WriteLine(fault);
        Tell("breaks asked for", Breaks);
        Tell("advertisements seen", storm.Seen);
        Tell("faults", faults.Count);
        return faults.Count;
    }

    static void Tell(string what, double value) => Console.WriteLine(PlayReport.Line(what, value));
}
