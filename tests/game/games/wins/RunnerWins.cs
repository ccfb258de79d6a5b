/*
 * Lists the wins of the runner and of the road crossing, for WinTests to play and look up after a
 * restart. The runner rows all start through Run, which gets past the loading scene and returns
 * the running character. Gifts and the end of a stage are then reached by handing a collider to
 * the character's contact handler, without steering. Each runner row uses StumbleAtOnce as its
 * worse game.
 */
using Playhouse.Engine.Input;
using Playhouse.Engine.Physics;
using Playhouse.Game.Games.Runner;
using Playhouse.Game.Games.Runner.Crossing;
using Playhouse.Stage.Play;

namespace Playhouse.Tests.Games.Wins;

/// <summary>The runner and the road crossing.</summary>
static class RunnerWins
{
    public static readonly Win[] All =
    [
        new("runner: the longest run", "Game", static player =>
        {
            var baby = Run(player);
            // Nobody steers, so the run ends when the baby hits something. The metres are read
            // after that and must beat the preset 3.
            player.Until(() => baby.isGameOver, atMost: 120);
            return (int)MyCharacter.MetersRun;
        }, static player => player.Run.Prefs.GetInt("HigherScore"))
        {
            Preferences = { ["IsInfinity"] = "1", ["HigherScore"] = "3" },
            Worse = StumbleAtOnce,
        },
        new("runner: the longest run, left on the way", "Game", static player =>
        {
            Run(player);
            player.Key(Key.Escape);
            // The run is broken off by Escape, not by a crash, and its metres have to count all
            // the same.
            return (int)MyCharacter.MetersRun;
        }, static player => player.Run.Prefs.GetInt("HigherScore"))
        {
            Preferences = { ["IsInfinity"] = "1", ["HigherScore"] = "3" },
            Worse = StumbleAtOnce,
        },
        new("runner: a gift found on the way", "Game", static player =>
        {
            var baby = Run(player);
            baby.Contacts.HandelOnCollistion(GiftAt(baby), false);
            return 1;
        }, static player =>
        {
            // Find opens the scene anew and gives it a few updates before asking for the gift.
            player.Updates(3);
            return player.The<MyCharacter>().HasGift ? 1 : 0;
        })
        {
            Preferences = { ["IsInfinity"] = "1" },
            Worse = StumbleAtOnce,
        },
        new("runner: a stage", "Game", static player =>
        {
            var baby = Run(player);
            // The winning trigger is looked up in the last preloaded level. It may still be
            // inactive there, so the search includes inactive objects.
            var house = player.The<LevelManager>().PreLoadLevels[^1];
            baby.Contacts.HandelOnCollistion(house.GetBelow<WinTrigger>(alsoInactive: true).Get<Collider>(), false);
            // The preset stage is 4, so winning leads to stage 5 and marks it with 1 under its own
            // key.
            return (5, 1);
        }, static player =>
        {
            player.Updates(3);
            return (player.The<LevelManager>().CurrentLevelNo, player.Run.Prefs.GetInt("Level-I5"));
        })
        {
            Preferences = { ["IsInfinity"] = "0", ["CityID"] = "2", ["CurrentLevelNo-I"] = "4" },
            Worse = StumbleAtOnce,
        },
        new("road crossing: coins", "RudIveva", static player =>
        {
            player.Updates(3);
            var game = player.The<CrossGame>();
            game.PickItem();
            game.ReturnPoint.Active = false; // the baby stands on it, and would win more
            // The preset 7 coins and 10 for the picked item.
            return 17;
        }, static _ => ShopData.CoinsInHand)
        {
            Preferences = { ["CoinsInHand"] = "7" },
            Worse = static (player, won) =>
            {
                // Nothing is picked up, so the 17 coins must stay as they are.
                player.Seconds(1);
                return won;
            },
        },
    ];

    /// <summary>
    /// Puts a copy of the gift where the baby stands and returns its collider, ready for the
    /// contact handler.
    /// </summary>
    static Collider GiftAt(MyCharacter baby)
    {
        var gift = new PickUps().Gift.Copy(baby.Object.WorldPosition);
        return gift.Get<Collider>();
    }

    /// <summary>
    /// Starts like Run but crashes the baby after one second, so the run is too short to beat the
    /// first one. What was won is returned unchanged.
    /// </summary>
    static object StumbleAtOnce(Player player, object won)
    {
        player.Updates(20);
        player.The<LoadMainScene>().proceedWithGameLoad();
        player.Seconds(1);
        player.The<MyCharacter>().Crash(null);
        player.Seconds(1);
        return won;
    }

    /// <summary>
    /// The character is fetched last, after the loader has been told to go on and two seconds have
    /// passed.
    /// </summary>
    static MyCharacter Run(Player player)
    {
        player.Updates(20);
        player.The<LoadMainScene>().proceedWithGameLoad();
        player.Seconds(2);
        return player.The<MyCharacter>();
    }
}
