using Playhouse.Engine;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Platform;
using Playhouse.Engine.Scenes;
using Playhouse.Tests.Core;

namespace Playhouse.Tests.Graphics;

/// <summary>Tests that draw run one after the other: each has the machine's graphics for itself.</summary>
[CollectionDefinition("Drawing", DisableParallelization = true)]
public sealed class Drawing;

/// <summary>Draws a scene without a screen. Machines that cannot draw skip the test, unless they are told that they must.</summary>
sealed class Easel : IDisposable
{
    readonly Window window;
    uint[] pixels = [];

    public Easel(params SceneObject[] objects)
    {
        try
        {
            window = Window.Offscreen();
        }
        catch (UnsuitableComputerException error) when (Environment.GetEnvironmentVariable("PLAYHOUSE_MUST_DRAW") != "1")
        {
            throw new SkipException("This machine cannot draw: " + error.Cause);
        }
        Run = new(new()
        {
            CanDraw = true,
            Scenes = { { "Test", 1, "Test", () => new TestScene(() => objects) }, { "Next", 2, "Next", () => new TestScene(() => Next()) } },
        });
        Run.Screen.Resize(180, 320);
        Run.Scenes.Load("Test");
        Run.Update();
    }

    public Run Run { get; }

    /// <summary>What the scene "Next" holds.</summary>
    public Func<SceneObject[]> Next { get; set; } = static () => [];

    public void Draw()
    {
        Run.Update(draw: true);
        pixels = Run.Graphics.Screen.Read();
    }

    /// <summary>The colour at a point of the picture, counted from the bottom left.</summary>
    public Color At(float x, float y) => Unpack(pixels[(Run.Graphics.Screen.Height - 1 - (int)y) * Run.Graphics.Screen.Width + (int)x]);

    static Color Unpack(uint pixel)
    {
        var a = (pixel >> 24) / 255f;
        var scale = a > 0 ? 1 / (255 * a) : 0;
        return new((pixel & 255) * scale, (pixel >> 8 & 255) * scale, (pixel >> 16 & 255) * scale, a);
    }

    public void Dispose()
    {
        Run.Dispose();
        window.Dispose();
    }
}
