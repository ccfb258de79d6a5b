/*
 * Checks what a tap is worth. Field.Tap lays out pieces by honeycomb places, taps the first one
 * and returns the total score, so expected values add up within a test. The tests cover the shape
 * of a burst, rows of bursts, the penalty for lone pieces, the sign that shows the points, the
 * reach of a burst, a stopped clock and the table of awards.
 */
using Playhouse.Engine.Graphics;
using Playhouse.Game.Games.TapReskins.Candy;

namespace Playhouse.Tests.Games.TapGame;

public sealed class ScoreTests
{
    /// <summary>
    /// What counts is how many pieces touch the tapped one, not just how many burst: the same row
    /// of three pays 0 from its end and 30 from its middle, and the flower 80 from its rim and 150
    /// from its middle.
    /// </summary>
    [Theory]
    [InlineData("0,0 1,0", 0)] // a pair
    [InlineData("0,0 1,0 2,0", 0)] // a row, tapped at its end
    [InlineData("0,0 -1,0 1,0", 30)] // and in its middle
    [InlineData("0,0 1,0 0,1", 30)] // a triangle
    [InlineData("0,0 1,0 0,1 1,-1", 50)] // a rhombus, where three touch
    [InlineData("1,-1 0,0 1,0 0,1", 30)] // and at its tip
    [InlineData("0,0 1,0 0,1 -1,1 -1,0 0,-1 1,-1", 150)] // a flower from its middle
    [InlineData("1,0 0,0 0,1 -1,1 -1,0 0,-1 1,-1", 80)] // and from its rim
    public void A_burst_pays_for_the_pieces_around_the_finger(string places, int points)
    {
        using var field = new Field();
        Assert.Equal(points, field.Tap(places));
        // The whole connected group goes, including pieces that do not touch the tapped one.
        Assert.Equal(0, field.Pieces);
        Assert.Equal(points, field.Timer.counterScore);
    }

    [Fact]
    public void Equal_bursts_in_a_row_pay_more_and_more()
    {
        using var field = new Field();
        // The gains are 30, 90, 120, 150 and 180.
        foreach (var expected in new[] { 30, 120, 240, 390, 570 }) Assert.Equal(expected, field.Tap("0,0 1,0 0,1"));
        // A pair adds nothing and ends the row, so the next triangle pays 30 again.
        Assert.Equal(570, field.Tap("0,0 1,0"));
        Assert.Equal(600, field.Tap("0,0 1,0 0,1"));
    }

    [Fact]
    public void A_lone_piece_costs_points_and_ends_the_row()
    {
        using var field = new Field();
        field.Tap("0,0 1,0 0,1");
        // The penalty is 50, but the total stops at 0 instead of falling to -20.
        Assert.Equal(0, field.Tap("0,0"));
        Assert.Equal(0, field.Pieces);
        field.Tap("0,0 1,0 0,1");
        field.Tap("0,0 1,0 0,1");
        // Two triangles in a row gave 30 and 90; 120 less 50 is 70. The next one brings 30, as the
        // row began anew.
        Assert.Equal(70, field.Tap("0,0"));
        Assert.Equal(100, field.Tap("0,0 1,0 0,1"));
    }

    [Theory]
    [InlineData("0,0", 1, "-50", 0xFF0000)]
    [InlineData("0,0 1,0 0,1", 2, "30", 0x0000FF)]
    public void A_sign_tells_what_a_tap_was_worth_in_the_tint_of_its_kind(string places, int kind, string text, uint tint)
    {
        using var field = new Field();
        field.Tap(places, kind);
        var sign = field.Player.Object("Score sign").Get<TextVisual>();
        Assert.Equal((text, new Color(tint)), (sign.Text, sign.Style.Color));
        // The effect of a wrong touch must show one particle after the penalty; without a penalty
        // the missing object makes the comparison false.
        Assert.Equal(text == "-50", field.Player.Run.Scenes.Find("Wrong touch")?.Find<Particles>()!.Count == 1);
    }

    /// <summary>
    /// The reach lies at about 1.2 between centres. Where the neighbour stays, the tapped piece
    /// still goes, as a lone one.
    /// </summary>
    [Theory]
    [InlineData(1.19f, 0, 0)]
    [InlineData(1.21f, 0, 1)]
    [InlineData(0.9f, 1, 1)]
    public void Only_what_is_near_and_of_one_kind_goes_along(float distance, int otherKind, int left)
    {
        using var field = new Field();
        var piece = field.Add(0, 3);
        field.Add(distance, 3, otherKind);
        field.Player.Update();
        field.Player.Tap(piece);
        field.Player.Seconds(0.3);
        Assert.Equal(left, field.Pieces);
    }

    [Fact]
    public void Nothing_is_tapped_while_the_game_stands_still()
    {
        using var field = new Field();
        field.Player.Run.Time.Scale = 0;
        Assert.Equal(0, field.Tap("0,0 1,0 0,1"));
        field.Player.Run.Time.Scale = 1;
        field.Player.Seconds(1);
        // The tap was dropped and not kept for later: a second after the clock runs again, the
        // pieces are still there.
        Assert.Equal(3, field.Pieces);
    }

    /// <summary>
    /// Awards belong to certain counts and do not simply grow: 9 earns 300, 10 nothing, 30 earns
    /// 500.
    /// </summary>
    [Theory]
    [InlineData(2, 0)]
    [InlineData(7, 150)]
    [InlineData(9, 300)]
    [InlineData(10, 0)]
    [InlineData(30, 500)]
    public void Awards_by_count(int count, int points) => Assert.Equal(points, CandyGame.Skin.AwardFor(count).Points);
}
