/*
 * Checks the match-3 rules without a scene: each test draws a small board as text, acts on it
 * through Table, and compares score, moves, chips and blocks. Rows are written from the top, so
 * the last row is y = 0 and table[2, 1] stands one above the bottom. The Table constructor lets
 * the board settle before it starts the session or hands over control. Time passes only while
 * Until, Seconds or Settle step the session at 60 frames a second, so an act shows its result only
 * after one of them has run.
 */
using Playhouse.Game.Games.Match3;

namespace Playhouse.Tests.Games.Match3;

public sealed class RuleTests
{
    /// <summary>Seven by seven without a line of three, and without a move that makes one.</summary>
    const string Dead = "ABCDEFA CDEFABC EFABCDE ABCDEFA CDEFABC EFABCDE ABCDEFA";

    /// <summary>
    /// In the first row the A at (2, 1) drops between the two below it and makes three, worth 3
    /// points each, 9 in all. Four are worth 5 each, and five are worth 8 each.
    /// </summary>
    [Theory]
    [InlineData("BCACB CABAC", 9, null)]
    [InlineData("BCACB AABAC", 20, "SimpleBomb")]
    [InlineData("BCACB AABAA", 40, "ColorBomb")]
    public void A_line_scores_and_leaves_its_bomb_where_the_chip_was_dropped(string rows, int score, string? bomb)
    {
        var table = new Table(rows, "collect=50", starts: true);
        table[2, 1].Swap(Side.Bottom);
        table.Until(() => table.Session.score > 0);
        Assert.Equal((score, 29), (table.Session.score, table.Session.movesCount));
        Assert.Equal(bomb, (table[2, 0] as Bomb)?.chipType);
        // Each scoring chip takes one off what is wanted of its colour. The letter A stands for
        // colorMask[0], not for a fixed id, so the count has to be looked up through the mask.
        Assert.Equal(50 - table.Scorers.Count, table.Session.countOfEachTargetCount[table.Session.colorMask[0]]);
    }

    [Fact]
    public void A_corner_of_five_leaves_a_cross_bomb()
    {
        // The A from (3, 0) lands at (2, 0), where the row A A A and the column A A A share it:
        // five chips at 8 points. The bomb stays on that shared cell and keeps the colour of the
        // line.
        var table = new Table("BCAC CBAB AABA", "score", starts: true);
        table[3, 0].Swap(Side.Left);
        table.Until(() => table.Session.score > 0);
        Assert.Equal((40, table.Session.colorMask[0]), (table.Session.score, Assert.IsType<CrossBomb>(table[2, 0]).id));
    }

    [Fact]
    public void A_swap_without_a_match_comes_back_for_free_and_walls_and_branches_allow_none()
    {
        // The wall stops A from going right, and the branch on b stops E. Neither attempt may
        // start an event, so the single event counted at the end belongs to the swap of A and D,
        // which goes back without costing one of the 30 moves.
        var table = new Table("A|BC DEb");
        var (a, d, before) = (table[0, 1], table[0, 0], table.Session.eventCount);
        a.Swap(Side.Right);
        table[1, 0].Swap(Side.Right);
        Assert.True(table.Session.CanIWait());
        a.Swap(Side.Bottom);
        table.Settle();
        Assert.Equal((a, d, 30, before + 1), (table[0, 1], table[0, 0], table.Session.movesCount, table.Session.eventCount));
        Assert.True(a.IsInPlace && d.IsInPlace);
    }

    /// <summary>
    /// A simple bomb takes the 3 by 3 cells around it, a cross bomb its row and column: both cover
    /// 9 cells, and the bomb set off by hand is not counted, which leaves 8. In the third row the
    /// square around (3, 2) adds 4 cells to the cross of 9. In the last, missing cells leave 3
    /// neighbours.
    /// </summary>
    [Theory]
    [InlineData("..... ..... ..*.. ..... .....", 8)]
    [InlineData("..... ..... ..+.. ..... .....", 8)]
    [InlineData("..... ..... ..+*. ..... .....", 13)]
    [InlineData("--... --... --*.. ----- -----", 3)]
    public void Bombs_reach_their_cells_and_set_each_other_off(string rows, int chips)
    {
        var table = new Table(rows);
        table.Destroy(2, 2);
        table.Settle();
        // Cells are compared without repeats, but the score pays 5 for each report, so a cell hit
        // twice pays twice.
        Assert.Equal((chips, 5 * table.Scorers.Count), (table.Scorers.Distinct().Count(), table.Session.score));
    }

    [Fact]
    public void A_colour_bomb_takes_its_colour_but_not_in_the_event_that_made_it()
    {
        var table = new Table(Dead);
        var bomb = table.Field.AddPowerup(0, 0, Powerup.ColorBomb);
        // AddPowerup and this call fall in the same event, so the bomb ignores it. Destroy below
        // begins a new event first, and then the bomb goes off.
        bomb.DestroyChip();
        Assert.False(bomb.destroing);
        var others = table.Field.Chips.Count(chip => chip is SimpleChip { destroing: false } && chip.id == bomb.id);
        table.Destroy(0, 0);
        Assert.Equal(10 * others, table.Session.score);
    }

    /// <summary>
    /// The least counts are the cells of each shape less the two bombs: a disc of radius 3 has 29,
    /// row, column and both diagonals 33, three rows with three columns 45.
    /// </summary>
    [Theory]
    [InlineData("**", 27)]
    [InlineData("++", 31)]
    [InlineData("*+", 43)]
    public void Two_bombs_swapped_together_strike_a_disc_a_star_or_a_wide_cross(string pair, int atLeast)
    {
        var table = new Table($"......... ......... ......... ......... ...{pair}.... ......... ......... ......... .........");
        table[3, 4].Swap(Side.Right);
        table.Until(() => table.Session.matching > 0);
        table.Settle();
        var reached = table.Scorers.Distinct().Select(static cell => (X: Math.Abs(cell.x - 4), Y: Math.Abs(cell.y - 4))).ToList();
        // The cell that the first bomb left is full again only when the blast comes late.
        Assert.InRange(reached.Count, atLeast, atLeast + 1);
        Assert.All(reached, cell => Assert.True(pair switch
        {
            "**" => cell.X * cell.X + cell.Y * cell.Y <= 9,
            "++" => cell.X == 0 || cell.Y == 0 || cell.X == cell.Y,
            _ => cell.X <= 1 || cell.Y <= 1,
        }));
        Assert.Equal((29, 81), (table.Session.movesCount, table.Field.Chips.Count));
    }

    [Fact]
    public void A_colour_bomb_and_a_cross_bomb_make_one_cross_of_each_colour_and_the_board_settles()
    {
        // The last row puts the colour bomb at (0, 0) and the cross bomb beside it. The three
        // bombs that result must appear in rising order of colour id, and the first two go off 0.2
        // seconds apart.
        var table = new Table(string.Join(' ', Enumerable.Repeat("............", 11)) + " @+..........", "jelly colours=3", seed: 2);
        table[0, 0].Swap(Side.Right);
        table.Until(() => table.Session.matching > 0);
        table.Settle();
        Assert.Equal(table.Session.colorMask[..3].Order(), table.Made.OfType<CrossBomb>().Select(static bomb => bomb.id));
        var times = table.TimesOf("CrossBombCrush");
        Assert.Equal(0.2, times[1] - times[0], 0.02);
        Assert.All(table.Field.Cells, static cell => Assert.IsType<SimpleChip>(cell.GetChip()));
    }

    [Fact]
    public void A_match_hits_what_stands_beside_it_once_and_a_branch_spares_its_chip()
    {
        // Ids 0, 0, 0, 1 are laid on the top row by hand, so that the only line covers a branch
        // and two jellies. The branch goes but its chip stays, the weed goes, and the jelly at (3,
        // 2) is left.
        var table = new Table("bjjj- s3w-- s----");
        foreach (var x in new[] { 0, 1, 2 }) table.Field.GetNewSimpleChip(x, 2, table.Field.PositionOf(x, 2), id: 0);
        table.Field.GetNewSimpleChip(3, 2, table.Field.PositionOf(3, 2), id: 1);
        table.Settle();
        var held = table[0, 2];
        table.Session.MatchSolution(table.Session.FindSolutions()[0]);
        // This second hit comes in the same event as the match, so the block at (1, 1) falls from
        // 3 to 2 and not to 1.
        table.Field.BlockCrush(1, 1, radius: false);
        table.Seconds(0.02);
        Assert.False(held.destroing);
        Assert.Equal([0, 2, 0], new[] { table.Field.blocks[0, 2], table.Field.blocks[1, 1], table.Field.blocks[2, 1] });
        Assert.Equal(1, table.Field.JellyCount);

        // Under the branch nothing was crushed around it.
        Assert.False(table[0, 1].destroing);
        table.Field.BlockCrush(0, 2, radius: true);
        Assert.Equal((true, false), (table[0, 1].destroing, table[0, 0].destroing));
    }

    [Fact]
    public void A_line_that_lies_wholly_under_branches_is_freed_and_then_matched()
    {
        var table = new Table("bbb", "score colours=1", starts: true);
        // The first match happens while the constructor settles the board: it pays 3 for each chip
        // but only takes the branches away. Made is emptied after that, so three new chips prove
        // that the freed line was matched again.
        Assert.Equal(9, table.Session.score);
        table.Until(() => table.Made.Count == 3);
    }

    [Fact]
    public void A_column_under_a_block_fills_by_slides_and_one_between_walls_stays_empty()
    {
        // Of twelve cells only the block holds no chip. The column below it gets nothing from
        // above and is filled from the sides.
        var table = new Table("... .3. .0. .0.");
        Assert.Equal(11, table.Field.Chips.Count);
        Assert.True(table.Field.GetSlot(1, 0)!.GetShadow());
        var walled = new Table(".._. .|0|. .|0|.");
        Assert.Equal((null, null), (walled[1, 0], walled[1, 1]));
    }

    [Fact]
    public void A_teleport_feeds_another_part_of_the_board()
    {
        // What falls in column 0 enters at the bottom left and comes out at the top right. C goes
        // first and ends lowest, so the order from the bottom is C, B, A, which are places 2, 1, 0
        // in the mask.
        var table = new Table("A-0< B-0 C>-0");
        Assert.Equal([2, 1, 0], new[] { 0, 1, 2 }.Select(y => Array.IndexOf(table.Session.colorMask, table[2, y].id)));
        Assert.All(table.Field.Chips, static chip => Assert.Equal(1, chip.scale));
    }

    /// <summary>
    /// With a single colour no choice avoids a line, so the fill must accept one instead of
    /// searching on.
    /// </summary>
    [Theory]
    [InlineData("colours=1", "... ... ...")]
    [InlineData("colours=2", "..-.. .-.-. ..-..")]
    [InlineData("colours=4", ".A. B.C .D.")]
    public void The_first_fill_ends_even_where_no_colour_fits(string values, string rows) =>
        Assert.All(new Table(rows, values).Field.Cells, static cell => Assert.NotNull(cell.GetChip()));

    [Fact]
    public void A_dead_board_is_shuffled_and_a_hopeless_one_lost()
    {
        var table = new Table(Dead, "score", starts: true);
        Assert.Empty(table.Session.FindMoves());
        table.Until(() => table.Session.Gathered == 1);
        table.Until(() => table.Session.isPlaying);
        Assert.NotEmpty(table.Session.FindMoves());
        Assert.Equal((0, 0f), (table.Session.FindSolutions().Count, table.Session.Gathered));

        // Two by two cells can never hold a line of three, so no shuffle helps. The game is lost
        // without an offer of more.
        var hopeless = new Table("AB CD", "score seconds=20", starts: true);
        hopeless.Seconds(30);
        Assert.Equal((Outcome.Lost, false), (hopeless.Session.Outcome, hopeless.Session.wait));
    }

    [Fact]
    public void After_five_calm_seconds_the_chips_of_a_move_flash_until_something_happens()
    {
        var table = new Table("BCAD AAEF", "score", starts: true);
        table.Seconds(4.9);
        Assert.DoesNotContain(table.Field.Chips, static chip => chip.IsFlashing);
        table.Seconds(0.2);
        // Dropping the A at (2, 1) would complete the bottom row, so the three chips of that line
        // flash, not the one it changes places with.
        Assert.Equal([table[0, 0], table[1, 0], table[2, 1]], table.Field.Chips.Where(static chip => chip.IsFlashing));
        table[0, 1].Swap(Side.Right);
        table.Settle();
        Assert.DoesNotContain(table.Field.Chips, static chip => chip.IsFlashing);
    }

    /// <summary>
    /// In the first row the match touches no weed, so the weed at (5, 0) takes the cell above it.
    /// In the second a weed stands beside the match and is broken, which leaves the other one and
    /// stops the growth.
    /// </summary>
    [Theory]
    [InlineData("BCAD-B AAEF-w", 2)]
    [InlineData("BCAD-B AAEw-w", 1)]
    public void Weed_grows_after_a_swap_that_broke_none(string rows, int weeds)
    {
        var table = new Table(rows, "score", starts: true);
        table.Seconds(1.1);
        table[2, 1].Swap(Side.Bottom);
        table.Seconds(4);
        Assert.Equal(weeds, table.Field.Blockers.Count);
    }

    [Fact]
    public void A_win_with_eight_moves_left_sets_off_six_bombs_and_then_two()
    {
        // The target is zero, so the win comes at once and the eight moves are spent on bombs, at
        // most six in a round: 8 - 6 = 2.
        var table = new Table(Dead, "collect=0 moves=8", starts: true);
        table.Until(() => table.Session.movesCount == 2);
        Assert.Equal(6, table.Session.FindPowerups().Count);
        table.Until(() => table.Session.movesCount == 0);
        Assert.Equal(2, table.Session.FindPowerups().Count);
        table.Until(() => table.Session.Outcome == Outcome.Won);
        Assert.Empty(table.Session.FindPowerups());
    }

    /// <summary>
    /// The swap makes one line: 3 chips collected and 9 points, just enough for collect=3 and for a
    /// first star at 9. With 99 wanted, either the moves or the seconds run out first.
    /// </summary>
    [Theory]
    [InlineData("collect=3 moves=1", Outcome.Won)]
    [InlineData("score moves=1 stars=9,500,900", Outcome.Won)]
    [InlineData("collect=99 moves=1", Outcome.Lost)]
    [InlineData("collect=99 seconds=2", Outcome.Lost)]
    public void More_is_offered_only_when_the_last_move_did_not_meet_the_target(string values, Outcome outcome)
    {
        var table = new Table("BCADEF AAEFBC CDBADE EFDDAB", values, starts: true);
        table[2, 3].Swap(Side.Bottom);
        table.Until(() => table.Session.wait || table.Session.Outcome != Outcome.Open);
        // Answer returns true only if an offer was open. Called without an argument it turns the
        // offer down, so the session then ends as lost.
        Assert.Equal(outcome == Outcome.Lost, table.Session.Answer());
        table.Until(() => table.Session.Outcome == outcome);
    }

    [Fact]
    public void Sugar_comes_after_the_first_swap_survives_blasts_and_counts_once_at_the_bottom()
    {
        var table = new Table("0*B -C- -D-", "sugar=1");
        table.Session.StartSession(FieldTarget.SugarDrop, Limitation.Moves);
        // A refill before any swap must bring no sugar. The swap of C and D makes no line and
        // still counts as the first one, so the next refill brings it.
        table.Destroy(0, 2);
        table.Settle();
        Assert.Empty(table.Made.OfType<SugarChip>());
        table[1, 1].Swap(Side.Bottom);
        table.Settle();
        table.Destroy(1, 0);
        table.Settle();
        var sugar = Assert.Single(table.Made.OfType<SugarChip>());
        sugar.DestroyChip();
        Assert.Equal((false, 1), (sugar.destroing, table.Session.targetSugarDropsCount));
        table.Destroy(1, 0);
        table.Destroy(1, 1);
        table.Settle();
        Assert.Equal((ChipEnd.Destroyed, 0), (sugar.End, table.Session.targetSugarDropsCount));
    }

    [Fact]
    public void Ten_thousand_wild_moves_never_lock_a_board_with_every_obstacle()
    {
        const string rows = ".....-.<.<.< .*+..-... .b_.|..-.3. .j@J.-... ..2..-k.h s....-... w.>.>.>.-..w";
        var random = new Random(1);
        // One generator serves all boards, and the seed rises with each new board, so a failure
        // can be repeated exactly.
        for (var (moves, seed) = (0, 0); moves < 10_000; seed++)
        {
            var table = new Table(rows, "sugar=99 colours=4 stones=5 moves=200", seed, starts: true);
            var session = table.Session;
            while (session is { Outcome: Outcome.Open, movesCount: > 0 })
            {
                // Mostly as soon as the rules allow it, while teleports, weed and shuffles are still at work.
                table.Until(() => session.Outcome != Outcome.Open || (session.isPlaying && session.CanIWait()), atMost: 60);
                // A quarter of the swaps go in any direction, against walls and edges too. The
                // rest are real moves, or a wait when there is none.
                if (random.Next(4) == 0) table.Field.Chips[random.Next(table.Field.Chips.Count)].Swap(Utils.straightSides[random.Next(4)]);
                else if (session.FindMoves() is { Count: > 0 } possible) table.Play(possible[random.Next(possible.Count)]);
                else table.Seconds(1.1);
                // animate is 1 only while a swap is under way, so refused swaps do not count
                // towards the ten thousand.
                moves += session.animate;
                table.Seconds(random.NextDouble() * random.Next(3));
                Assert.True(session is { gravity: >= 0, matching: >= 0, animate: 0 or 1 });
            }
            // The rules keep colour ids in an array beside the chips themselves, and both must
            // agree, with NoChip for an empty cell.
            Assert.All(table.Field.Cells, cell => Assert.Equal(cell.GetChip()?.id ?? Field.NoChip, table.Field.chips[cell.x, cell.y]));
        }
    }
}
