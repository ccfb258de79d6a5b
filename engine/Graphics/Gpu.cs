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
    }

    public GL Gl { get; }
    public DrawState State { get; }

    /// <summary>Draws everything flat.</summary>
    public SpriteBatch Sprites => field ??= new(this);

    internal static Gpu Current => Run.Current.Graphics.Gpu
        ?? throw new InvalidOperationException("This run does not draw: nothing may need the graphics card here.");

    /// <summary>Releases what the garbage collector found unused.</summary>
    internal void EmptyGarbage()
    {
        while (Garbage.TryDequeue(out var handle)) handle.Delete();
    }
}
