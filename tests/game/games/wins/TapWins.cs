/*
 * Lists one won level for each game that is built on the shared kit, for WinTests to play and find
 * again. Level builds the row from the game's kit, and Reach ends a level with a chosen score
 * instead of tapping pieces.
 */
using Playhouse.Game.Games.BoxTap;
using Playhouse.Game.Games.TapGame;
using Playhouse.Game.Games.TapReskins.Candy;
using Playhouse.Game.Games.TapReskins.Chatter;
using Playhouse.Game.Games.TapReskins.Fish;
using Playhouse.Game.Games.TapReskins.Fluff;
using Playhouse.Game.Games.TapReskins.Saucer;
using Playhouse.Game.Kit;
using Playhouse.Stage.Play;

namespace Playhouse.Tests.Games.Wins;

/// <summary>The boxes, and all games in which equal pieces are tapped away.</summary>
static class TapWins
{
    public static readonly Win[] All =
    [
        Level("boxes", BoxGame.Kit), Level("candy", CandyGame.Kit), Level("fluffies", FluffGame.Kit), Level("fish", FishGame.Kit),
        Level("chatter", ChatterGame.Kit), Level("saucers", SaucerGame.Kit),
    ];

    static Win Level(string name, KitGame game) => new(name + ": a level", game.GameScene, static player =>
    {
        Reach(player, 3);
        // Level 5 of group 1 gets three stars, and level 6 becomes the current one.
        return (3, (1, 6));
    }, _ => (game.LevelManager.GetStars(1, 5), game.LevelManager.Current))
    {
        Preferences = { [PrefixOf(game) + LevelManager.CURRENT_LEVEL_TAG] = "5" }, IsWide = false,
        Worse = (player, won) =>
        {
            // Winning moved on to level 6, so level 5 is chosen again before the scene reloads.
            // One goal's worth of points must not replace the three stars.
            game.LevelManager.Choose(1, 5);
            player.Run.Scenes.Load(game.GameScene);
            player.Updates(3);
            Reach(player, 1);
            return won;
        },
    };

    /// <summary>
    /// Sets the score to a multiple of the level's goal and forces the countdown, then gives the
    /// judge one update to act. With a goal of 100, three goals make 300.
    /// </summary>
    static void Reach(Player player, int goals)
    {
        var judge = player.The<winlost_csharp>();
        player.Updates(2);
        (judge.counterScore, judge.forceCountdown) = (goals * judge.maxLevelScore, true);
        player.Update();
    }

    /// <summary>
    /// Takes the part before the first underscore: Abc_Game gives Abc_.
    /// </summary>
    static string PrefixOf(KitGame game) => game.GameScene.Split('_')[0] + "_";
}
