/*
 * Lists the wins of the two match-three skins and of the colour blocks, for WinTests to play and
 * look up again. Robot hands play the boards until a condition holds. The colour block rows pass
 * through Begin in Play, Find and Worse alike, so each of them waits for the same level to be
 * dealt before it reads or plays anything.
 */
using Playhouse.Engine.Input;
using Playhouse.Game.Games.ColourBlocks;
using Playhouse.Game.Games.Match3;
using Playhouse.Game.Kit;
using Playhouse.Stage.Play;

namespace Playhouse.Tests.Games.Wins;

/// <summary>Match-three and the colour blocks.</summary>
static class BoardWins
{
    /// <summary>
    /// Preset as the current level and awaited by Begin. Winning it has to unlock the next one, so
    /// the row expects three stars and 10.
    /// </summary>
    const int BlockLevel = 9;

    static readonly LevelManager blocks = ColourBlocksGame.Kit.LevelManager;

    public static readonly Win[] All =
    [
        new("fruit: a level", "Vuved Arere", WinMatch3, static _ => Skin.Fruit.IsComplete(1)) { Worse = GiveUp },
        new("gems: a level", "Zeru Zozer", WinMatch3, static _ => Skin.Gems.IsComplete(1)) { Worse = GiveUp },
        Blocks("a half-played board", static grid => grid.score > 0, Seen, Seen),
        Blocks("a level", static grid => grid.HasReachedTarget, static _ => (3, BlockLevel + 1),
            static _ => (blocks.GetStars(1, BlockLevel), blocks.GetLastUnlockedLevelInGroup(1))),
    ];

    static object WinMatch3(Player player)
    {
        new Stage.Match3.RobotHand(player).Begin();
        player.Until(() => player.Run.Scenes.Find<SessionAssistant>()?.Session is { IsTargetMet: true }, atMost: 120);
        return true;
    }

    /// <summary>
    /// Leaves a level that has begun but is not won. It waits for the session first, so that Escape
    /// meets a running game, and returns the earlier win unchanged.
    /// </summary>
    static object GiveUp(Player player, object won)
    {
        player.Until(() => player.Run.Scenes.Find<SessionAssistant>()?.Session != null);
        player.Key(Key.Escape);
        player.Seconds(1);
        return won;
    }

    /// <summary>
    /// Serves as both tell and find, so a half-played board must come back with the same score and
    /// the same cells.
    /// </summary>
    static object Seen(Grid grid) => (grid.score, grid.CellsText());

    static Win Blocks(string name, Func<Grid, bool> isWon, Func<Grid, object> tell, Func<Grid, object> find) =>
        new("colour blocks: " + name, "LumaBrix_Game", player => Fill(player, isWon, tell), player => find(Begin(player)))
        {
            Preferences = { [LevelManager.CURRENT_LEVEL_TAG] = $"{BlockLevel}" },
            Worse = static (player, won) =>
            {
                // Opening the level and playing nothing is the worse game here.
                Begin(player);
                return won;
            },
        };

    static object Fill(Player player, Func<Grid, bool> isWon, Func<Grid, object> tell)
    {
        var grid = Begin(player);
        Assert.True(new Stage.ColourBlocks.RobotHand(player).PlayUntil(() => isWon(grid)));
        return tell(grid);
    }

    static Grid Begin(Player player)
    {
        // The pattern is false as long as there is no grid, it shows another level or it has no
        // cells yet.
        player.Until(static () => Board.main.Grid is { level: BlockLevel, cellItems.Count: > 0 });
        return Board.main.Grid;
    }
}
