using Playhouse.Engine.Platform;
using Playhouse.Game.Frame;
using Playhouse.Stage.Play;

namespace Playhouse.Stage;

/// <summary>
/// Lets the <see cref="Monkey"/> loose on one scene or on the whole program, in rounds: each is a new run, every second one on advanced
/// progress, and ends with Escape leading to the hub. A logged error, a hang or a dead end fails.
/// </summary>
sealed class MonkeyVisit(Arguments asked)
{
    const int EventsARound = 500, EventsAPicture = 100;

    /// <summary>After so many events at the latest the monkey is brought back to its scene, unless that is a start scene.</summary>
    const int MostAway = 125;

    static readonly TimeSpan hang = TimeSpan.FromSeconds(60);

    readonly string first = asked.Scene ?? Game.Scenes.All.Find(0)!.Name;
    readonly SortedDictionary<string, int> visits = [];
    int done;

    public static int Play(Arguments asked) => new MonkeyVisit(asked).Play();

    int Play()
    {
        using var strip = asked.Strip == null ? null : new FilmStrip(asked.Strip);
        for (var round = 0; done < asked.Events; round++)
        {
            var seed = asked.Seed + round;
            using var watch = new Timer(_ => Environment.Exit(Fail("An event does not end.", seed)));
            if (Round(seed, watch, strip) is { } fault) return Fail(fault, seed);
        }
        foreach (var (scene, events) in visits) Console.WriteLine($"{events,7} in {scene}");
        Console.WriteLine($"{done} events: no error, no hang, no dead end.");
        return 0;
    }

    /// <summary>What went wrong, or null.</summary>
    string? Round(int seed, Timer watch, FilmStrip? strip)
    {
        // What a run put on the graphics card goes only with its window.
        using var window = Window.Offscreen(asked.Width, asked.Height);
        using var server = asked.WithServer ? new Server.StandInServer() : null;
        using var player = new Player(Workbench.Blank, new() { Width = asked.Width, Height = asked.Height, Seed = seed, CanDraw = true, Server = server });
        var (run, monkey) = (player.Run, new Monkey(player, seed));
        if (seed % 2 == 0) Progress.Advance(new(seed));
        run.Scenes.Load(first);
        player.Update();
        var comesBack = run.Scenes.Active.Index > 1;
        for (var i = 0; i < EventsARound && done < asked.Events && !run.QuitRequested; i++)
        {
            watch.Change(hang, Timeout.InfiniteTimeSpan);
            var hasStrayed = player.Scene != first && (monkey.IsInHub || i % MostAway == 0);
            if (comesBack && hasStrayed) Way.To(first, withBreak: true);
            monkey.Act();
            visits[player.Scene] = visits.GetValueOrDefault(player.Scene) + 1;
            if (i % EventsAPicture == EventsAPicture - 1) player.Step(draw: true);
            strip?.TakeIfDue(player, (done + 1.0) / asked.Events);
            done++;
            if (run.Log.Errors is [var error, ..]) return error;
        }
        var isOfGame = Game.Scenes.All.Find(first) != null;
        if (isOfGame && !monkey.GoBackToHub()) return $"Escape does not lead from \"{player.Scene}\" to the hub.";
        return run.Log.Errors is [var last, ..] ? last : null;
    }

    int Fail(string fault, int seed)
    {
        var scene = asked.Scene == null ? "" : $" \"{asked.Scene}\"";
        var setting = $"--size {asked.Width}x{asked.Height}" + (asked.WithServer ? " --with-server" : "");
        Console.WriteLine($"After {done} events: {fault}");
        Console.WriteLine($"Again: dotnet run --project stage -- --monkey{scene} --seed {seed} --events {EventsARound} {setting}");
        return 1;
    }
}
