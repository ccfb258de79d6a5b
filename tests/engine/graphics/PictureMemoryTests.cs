using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Tests.Graphics;

[Collection("Drawing")]
public sealed class PictureMemoryTests : IDisposable
{
    readonly string folder = Directory.CreateTempSubdirectory("pictures").FullName;

    /// <summary>A small picture also lies in the texture that small ones share.</summary>
    [SkippableFact]
    public void Pictures_leave_the_card_behind_a_cover_unless_the_next_scene_shows_them_and_are_whole_when_they_are_seen_again()
    {
        using var easel = new Easel(new SceneObject("Camera") { Position = new(0, 0, -10), Components = { new Camera { Flat = true, Size = 16 } } });
        var run = easel.Run;
        var (small, large, worn) = (Picture("small", 32, 0xFF0000), Picture("large", 700, 0x00FF00), Picture("worn", 64, 0x0000FF));
        run.Scenes.Place(new("Small") { Position = new(0, 8, 0), Components = { new Sprite(small) { Size = new(4, 4) } } });
        run.Scenes.Place(new("Large") { Components = { new Sprite(large) { Size = new(4, 4) } } });
        run.Scenes.Place(new("Worn")
        {
            Position = new(0, -8, 0), Components = { new MeshVisual(Toy.Box(new System.Numerics.Vector3(4), 0), new Material { Texture = worn, Glow = 1 }) },
        });
        SeeAll();

        Assert.Equal([false, false, false], OnCardBehind(static () => []));
        SeeAll();
        Assert.Equal([false, true, false], OnCardBehind(() => [new("Next") { Components = { new Sprite(large) } }]));
        SeeAll();
        Assert.Equal(0, run.Log.ErrorCount);

        Texture Picture(string name, int size, Color color)
        {
            var pixels = new uint[size * size];
            Array.Fill(pixels, color.Packed);
            var path = Path.Combine(folder, name + ".png");
            PictureFile.Save(path, size, size, pixels);
            return run.Content.Get<Texture>(path);
        }

        void SeeAll()
        {
            easel.Draw();
            Assert.Equal([0xFF0000FFu, 0xFF00FF00u, 0xFFFF0000u], new[] { easel.At(90, 240).Packed, easel.At(90, 160).Packed, easel.At(90, 80).Packed });
        }

        bool[] OnCardBehind(Func<SceneObject[]> next)
        {
            var gpu = run.Graphics.Gpu!;
            var ids = Array.ConvertAll([small, large, worn], picture => picture.Prepare(gpu));
            easel.Next = next;
            run.Scenes.CoveredUpTo = 0;
            var load = run.Scenes.LoadInBackground("Next", hold: true)!;
            for (var i = 0; i < 5; i++) easel.Draw();
            load.GiveUp();
            run.Scenes.CoveredUpTo = null;
            return Array.ConvertAll(ids, gpu.Gl.IsTexture);
        }
    }

    public void Dispose() => Directory.Delete(folder, recursive: true);
}
