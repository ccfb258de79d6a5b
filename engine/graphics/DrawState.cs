using Silk.NET.OpenGL;

namespace Playhouse.Engine.Graphics;

/// <summary>Something that gathers pieces and draws them in one call, when it is full or when another wants to draw.</summary>
public interface IBatch
{
    void Flush();
}

/// <summary>What is bound on the graphics card. Asking for what is already so costs nothing.</summary>
public sealed class DrawState
{
    const int Units = 8;

    readonly Gpu gpu;
    readonly uint[] textures = new uint[Units];
    uint program, vertices, target;
    int unit = -1;
    Blend? blend;
    bool? depthTest, depthWrite, cull, upsideDown;
    (int, int, int, int) viewport, scissor;
    bool scissored;
    IBatch? batch;

    internal DrawState(Gpu gpu) => this.gpu = gpu;

    /// <summary>Draw calls since the run began.</summary>
    public long DrawCalls { get; private set; }

    /// <summary>Triangles drawn since the run began, those of shadows among them.</summary>
    public long Triangles { get; private set; }

    /// <summary>Announces who draws next (null: somebody without a batch); what another batch had gathered is drawn first.</summary>
    public void Begin(IBatch? next)
    {
        if (ReferenceEquals(batch, next)) return;
        var last = batch;
        batch = next;
        last?.Flush();
    }

    public void Use(Shader shader)
    {
        var id = shader.Prepare(gpu);
        if (program == id) return;
        program = id;
        gpu.Gl.UseProgram(id);
    }

    public void Use(Texture texture) => BindTexture(texture.Prepare(gpu), unit: 0);

    public void Set(Blend mode)
    {
        if (blend == mode) return;
        var gl = gpu.Gl;
        if (mode == Blend.None) gl.Disable(EnableCap.Blend);
        else if (blend is null or Blend.None) gl.Enable(EnableCap.Blend);
        blend = mode;
        switch (mode)
        {
            case Blend.Normal: gl.BlendFunc(BlendingFactor.One, BlendingFactor.OneMinusSrcAlpha); break;
            case Blend.Add: gl.BlendFuncSeparate(BlendingFactor.One, BlendingFactor.One, BlendingFactor.Zero, BlendingFactor.One); break;
            case Blend.Multiply: gl.BlendFuncSeparate(BlendingFactor.DstColor, BlendingFactor.OneMinusSrcAlpha, BlendingFactor.Zero, BlendingFactor.One); break;
        }
    }

    /// <summary>Whether nearer things hide what is drawn, and whether it hides others in turn.</summary>
    public void SetDepth(bool test, bool write)
    {
        var gl = gpu.Gl;
        if (depthTest != test)
        {
            depthTest = test;
            Switch(EnableCap.DepthTest, test);
            gl.DepthFunc(DepthFunction.Lequal);
        }
        if (depthWrite == write) return;
        depthWrite = write;
        gl.DepthMask(write);
    }

    /// <summary>Whether back faces are left out.</summary>
    public void SetCull(bool on)
    {
        if (cull == on) return;
        cull = on;
        Switch(EnableCap.CullFace, on);
    }

    /// <summary>Front faces run clockwise; in an upside-down target the other way round.</summary>
    internal void SetUpsideDown(bool on)
    {
        if (upsideDown == on) return;
        upsideDown = on;
        gpu.Gl.FrontFace(on ? FrontFaceDirection.Ccw : FrontFaceDirection.CW);
    }

    /// <summary>The part of the target that is drawn to, in pixels from its bottom left.</summary>
    public void SetViewport(int x, int y, int width, int height)
    {
        if (viewport == (x, y, width, height)) return;
        viewport = (x, y, width, height);
        gpu.Gl.Viewport(x, y, (uint)width, (uint)height);
    }

    /// <summary>Draws nothing outside this part of the target, in pixels from its bottom left.</summary>
    public void SetScissor(int x, int y, int width, int height)
    {
        if (!scissored) gpu.Gl.Enable(EnableCap.ScissorTest);
        if (!scissored || scissor != (x, y, width, height)) gpu.Gl.Scissor(x, y, (uint)Math.Max(0, width), (uint)Math.Max(0, height));
        scissored = true;
        scissor = (x, y, width, height);
    }

    public void ClearScissor()
    {
        if (scissored) gpu.Gl.Disable(EnableCap.ScissorTest);
        scissored = false;
    }

    internal void UseVertices(uint id)
    {
        if (vertices == id) return;
        vertices = id;
        gpu.Gl.BindVertexArray(id);
    }

    internal void UseTarget(uint frameBuffer)
    {
        if (target == frameBuffer) return;
        target = frameBuffer;
        gpu.Gl.BindFramebuffer(FramebufferTarget.Framebuffer, frameBuffer);
    }

    /// <summary>Another target was bound past this class.</summary>
    internal void TargetLost() => target = uint.MaxValue;

    internal void BindTexture(uint id, int unit)
    {
        if (textures[unit] == id) return;
        SelectUnit(unit);
        textures[unit] = id;
        gpu.Gl.BindTexture(TextureTarget.Texture2D, id);
    }

    /// <summary>The texture that calls for pixels and sampling mean from here on.</summary>
    internal void EditTexture(uint id)
    {
        BindTexture(id, 0);
        SelectUnit(0);
    }

    internal void SelectUnit(int unit)
    {
        if (this.unit == unit) return;
        this.unit = unit;
        gpu.Gl.ActiveTexture(TextureUnit.Texture0 + unit);
    }

    internal void CountDraw(int triangles) => (DrawCalls, Triangles) = (DrawCalls + 1, Triangles + triangles);

    internal void Forget(GpuKind kind, uint id)
    {
        if (kind == GpuKind.Texture) textures.AsSpan().Replace(id, 0u);
        if (kind == GpuKind.Program && program == id) program = 0;
        if (kind == GpuKind.VertexArray && vertices == id) vertices = 0;
        if (kind == GpuKind.FrameBuffer && target == id) target = 0;
    }

    void Switch(EnableCap what, bool on)
    {
        if (on) gpu.Gl.Enable(what);
        else gpu.Gl.Disable(what);
    }
}
