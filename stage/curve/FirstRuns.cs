/*
 * Measures how long and how far a simulated newcomer runs in the runner game, and writes one line
 * for each run. Run crosses seeds, children, cities and both modes into jobs, and each job has a
 * player of its own whose preferences choose the city and the mode. The child is set going first,
 * then the intro is played through, and only after that does the clock start.
 */
using Playhouse.Game.Games.Runner;
using Playhouse.Stage.Play;
using Playhouse.Stage.Runner;

namespace Playhouse.Stage.Curve;

static class FirstRuns
{
    /// <summary>
    /// Ends a run that is still going, which an endless one could otherwise be for very long.
    /// </summary>
    const int Most = 90; // seconds

    // firstruns FILE THREADS SEEDS CHILDREN CITIES: how far newcomers come in their very first run, on the first stage and in an endless one
    public static void Run(int threads, string[] words)
    {
        Curves.Line("game", "endless", "city", "child", "seed", "seconds", "metres", "arrived");
        var jobs = from seed in Curves.Seeds(words[0])
                   from child in words[1].Split(',')
                   from city in words[2].Split(',')
                   from endless in new[] { 0, 1 }
                   select (endless, city, child, seed);
        Curves.Each(jobs, threads, static job =>
        {
            var preferences = new Dictionary<string, string> { ["IsInfinity"] = $"{job.endless}", ["CityID"] = job.city };
            using var player = new Player("Game", new() { Width = 960, Height = 540, Seed = job.seed, Preferences = preferences });
            // A word that is no habit must be a number for StrokeChild, or float.Parse throws.
            if (Enum.TryParse<Child.Habit>(job.child, ignoreCase: true, out var habit)) new Child(player, habit, job.seed).Begin();
            else new StrokeChild(player, float.Parse(job.child)).Begin();
            var baby = player.The<MyCharacter>();
            while (!baby.StartMovingFromIntro) player.Update();
            // Taken after the intro, so the seconds count only the time in which the baby runs.
            var from = player.Run.Time.Now;
            while (!baby.isGameOver && player.Run.Time.Now < from + Most) player.Update();
            var seconds = Math.Round(player.Run.Time.Now - from, 1);
            // The last column is 0 both for a child that lost and for one still running when the
            // time was up; the seconds tell them apart.
            Curves.Line("runner", job.endless, job.city, job.child, job.seed, seconds, (int)MyCharacter.MetersRun, baby.State == RunState.Arrived ? 1 : 0);
        });
    }
}
