/*
 * Checks how sprites, canvases and immediate controls are layered, and what a page costs once it
 * has come to rest. The first test builds a scene whose expected colours depend on depth, draw
 * order, turn and tint, and samples it through Easel. The second leaves Easel's reading aside and
 * compares counters before and after a few frames.
 */
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;

namespace Playhouse.Tests.Graphics;

[Collection("Drawing")]
public class FlatTests
{
    static readonly Color Red = 0xFF0000, Green = 0x00FF00, Blue = 0x0000FF;

    /// <summary>Left half red, right half green.</summary>
    static Texture Halves()
    {
        var pixels = new uint[64 * 64];
        // i % 64 is the column, so columns 0 to 31 are red and 32 to 63 green in each row.
        for (var i = 0; i < pixels.Length; i++) pixels[i] = (i % 64 < 32 ? Red : Green).Packed;
        return Texture.FromPixels(64, 64, pixels, shares: true);
    }

    [SkippableFact]
    public void Sprites_and_canvases_lie_in_their_order_whichever_texture_they_come_from()
    {
        var picture = Halves();
        using var easel = new Easel(
            new("Camera") { Position = new(0, 0, -10), Components = { new Camera { Flat = true, Size = 16, Clear = Clear.Depth } } },
            new("Plain") { Position = new(-4, 8, 3), Components = { new Sprite(picture) { Size = new(4, 4) } } },
            new("Turned about")
            {
                Position = new(4, 8, 0), Turn = new(0, 0, 180),
                Components = { new Sprite(picture) { Size = new(4, 4), Tint = new(1, 0.5f, 1) } }
            },
            new("Behind") { Position = new(-4, 0, 0), Components = { new Sprite(picture) { Size = new(4, 4) } } },
            new("Before") { Position = new(-4, 0, 5), Components = { new Sprite(Texture.Plain(Blue)) { Size = new(2, 4), DrawOrder = 1 } } },
            new("Paper") { Components = { new Canvas { Depth = -1 }, new Box(Blue) { Radius = 0 } } },
            new("Page")
            {
                Components = { new Canvas() },
                Children = { new("Stripe") { Components = { Place.Between(0, 0.9f, 1, 1), new Image(picture) { Fit = Fit.Stretch } } } }
            });

        for (var frame = 0; frame < 3; frame++)
        {
            easel.Draw();
            // Turned by 180 degrees, the picture has green on its left, and the tint halves that
            // to (0, 0.5, 0). At (-4.5, 0) and (-3.5, 0) the blue sprite wins by its DrawOrder
            // although it lies farther away. The stripe fills the lowest tenth, 32 pixels, because
            // Place counts from the top; height -14 falls at pixel 20, inside it. At (0, 4) there
            // is no sprite, so the blue Paper behind them shows.
            Assert.Equal(
                [Red, Green, new Color(0, 0.5f, 0), Red, Blue, Blue, Red, Green, Blue],
                new[] { See(-5, 8), See(-3, 8), See(3, 8), See(5, 8), See(-4.5f, 0), See(-3.5f, 0), See(-6, -14), See(6, -14), See(0, 4) },
                static (expected, found) => MathF.Abs(expected.R - found.R) + MathF.Abs(expected.G - found.G) + MathF.Abs(expected.B - found.B) < 0.02f);
        }

        // Size 16 puts 32 units on 320 pixels, so one unit is ten pixels and (0, 0) is the middle,
        // (90, 160).
        Color See(float x, float y) => easel.At(90 + x * 10, 160 + y * 10);
    }

    [SkippableFact]
    public void A_page_at_rest_costs_no_memory_and_hardly_a_call()
    {
        using var easel = new Easel(new SceneObject("Page")
        {
            Components = { new Canvas() },
            Children =
            {
                new("Title") { Components = { new Place(Anchor.Top, 800, 200), new Label("Hello!", new(150) { Outline = 8, ShadowColor = Blue }) } },
                new("Toys")
                {
                    Components = { new Stack { Columns = 4, Cell = new(200, 200) } },
                    Children = { Enumerable.Range(1, 20).Select(i => new SceneObject($"Toy {i}") {
                        Components = { new Image(Halves()), new Label(i.ToString()), new Button(), new PopIn() } }) },
                },
                new("Menu") { Components = { new Menu() } },
            },
        });
        var run = easel.Run;
        // These frames give the PopIn movements time to end and buffers time to grow, so that the
        // frames measured below show the page at rest.
        for (var i = 0; i < 60; i++) run.Update(draw: true);

        var calls = run.Graphics.DrawCalls;
        var bytes = GC.GetAllocatedBytesForCurrentThread();
        // Run.Update is called directly, since Easel.Draw would read the picture back as well.
        for (var i = 0; i < 10; i++) run.Update(draw: true);
        Assert.Equal(0, GC.GetAllocatedBytesForCurrentThread() - bytes);
        // At most 20 calls in ten frames means two a frame on average, though each toy has a
        // texture of its own.
        Assert.InRange(run.Graphics.DrawCalls - calls, 1, 20);
    }

    sealed class Menu : Component
    {
        protected internal override void DrawGui() => Gui.Button(new(10, 10, 100, 40), "Menu");
    }
}
