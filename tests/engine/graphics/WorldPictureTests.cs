/*
 * Draws small scenes through an Easel and judges them by the colours of single points and by
 * counts of draw calls. The tests put their scenes together from the cameras, floor and ball at
 * the end of the class, draw frames and compare what is seen. See finds a world point on the
 * screen through the main camera, so a frame has to be drawn after a change before it can tell
 * anything. That camera is reached through a static call, and the shared collection keeps xUnit
 * from running these tests beside others of the same collection.
 */
using System.Numerics;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Tests.Graphics;

/// <summary>Bent worlds, lamps, the reach of shadows, trails and textures that change.</summary>
[Collection("Drawing")]
public class WorldPictureTests
{
    /// <summary>
    /// Packed colours hold alpha in the highest byte and red in the lowest, the reverse of the
    /// 0xRRGGBB that textures and materials take: the plain 0x0000FF of the spark is compared with
    /// Blue, 0xFFFF0000.
    /// </summary>
    const uint Red = 0xFF0000FF, Green = 0xFF00FF00, Blue = 0xFFFF0000;

    [SkippableFact]
    public void A_bent_world_brings_things_into_view_with_their_shadows_and_sprites()
    {
        var (ball, spark) = (new Vector3(-7, 0.6f, 0), new Vector3(-8, 0.6f, 3));
        var eye = new Camera();
        using var easel = new Easel(
            Above(eye), Floor(), new("Light") { Components = { new SceneLight { KeyFrom = new(-1, 1, 0) } } }, Ball(ball),
            new("Spark") { Position = spark, Components = { new Sprite(Texture.Plain(0x0000FF)) { Size = new(0.6f) } } });
        var toy = easel.Run.Scenes.Get("Ball").Get<MeshVisual>();
        Assert.False(toy.IsSeen);

        // Ball and spark stay where they are; only the camera's bend differs between the two
        // checks of IsSeen, so whether a thing is seen must be judged by its bent place.
        eye.Bend = new(new(7, 0), Distance: 9, Start: 2);
        easel.Draw();
        Assert.True(toy.IsSeen);
        Assert.True(See(easel, ball) is { R: > 0.6f, G: < 0.5f });
        Assert.Equal(Blue, See(easel, spark).Packed);
        // The light comes from the left at 45 degrees, so the ball's centre, 0.6 above the floor,
        // throws its shadow 0.6 to the right, to about x = -6.4. The point at -6.1 lies in it, the
        // one at -9 on the lit side.
        Assert.True(See(easel, new(-6.1f, 0, 0)).G < See(easel, new(-9, 0, 0)).G - 0.08f, "the shadow lies beside the ball");
        var onScreen = eye.WorldToScreen(ball);
        // The depth in onScreen.Z goes back in with the place, and the way there and back must
        // agree while the world is bent.
        Assert.True(Vector3.Distance(ball, eye.ScreenToWorld(new(onScreen.X, onScreen.Y), onScreen.Z)) < 0.01f);
    }

    [SkippableFact]
    public void What_lies_beyond_the_reach_of_shadows_is_not_drawn_for_them()
    {
        var light = new SceneLight();
        using var easel = new Easel(Above(new()), Floor(), Ball(Vector3.Zero), new("Light") { Components = { light } });
        // One frame goes by uncounted, so that work done only in the first frame does not enter
        // the comparison.
        easel.Draw();
        var withShadows = DrawCalls(easel);
        // Camera and ball are about 11.3 apart (8 up and 8 back), more than the new reach of 8.
        light.ShadowReach = 8;
        Assert.Equal(withShadows - 2, DrawCalls(easel));
    }

    [SkippableFact]
    public void A_view_that_a_later_camera_covers_is_not_drawn()
    {
        var (below, above) = (new Camera(), new Camera { Depth = 1, Enabled = false });
        using var easel = new Easel(Above(below), Above(above), Floor(), Ball(Vector3.Zero));
        easel.Draw();
        var alone = DrawCalls(easel);
        above.Enabled = true;
        // Both cameras stand in the same place, so an equal count means that one view is drawn and
        // not two.
        Assert.Equal(alone, DrawCalls(easel));
        above.Viewport = new(0, 0, 1, 0.5f);
        Assert.True(DrawCalls(easel) > alone, "half of the lower view is seen");
        (above.Viewport, above.Clear) = (Area.Whole, Clear.Depth);
        // The upper view fills the screen again but clears only depth, so the colours of the lower
        // one show through and it has to be drawn after all.
        Assert.True(DrawCalls(easel) > alone, "the lower view is the background");
    }

    [SkippableFact]
    public void Of_too_many_lamps_the_nearest_shine_as_far_as_they_reach()
    {
        // These lamps start 4 away from the middle and reach 1, so none of them lights the points
        // compared. They come before the red lamp in the scene, which therefore cannot win its
        // place by order.
        var far = Enumerable.Range(0, 12).Select(i => new SceneObject("Far")
        {
            Position = new(0, 1, 4 + i * 0.1f),
            Components = { new PointLight { Reach = 1 } },
        });
        var lamp = new SceneObject("Lamp") { Position = new(0, 0.5f, 0), Components = { new PointLight { Color = 0xFF0000, Reach = 1.5f } } };
        var night = new SceneObject("Night") { Components = { new SceneLight { Key = Vector3.Zero } } };
        using var easel = new Easel([Above(new()), Floor(), night, .. far, lamp]);
        easel.Draw();
        // From a height of 0.5 a reach of 1.5 covers a circle of about 1.41 on the floor (the root
        // of 2.25 - 0.25). The point at 1.6 is just outside.
        var (under, beside) = (See(easel, Vector3.Zero), See(easel, new(1.6f, 0, 0)));
        Assert.True(under.R > beside.R + 0.2f && under.G < beside.G + 0.03f, $"{under} is redder than {beside}");
    }

    [SkippableFact]
    public void A_trail_lies_along_the_way_and_dies_away()
    {
        // Width and colour are the same at both ends, so what is measured does not depend on how
        // old that piece of the trail is.
        var trail = new Trail { Life = 1, Width = 0.5f, EndWidth = 0.5f, Color = 0xFF0000, EndColor = 0xFF0000 };
        using var easel = new Easel(Ahead(), new("Comet") { Position = new(-1, 0, 0), Components = { trail } });
        for (var i = 0; i < 20; i++)
        {
            trail.Object.Position += new Vector3(0.1f, 0, 0);
            easel.Draw();
        }
        Assert.True(See(easel, Vector3.Zero) is { R: > 0.95f, G: < 0.05f });
        // Half the width is 0.25, so at 0.4 from the middle line only the black background is
        // left.
        Assert.Equal(0, See(easel, new(0, 0.4f, 0)).R);
        // The comet stands still now, and these frames together must outlast the trail's Life of
        // 1.
        for (var i = 0; i < 65; i++) easel.Draw();
        Assert.Equal(0, See(easel, Vector3.Zero).R);
    }

    [SkippableTheory]
    [InlineData(1)]
    [InlineData(0.1f)]
    public void A_changed_rectangle_is_seen_at_every_size_and_leaves_no_garbage(float size)
    {
        // Neither side is even, so halving the picture leaves a remainder, which a change must
        // survive when the paper is shown at a tenth of its size.
        var paper = Texture.Plain(0x00FF00, 301, 403);
        using var easel = new Easel(Ahead(), new("Paper") { Components = { new Sprite(paper) { Size = new(2 * size) } } });
        // This rectangle hangs over the left and lower edges: columns 0 to 149 and rows 200 to 402
        // are painted. Drawing it also gets the first use of the texture done before memory is
        // measured.
        Paint(-20, 200, 170, 300, Blue);
        easel.Draw();
        var before = GC.GetAllocatedBytesForCurrentThread();
        Paint(151, 0, 150, 201, Red);
        // Called by itself so that the measurement leaves out the rest of a frame. The changed
        // rectangle has 150 × 201 pixels of 4 bytes, about 120 kB, so even one fresh copy of it
        // would break the limit.
        paper.Prepare(easel.Run.Graphics.Gpu!);
        Assert.InRange(GC.GetAllocatedBytesForCurrentThread() - before, 0, 2000); // the first call of a function of the card takes a little
        easel.Draw();
        Assert.Equal((Red, Green, Blue), (At(0.5f, 0.5f), At(-0.5f, 0.5f), At(-0.5f, -0.5f)));

        uint At(float x, float y) => See(easel, new Vector3(x, y, 0) * size).Packed;

        void Paint(int left, int top, int width, int height, uint color)
        {
            // The pixels returned are indexed as the whole picture, not as the rectangle. The loop
            // cuts off what hangs over on the left and below; top must not be negative, and left +
            // width must stay within the paper or the colour would run into the next row.
            var pixels = paper.Update(left, top, width, height);
            for (var y = top; y < Math.Min(top + height, paper.Height); y++)
                pixels[(y * paper.Width + Math.Max(0, left))..(y * paper.Width + left + width)].Fill(color);
        }
    }

    [SkippableFact]
    public void Textures_scroll_on_sprites_and_meshes_and_come_round_again()
    {
        var stripes = Texture.FromPixels(2, 1, [Red, Blue], repeats: true, hard: true);
        var board = new MeshVisual(Toy.Box(new Vector3(2, 1, 0.1f), 0), new Material { Texture = stripes, Glow = 1 });
        using var easel = new Easel(
            Ahead(),
            new("Sprite") { Position = new(0, 1, 0), Components = { new Sprite(stripes) { Size = new(2, 1) }, new TextureScroll(new(3, 0)) } },
            new("Board") { Position = new(0, -1, 0), Components = { board, new TextureScroll(new(3, 0)) } });
        // At 60 frames a second ten frames shift the picture by 3 × 10/60 = 0.5, which swaps the
        // two stripes. Twenty make a whole turn and bring red back to the left, and thirty swap
        // them again.
        foreach (var redIsLeft in (bool[])[false, true, false])
        {
            for (var i = 0; i < 10; i++) easel.Draw();
            var x = redIsLeft ? -0.5f : 0.5f;
            Assert.All([1f, -1f], y => Assert.True(See(easel, new(x, y, 0)).R > 0.9f && See(easel, new(-x, y, 0)).B > 0.9f));
        }
    }

    static Color See(Easel easel, Vector3 point)
    {
        var at = Camera.GetMain().WorldToScreen(point);
        return easel.At(at.X, at.Y);
    }

    static long DrawCalls(Easel easel)
    {
        // The counter runs on from frame to frame, so the difference belongs to the one frame
        // drawn here. Calling this therefore also moves the scene on by a frame.
        var before = easel.Run.Graphics.DrawCalls;
        easel.Draw();
        return easel.Run.Graphics.DrawCalls - before;
    }

    static SceneObject Above(Camera eye) => new("Camera") { Position = new(0, 8, -8), Turn = new(45, 0, 0), Components = { eye } };
    /// <summary>
    /// The background is black, so a red of 0 means that nothing red was drawn there.
    /// </summary>
    static SceneObject Ahead() => new("Camera") { Position = new(0, 0, -10), Components = { new Camera { Flat = true, Size = 2, Background = 0 } } };
    static SceneObject Floor() => new("Floor") { Components = { new MeshVisual(Toy.Floor(60, 20, strips: 40), new Material(0xB8C4CE)) } };
    static SceneObject Ball(Vector3 at) => new("Ball") { Position = at, Components = { new MeshVisual(Toy.Ball(), new Material(0xEE3D4A)) } };
}
