using System.Numerics;
using Playhouse.Engine.Device;
using Silk.NET.OpenGL;

namespace Playhouse.Engine.Graphics;

/// <summary>Fills the window: the picture in the middle, a painting or a plain colour beside it.</summary>
sealed class SideBars(Gpu gpu)
{
    const int MostBuffers = 4;

    readonly Shader shader = Shader.Named("copy");
    readonly GpuHandle corners = new(gpu, GpuKind.VertexArray, gpu.Gl.GenVertexArray());

    Look look;
    int times;

    public void Draw(Screen screen, RenderTarget picture, Texture? painting, float pattern, Color color)
    {
        var state = gpu.State;
        state.SetDepth(false, false);
        state.SetCull(false);
        state.Set(Blend.None);
        state.SetViewport(0, 0, screen.WindowWidth, screen.WindowHeight);
        state.Use(shader);
        state.UseVertices(corners.Id);
        shader.Set("step", Vector2.Zero);
        var (left, top) = (screen.Left, screen.Top);
        if ((left > 0 || top > 0) && !StillThere(new(screen.WindowWidth, screen.WindowHeight, left, top, painting?.Prepare(gpu) ?? 0, color.Packed)))
            DrawBars(screen, painting, pattern, color);
        state.Use(picture.Texture);
        if (picture.Samples == 1) shader.Set("step", new Vector2(1f / picture.Width, 1f / picture.Height));
        Put(screen, left, top, screen.Width, screen.Height, new(0, 1), new(1, 0));
    }

    /// <summary>
    /// Where a processor draws, the bars would take longer than the picture; but there each buffer of the window keeps what was drawn,
    /// so they are drawn only until every buffer has them.
    /// </summary>
    bool StillThere(Look wanted)
    {
        if (look != wanted) (look, times) = (wanted, 0);
        return gpu.IsSoftware && ++times > MostBuffers;
    }

    void DrawBars(Screen screen, Texture? painting, float pattern, Color color)
    {
        var paint = color.Premultiplied;
        gpu.Gl.ClearColor(paint.X, paint.Y, paint.Z, 1);
        gpu.Gl.Clear(ClearBufferMask.ColorBufferBit);
        if (painting == null) return;
        gpu.State.Use(painting);
        var full = screen.WindowHeight * (float)painting.Width / painting.Height;
        var end = 1f; // of the painting that is still to be shown, further and further outwards
        for (float from = 0, width; from < screen.Left; from += width, end = pattern)
        {
            width = Math.Min(end * full, screen.Left - from);
            var start = end - width / full;
            Put(screen, screen.Left - from - width, 0, width, screen.WindowHeight, new(start, 0), new(end, 1));
            Put(screen, screen.WindowWidth - screen.Left + from, 0, width, screen.WindowHeight, new(end, 0), new(start, 1));
        }
    }

    /// <summary>Draws a part of the bound picture into a part of the window, counted from its top left.</summary>
    void Put(Screen screen, float x, float y, float width, float height, Vector2 from, Vector2 to)
    {
        var size = new Vector2(screen.WindowWidth, screen.WindowHeight);
        Vector2 first = new Vector2(x, y) / size * 2 - Vector2.One, last = new Vector2(x + width, y + height) / size * 2 - Vector2.One;
        shader.Set("place", new Vector4(first.X, -first.Y, last.X, -last.Y));
        shader.Set("part", new Vector4(from, to.X, to.Y));
        gpu.State.CountDraw();
        gpu.Gl.DrawArrays(PrimitiveType.TriangleStrip, 0, 4);
    }

    readonly record struct Look(int Width, int Height, int Left, int Top, uint Painting, uint Color);
}
