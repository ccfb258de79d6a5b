/*
 * Checks when pictures leave the graphics card, when they return, and at what size they lie there.
 * Picture saves a plain or two-coloured file and loads it through the run's content; the tests
 * show it on sprites or a mesh, then compare the drawn pixels with what the card holds. Sizes are
 * read after a draw, since showing a picture is what brings it to the card.
 */
using Playhouse.Engine;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;
using Playhouse.Tests.Core;

namespace Playhouse.Tests.Graphics;

[Collection("Drawing")]
public sealed class PictureMemoryTests : InFolder
{
    /// <summary>A small picture also lies in the texture that small ones share.</summary>
    [SkippableFact]
    public void Pictures_leave_the_card_behind_a_cover_unless_the_next_scene_shows_them_and_are_whole_when_they_are_seen_again()
    {
        using var easel = new Easel(new SceneObject("Camera") { Position = new(0, 0, -10), Components = { new Camera { Flat = true, Size = 16 } } });
        var run = easel.Run;
        var (small, large, worn) = (Picture(run, "small", 32, 0xFF0000), Picture(run, "large", 700, 0x00FF00), Picture(run, "worn", 64, 0x0000FF));
        run.Scenes.Place(new("Small") { Position = new(0, 8, 0), Components = { new Sprite(small) { Size = new(4, 4) } } });
        run.Scenes.Place(new("Large") { Components = { new Sprite(large) { Size = new(4, 4) } } });
        run.Scenes.Place(new("Worn")
        {
            Position = new(0, -8, 0), Components = { new MeshVisual(Toy.Box(new System.Numerics.Vector3(4), 0), new Material { Texture = worn, Glow = 1 }) },
        });
        SeeAll();

        // An empty next scene keeps none of the three, while the second one shows large and so
        // keeps that alone. The SeeAll after each round proves that dropped pictures come back.
        Assert.Equal([false, false, false], OnCardBehind(static () => []));
        SeeAll();
        Assert.Equal([false, true, false], OnCardBehind(() => [new("Next") { Components = { new Sprite(large) } }]));
        SeeAll();
        Assert.Equal(0, run.Log.ErrorCount);

        void SeeAll()
        {
            easel.Draw();
            // Packed colours have alpha in the highest byte and red in the lowest, so 0xFF0000
            // reads back as 0xFF0000FF. At ten pixels a unit, the heights 8, 0 and -8 lie at 240,
            // 160 and 80.
            Assert.Equal([0xFF0000FFu, 0xFF00FF00u, 0xFFFF0000u], new[] { easel.At(90, 240).Packed, easel.At(90, 160).Packed, easel.At(90, 80).Packed });
        }

        bool[] OnCardBehind(Func<SceneObject[]> next)
        {
            var gpu = run.Graphics.Gpu!;
            // The texture numbers are taken before anything is dropped, since a picture that is
            // uploaded again may get another one.
            var ids = Array.ConvertAll([small, large, worn], picture => picture.Prepare(gpu));
            // Next must be set before the load starts, because the scene is built from it.
            easel.Next = next;
            run.Scenes.CoveredUpTo = 0;
            var load = run.Scenes.LoadInBackground("Next", hold: true)!;
            // The load is held while these frames run, which gives the engine time to clear the
            // card.
            for (var i = 0; i < 5; i++) easel.Draw();
            load.GiveUp();
            run.Scenes.CoveredUpTo = null;
            // This asks before the next draw, which would bring the pictures back.
            return Array.ConvertAll(ids, gpu.Gl.IsTexture);
        }
    }

    [SkippableFact]
    public void A_small_window_gets_no_more_pixels_than_it_shows_and_all_of_them_when_it_has_grown()
    {
        using var easel = new Easel(new SceneObject("Camera") { Position = new(0, 0, -10), Components = { new Camera { Flat = true, Size = 16 } } });
        var run = easel.Run;
        run.Screen.Resize(270, 480);
        easel.Draw();
        Texture[] pictures = [Picture(run, "shared", 240, 0xFF0000), Picture(run, "alone", 640, 0x00FF00)];
        for (var i = 0; i < 2; i++)
            run.Scenes.Place(new("Seen") { Position = new(0, 8 - 8 * i, 0), Components = { new Sprite(pictures[i]) { Size = new(4, 4) } } });

        // 270 is a quarter of 1080, so 240 shrinks to 60 and 640 to 160. At 15 pixels a unit the
        // first sprite's middle lies at 240 + 8 * 15 = 360, and the second's at 360 * 2 / 3 = 240.
        Assert.Equal([60, 160], WidthsSeen(135, 360));
        run.Screen.Resize(1080, 1920);
        easel.Draw(); // what small pictures share starts anew after it
        Assert.Equal([240, 640], WidthsSeen(540, 1440));

        int[] WidthsSeen(int x, int y)
        {
            easel.Draw();
            Assert.Equal([0xFF0000FFu, 0xFF00FF00u], new[] { easel.At(x, y).Packed, easel.At(x, y * 2 / 3f).Packed });
            return Array.ConvertAll(pictures, static picture => picture.CardSize.Width);
        }
    }

    /// <summary>As with F11: full screen, a window, and back.</summary>
    [SkippableFact]
    public void What_was_first_seen_in_a_small_window_is_sharp_when_the_large_one_comes_back()
    {
        using var easel = new Easel(new SceneObject("Camera") { Position = new(0, 0, -10), Components = { new Camera { Flat = true, Size = 16 } } });
        var run = easel.Run;
        run.Screen.Resize(1080, 1920);
        easel.Draw();
        run.Screen.Resize(270, 480);
        easel.Draw();
        Texture[] pictures = [Picture(run, "late", 240, 0xFF0000), Picture(run, "on its way", 240, 0x00FF00, right: 0x0000FF)];
        Show(0);
        pictures[1].Foresee(); // unpacked for the small window
        run.Screen.Resize(1080, 1920);
        Show(1);
        // The sprite spans 420 to 660, so 480 lies in its green half and 600 in its blue one. The
        // first frame must already show the right colours; the size on the card is checked after
        // one more draw.
        Assert.Equal([0xFF00FF00u, 0xFFFF0000u], new[] { easel.At(480, 960).Packed, easel.At(600, 960).Packed });
        easel.Draw();
        Assert.Equal([240, 240], pictures.Select(static picture => picture.CardSize.Width));

        void Show(int i)
        {
            run.Scenes.Place(new("Seen") { Position = new(0, 8 - 8 * i, 0), Components = { new Sprite(pictures[i]) { Size = new(4, 4) } } });
            easel.Draw();
        }
    }

    Texture Picture(Run run, string name, int size, Color color, Color? right = null)
    {
        var pixels = new uint[size * size];
        // Without a colour for the right half, the whole picture gets the first one.
        for (var i = 0; i < pixels.Length; i++) pixels[i] = (i % size < size / 2 ? color : right ?? color).Packed;
        var path = Path.Combine(folder, name + ".png");
        PictureFile.Save(path, size, size, pixels);
        return run.Content.Get<Texture>(path);
    }
}
