namespace Playhouse.Engine.Graphics;

enum GpuKind { Texture, Buffer, VertexArray, FrameBuffer, RenderBuffer, Program }

/// <summary>Something that lives on the graphics card. When nobody refers to it any more, it is released on the main thread.</summary>
sealed class GpuHandle(Gpu gpu, GpuKind kind, uint id) : IDisposable
{
    public uint Id => id;

    ~GpuHandle() => gpu.Garbage.Enqueue(this);

    public void Dispose()
    {
        GC.SuppressFinalize(this);
        Delete();
    }

    internal void Delete()
    {
        var gl = gpu.Gl;
        switch (kind)
        {
            case GpuKind.Texture: gl.DeleteTexture(id); break;
            case GpuKind.Buffer: gl.DeleteBuffer(id); break;
            case GpuKind.VertexArray: gl.DeleteVertexArray(id); break;
            case GpuKind.FrameBuffer: gl.DeleteFramebuffer(id); break;
            case GpuKind.RenderBuffer: gl.DeleteRenderbuffer(id); break;
            case GpuKind.Program: gl.DeleteProgram(id); break;
        }
        gpu.State.Forget(kind, id);
    }
}
