/*
 * Reads the command line, runs one tool of the workbench and gives its result back as the exit
 * code. Some modes are known by their first word and get the remaining words unread; the others
 * share one Arguments, whose settings are tried in a fixed order. With no mode and no scene a
 * window opens, on the menu or, with the server, on the game. A named scene goes to Play, which
 * steps it as fast as it can, or to PlayLive, which keeps to the clock; both end in Tell.
 */
using System.Diagnostics;
using Playhouse.Engine;
using Playhouse.Engine.Platform;
using Playhouse.Stage.Play;
using Playhouse.Stage.Server;

namespace Playhouse.Stage;

static class Program
{
    static int Main(string[] words)
    {
        try
        {
            // These modes count only as the very first word: the pattern hands what follows to the
            // tool as it stands. "--heaps" takes nothing, so it matches only when it stands alone.
            if (words is ["--match3", .. var rest]) return Match3.Tuner.Run(rest);
            if (words is ["--curve", .. var curve]) return Curve.Curves.Run(curve);
            if (words is ["--blocks", .. var asks]) return ColourBlocks.LevelMaker.Run(asks);
            if (words is ["--heaps"]) return Tap.HeapMaker.Run();
            if (words is ["--vehicles", .. var file]) return SlidingVehicle.LevelMaker.Run(file);
            if (words is ["--stages", .. var cities]) return Runner.StageTrial.Run(cities);
            if (words is ["--races", .. var seeds]) return Racing.RaceTrial.Run(seeds);
            var asked = Arguments.Read(words);
            // The first setting that holds wins: with both Monkey and Visits set, only the monkey
            // plays. The scene's name is looked at last because several of these modes use it
            // themselves.
            if (asked.Hearing) return Hearing.Tell();
            if (asked.Hands) return HandTrial.Run(asked);
            if (asked.Loudness) return SoundTrial.Tell(asked);
            if (asked.Monkey) return MonkeyVisit.Play(asked);
            if (asked.Languages is { } folder) return Consent.LanguageSheets.Make(asked, folder);
            if (asked.Adverts) return AdvertTrial.Play(asked);
            if (asked.Changes > 0) return Travel.Play(asked);
            if (asked.Visits > 0) return Visits.Play(asked);
            if (asked.Scene == null) return asked.WithServer ? PlayWithServer(asked) : Show();
            return asked.Live ? PlayLive(asked) : Play(asked);
        }
        catch (Exception error) when (error is FormatException or ArgumentException or IOException)
        {
            // Wrong words and files that can't be read end with 2, apart from the 1 of a play with
            // logged errors. Other exceptions pass through.
            Console.Error.WriteLine(error.Message);
            return 2;
        }
    }

    /// <summary>A window with a list of all scenes.</summary>
    static int Show()
    {
        using var host = new Host("Playhouse workbench", new() { Scenes = Workbench.Scenes, LogOutput = Console.WriteLine }, Workbench.Menu, fullScreen: false);
        host.Play();
        return host.Run.Log.ErrorCount > 0 ? 1 : 0;
    }

    /// <summary>The whole game in a window, with everything that a publisher can set.</summary>
    static int PlayWithServer(Arguments asked)
    {
        using var server = new StandInServer(Console.WriteLine);
        // Without a folder of its own each run gets a new, empty one, so nothing saved by an
        // earlier run changes this one.
        var data = asked.Data ?? Directory.CreateTempSubdirectory("playhouse").FullName;
        var settings = new RunSettings { Scenes = Workbench.Scenes, Seed = Environment.TickCount, DataFolder = data, LogOutput = Console.WriteLine };
        using var host = new Host("Playhouse workbench", settings, "PrePostAd", fullScreen: false, server.Connect);
        host.Play();
        return host.Run.Log.ErrorCount > 0 ? 1 : 0;
    }

    /// <summary>Plays one scene without a window or a person and reports what it cost.</summary>
    static int Play(Arguments asked)
    {
        var moves = asked.Moves == null ? [] : File.ReadAllLines(asked.Moves);
        // A picture can be wanted by a setting or by a line among the moves, so the moves are read
        // before the player is made. Without such a wish no window is opened.
        var draws = asked.Picture != null || asked.Strip != null || asked.Flashes || moves.Any(static line => line.Contains("picture"));
        // Usings end in reverse order: the player goes before the server and the window that it
        // works with.
        using var window = draws ? Window.Offscreen(asked.Width, asked.Height) : null;
        using var server = asked.WithServer ? new StandInServer(Console.WriteLine) : null;
        using var player = new Player(asked.Scene!, new()
        {
            Width = asked.Width, Height = asked.Height, Seed = asked.Seed, DataFolder = asked.Data,
            CanDraw = draws, Server = server, LogOutput = Console.WriteLine,
        });
        player.Run.Graphics.Gpu?.ShowsBacks = asked.Backs;
        Moves.Plan(player, moves, player.NextPictures.Add, player.Run.Sound.Record);
        // Restarted after the set-up, so that making the player and planning its moves stay out of
        // the report.
        player.Report.Restart();
        // Sixty updates are one second of play: 2.5 seconds make 150.
        var updates = (int)(asked.Seconds * 60);
        using var strip = asked.Strip == null ? null : new FilmStrip(asked.Strip);
        var flashes = asked.Flashes ? new FlashWatch(player) : null;
        for (var i = 1; i <= updates && !player.Run.QuitRequested; i++)
        {
            if (flashes != null)
            {
                flashes.Update();
                continue;
            }
            // Has to be added before the last update, as no later one would take it.
            if (i == updates && asked.Picture is { } picture) player.NextPictures.Add(picture);
            player.Update();
            strip?.TakeIfDue(player, i / (double)updates);
        }
        flashes?.Tell();
        return Tell(player);
    }

    /// <summary>Plays one scene in a window at the speed of the clock, as the game itself does, and reports the same.</summary>
    static int PlayLive(Arguments asked)
    {
        var data = asked.Data ?? Directory.CreateTempSubdirectory("playhouse").FullName;
        using var server = asked.WithServer ? new StandInServer(Console.WriteLine) : null;
        var settings = new RunSettings { Scenes = Workbench.Scenes, Seed = asked.Seed, DataFolder = data, LogOutput = Console.WriteLine };
        using var host = new Host("Playhouse workbench", settings, asked.Scene!, prepare: run => server?.Connect(run));
        var player = new Player(host.Run);
        host.Run.Graphics.Gpu?.ShowsBacks = asked.Backs;
        Moves.Plan(player, asked.Moves == null ? [] : File.ReadAllLines(asked.Moves), host.Run.Graphics.SavePicture, host.Run.Sound.Record);
        var hasDrawn = false;
        double firstPicture = 0, firstWork = 0;
        host.Step = draw =>
        {
            // The step that draws first only sets hasDrawn; the time is taken when the next step
            // begins, once that picture is done. A firstPicture of 0 means not yet measured, so
            // this happens once, and 0 is also what is reported if the play ends earlier.
            if (hasDrawn && firstPicture == 0)
            {
                using var process = Process.GetCurrentProcess();
                (firstPicture, firstWork) = ((DateTime.Now - process.StartTime).TotalSeconds, process.TotalProcessorTime.TotalSeconds);
            }
            hasDrawn |= draw;
            player.Step(draw);
        };
        host.EndsAfter = asked.AskedSeconds;
        host.Play();
        Console.WriteLine(PlayReport.Line("seconds to the first picture", firstPicture));
        Console.WriteLine(PlayReport.Line("processor seconds to the first picture", firstWork));
        return Tell(player);
    }

    static int Tell(Player player)
    {
        foreach (var line in player.Report.Lines()) Console.WriteLine(line);
        return player.Run.Log.ErrorCount > 0 ? 1 : 0;
    }
}
