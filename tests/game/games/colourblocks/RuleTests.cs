/*
 * Checks the rules of the colour-block game by setting up a small board as text, running it for a
 * set time and comparing blocks and score. Most tests go through Well, which draws letters into
 * the lowest rows of a grid and feeds Update with sixtieths of a second; the others call Grid,
 * Levels or GameStateData directly. Cells are numbered row by row, ten to a row from 0 to 179, and
 * an entry such as 1_14_0_0 begins with block type and cell.
 */
using Playhouse.Game.Games.ColourBlocks;
using Playhouse.Tests.Core;

namespace Playhouse.Tests.Games.ColourBlocks;

public sealed class RuleTests : InFolder
{
    [Theory]
    [InlineData("bbb", "...", 75)]
    [InlineData("bbbb", "....", 100)]
    [InlineData("bb.b", "bb.b", 0)]
    [InlineData("b../b../bbb", ".../.../...", 150)] // the corner counts twice
    [InlineData("b../gb./ggb", ".../g../gg.", 75)]
    [InlineData("..b/.bg/bgg", ".../..g/.gg", 75)]
    [InlineData("III", "...", 75)]
    [InlineData("Tg#/gbg/ygy", "..#/..g/ygy", 100)]
    [InlineData("........og/bIggoborgl", "........og/....oborgl", 100)] // not into the row above
    [InlineData("ogobg/ybgry/goEog/ymgly/ogobg", "...../...../.g.b./yogoy/yggby", 325)]
    [InlineData("K", ".", 25)]
    [InlineData("K/b/g", "././g", 50)]
    [InlineData("K/K/K/b/g/o/y", "././././././y", 150)]
    [InlineData("K/#", "./#", 25)]
    public void Runs_and_special_blocks_take_what_they_reach(string before, string after, int score)
    {
        // The score is read after a single step, at 25 for each block: bbb gives 75, and the five
        // blocks of the corner give 150. The drawing is compared three steps later, when what lost
        // its support has had time to fall.
        var well = new Well(before).Ticks(1);
        Assert.Equal(score, well.Grid.score);
        well.Ticks(3);
        Assert.Equal(after.TrimStart('.', '/'), well.Drawing(before.Split('/').Length, before.Split('/')[^1].Length).TrimStart('.', '/'));
    }

    [Theory]
    [InlineData("1_171_0_0:14_171_0_0", 75)]
    [InlineData("14_171_0_0:1_171_0_0", 0)]
    public void A_block_that_joined_after_the_wall_in_its_cell_is_hidden_by_it(string cell, int score)
    {
        var well = new Well("b.b");
        // Both entries name cell 171, between the two blue blocks, and their order decides: with
        // blue first the run of three counts 75, with the wall first nothing is taken.
        well.Grid.InitGridCellItems(cell);
        Assert.Equal(score, well.Ticks(3).Grid.score);
    }

    [Fact]
    public void A_fuse_burns_down_and_colours_change_only_once_they_have_flown_in()
    {
        var well = new Well("g.g/yoy");
        well.Grid.InitGridCellItems("10_161_3_3");
        well.Ticks(3);
        Assert.Equal("gCg/yoy", well.Drawing(2, 3));
        well.Ticks(2);
        Assert.Equal((".../...", 150), (well.Drawing(2, 3), well.Grid.score));

        well = new("gWg/yoy");
        // Just past one step of 0.675 seconds, the W block has been taken for 25 while the five
        // others are still on their way to their cells.
        well.Seconds(0.7f);
        Assert.Equal((25, 5), (well.Grid.score, well.Grid.cellItems.Count));
        Assert.DoesNotContain(well.Grid.cellItems, static item => item.isOnTargetGridCell);
    }

    [Fact]
    public void A_piece_half_over_a_ledge_breaks_and_a_drop_makes_a_diagonal_and_a_cascade()
    {
        // The left block stands on the wall in 174 and joins the board, so the piece keeps two
        // blocks, which reach the floor a step later.
        var ledge = new Well("....#", "1_164_0_0:2_165_0_0:3_166_0_0").Ticks(1);
        Assert.Equal((2, 2), (ledge.Grid.cellItems.Count, ledge.Grid.currentCellItems.Count(static item => item != null)));
        Assert.Equal("....b../....#gl", ledge.Ticks(1).Drawing(2, 7));

        // Blue closes the diagonal; the yellow one that stood on it falls between two others.
        var drop = new Well(".y../.byy/bgog", "1_132_0_0");
        // Blue drops from 132 to 152 and completes 170, 161, 152. Yellow then sinks from 151 to
        // 161, beside 162 and 163: six blocks at 25 make 150.
        Assert.Equal(("..../..../.gog", 150), (drop.Ticks(6).Drawing(3, 4), drop.Grid.score));
        Assert.Equal(["b170", "b161", "b152", "y161", "y162", "y163"], drop.Taken);
    }

    [Theory]
    [InlineData("14_15_16", "L", "13_14_15")]
    [InlineData("10_20_30", "L", "10_20_30")]
    [InlineData("1_11_21", "L", "0_10_20")]
    [InlineData("17_18_19", "R", "17_18_19")]
    [InlineData("4_5_6", "U", "4_5_6")] // no room above
    [InlineData("174_175_176", "U", "174_175_176")]
    [InlineData("10_20_30", "U", "10_20_30")]
    [InlineData("14_15_16", "U", "5_15_25")]
    [InlineData("14_15_16", "UU", "16_15_14")]
    [InlineData("14_15_16", "C", "15_16_14")]
    [InlineData("14_15_16", "D", "24_25_26")]
    public void A_piece_is_shifted_turned_dropped_and_recoloured(string cells, string moves, string then)
    {
        var at = cells.Split('_');
        var grid = new Well("", $"1_{at[0]}_0_0:2_{at[1]}_0_0:3_{at[2]}_0_0").Grid;
        foreach (var move in moves)
        {
            if (move == 'L') grid.ButtonLeft();
            if (move == 'R') grid.ButtonRight();
            if (move == 'U') grid.ButtonRotate();
            if (move == 'C') grid.ButtonChangeColor();
            if (move == 'D') grid.ButtonDown();
        }
        // Sorted by block type, the text gives the cells of colours 1, 2 and 3 in that order, so a
        // change shows even when the piece covers the same cells, as after C or UU.
        Assert.Equal(then, string.Join('_', grid.currentCellItems.OrderBy(static item => item!.cellType).Select(static item => item!.gridIndex)));
    }

    [Theory]
    [InlineData("", "14_15_16", "174_175_176")]
    [InlineData("", "15_25_35", "155_165_175")]
    [InlineData("....#/.....b", "14_15_16", "154_165_176")]
    [InlineData("b", "10_20_30", "140_150_160")]
    public void A_piece_shows_where_it_will_lie(string drawing, string cells, string then)
    {
        var at = cells.Split('_');
        var landing = new int[3];
        // Each block finds its own rest: with a wall in 164 and blue in 175, columns 4 to 6 end in
        // 154, 165 and 176.
        new Well(drawing, $"1_{at[0]}_0_0:2_{at[1]}_0_0:3_{at[2]}_0_0").Grid.FindLanding(landing);
        Assert.Equal(then, string.Join('_', landing));
    }

    [Theory]
    [InlineData("1_14_0_0:3_15_0_0:4_16_0_0", "170_171_172")]
    [InlineData("1_14_0_0:12_15_0_0:4_16_0_0", "")] // all colours around will change
    public void Only_a_line_that_will_come_is_advised(string piece, string run) =>
        Assert.Equal(run, string.Join('_', new Well("bb", piece).Grid.Advise().Run));

    /// <summary>
    /// The pace is the seconds between two steps down, so a smaller number is a faster fall.
    /// </summary>
    [Theory]
    [InlineData(7, 500, 0.675f)]
    [InlineData(8, 800, 0.675f)]
    [InlineData(101, 10100, 0.5f)]
    [InlineData(126, 12600, 0.375f)]
    public void A_level_has_its_target_and_its_pace(int level, int target, float pace) =>
        Assert.Equal((target, pace), (Levels.TargetScore(level), Levels.DelayMovement(level)));

    [Fact]
    public void A_level_ends_when_the_entrance_is_blocked_or_at_ten_times_the_target_and_the_shown_score_runs_after_the_real_one()
    {
        Assert.False(new Grid(new Random(1)).HasReachedTarget); // nothing is won while the doors open
        var ends = 0;
        var blocked = new Well("", "null:null:null");
        blocked.Grid.Ended += () => ends++;
        // A wall in each row of column 5 fills the entrance, and the piece is all null so that a
        // new one has to come.
        blocked.Grid.InitGridCellItems(string.Join(':', Enumerable.Range(0, 20).Select(static row => $"14_{row * 10 + 5}_0_0")));
        blocked.Ticks(2);
        Assert.Equal((STATE.GameOver, 1, false), (blocked.Grid.state, ends, blocked.Grid.HasReachedTarget));

        var rich = new Well("bbb");
        // Level 8 has a target of 800, so the end comes at 8000: 7990 plus 75 for the run passes
        // it.
        rich.Grid.Restore(STATE.Running, 7990, 0, 0);
        rich.Seconds(0.7f);
        Assert.Equal((STATE.GameOver, true, 0), (rich.Grid.state, rich.Grid.HasReachedTarget, rich.Grid.cellItems.Count));

        var shown = new Well("bbb");
        while (shown.Grid.score == 0) shown.Grid.Update(1 / 60f);
        // The shown score climbs by 3 a frame, so 75 takes 25 frames; the twenty-sixth shows that
        // it stops there.
        var steps = Enumerable.Range(0, 26).Select(_ => { shown.Grid.Update(1 / 60f); return shown.Grid.showScore; }).ToArray();
        Assert.Equal([3, 6, 9], steps[..3]);
        Assert.Equal(75, steps[^1]);
    }

    /// <summary>In a hundred pieces and in a hundred blocks.</summary>
    [Theory]
    [InlineData(8, 8, 4)]
    [InlineData(100, 27, 12)]
    [InlineData(200, 54, 26)]
    public void Special_blocks_grow_with_the_level_and_bricks_come_three_at_a_time(int level, int pieces, int blocks)
    {
        const int Dealt = 6000;
        var grid = new Grid(new Random(level));
        var (withSpecial, special) = (0, 0);
        grid.Init(level);
        for (var i = 0; i < Dealt; i++)
        {
            grid.SetCurrentAndNextCellItems();
            var count = grid.currentCellItems.Count(static item => !item!.IsPlain);
            withSpecial += count > 0 ? 1 : 0;
            special += count;
            var bricks = grid.currentCellItems.Count(static item => item!.cellType == CELL_TYPE.Brick);
            Assert.True(bricks is 0 or 3 || grid.currentCellItems[0]!.cellType != CELL_TYPE.Brick);
        }
        Assert.InRange(100f * withSpecial / Dealt, pieces - 2.5f, pieces + 2.5f);
        // Divided by three because a piece has three blocks: 4 in a hundred means about 720 of
        // 18000.
        Assert.InRange(100f * special / Dealt / 3, blocks - 2, blocks + 2);
    }

    [Fact]
    public void A_board_is_written_and_read_and_damaged_entries_fall_back()
    {
        var well = new Well("C#/bg", "1_14_0_0:null:5_16_0_0");
        well.Grid.ReadNext("10_0_0_0:null:9_0_0_2");
        // Shorter than a step, so the piece is still in row 1 when it is written. The fifth number
        // in its text is the block's place in the piece.
        well.Seconds(0.1f);
        var (cells, current, next) = (well.Grid.CellsText(), well.Grid.CurrentText(), well.Grid.NextText());
        Assert.Equal(("1_14_0_0_0:null:5_16_0_0_2", "10_0_0_0:null:9_0_0_2"), (current, next));

        var copy = new Grid(new Random(2));
        copy.Init(8);
        copy.InitGridCellItems(cells);
        copy.ReadCurrent(current);
        copy.ReadNext(next);
        Assert.Equal((cells, current, next), (copy.CellsText(), copy.CurrentText(), copy.NextText()));

        // Wells had twenty rows once: what lay in the lowest is gone, the rest stays, and a new piece comes.
        copy.Init(8);
        copy.InitGridCellItems("1_198_0_0:4_178_0_0:2_168_0_0");
        copy.ReadCurrent("1_185_0_0_0:2_186_0_0_1:null");
        Assert.Equal(("4_178_0_0:2_168_0_0", "null:null:null"), (copy.CellsText(), copy.CurrentText()));
        for (var i = 0; i < 120; i++) copy.Update(1 / 60f);
        Assert.DoesNotContain(null, copy.currentCellItems);

        copy.Init(8);
        // Types x and 99 become 1, a and b become 0, and the third field of 7000 is held to 37.
        // Cell y, cell 300 and the second block for cell 5 do not appear, nor does 2_8_0, a field
        // short, nor 2_9_0_0 after it. The piece, with an unreadable entry in it, is dropped
        // whole.
        copy.InitGridCellItems("x_5_a_b:3_y_1_2:99_7_0_0:4_5_0_0:2_300_0_0:10_6_7000_7000:2_8_0:2_9_0_0");
        copy.ReadCurrent("1_14_0_0_7:oops:1_5_0_0");
        Assert.Equal(("1_5_0_0:1_7_0_0:10_6_37_7000", "null:null:null"), (copy.CellsText(), copy.CurrentText()));
    }

    [Fact]
    public void Levels_are_kept_by_number_and_a_replaced_one_moves_to_the_end()
    {
        var store = new GameStateData();
        foreach (var level in new[] { 8, 9, 10, 9 }) store.ManageData(level, $"1_{level}_0_0", delete: false);
        Assert.Equal([8, 10, 9], store.myData.levels.Select(static level => level.levelNumber));
        Assert.Equal(("1_10_0_0", ""), (store.GetLevelString(10), store.GetLevelString(11)));
        Assert.Equal((true, false), (store.ManageData(10, "", delete: true), store.ManageData(10, "", delete: true)));

        store.SaveData(folder);
        var file = Path.Combine(folder, GameStateData.FILE_NAME_XML);
        // The file has to start with the UTF-8 byte order mark and the XML declaration;
        // ReadAllText strips the mark before LoadData gets the text.
        Assert.Equal([0xEF, 0xBB, 0xBF, (byte)'<', (byte)'?'], File.ReadAllBytes(file)[..5]);
        var again = new GameStateData();
        again.LoadData(File.ReadAllText(file));
        Assert.Equal(store.myData.levels, again.myData.levels);
    }
}
