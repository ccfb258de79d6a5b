using System.Runtime.CompilerServices;
using Silk.NET.OpenGL;

namespace Playhouse.Engine.Graphics;

/// <summary>One input of a vertex: its place in the shader, how many numbers, and whether they are bytes (read as 0 to 1) or floats.</summary>
public readonly record struct VertexInput(uint Place, int Count, VertexNumber Kind = VertexNumber.Float);

/// <summary>Float: 4 bytes each. Fraction: a byte from 0 to 1. Whole: a byte as it is. Direction: all four in a <see cref="Graphics.Direction"/>.</summary>
public enum VertexNumber { Float, Fraction, Whole, Direction }

/// <summary>Vertices and triangles on the graphics card. Data that changes every frame is sent with <c>streams</c> set.</summary>
public sealed class GpuMesh
{
    /// <summary>Bytes that a driver with a thread of its own takes along; for more at once it would first finish all that was drawn before.</summary>
    const nuint Slice = 8000;

    internal DrawTurn Turn;

    readonly Gpu gpu;
    readonly GpuHandle array, vertices, indices;
    readonly int stride;
    GpuHandle? more;
    nuint vertexRoom;

    /// <param name="layout">What a vertex consists of, in the order in which it lies in memory.</param>
    public GpuMesh(Gpu gpu, params ReadOnlySpan<VertexInput> layout)
    {
        this.gpu = gpu;
        var gl = gpu.Gl;
        array = new(gpu, GpuKind.VertexArray, gl.GenVertexArray());
        vertices = new(gpu, GpuKind.Buffer, gl.GenBuffer());
        indices = new(gpu, GpuKind.Buffer, gl.GenBuffer());
        gpu.State.UseVertices(array.Id);
        gl.BindBuffer(BufferTargetARB.ArrayBuffer, vertices.Id);
        gl.BindBuffer(BufferTargetARB.ElementArrayBuffer, indices.Id);
        foreach (var input in layout) stride += Size(input);
        Describe(layout, stride, 0, perInstance: false);
    }

    /// <summary>The shapes that it can take, if it has any.</summary>
    internal ShapeTable? Shapes { get; set; }

    public void SetVertices<T>(ReadOnlySpan<T> data, bool streams = false) where T : unmanaged
    {
        if (Unsafe.SizeOf<T>() != stride)
            throw new ArgumentException($"A vertex of this mesh takes {stride} bytes, {typeof(T).Name} has {Unsafe.SizeOf<T>()}.");
        gpu.Gl.BindBuffer(BufferTargetARB.ArrayBuffer, vertices.Id);
        Send(gpu.Gl, BufferTargetARB.ArrayBuffer, data, streams, ref vertexRoom);
    }

    /// <summary>More numbers for each vertex, which only some meshes have.</summary>
    internal void AddVertices<T>(ReadOnlySpan<T> data, VertexInput[] layout) where T : unmanaged
    {
        more = new(gpu, GpuKind.Buffer, gpu.Gl.GenBuffer());
        gpu.State.UseVertices(array.Id);
        gpu.Gl.BindBuffer(BufferTargetARB.ArrayBuffer, more.Id);
        gpu.Gl.BufferData(BufferTargetARB.ArrayBuffer, data, BufferUsageARB.StaticDraw);
        Describe(layout, Unsafe.SizeOf<T>(), 0, perInstance: false);
    }

    public void SetTriangles(ReadOnlySpan<uint> data)
    {
        gpu.State.UseVertices(array.Id);
        gpu.Gl.BufferData(BufferTargetARB.ElementArrayBuffer, data, BufferUsageARB.StaticDraw);
    }

    /// <summary>Draws some of the triangles; both numbers count corners.</summary>
    public unsafe void Draw(int first, int count)
    {
        gpu.State.UseVertices(array.Id);
        gpu.State.CountDraw(count / 3);
        gpu.Gl.DrawElements(PrimitiveType.Triangles, (uint)count, DrawElementsType.UnsignedInt, (void*)(first * sizeof(uint)));
    }

    /// <summary>Draws the triangles once for each instance; what an instance consists of lies in the instance buffer.</summary>
    internal unsafe void Draw(int first, int count, InstanceBuffer instances, int firstInstance, int instanceCount)
    {
        gpu.State.UseVertices(array.Id);
        gpu.Gl.BindBuffer(BufferTargetARB.ArrayBuffer, instances.Id);
        Describe(instances.Layout, instances.Stride, firstInstance * instances.Stride, perInstance: true);
        gpu.State.CountDraw(count / 3 * instanceCount);
        gpu.Gl.DrawElementsInstanced(PrimitiveType.Triangles, (uint)count, DrawElementsType.UnsignedInt, (void*)(first * sizeof(uint)), (uint)instanceCount);
    }

    /// <summary>Asks for new room each time, so that the card may go on drawing from the old.</summary>
    internal static unsafe void Send<T>(GL gl, BufferTargetARB target, ReadOnlySpan<T> data, bool streams, ref nuint room) where T : unmanaged
    {
        var size = (nuint)(data.Length * sizeof(T));
        fixed (T* first = data)
        {
            if (!streams)
            {
                gl.BufferData(target, size, first, BufferUsageARB.StaticDraw);
                return;
            }
            room = Math.Max(room, size);
            gl.BufferData(target, room, null, BufferUsageARB.StreamDraw);
            for (nuint sent = 0; sent < size; sent += Slice) gl.BufferSubData(target, (nint)sent, Math.Min(Slice, size - sent), (byte*)first + sent);
        }
    }

    unsafe void Describe(ReadOnlySpan<VertexInput> layout, int stride, int offset, bool perInstance)
    {
        var gl = gpu.Gl;
        foreach (var input in layout)
        {
            gl.EnableVertexAttribArray(input.Place);
            if (input.Kind == VertexNumber.Whole)
                gl.VertexAttribIPointer(input.Place, input.Count, VertexAttribIType.UnsignedByte, (uint)stride, (void*)offset);
            else
                gl.VertexAttribPointer(input.Place, input.Count, TypeOf(input.Kind), input.Kind != VertexNumber.Float, (uint)stride, (void*)offset);
            if (perInstance) gl.VertexAttribDivisor(input.Place, 1);
            offset += Size(input);
        }
    }

    static VertexAttribPointerType TypeOf(VertexNumber kind) => kind switch
    {
        VertexNumber.Float => VertexAttribPointerType.Float,
        VertexNumber.Direction => VertexAttribPointerType.Int2101010Rev,
        _ => VertexAttribPointerType.UnsignedByte,
    };

    static int Size(VertexInput input) => input.Count * (input.Kind == VertexNumber.Float ? 4 : 1);
}
