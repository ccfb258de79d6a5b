using System.Collections.Concurrent;
using Playhouse.Game.Games.Runner;
using Playhouse.Stage.Play;

namespace Playhouse.Stage.Runner;

/// <summary>Lets the robot run through every stage of the cities, up to the house at its end.</summary>
static class StageTrial
{
    const int Stages = 60, MostSeconds = 240, Threads = 4;

    static readonly string[] all = ["0", "1", "2", "-1"];

    /// <param name="cities">Their numbers; all and the mixed one unless given.</param>
    /// <returns>0 when every house was reached.</returns>
    public static int Run(string[] cities)
    {
        cities = cities.Length == 0 ? all : [.. cities.Select(static city => city.Trim('[', ']'))];
        if (cities.Except(all).FirstOrDefault() is { } unknown) throw new FormatException($"There is no city {unknown}: they are {string.Join(' ', all)}.");
        var results = new ConcurrentDictionary<(string, int), (int Seconds, int Crashes)?>();
        var trials = cities.SelectMany(static city => Enumerable.Range(0, Stages).Select(stage => (city, stage)));
        Parallel.ForEach(trials, new ParallelOptions { MaxDegreeOfParallelism = Threads }, trial => results[trial] = Play(trial.city, trial.stage));
        foreach (var city in cities)
        {
            var runs = Enumerable.Range(0, Stages).Select(stage => results[(city, stage)] is var (seconds, crashes) ? $"{seconds}/{crashes}" : "LOST");
            Console.WriteLine($"city {city}, seconds/crashes: {string.Join(' ', runs)}");
        }
        return results.Values.All(static one => one != null) ? 0 : 1;
    }

    /// <summary>Seconds from the start to the house, and how often the robot had to be revived; nothing when it never came there.</summary>
    static (int Seconds, int Crashes)? Play(string city, int stage)
    {
        using var player = new Player("Game", new()
        {
            Width = 960, Height = 540, Seed = stage,
            Preferences = { ["IsInfinity"] = "0", ["CityID"] = city, [LevelManager.StageKey(int.Parse(city))!] = stage.ToString() },
        });
        player.Until(() => player.The<MyCharacter>().StartMovingFromIntro, 10);
        var (baby, robot) = (player.The<MyCharacter>(), new RunRobot(player));
        var from = player.Run.Time.Now;
        for (var crashes = 0; player.Run.Time.Now < from + MostSeconds; crashes++)
        {
            robot.Play(MostSeconds);
            player.Seconds(0.5);
            var isInside = !baby.Object.Active;
            for (var wait = 0; wait < 8 && !isInside && !player.Run.Scenes.All<ReviewUI>().Any(); wait++)
            {
                player.Seconds(1);
                isInside = !baby.Object.Active;
            }
            if (isInside) return ((int)(player.Run.Time.Now - from), crashes);
            baby.Review();
        }
        return null;
    }
}
