/*
 * Plays scenes without a window, several at once, each with a LoudnessMeter on its sound, and
 * prints a table with one row for each performance. Tell picks the scenes and pairs them with
 * children and robots, Play fills in the meter, and Line compares it with the median of all and
 * with fixed limits. The median needs all performances, so no row is printed before the last has
 * ended. Faults are only named at the end of a row; the exit code stays 0.
 */
using Playhouse.Game.Frame;
using Playhouse.Stage.Play;

namespace Playhouse.Stage;

/// <summary>Listens to scenes while children and robots play them, and tells how loud they are, and what stands out.</summary>
static class SoundTrial
{
    const int Cores = 3;
    /// <summary>
    /// In the units of the table: LU from the median, LU of voices above the music (both ends
    /// allowed), dB of limiting, and seconds.
    /// </summary>
    const double MostApart = 4, LeastVoice = 7, MostVoice = 15, MostLimited = 2, LongestSilence = 10;

    /// <summary>All of them play a scene that was asked for by its name; else the first does.</summary>
    static readonly string[] children = ["taps", "wild", "idle"];

    /// <summary>These scenes listen to the child.</summary>
    static readonly HashSet<string> quiet = ["Page_Main", "RudozevGame"];

    /// <summary>How robots play: a moves file for each.</summary>
    static readonly (string Scene, string[] Moves)[] robots =
    [
        ("Vuved Arere", ["1 match3"]),
        ("Zeru Zozer", ["1 match3"]),
        ("LumaBrix_Game", ["3 blocks"]),
        ("InApp_Clear_Path", ["1 vehicles"]),
        ("Game", ["0 set IsInfinity 1", "0 set CityID -1", "6 run"]),
        ("Pemmo Cross", ["1 crossing"]),
        ("Rore Zazid Play", ["2 darts"]),
        ("Rovuzo Zazarere Play", ["1 forest"]),
        ("Game Level1 SCN Easy", ["1 shoot"]),
        ("Vivazazu Dariv", ["3 tap 0.5 0.4", "4 squirrel"]),
        ("Air Hockey", ["4 hockey 16"]),
        ("Boat Race", ["1 race"]),
        ("Car Race", ["1 race"]),
        ("Propeller Bix", ["1 endless"]),
        ("Radided Azir", ["1 endless"]),
        ("Bix Bounce", ["1 key Space", "1.5 bounce 0.2"]),
        ("Zuved Aravu", ["2 key Return", "5 fly"]),
        ("ReactionGame", ["1 tap 0.5 0.5", "2 picnic 0.5"]),
    ];

    sealed record Performance(string Scene, string Who, string[] Moves)
    {
        /// <summary>
        /// Null until Play has set it; Tell reads it only after all plays have ended.
        /// </summary>
        public LoudnessMeter? Sound;
    }

    public static int Tell(Arguments asked)
    {
        // With no name given, only scenes numbered 10 to 59 or from 100 up are heard; a name finds
        // its scene whatever its number.
        var scenes = Game.Scenes.All.Where(scene => asked.Scene == null ? scene.Index is (>= 10 and < 60) or >= 100 : scene.Name == asked.Scene)
            .Select(static scene => scene.Name).ToArray();
        // "Boat Race" asked for by name gives four performances: taps, wild, idle and its robot.
        // In a full round it gives two, taps and the robot. The sort is stable, so the robot stays
        // behind the children of its scene.
        var played = scenes.SelectMany(scene => children.Take(asked.Scene == null ? 1 : 3).Select(child => new Performance(scene, child, [$"1 child {child}"])))
            .Concat(robots.Where(robot => scenes.Contains(robot.Scene)).Select(static robot => new Performance(robot.Scene, "robot", robot.Moves)))
            .OrderBy(static one => one.Scene, StringComparer.Ordinal).ToArray();
        // Each play has its own player and writes only to its own Performance, so the threads need
        // no lock. ForEach returns when all are done.
        Parallel.ForEach(played, new() { MaxDegreeOfParallelism = Cores }, one => Play(one, asked));
        // Performances at -60 or below count as silent and would pull the median down.
        var loudness = played.Select(static one => one.Sound!.Whole).Where(static level => level > -60).Order().ToArray();
        // With an even number this is the upper of the two middle ones: the third of four.
        var median = loudness.Length == 0 ? 0 : loudness[loudness.Length / 2];
        Console.WriteLine($"{"",-34}{"LUFS",7}{"beside",8}{"0.4 s",8}{"voices",8}{"effects",8}{"limiter",8}{"silence",8}");
        foreach (var one in played) Console.WriteLine(Line(one, median));
        Console.WriteLine($"median {median:0.0} LUFS; voices and effects in LU above the tune behind them, the limiter's most in dB, " +
            "the longest silence in seconds");
        return 0;
    }

    static void Play(Performance one, Arguments asked)
    {
        using var player = new Player(one.Scene, new() { Width = 960, Height = 540, Seed = asked.Seed, Age = 6 });
        Moves.Plan(player, one.Moves, static _ => { }, static (_, _) => { });
        one.Sound = new(player.Run.Sound);
        for (var left = asked.Seconds * 60; left > 0 && !player.Run.QuitRequested; left--)
        {
            // Once in 60 updates, a second of play, a player that has strayed is brought back, so
            // that the meter mostly hears the scene it is named for. A scene that is still loading
            // is left to finish.
            if (player.Scene != one.Scene && !player.Run.Scenes.IsLoading && left % 60 == 0) Way.To(one.Scene, withBreak: true);
            player.Update();
        }
    }

    static string Line(Performance one, double median)
    {
        var sound = one.Sound!;
        var faults = new List<string>();
        if (Math.Abs(sound.Whole - median) > MostApart) faults.Add("loudness");
        if (sound.VoicesAboveMusic is < LeastVoice or > MostVoice) faults.Add("voices");
        if (sound.Limited > MostLimited) faults.Add("limiter");
        if (sound.LongestSilence > LongestSilence && !quiet.Contains(one.Scene)) faults.Add("silence");
        return $"{one.Scene + ", " + one.Who,-34}{sound.Whole,7:0.0}{sound.Whole - median,8:+0.0;-0.0}{sound.Loudest,8:0.0}"
            + $"{sound.VoicesAboveMusic,8:0.0}{sound.EffectsAboveMusic,8:0.0}{sound.Limited,8:0.0}{sound.LongestSilence,8:0.0}  {string.Join(", ", faults)}";
    }
}
