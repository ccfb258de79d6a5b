/*
 * Lists the wins of the racing games and the pillow fight, for WinTests to play and find again
 * after a restart. Boats and cars share WinRace, and the two endless runs share one row builder.
 * Where a row presets old values, the expected result is worked out from them: credits and total
 * points add up, while distances and high scores must beat what was stored. Worse then plays a
 * shorter or poorer round.
 */
using Playhouse.Engine.Input;
using Playhouse.Game.Games.Racing.Bounce;
using Playhouse.Game.Games.Racing.Endless;
using Playhouse.Game.Games.Racing.Karts;
using Playhouse.Game.Games.Racing.SpaceRacer;
using Playhouse.Stage.Play;

namespace Playhouse.Tests.Games.Wins;

/// <summary>The boats and cars, the space race, the propeller, the traffic and the pillow fight.</summary>
static class RacingWins
{
    /// <summary>
    /// The stored keys, used both to preset old values and to read the new ones.
    /// </summary>
    const string Metres = "ZuvedAravuDistance", Credits = "ZuvedAravuCredits";

    public static readonly Win[] All =
    [
        new("boats: a stage", "Boat Race", WinRace, Stage) { Worse = WinFirstStage },
        new("cars: a stage", "Car Race", WinRace, Stage) { Worse = WinFirstStage },
        new("space race: credits and the longest flight", "Zuved Aravu", static player =>
        {
            player.Seconds(1);
            player.Key(Key.Return);
            player.Until(() => player.Run.Scenes.Find<PlayerControl>() != null);
            player.Seconds(3);
            // Makes sure that there are credits to keep, however the flight goes.
            GameSpaceRacerManager.AwardCredits(500);
            player.Press(0.8f, 0.6f);
            // The flight is over when its PlayerControl is gone from the scene; the press is held
            // until then.
            player.Until(() => player.Run.Scenes.Find<PlayerControl>() == null, 60);
            player.Release();
            // Credits add to the preset 100, so a race that brings 500 must leave 600. The
            // distance replaces the preset 1.
            return (100 + GameSpaceRacerManager.CreditsThisRace, player.The<LevelXManager>().TotalDistance);
        }, static player => (player.Run.Prefs.GetInt(Credits), player.Run.Prefs.GetFloat(Metres)))
        {
            Preferences = { [Credits] = "100", [Metres] = "1" },
            Worse = static (player, won) =>
            {
                player.Seconds(1);
                player.Key(Key.Return);
                player.Until(() => player.Run.Scenes.Find<PlayerControl>() != null);
                // Leaves as soon as the ship is there, so that neither credits nor distance should
                // change.
                player.Key(Key.Escape);
                player.Seconds(1);
                return won;
            },
        },
        Endless("propeller", "Propeller Bix", "flyrecord"),
        Endless("traffic", "Radided Azir", "racerecord"),
        new("pillow fight: points", "Bix Bounce", static player =>
        {
            player.Seconds(1.5);
            var game = player.The<PB_GameController>();
            game.SetMode("Game");
            game.AddPoint(12);
            // 12 beats the preset high score of 3. The total goes from 30 to 31: it rises by one
            // for the call, not by its points.
            return (12, 31);
        }, static player =>
        {
            player.Update();
            return (player.The<PB_GameController>()._highScore, player.The<PB_GameController>()._totalScore);
        })
        {
            Preferences = { ["PBHighScore"] = "3", ["PBTotalScore"] = "30" },
            Worse = static (player, _) =>
            {
                player.Seconds(1.5);
                player.The<PB_GameController>().SetMode("Game");
                player.The<PB_GameController>().AddPoint(11);
                // 11 does not beat 12, but the total still rises by one, so the expected result is
                // not simply the earlier win.
                return (12, 32);
            },
        },
    ];

    /// <summary>
    /// Wins without driving: it reports the checkpoints to the circuit in the order of the set, lap
    /// after lap. With two laps and five checkpoints that would be ten reports. The result is the
    /// stage that must be open next.
    /// </summary>
    static object WinRace(Player player)
    {
        player.Seconds(0.7);
        player.Key(Key.Space);
        var race = player.The<CircuitManager>();
        player.Until(() => race.player.startRace, 8);
        for (var lap = 0; lap < race.totalLapsToWin; lap++)
            foreach (var point in race.checkpointSet.Children)
            {
                // Lets the game run between two checkpoints instead of reporting them all in one
                // update.
                player.Updates(2);
                race.ReachCheckpoint(point.Get<CheckPoint>());
            }
        Assert.True(race.HasWon);
        return 2;
    }

    static object WinFirstStage(Player player, object won)
    {
        player.Seconds(0.7);
        // The first win moved on to stage 2, so one step back leads to stage 1. Winning that again
        // must leave stage 2 stored.
        player.The<CircuitManager>().ChangeLevel(-1);
        WinRace(player);
        return won;
    }

    static object Stage(Player player)
    {
        player.Update();
        return player.The<CircuitManager>().stageNumber;
    }

    /// <summary>
    /// Builds the row for an endless game. Play taps once and then lets the run end by itself,
    /// while Worse ends it by force after a second.
    /// </summary>
    static Win Endless(string name, string scene, string record) => new(name + ": the longest run", scene, static player =>
    {
        var game = player.The<TwoDEndlessPlayerControl>();
        player.Seconds(0.5);
        player.Tap(0.5f, 0.5f);
        player.Until(() => game.dead, 120);
        player.Update();
        // The record is stored as a whole number, so the distance is cut the same way: 57.8
        // becomes 57.
        return (int)game.Distance;
    }, player => player.Run.Prefs.GetInt(record))
    {
        Preferences = { [record] = "1" },
        Worse = static (player, won) =>
        {
            player.Seconds(0.5);
            player.Tap(0.5f, 0.5f);
            player.Seconds(1);
            player.The<TwoDEndlessPlayerControl>().Call("Die");
            player.Updates(2);
            return won;
        },
    };
}
