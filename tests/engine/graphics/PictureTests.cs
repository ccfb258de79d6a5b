/*
 * Checks drawn pictures of a three-dimensional scene: hiding, transparency, layers, shadows,
 * drawing to a surface, and drawing with fewer pixels. Most checks ask the camera where a world
 * point falls on the screen and read the colour there from Easel. Lit surfaces are compared by
 * thresholds, while backgrounds and glowing colours have to match exactly.
 */
using System.Numerics;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Tests.Graphics;

[Collection("Drawing")]
public class PictureTests
{
    static readonly Color Sky = 0x9FD4E8;

    [SkippableFact]
    public void Things_appear_where_the_camera_says_in_their_colours()
    {
        var eye = new Camera { Background = Sky };
        var unseen = Ball(new(0, 2, 0), 0x2F80ED);
        unseen.Layer = 5;
        using var easel = new Easel(
            new("Camera") { Position = new(0, 0, -10), Components = { eye } },
            Ball(new(1, 1, 0), 0xEE3D4A),
            Ball(new(1, 1, 2), 0x3DBB5E),
            Ball(new(-1, -1, 0), new Color(0xEE3D4A).Fade(0.5f)),
            unseen);
        // This sets the bits of all layers but 5, so the ball put on that layer is left out and
        // the bare sky must show at its place.
        eye.Layers = ~(1u << 5);
        easel.Draw();

        var red = See(new(1, 1, 0));
        // The farther, green ball comes later in the scene, so it would show here if order decided
        // instead of depth.
        Assert.True(red.R > 0.6f && red.G < 0.5f, $"the nearer ball hides the farther: {red}");
        var pale = See(new(-1, -1, 0));
        Assert.True(pale.G > red.G + 0.1f && pale.R > pale.G, $"the sky shines through: {pale}");
        Assert.Equal(Sky.Packed, See(new(0, 2, 0)).Packed);
        Assert.Equal(0, easel.Run.Log.ErrorCount);

        Color See(Vector3 point)
        {
            var at = eye.WorldToScreen(point);
            return easel.At(at.X, at.Y);
        }
    }

    [SkippableFact]
    public void A_toy_throws_a_soft_shadow_away_from_the_light()
    {
        using var easel = new Easel(
            new("Camera") { Position = new(0, 8, -8), Turn = new(45, 0, 0), Components = { new Camera() } },
            new("Floor") { Components = { new MeshVisual(Toy.Floor(40, 40), new Material(0xB8C4CE)) } },
            new("Light") { Components = { new SceneLight { KeyFrom = new(-1, 1, 0) } } },
            Ball(new(0, 0.6f, 0), 0xEE3D4A));
        easel.Draw();

        // The light comes from the upper left at 45 degrees. The line from (0.9, 0, 0) towards it
        // passes the ball's middle at a distance of about 0.21, while (-1.2, 0, 0) lies on the lit
        // side.
        var (lit, shaded) = (See(new(-1.2f, 0, 0)), See(new(0.9f, 0, 0)));
        Assert.True(shaded.G < lit.G - 0.08f, $"{shaded} is darker than {lit}");

        Color See(Vector3 point)
        {
            var at = Camera.GetMain().WorldToScreen(point);
            return easel.At(at.X, at.Y);
        }
    }

    /// <summary>A picture drawn by a camera stands upright when another thing wears it.</summary>
    [SkippableFact]
    public void A_camera_can_draw_to_a_picture()
    {
        var eye = new Camera { Flat = true, Size = 2, Background = 0x0000FF };
        using var easel = new Easel(
            new("Camera") { Position = new(0, 0, -10), Components = { eye } },
            new("Upper") { Position = new(0, 1, 0), Components = { new MeshVisual(Toy.Box(new Vector3(9, 2, 1), 0), new Material(0x00FF00) { Glow = 1 }) } });
        using var target = new RenderTarget(8, 8);
        eye.Target = target;
        easel.Draw();

        var pixels = target.Read();
        // Rows are read from the top. Index 8 starts the second row, where the green box covers
        // the upper half of the view; ^9 ends the last row but one, where the blue background
        // shows. An upside-down picture would swap the two.
        Assert.Equal((0xFF00FF00u, 0xFFFF0000u), (pixels[8], pixels[^9]));
    }

    /// <summary>A slow machine draws into a corner of the surface; what stood beside that before is not seen in the window.</summary>
    [SkippableFact]
    public void With_fewer_pixels_the_picture_fills_the_window_and_nothing_old_shines_in()
    {
        var eye = new Camera { Background = 0xFF0000 };
        using var easel = new Easel(new SceneObject("Camera") { Components = { eye } });
        // This first frame fills the whole surface with red, which the smaller second one does not
        // paint over entirely.
        easel.Draw();
        eye.Background = 0x00FF00;
        easel.Run.Screen.SceneScale = 0.66f;
        easel.Draw();
        // 180 * 0.66 is 118.8, which gives 119 columns.
        Assert.Equal(119, easel.Run.Graphics.Screen.Width);
        using var window = easel.Run.Graphics.DrawWindow();
        // One reddish pixel at an edge would mean that the stretching had read beyond the corner
        // drawn last.
        Assert.All(window.Read(), static pixel => Assert.Equal(0xFF00FF00u, pixel));
    }

    static SceneObject Ball(Vector3 at, Color color) => new("Ball") { Position = at, Components = { new MeshVisual(Toy.Ball(), new Material(color)) } };
}
