/*
 * Set refills one buffer on the card, which GpuMesh.Draw then reads by this stride and layout, so
 * Set must come first.
 */
using Silk.NET.OpenGL;

namespace Playhouse.Engine.Graphics;

/// <summary>What differs between the instances of one mesh, sent anew for every camera.</summary>
sealed class InstanceBuffer(Gpu gpu, int stride, VertexInput[] layout)
{
    readonly GpuHandle buffer = new(gpu, GpuKind.Buffer, gpu.Gl.GenBuffer());
    nuint room;

    public uint Id => buffer.Id;
    public int Stride => stride;
    public VertexInput[] Layout => layout;

    /// <summary>
    /// Room otherwise only grows; nothing is freed here, but the next Set asks for just its own
    /// size.
    /// </summary>
    public void GiveRoomBack() => room = 0;

    public void Set<T>(ReadOnlySpan<T> instances) where T : unmanaged
    {
        gpu.Gl.BindBuffer(BufferTargetARB.ArrayBuffer, Id);
        GpuMesh.Send(gpu.Gl, BufferTargetARB.ArrayBuffer, instances, streams: true, ref room);
    }
}
