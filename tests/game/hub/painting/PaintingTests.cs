/*
 * Checks the painting game from the single dab up to the whole page. Most tests open PaintScene,
 * choose tools by tapping named buttons and touch the paper through InWindow, which turns paper
 * pixels into window points. They then compare two things: the dabs on the Paper, read with
 * PaintAt, and the pixels of the Easel's picture, which are what the player sees. The ring test
 * needs no scene and works on a Paper and a Stroke directly.
 */
using System.Numerics;
using Playhouse.Engine.Input;
using Playhouse.Engine.Interface;
using Playhouse.Game.Hub;
using Playhouse.Game.Hub.Painting;
using Playhouse.Stage.Play;
using PointingHand = Playhouse.Game.Frame.PointingHand;

namespace Playhouse.Tests.Hub.Painting;

public sealed class PaintingTests
{
    /// <summary>
    /// Numbers of paints in the palette, used both in the names of the "Paint" buttons and as the
    /// Main value of a dab.
    /// </summary>
    const int Red = 1, Yellow = 3, Green = 4, Blue = 6;

    [Theory]
    [InlineData(1920, 1080)]
    [InlineData(600, 1000)]
    public void Two_fingers_paint_at_once_without_gaps_show_in_the_same_update_and_are_undone_together(int width, int height)
    {
        using var player = Open(width, height);
        TapAll(player, "Sheets", "Sheet blank", "Thin", $"Paint {Blue}");
        var (easel, input) = (player.The<Easel>(), player.Run.Input);
        // Hand 1 paints along row 300 and hand 2 along row 600.
        foreach (var hand in new[] { 1, 2 }) input.Press(hand, InWindow(player, 100, 300 * hand));
        player.Update();
        // Both hands jump 1100 pixels in one update, so the stroke has to join the two points
        // itself. Every column is checked for gaps, and row 450 between them must stay bare.
        foreach (var hand in new[] { 1, 2 }) input.Move(hand, InWindow(player, 1200, 300 * hand));
        player.Update();
        for (var x = 100; x < 1200; x++) Assert.Equal((Blue, Blue, 0), (PaintAt(easel, x, 300), PaintAt(easel, x, 600), PaintAt(easel, x, 450)));
        // Reads the shown picture, not the paper, near the end of the second stroke; no further
        // update has run since the move.
        Assert.Equal(Palette.Colors[Blue].Packed, easel.Picture.Texture.Pixels[600 * Paper.Width + 1199]);

        input.ReleaseAll();
        // A single Undo must take back both strokes, as they were painted at the same time.
        TapAll(player, "Undo");
        Assert.True(easel.Paper.IsBare);
        Assert.False(easel.CanUndo);
        Assert.Empty(player.Run.Log.Errors);
    }

    [Fact]
    public void A_stroke_that_begins_beside_the_paper_paints_from_its_edge_and_one_that_stays_beside_is_no_step_to_undo()
    {
        using var player = Open();
        TapAll(player, "Medium");
        var (easel, input) = (player.The<Easel>(), player.Run.Input);
        // Row -40 lies above the paper. The move along it leaves no paint and so no step to undo;
        // the next move comes down across the edge, and row 0 must be painted where it crosses.
        input.Press(1, InWindow(player, 300, -40));
        player.Update();
        input.Move(1, InWindow(player, 600, -40));
        player.Update();
        Assert.False(easel.CanUndo);
        input.Move(1, InWindow(player, 600, 200));
        player.Update();
        Assert.Equal((Yellow, Yellow, true), (PaintAt(easel, 600, 0), PaintAt(easel, 600, 200), easel.CanUndo));
    }

    [Fact]
    public void The_bucket_fills_a_drawn_ring_up_to_its_soft_edge_and_not_beyond()
    {
        var paper = new Paper();
        paper.Take(new Dab[Paper.Pixels], Outlines.None);
        var stroke = new Stroke(new(800, 500), 7, Yellow);
        // Steps of half a radian reach 6.5, a little more than the full turn of 6.28, so the ring
        // overlaps its beginning. The extra reach to (830, 480) crosses the start once more, since
        // any gap would let the paint out.
        for (var step = 0; step <= 13; step++) stroke.Reach(new Vector2(500, 500) + 300 * new Vector2(MathF.Cos(step / 2f), MathF.Sin(step / 2f)), paper);
        stroke.Reach(new(830, 480), paper);

        paper.Fill(new(500, 500), Green);
        // Pixel 0 is the corner outside the ring; paint there would mean that the filling had
        // leaked.
        Assert.Equal(Dab.Of(Palette.Paper), paper.Dabs[0]);
        paper.Fill(new(0, 0), Blue);
        // After filling inside and outside, no dab may hold bare paper, or a pale seam would show
        // along the stroke. The dabs that hold both yellow and green are its soft edge.
        Assert.DoesNotContain(paper.Dabs, static dab => dab.Has(Palette.Paper));
        Assert.Contains(paper.Dabs, static dab => dab.Has(Yellow) && dab.Has(Green));
    }

    [Fact]
    public void Every_sheet_has_closed_patches_that_the_bucket_fills_to_below_their_lines()
    {
        using var player = Open();
        var easel = player.The<Easel>();
        var paper = easel.Paper;
        for (var sheet = 1; sheet < Album.Sheets.Length; sheet++)
        {
            easel.Open(sheet);
            var patches = 0;
            for (var pixel = 0; pixel < Paper.Pixels; pixel++)
            {
                // Fill colours a whole patch, so its other pixels are skipped when the scan comes
                // to them. The number of fills is therefore the number of closed patches; a gap in
                // a line would join two of them and lower the count.
                if (paper.Ink[pixel] > 0 || paper.Dabs[pixel].Main != Palette.Paper) continue;
                paper.Fill(new(pixel % Paper.Width, pixel / Paper.Width), Yellow);
                patches++;
            }
            Assert.InRange(patches, 15, 90);
            // Also looks at pixels under faint ink, below 128, because the paint has to reach
            // under the soft edges of the lines. Up to 30 missed pixels are allowed.
            Assert.InRange(Enumerable.Range(0, Paper.Pixels).Count(pixel => paper.Ink[pixel] < 128 && paper.Dabs[pixel].Main != Yellow), 0, 30);
        }
    }

    [Fact]
    public void Lines_stay_on_top_the_eraser_takes_paint_away_and_a_fresh_sheet_can_be_undone()
    {
        using var player = Open();
        TapAll(player, "Medium");
        var easel = player.The<Easel>();
        // Finds the first fully inked pixel from row 400 on. Paint put there must lie on the paper
        // while the shown colour stays that of the line.
        var line = Array.IndexOf(easel.Paper.Ink, (byte)255, 400 * Paper.Width);
        var inked = easel.Picture.Texture.Pixels[line];
        TapPaper(player, line % Paper.Width, line / Paper.Width);
        Assert.Equal((Yellow, inked), (easel.Paper.Dabs[line].Main, easel.Picture.Texture.Pixels[line]));

        TapAll(player, "Bucket", $"Paint {Green}");
        TapPaper(player, 20, 20);
        TapAll(player, "Eraser");
        TapPaper(player, 20, 20);
        // Fresh is tapped twice before the paper is expected to be bare. Undo must then bring back
        // the state just before: (20, 20) erased and (400, 20) still green.
        TapAll(player, "Fresh", "Fresh");
        Assert.True(easel.Paper.IsBare);
        TapAll(player, "Undo");
        Assert.Equal((Palette.Paper, Green), (PaintAt(easel, 20, 20), PaintAt(easel, 400, 20)));

        // Once the circle has spread, the picture shows exactly what lies on the paper.
        var shown = easel.Picture.Texture.Pixels.ToArray();
        easel.Picture.Show(new(0, 0, Paper.Width, Paper.Height));
        Assert.True(easel.Picture.Texture.Pixels.SequenceEqual(shown));
    }

    [Fact]
    public void Each_sheet_keeps_its_paint_for_the_run_and_escape_leads_back_step_by_step()
    {
        using var player = Open();
        TapPaper(player, 20, 20);
        TapAll(player, "Sheets", "Sheet cat", $"Paint {Blue}");
        Assert.Equal((true, false), (player.The<Easel>().Paper.IsBare, player.The<Easel>().CanUndo)); // undo ends at its own sheet
        TapPaper(player, 20, 20);
        TapAll(player, "Sheets");
        // The first Escape closes the page of sheets and must stay in the scene; the second leaves
        // it.
        player.Key(Key.Escape);
        player.Seconds(2);
        Assert.Equal("PaintScene", player.Scene);
        player.Key(Key.Escape);
        player.UntilScene("Page_Games");
        player.Seconds(2);

        player.The<GameManager>().PaintGame();
        player.UntilScene("PaintScene");
        player.Seconds(1);
        // The scene has been loaded anew, so the easel is fetched again. It must open on the cat
        // sheet with its blue, and the baby sheet must still have its yellow.
        Assert.Equal(Blue, PaintAt(player.The<Easel>(), 20, 20));
        TapAll(player, "Sheets", "Sheet baby");
        Assert.Equal(Yellow, PaintAt(player.The<Easel>(), 20, 20));
        Assert.Empty(player.Run.Log.Errors);
    }

    [Fact]
    public void Sheets_with_lines_open_with_the_bucket_and_the_blank_one_with_a_brush()
    {
        using var player = Open();
        var easel = player.The<Easel>();
        // One tap tells the tools apart: the bucket also colours the distant pixel (400, 20), a
        // brush just the touched spot. In the last case choosing a paint after the eraser must
        // bring the bucket back.
        TapPaper(player, 20, 20);
        Assert.Equal((Yellow, Yellow), (PaintAt(easel, 20, 20), PaintAt(easel, 400, 20)));
        TapAll(player, "Sheets", "Sheet blank");
        TapPaper(player, 20, 20);
        Assert.Equal((Yellow, Palette.Paper), (PaintAt(easel, 20, 20), PaintAt(easel, 400, 20)));
        TapAll(player, "Sheets", "Sheet cat", "Eraser", $"Paint {Blue}");
        TapPaper(player, 20, 20);
        Assert.Equal((Blue, Blue), (PaintAt(easel, 20, 20), PaintAt(easel, 400, 20)));
    }

    [Fact]
    public void Who_paints_on_with_one_paint_is_offered_another_for_a_while()
    {
        using var player = Open();
        var easel = player.The<Easel>();
        Assert.Equal([null, Blue, null], Offers());
        TapAll(player, $"Paint {Red}");
        Assert.Equal([null, Blue, null], Offers()); // red would come next, and is in use

        int?[] Offers() => [.. Enumerable.Range(0, 3).Select(_ =>
        {
            // Read before the four touches, so the three values stand for 0, 4 and 8 touches: the
            // offer is there after four and withdrawn after eight.
            var offer = easel.Offer;
            for (var touch = 0; touch < 4; touch++) TapPaper(player, 20, 20);
            return offer;
        })];
    }

    [Fact]
    public void The_hand_that_offers_a_paint_is_away_with_the_page_and_comes_back_on_top_of_it()
    {
        using var player = Open();
        for (var touch = 0; touch < 4; touch++) TapPaper(player, 20, 20);
        var hand = player.Run.Scenes.All<PointingHand>().Find(static hand => hand.Target != null)!;
        TapAll(player, "Sheets");
        Assert.False(hand.Object.ActiveInTree);
        TapAll(player, "Sheet cat");
        Assert.Equal(player.Object($"Paint {Blue}"), hand.Target);
        // The nearest canvas above the hand must be that of the page; otherwise the hand could be
        // drawn beneath it.
        Assert.Equal(player.Object("Page"), hand.Object.GetAbove<Canvas>().Object);
    }

    /// <summary>
    /// Hands the running player to the caller, who disposes of it with using.
    /// </summary>
    static Player Open(int width = 1920, int height = 1080)
    {
        var player = new Player("PaintScene", new() { Width = width, Height = height });
        player.Seconds(1);
        return player;
    }

    /// <summary>
    /// Taps in the given order and waits after each tap, because a later button may appear only
    /// through an earlier one, as a sheet does after "Sheets".
    /// </summary>
    static void TapAll(Player player, params string[] buttons)
    {
        foreach (var name in buttons)
        {
            player.Tap(player.Object(name));
            player.Seconds(0.6);
        }
    }

    static void TapPaper(Player player, int x, int y)
    {
        player.Run.Input.Press(Controls.Mouse, InWindow(player, x, y));
        player.Release();
        player.Updates(3);
    }

    /// <summary>
    /// Starts from the middle of the paper as it is seen and adds the distance in paper pixels
    /// times the scale: 100 pixels to the right at a scale of 0.5 are 50 in the window. Points
    /// outside the paper, such as row -40, work as well.
    /// </summary>
    static Vector2 InWindow(Player player, int x, int y)
    {
        var (paper, screen) = (player.Object("Paper"), player.Run.Screen);
        var middle = player.Run.Interface.PlaceOf(paper);
        var fromMiddle = new Vector2(x - Paper.Width / 2, y - Paper.Height / 2) * paper.Get<Image>().Pane.Pixels;
        return screen.At(middle.X / screen.Width, 1 - middle.Y / screen.Height) + fromMiddle;
    }

    /// <summary>
    /// Rows lie one after another, so x must stay below Paper.Width; a larger one would read from
    /// the next row.
    /// </summary>
    static int PaintAt(Easel easel, int x, int y) => easel.Paper.Dabs[y * Paper.Width + x].Main;
}
