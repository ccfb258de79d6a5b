/*
 * Checks what fills a wide window to the left and right of the upright picture: paintings, veils,
 * background colours, bands and dissolves. Seen resizes the window, draws a frame and returns the
 * colours of chosen columns at half height. Each call also moves the run on by one update, which
 * counts where time matters.
 */
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;

namespace Playhouse.Tests.Graphics;

[Collection("Drawing")]
public sealed class SurroundTests
{
    const int Width = 900, Height = 320, Near = 300, Far = 20; // the picture lies from 360 to 540
    const uint Red = 0xFF0000FF, Green = 0xFF00FF00, Blue = 0xFFFF0000;

    [SkippableFact]
    public void A_wide_painting_goes_on_beside_the_picture_under_veils_and_doors_and_its_places_are_found()
    {
        // As wide as three pictures: red, green in the middle, blue.
        var painting = Texture.FromPixels(54, 32, [.. Enumerable.Range(0, 54 * 32).Select(static i => new[] { Red, Green, Blue }[i % 54 / 18])]);
        SceneObject veil = new("Veil") { Active = false, Components = { new Canvas(), new Box(0x000000) { Radius = 0 } } };
        SceneObject door = new("Door")
        {
            Active = false,
            Components = { new Canvas { FillsWindow = true, Depth = 200 } },
            Children = { new("Leaf") { Components = { Place.Between(0, 0, 0.1f, 1), new Box(Color.White) { Radius = 0 } } } },
        };
        var room = new Image(painting) { Fit = Fit.Cover };
        using var easel = new Easel(new("Room") { Components = { new Canvas(), room } }, veil, door);

        int[] columns = [Near, Width / 2, Width - Near];
        // At height 320 the painting is 540 wide and reaches from 180 to 720, with its bands
        // meeting at 360 and 540. The columns 300, 450 and 600 each hit another band.
        Assert.Equal([Red, Green, Blue], Seen(easel, columns));
        // X runs from 0 to 1 across the painting: 300 gives (300 - 180) / 540 = 0.22, and three
        // times that is cut to 0. The other two give 1 and 2.
        Assert.Equal([0, 1, 2], columns.Select(x => (int)(3 * room.PlaceAt(easel.Run.Screen.FromWindow(new(x, Height / 2))).X)));
        veil.Active = door.Active = true;
        // The leaf takes a tenth of the window, 90 pixels, so it is white at 20. The veil's black
        // goes on beyond its picture to 300 and 880.
        Assert.Equal([uint.MaxValue, 0xFF000000, 0xFF000000], Seen(easel, Far, Near, Width - Far));
    }

    [SkippableFact]
    public void A_world_without_a_painting_lends_its_colours()
    {
        using var easel = new Easel(new SceneObject("Camera") { Components = { new Camera { Background = 0xFF0000 } } });
        Assert.Equal([Red, Red], Seen(easel, Far, Width - Near));
    }

    [SkippableTheory]
    [InlineData(0.4f, 0.6f, Blue)]
    [InlineData(0, 0.2f, Red)]
    public void A_band_that_hangs_over_both_edges_goes_on_at_its_own_height(float top, float bottom, uint atHalfHeight)
    {
        using var easel = new Easel(new SceneObject("Wall")
        {
            Components = { new Canvas(), new Box(0xFF0000) { Radius = 0 } },
            Children = { new("Band") { Components = { Place.Between(-0.1f, top, 1.1f, bottom), new Box(0x0000FF) { Radius = 0 } } } },
        });
        // Half height is 0.5, inside a band from 0.4 to 0.6 but below one from 0 to 0.2, where the
        // red wall must show instead.
        Assert.Equal([atHalfHeight, atHalfHeight], Seen(easel, Far, Width - Far));
    }

    [SkippableFact]
    public void A_dissolve_keeps_the_whole_old_window_at_first_and_leaves_nothing_of_it()
    {
        var wall = new Box(0xFF0000) { Radius = 0 };
        using var easel = new Easel(new SceneObject("Wall") { Components = { new Canvas(), wall } });
        // No columns are asked for: this call draws the red window that the dissolve then starts
        // from.
        Seen(easel);
        easel.Run.Graphics.Dissolve();
        easel.Run.Screen.FillsWindow = true;
        wall.Color = 0x0000FF;
        // The wall is blue by now, yet red, the lowest byte, must still be almost full in the
        // first frame.
        Assert.All(Seen(easel, Far, Width / 2), static pixel => Assert.True((pixel & 0xFF) > 0xF0));
        // These updates let the dissolve run out.
        for (var i = 0; i < 20; i++) easel.Run.Update();
        Assert.Equal([Blue, Blue], Seen(easel, Far, Width / 2));
    }

    static uint[] Seen(Easel easel, params int[] columns)
    {
        easel.Run.Screen.Resize(Width, Height);
        easel.Draw();
        using var window = easel.Run.Graphics.DrawWindow();
        var pixels = window.Read();
        // The window is stored row by row, so the middle row starts at 160 * 900.
        return [.. columns.Select(x => pixels[Height / 2 * Width + x])];
    }
}
