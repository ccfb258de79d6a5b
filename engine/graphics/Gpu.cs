using System.Collections.Concurrent;
using Playhouse.Engine.Platform;
using Silk.NET.OpenGL;

namespace Playhouse.Engine.Graphics;

/// <summary>The graphics card as this run uses it. Everything here belongs to the main thread.</summary>
public sealed class Gpu
{
    internal readonly ConcurrentQueue<GpuHandle> Garbage = new();

    internal Gpu()
    {
        Gl = Window.Functions();
        State = new(this);
        Name = Gl.GetStringS(StringName.Renderer) ?? "";
        IsSoftware = Array.Exists(["llvmpipe", "softpipe", "swrast", "Software", "GDI Generic", "SwiftShader"], Name.Contains);
    }

    /// <summary>What the driver calls itself.</summary>
    public string Name { get; }

    public GL Gl { get; }
    public DrawState State { get; }

    /// <summary>Draws everything flat.</summary>
    public SpriteBatch Sprites => field ??= new(this);

    /// <summary>The processor draws in the place of a graphics card, slowly.</summary>
    public bool IsSoftware { get; }

    /// <summary>Solid shapes are magenta where they are seen from behind: one sees into a hole. To be set before anything is drawn.</summary>
    public bool ShowsBacks { get; set; }

    /// <summary>Corners of meshes that reached the card since the run began.</summary>
    internal long SentCorners { get; set; }

    /// <summary>Pictures drawn since the run began.</summary>
    internal long Pictures { get; set; }

    /// <summary>Pictures that the last update showed before their pixels had been unpacked, so that it had to wait; their names, for the workbench.</summary>
    public List<string> WaitedFor { get; } = [];

    internal static Gpu Current => Run.Current.Graphics.Gpu
        ?? throw new InvalidOperationException("This run does not draw: nothing may need the graphics card here.");

    /// <summary>Releases what the garbage collector found unused.</summary>
    internal void EmptyGarbage()
    {
        while (Garbage.TryDequeue(out var handle)) handle.Delete();
    }
}
