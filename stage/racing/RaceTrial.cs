/*
 * Builds a fresh game for each combination of scene, stage, seed and difficulty, and prints one
 * row for each stage. Run calls Robot and Alone; both set up their race through Begin and dispose
 * of the game when done. A race that outlasts its time leaves a "!" in its text, and Run finds
 * lost stages by that mark alone, so no other text in a row may contain it.
 */
using Playhouse.Game.Games.Racing.Karts;
using Playhouse.Stage.Play;

namespace Playhouse.Stage.Racing;

/// <summary>Races every stage of both courses with a robot at the wheel, and once without: who comes in when, and who never does.</summary>
static class RaceTrial
{
    const double Patience = 170; // seconds a lap

    static readonly string[] scenes = ["Boat Race", "Car Race"];

    /// <param name="asked">Seeds to try.</param>
    public static int Run(string[] asked)
    {
        var lost = 0;
        var seeds = asked.Length > 0 ? asked.Select(int.Parse).ToArray() : [1];
        foreach (var scene in scenes)
        {
            Console.WriteLine($"{scene}\nstage  robot's place (seconds) on the three settings   seconds of the first and last rival alone");
            var rows = new string[30];
            // Stages run side by side, at most three at once. Each writes only its own slot, so no
            // lock is needed and the rows still print in order.
            Parallel.For(1, 31, new() { MaxDegreeOfParallelism = 3 }, stage =>
            {
                // With seeds 1 and 2 this holds six results: the three settings of seed 1, then
                // those of seed 2.
                var raced = string.Join(" ", from seed in seeds from difficulty in Enumerable.Range(0, 3) select Robot(scene, stage, difficulty, seed));
                var alone = string.Join(" ", from seed in seeds from difficulty in Enumerable.Range(0, 3) select Alone(scene, stage, difficulty, seed));
                rows[stage - 1] = $"{stage,5}  {raced}   {alone}";
            });
            foreach (var row in rows) Console.WriteLine(row);
            lost += rows.Count(static row => row.Contains('!'));
        }
        return lost > 0 ? 1 : 0;
    }

    static string Robot(string scene, int stage, int difficulty, int seed)
    {
        using var player = Begin(scene, stage, difficulty, seed);
        var race = player.The<CircuitManager>();
        var start = player.Run.Time.Now;
        new KartRobot(player).Race(Patience * race.totalLapsToWin);
        // A player still racing when the time is up has lost; with three laps that is after 510
        // seconds.
        return race.player.startRace ? "!" : $"{race.EndPlace}({player.Run.Time.Now - start - 6:0})";
    }

    static string Alone(string scene, int stage, int difficulty, int seed)
    {
        using var player = Begin(scene, stage, difficulty, seed);
        var race = player.The<CircuitManager>();
        race.player.Get<DrivesByItself>().Enabled = false;
        player.Until(() => race.player.startRace, 8);
        var (start, first) = (player.Run.Time.Now, 0f);
        while (race.ais.Any(static ai => ai.startRace))
        {
            player.Updates(10);
            var spent = player.Run.Time.Now - start;
            // Looked at only every 10 updates, so a time can be late by that much. Zero means that
            // no rival is in yet; if all finish within one step, first and last are equal.
            if (first == 0 && race.ais.Any(static ai => !ai.startRace)) first = spent;
            if (spent > Patience * race.totalLapsToWin)
            {
                var stuck = race.ais.Where(static ai => ai.startRace).Select(static ai => ai.Object.WorldPosition.ToString("0"));
                return $"{first:0}-!{string.Join(',', stuck)}";
            }
        }
        return $"{first:0}-{player.Run.Time.Now - start:0}";
    }

    static Player Begin(string scene, int stage, int difficulty, int seed)
    {
        var player = new Player(scene, new() { Seed = seed, Preferences = { [CircuitManager.LastLevelPlayed] = $"{stage}" } });
        player.Updates(3);
        var race = player.The<CircuitManager>();
        race.SetDifficulty(difficulty);
        race.InitStage();
        return player;
    }
}
