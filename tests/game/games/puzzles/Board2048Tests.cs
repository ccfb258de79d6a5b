/*
 * Checks how 2048 lines slide and merge and when a board is over. One set of lines serves all four
 * directions: Rows turns each line so that its first number lies at the edge it moves towards, and
 * the same turn gives the expected board. Move adds no random tile, so whole boards can be
 * compared.
 */
using Playhouse.Game.Games.Puzzles.Board2048;

namespace Playhouse.Tests.Games.Puzzles;

public class Board2048Tests
{
    /// <summary>
    /// A tile made by a merge does not merge again in the same move: 2 2 2 2 gives 4 4, worth 8,
    /// and not 8. Pairs are sought from the edge, so 2 2 2 0 leaves the single 2 behind.
    /// </summary>
    [Theory]
    [InlineData("2 2 2 2", "4 4 0 0", 8)]
    [InlineData("2 2 2 0", "4 2 0 0", 4)]
    [InlineData("4 4 8 0", "8 8 0 0", 8)]
    [InlineData("2 0 0 2", "4 0 0 0", 4)]
    [InlineData("0 2 4 2", "2 4 2 0", 0)]
    [InlineData("2 4 2 4", "2 4 2 4", 0)]
    public void A_line_slides_and_merges_once_whatever_the_direction(string before, string after, int score)
    {
        int[] from = Numbers(before), to = Numbers(after);
        foreach (var direction in new[] { Movement.left, Movement.right, Movement.up, Movement.down })
        {
            var board = new Board(new(1));
            board.Set(Rows(from, direction));
            var slides = new List<Slide>();
            board.Move(direction, slides);
            var expected = Rows(to, direction);
            for (var x = 0; x < 4; x++)
                for (var y = 0; y < 4; y++) Assert.Equal(expected[y][x], board[x, y]);
            Assert.Equal(score, board.score);
            // A line that stays as it was reports no slide, while 0 2 4 2 slides without scoring.
            Assert.Equal(before == after, slides.Count == 0);
        }
    }

    [Fact]
    public void A_board_is_over_when_full_without_equal_neighbours()
    {
        var board = new Board(new(1));
        board.Set([[2, 4, 2, 4], [4, 2, 4, 2], [2, 4, 2, 4], [4, 2, 4, 2]]);
        Assert.True(board.gameEnded());
        Assert.Null(board.generateRandomTile());
        // The board is still full, but the two 8s at its end can merge.
        board.Set([[2, 4, 2, 4], [4, 2, 4, 2], [2, 4, 2, 4], [4, 2, 8, 8]]);
        Assert.False(board.gameEnded());
    }

    static int[] Numbers(string text) => [.. text.Split(' ').Select(int.Parse)];

    /// <summary>The line in the second row or column, beginning at the edge towards which it moves.</summary>
    static int[][] Rows(int[] line, Movement direction)
    {
        var rows = Enumerable.Range(0, 4).Select(_ => new int[4]).ToArray();
        for (var i = 0; i < 4; i++)
            switch (direction)
            {
                case Movement.left: rows[1][i] = line[i]; break;
                // For a move to the right, 2 2 2 0 is stored as 0 2 2 2.
                case Movement.right: rows[1][3 - i] = line[i]; break;
                case Movement.up: rows[i][1] = line[i]; break;
                case Movement.down: rows[3 - i][1] = line[i]; break;
            }
        return rows;
    }
}
