/*
 * Measures the match-three game in a simulated player, for the "figures" and "soak" words of
 * Tuner. Tell times the steps of one large level over several rounds; Soak lets RobotHand play for
 * minutes and watches memory. Both drive the game through Worst, which times each update with
 * Work, and return the number of errors logged.
 */
using Playhouse.Engine.Input;
using Playhouse.Game.Games.Match3;
using Playhouse.Stage.Play;

namespace Playhouse.Stage.Match3;

/// <summary>What the largest board costs, in milliseconds of work: the searches, building, a blast of all its chips, and leaving.</summary>
static class Figures
{
    const int Searches = 200, Rounds = 4, SoakMinutes = 10;

    public static int Tell()
    {
        using var player = new Player("Vuved Arere", new() { Width = 1280, Height = 720 });
        player.Seconds(3);
        for (var round = 1; round <= Rounds; round++)
        {
            SessionAssistant.main.RestartLevel();
            var leaving = Worst(player, seconds: 2);
            LevelProfile.main = new() { level = 2, width = LevelProfile.maxSize, height = LevelProfile.maxSize, thirdStarScore = int.MaxValue };
            var building = Work(player.The<StarLevelButton>().OnClick);
            var starting = Worst(player, seconds: 3);
            var session = SessionAssistant.main.Session!;
            var matches = Work(() => session.FindSolutions(), Searches);
            var moves = Work(() => session.FindMoves(), Searches);
            // Crushing and the first update after it make one figure. The updates that follow are
            // timed while the line below is put together, thus after the blast.
            var blast = Work(() =>
            {
                foreach (var cell in session.field.Cells) session.field.Crush(cell.x, cell.y, factor: 1);
                player.Update();
            });
            // The 144 is fixed text and has to follow maxSize by hand.
            Console.WriteLine($"round {round}: leave {leaving:0.0}, build {building:0.0}, then at most {starting:0.0}; find matches {matches:0.000}, "
                + $"moves {moves:0.000}; blast of 144 chips {blast:0.0}, then at most {Worst(player, seconds: 4):0.0}");
        }
        return player.Run.Log.ErrorCount;
    }

    /// <summary>The robot plays the last level over and over. Tells the garbage and the longest update of each minute, and what is held.</summary>
    public static int Soak()
    {
        using var player = new Player("Vuved Arere", new() { Width = 1280, Height = 720 });
        LevelButtonLocker.UnlockAllLevels(Skin.Fruit);
        // Begin schedules itself again through the player, so one call lasts for the whole run.
        new RobotHand(player).Begin();
        // Runs eleven times, 0 to 10. What is held is told after the first and the last minute, so
        // that growth between them shows.
        for (var minute = 0; minute <= SoakMinutes; minute++)
        {
            var (allocated, paused) = (GC.GetAllocatedBytesForCurrentThread(), GC.GetTotalPauseDuration());
            var worst = Enumerable.Range(0, 60).Max(_ => PlayOn(player));
            (allocated, paused) = (GC.GetAllocatedBytesForCurrentThread() - allocated, GC.GetTotalPauseDuration() - paused);
            Console.WriteLine($"minute {minute}: {allocated >> 10} KB allocated, collecting {paused.TotalMilliseconds:0.0}, longest update {worst:0.0}");
            player.Report.Restart();
            // The forced collection falls between two minutes' readings, so its pause counts in
            // neither.
            if (minute % SoakMinutes == 0) Console.WriteLine($"held: {GC.GetTotalMemory(forceFullCollection: true) >> 10} KB");
        }
        return player.Run.Log.ErrorCount;
    }

    /// <summary>One second; any page is answered so that the last level comes again.</summary>
    static double PlayOn(Player player)
    {
        // Looked at once a second, before the updates that carry out the answer. On "Field"
        // nothing is done, as the robot is playing there.
        var page = UIServer.main.currentPage;
        if (page == "LevelList") LevelButton.PlayLevel(LevelButton.all.Count);
        else if (page != "Field") player.Key(Key.Space);
        return Worst(player, seconds: 1);
    }

    /// <summary>
    /// Sixty updates make a second, so 3 seconds give 180 separate timings. Zero seconds would
    /// throw, since Max needs a value.
    /// </summary>
    static double Worst(Player player, int seconds) => Enumerable.Range(0, seconds * 60).Max(_ => Work(player.Update));

    /// <summary>
    /// The mean time of one call; times is the divisor and must be at least 1.
    /// </summary>
    static double Work(Action act, int times = 1)
    {
        var before = WorkTime.Now;
        for (var i = 0; i < times; i++) act();
        return (WorkTime.Now - before) / times;
    }
}
