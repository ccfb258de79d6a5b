/*
 * Drives a live window back and forth between the games page and one game after another, and times
 * each way. The host's step calls GoOn after each step of the player; GoOn waits for the arrival,
 * lets the scene stand for a while, notes the time and starts the next way. When it returns false
 * the host is told to end, and Play prints the medians and the peak memory.
 */
using System.Diagnostics;
using System.Globalization;
using Playhouse.Engine.Platform;
using Playhouse.Game.Frame;
using Playhouse.Game.Hub;
using Playhouse.Stage.Play;

namespace Playhouse.Stage;

/// <summary>From the games page into its games and home again, in a window and by the clock: how long a child waits, and the memory that it takes.</summary>
sealed class Visits
{
    const double Warming = 6, Stay = 2.5, Rest = 0.7, Patience = 90; // seconds

    readonly List<double> toPlay = [], toHub = [];
    readonly Player player;
    readonly Queue<int> games;
    /// <summary>
    /// When the present way began; at first the end of the warming, before which nothing is done.
    /// </summary>
    double since = Warming;
    /// <summary>
    /// When the destination was first seen open, or null while still on the way.
    /// </summary>
    double? open;
    /// <summary>
    /// True from the start of a game until the way home begins.
    /// </summary>
    bool isAway;

    Visits(Player player, int count)
    {
        // Games whose scene is itself a hub page are left out: GoOn knows a game by there being no
        // current hub page, so it would wait for them in vain.
        this.player = player;
        games = new(GameTable.BestFirst.Where(static number => HubPages.Number(GameTable.All[number].Scene) == null).Take(count));
    }

    public static int Play(Arguments asked)
    {
        var data = Directory.CreateTempSubdirectory("playhouse").FullName;
        var settings = new Engine.RunSettings { Scenes = Workbench.Scenes, Seed = asked.Seed, DataFolder = data, LogOutput = Console.Error.WriteLine };
        using var host = new Host("Playhouse workbench", settings, "Page_Games");
        host.Run.Prefs.SetInt(AgeKeys.BirthYear, DateTime.Now.Year - 40);
        host.Run.Prefs.SetInt(AgeKeys.Decision, AgeKeys.Accepted);
        var visits = new Visits(new(host.Run), asked.Visits);
        host.Step = draw =>
        {
            visits.player.Step(draw);
            if (!visits.GoOn()) host.EndsAfter = 0;
        };
        host.Play();
        Console.WriteLine(PlayReport.Line("seconds from the tap to play, median", PlayReport.At(visits.toPlay, 0.5)));
        Console.WriteLine(PlayReport.Line("seconds from a game to the games page, median", PlayReport.At(visits.toHub, 0.5)));
        Console.WriteLine(PlayReport.Line("peak memory MB", Process.GetCurrentProcess().PeakWorkingSet64 >> 20));
        foreach (var line in visits.player.Report.SlowLines()) Console.WriteLine(line);
        return host.Run.Log.ErrorCount > 0 ? 1 : 0;
    }

    /// <summary>False when all games have been seen.</summary>
    bool GoOn()
    {
        var run = player.Run;
        ScreenLOader.Ensure(); // as after the start scene
        var now = run.Time.RealNow;
        if (now < since) return true;
        // Not there yet: a way is still being taken, the loading screen shows, or the hub page is
        // there when a game is awaited, or missing when the hub is.
        if (Way.IsTaken || ScreenLOader.Instance?.Aniam is { ActiveInTree: true } || isAway == (HubPages.Current != null))
        {
            open = null;
            if (now < since + Patience) return true;
            run.Log.Error($"after {Patience} seconds no way has led on from \"{player.Scene}\"");
            return false;
        }
        open ??= now;
        if (now < open + (isAway ? Stay : Rest)) return true; // some games lead on by themselves
        // The stay is not counted: tapped at 20.0, open at 21.4 and left at 23.9 gives 1.4
        // seconds.
        if (isAway) Tell(open.Value - since);
        else if (toPlay.Count > 0) toHub.Add(open.Value - since);
        // Asked only at home, so the last game's way back is timed as well.
        if (!isAway && games.Count == 0) return false;
        if (isAway) run.Scenes.Get<ZelvoraController>().exit();
        else run.Scenes.Get<GameManager>().PlayGame(games.Dequeue());
        (since, open, isAway) = (now, null, !isAway);
        return true;
    }

    void Tell(double seconds)
    {
        toPlay.Add(seconds);
        var process = Process.GetCurrentProcess();
        Console.WriteLine(string.Create(CultureInfo.InvariantCulture,
            $"{player.Scene}: {seconds:0.00} s, {process.WorkingSet64 >> 20} MB, peak {process.PeakWorkingSet64 >> 20} MB"));
    }
}
