using System.Diagnostics;
using Playhouse.Engine.Graphics;

namespace Playhouse.Engine;

public sealed partial class Run
{
    /// <summary>Cameras, and what they see.</summary>
    public Renderer Graphics { get; private set; } = null!;

    partial void CreateGraphics() => Graphics = new(this);

    partial void DrawFrame(bool draw)
    {
        draw &= Settings.CanDraw;
        var start = Stopwatch.GetTimestamp();
        if (draw)
        {
            Graphics.DrawCameras();
            Graphics.BeginInterface();
        }
        DrawInterface(draw);
        DrawGui(draw);
        if (!draw) return;
        Graphics.Gpu!.State.Begin(null);
        Graphics.DrawMilliseconds = Stopwatch.GetElapsedTime(start).TotalMilliseconds;
    }

    /// <summary>The retained interface, once a frame, also when no picture is wanted.</summary>
    partial void DrawInterface(bool draw);

    /// <summary>The immediate interface on top of it, once a frame, also when no picture is wanted.</summary>
    partial void DrawGui(bool draw);

    partial void DisposeGraphics() => Graphics.Dispose();
}
