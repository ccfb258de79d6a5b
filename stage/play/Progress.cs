/*
 * Fills the preferences of the current run with made-up progress for many games. Advance goes
 * through the games one after another, and each helper draws its numbers from the same Random and
 * stores them under the game's keys or through the game's own classes. Run.Current must therefore
 * be the run that is to be filled. Many ranges reach past the ordinary on purpose, to values such
 * as -1 or a choice that is too high.
 */
using System.Reflection;
using Playhouse.Engine;
using Playhouse.Game.Games.Puzzles.ConnectDots;
using Playhouse.Game.Games.Puzzles.FindFace;
using Playhouse.Game.Games.Puzzles.ReactionGame;
using Playhouse.Game.Games.Puzzles.Rotator;
using Playhouse.Game.Kit;

namespace Playhouse.Stage.Play;

/// <summary>Stores what a child has reached after weeks of play, so that later levels get played too.</summary>
static class Progress
{
    /// <summary>Every game that describes itself in a static field.</summary>
    static IEnumerable<KitGame> KitGames => typeof(KitGame).Assembly.GetTypes()
        .Where(static type => !type.ContainsGenericParameters)
        .SelectMany(static type => type.GetFields(BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic))
        .Where(static member => member.FieldType == typeof(KitGame))
        .Select(static member => member.GetValue(null)).OfType<KitGame>();

    /// <summary>
    /// All helpers share one sequence of random numbers, so a draw that is added, removed or moved
    /// changes everything stored after it for the same seed.
    /// </summary>
    public static void Advance(Random random)
    {
        foreach (var game in KitGames) Advance(game.LevelManager, random);
        // The upper end of Next is excluded, hence the + 1: with 10 levels, 0 to 10 are recorded,
        // from the highest down to level 1.
        foreach (var skin in new[] { Game.Games.Match3.Skin.Fruit, Game.Games.Match3.Skin.Gems })
            for (var level = random.Next(skin.ReadLevels().Length + 1); level > 0; level--) skin.Record(level, score: random.Next(3000));
        AdvanceRotator(random);
        AdvancePicnic(random);
        AdvanceFaces(random);
        AdvanceDots(random);
        AdvanceRunner(random);
        AdvanceArcade(random);
        AdvanceShooterAndSquirrel(random);
        AdvanceBounce(random);
        AdvanceHockeyAndBasketball(random);
        AdvanceSpaceRace(random);
        AdvanceEndless(random);
        Run.Current.Prefs.SetInt(Game.Games.Racing.Karts.CircuitManager.LastLevelPlayed, random.Next(34)); // more than there are, too
    }

    /// <summary>Credits for a ship or two, and some that are owned already.</summary>
    static void AdvanceSpaceRace(Random random)
    {
        Run.Current.Prefs.SetFloat("ZuvedAravuDistance", random.Next(9000));
        Run.Current.Prefs.SetInt("ZuvedAravuCredits", random.Next(30000));
        // Each item gets 0 or 1 by its own lot; the active skin below is the same whatever the
        // lots say.
        foreach (var item in new[] { "Duck", "Whale", "Double" }) Run.Current.Prefs.SetInt("ZuvedAravu_" + item, random.Next(2));
        Run.Current.Prefs.SetText("ActiveSkin", "ZuvedAravu_Duck");
    }

    /// <summary>Records whose markers stand near, far away or at an odd place.</summary>
    static void AdvanceEndless(Random random)
    {
        foreach (var record in new[] { "flyrecord", "racerecord" })
        {
            // The record and its X lie between 0 and 399 and are drawn apart; Y lies between -3
            // and 4.
            Run.Current.Prefs.SetInt(record, random.Next(400));
            Run.Current.Prefs.SetFloat(record + "X", random.Next(400));
            Run.Current.Prefs.SetFloat(record + "Y", random.Next(-3, 5));
        }
    }

    /// <summary>A record, and what the air hockey is played with; some numbers are too high.</summary>
    static void AdvanceHockeyAndBasketball(Random random)
    {
        Run.Current.Prefs.SetInt(Game.Games.Arcade.BasketBallName.BasketballGUI.HighScoreKey, random.Next(60));
        (string, int)[] choices =
            [("TableType", 7), ("PuckType", 8), ("PaddleType_PlayerOne", 8), ("PaddleType_PlayerTwo", 8), ("Sounds", 1), ("Particles", 1)];
        // Numbers run from 0 to count + 1, so a choice with count 1 gets 0, 1 or 2.
        foreach (var (choice, count) in choices)
            Run.Current.Prefs.SetInt("InApp_Air_Hockey_" + choice, random.Next(count + 2));
    }

    /// <summary>
    /// The two scores are drawn apart, so the total may be lower than the high score.
    /// </summary>
    static void AdvanceBounce(Random random)
    {
        Run.Current.Prefs.SetInt("PBHighScore", random.Next(60));
        Run.Current.Prefs.SetInt("PBTotalScore", random.Next(9000));
    }

    /// <summary>Records, the volume that two games share, and tips that were shown already.</summary>
    static void AdvanceArcade(Random random)
    {
        Run.Current.Prefs.SetFloat("Rovuzo Zazarere PlayHighScore", random.Next(90_000));
        Run.Current.Prefs.SetInt("Rore Zazid PlayHighScore", random.Next(90_000));
        // Gives 0, 0.5 or 1; without the f the division would drop the half.
        Run.Current.Prefs.SetFloat("SoundVolume", random.Next(3) / 2f);
        Run.Current.Prefs.SetFloat("ShowTips", random.Next(2));
        foreach (var lessons in new[] { "ForestLessons", "DartLessons" }) Run.Current.Prefs.SetInt(lessons, random.Next(4));
        foreach (var tip in new[] { "StartTip", "StreakTip", "MissTip", "LoseTip" }) Run.Current.Prefs.SetInt(tip, random.Next(2));
    }

    /// <summary>Stocks, upgrades and a kart of its own; each number may be missing or odd.</summary>
    static void AdvanceRunner(Random random)
    {
        // The keys are spelled as they stand here; a corrected letter would store a different
        // preference.
        string[] stocks =
        [
            "KartInHand", "JetInHand", "JumpShoueInHand", "MagnetInHjand", "SupperPowerInHand", "KeyInHand", "RobotsInHand", "PotionInHand",
        ];
        foreach (var stock in stocks)
            Run.Current.Prefs.SetInt(stock, random.Next(12));
        foreach (var level in new[] { "MagnetLevel", "FlyLevel", "ShoueLevel", "KartJump", "KartShield", "selectedGameMode" })
            Run.Current.Prefs.SetInt(level, random.Next(1, 5));
        Run.Current.Prefs.SetInt("CurrentCar", random.Next(8));
        // From -1 to 12, so a negative choice occurs too.
        Run.Current.Prefs.SetInt("SelectedCharater", random.Next(-1, 13));
        Run.Current.Prefs.SetInt("CoinsInHand", random.Next(5000));
        // Up to seven entries, with the kind of key alternating: a start at 3 stores a "Kart-", an
        // "isPurchad" and a "Kart-" entry. The same number may be drawn twice, which leaves fewer.
        for (var thing = random.Next(8); thing > 0; thing--) Run.Current.Prefs.SetInt((thing % 2 == 0 ? "isPurchad" : "Kart-") + random.Next(12), 1);
        Run.Current.Prefs.SetInt("HigherScore", random.Next(9000));
        foreach (var city in new[] { 0, 1, 2, -1 })
        {
            // Between 0 and 60 stages for each city. With 3, stages 1, 2 and 3 are opened and the
            // city's stage number is 3; with 0 no stage is opened, but the number is still stored.
            var won = random.Next(61);
            for (var stage = 1; stage <= won; stage++) Run.Current.Prefs.SetInt(Game.Games.Runner.LevelManager.OpenStageKey(city)! + stage, 1);
            Run.Current.Prefs.SetInt(Game.Games.Runner.LevelManager.StageKey(city)!, won);
        }
    }

    static void AdvanceShooterAndSquirrel(Random random)
    {
        // Every level gets a score, stored by the game's own method so that the key is built in
        // one place.
        foreach (var level in Game.Games.Arcade.Shooter.Levels.All)
            Game.Games.Arcade.Shooter.GameControllerSCN.StoreHighScore(level.Scene, random.Next(90_000));
        Run.Current.Prefs.SetInt(Game.Games.Arcade.Shooter.Lesson.Seen, random.Next(2));
        Run.Current.Prefs.SetInt("LIFE", random.Next(-1, 9));
        Run.Current.Prefs.SetInt("BESTSCORE", random.Next(400));
    }

    static void AdvanceFaces(Random random)
    {
        const int levels = 192;
        // The lot gives 1 to 192, and the loop stops above 1, so level 1 is never written. A lot
        // of 4 unlocks levels 4, 3 and 2; a lot of 1 unlocks none.
        for (var level = random.Next(levels) + 1; level > 1; level--) Run.Current.Prefs.SetInt(RotatingCoinsControl.UnlockKey + level, 1);
    }

    static void AdvanceDots(Random random)
    {
        // The number of figures is drawn once and is always below the total of all worlds, so at
        // least one figure is left out. The manager is asked anew for each one, as Finish may
        // change what comes next.
        for (var figures = random.Next(World.All.Sum(static world => world.shapes.Length)); figures > 0; figures--)
        {
            var (world, level) = DataManager.instance.NextToPlay();
            DataManager.instance.Finish(world, level, random.Next(1, 4));
        }
    }

    static void AdvancePicnic(Random random)
    {
        // Levels count from 0 here. The lot gives 0 to 29, and the loop includes the level
        // reached, so level 0 is always unlocked and the one stored as actual is too.
        const int levels = 30;
        var reached = random.Next(levels);
        for (var level = 0; level <= reached; level++) Run.Current.Prefs.SetInt(LevelKeys.Unlocked(level), 1);
        Run.Current.Prefs.SetInt(LevelKeys.Actual, reached);
    }

    static void AdvanceRotator(Random random)
    {
        var level = random.Next(Level.maxLevel) + 1;
        Run.Current.Prefs.SetInt(RotatorConstant.LEVEL_UNLOCKED, level);
        // Drawn from 1 to the unlocked level, so the level played last is never a locked one.
        Run.Current.Prefs.SetInt(RotatorConstant.LAST_LEVEL_PLAYED, random.Next(level) + 1);
    }

    static void Advance(LevelManager levels, Random random)
    {
        // A first lot picks how many groups are reached, at least one. Groups before the last are
        // won completely, the last only up to a random level. If it is group 2 and the lot there
        // is 4, all of group 1 and levels 1 to 4 of group 2 get 1 to 3 stars.
        var lastGroup = random.Next(1, levels.GroupsCount + 1);
        // Stops at the first group that is marked as coming soon, even if the lot went further;
        // the group before it is then won completely.
        for (var group = 1; group <= lastGroup && !levels.IsGroupCoomingSoon(group); group++)
        {
            var count = levels.GetLevelsCountInGroup(group);
            var won = group < lastGroup ? count : random.Next(1, count + 1);
            // The group is unlocked before its levels get stars, and the next level only after
            // them. Choose comes last, so the final call names the furthest group and level won.
            levels.UnlockGroup(group);
            for (var level = 1; level <= won; level++) levels.SetStars(group, level, random.Next(1, 4));
            levels.UnlockNextLevelInGroup(group, won);
            levels.Choose(group, won);
        }
    }
}
