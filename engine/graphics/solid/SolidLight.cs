/*
 * Gathers the bounds of casters, draws up to two shadow maps that fit them, and fills the uniform
 * block that the solid shaders read. For each picture, Include comes first, then DrawShadows, then
 * Use. All passes share one block: DrawShadows leaves the shadow matrices and settings in it, and
 * Use adds the camera and the light before sending it again.
 */
using System.Numerics;
using System.Runtime.CompilerServices;
using Silk.NET.OpenGL;

namespace Playhouse.Engine.Graphics;

/// <summary>Light and shadow of one camera's view: two maps of what stands in the way, of the warm light and of the sky.</summary>
sealed class SolidLight
{
    /// <summary>The shine on edges, from behind.</summary>
    const float Rim = 0.22f;
    const float NoFog = 1e6f;

    /// <summary>
    /// The sky's blur as a part of the map's width, and the room left around its casters in metres.
    /// </summary>
    const float SkyBlurParts = 0.07f, SkyMargin = 0.3f;

    readonly Gpu gpu;
    readonly GpuHandle buffer;
    readonly List<Sphere> casters = [];
    readonly Vector3[] corners = new Vector3[12];
    ShadowMap? key, sky;
    LightBlock block;

    public SolidLight(Gpu gpu)
    {
        this.gpu = gpu;
        buffer = new(gpu, GpuKind.Buffer, gpu.Gl.GenBuffer());
        // SolidShaders ties each shader's "Light" block to this same binding point.
        gpu.Gl.BindBufferBase(BufferTargetARB.UniformBuffer, SolidShaders.LightBlock, buffer.Id);
    }

    public void Clear() => casters.Clear();

    /// <summary>Something that throws a shadow.</summary>
    public void Include(Sphere bounds)
    {
        // Parts of one thing that come in a row with equal bounds count once; other repeats do no
        // harm, as Fit only takes the extremes.
        if (casters.Count == 0 || casters[^1] != bounds) casters.Add(bounds);
    }

    public void DrawShadows(View view, Quality quality, Action drawCasters)
    {
        var scene = view.Light;
        // The last component stays 0 unless a map is drawn below, which sets it to 1. An early
        // return thus leaves no old shadow settings behind.
        block.Shadow = block.SkyShadow = default;
        if (casters.Count == 0 || quality < scene.ShadowsFrom) return;
        view.FindCorners(scene.ShadowReach, corners);
        var size = quality == Quality.Low ? 512 : 1024;
        // Also true while there is no map yet, as null differs from any size.
        if (key?.Size != size) key = new(gpu, size);
        var (toMap, width, depth) = Fit(Vector3.Normalize(scene.KeyFrom), size, margin: scene.ShadowBlur);
        block.ToShadow = Draw(key, toMap, drawCasters);
        // Metres become parts of the map: a blur of 0.14 on a map 16 wide is 0.00875. The second
        // value is 0.004 of the width, expressed as a part of the depth.
        block.Shadow = new(scene.ShadowBlur / width, 0.004f * width / depth, scene.ShadowBlur * 0.8f, 1);
        if (quality == Quality.Low) return;

        sky ??= new(gpu, 256);
        (toMap, width, depth) = Fit(Vector3.UnitY, sky.Size, SkyMargin);
        // The cap of 0.3 applies from a width of about 4.3 and equals SkyMargin, so the blur never
        // reaches beyond the margin.
        var blur = MathF.Min(SkyBlurParts * width, 0.3f);
        block.ToSkyShadow = Draw(sky, toMap, drawCasters);
        block.SkyShadow = new(blur / width, 0.01f * width / depth, blur * 0.3f, 1);
    }

    /// <summary>Makes light and shadow known to all solid shaders.</summary>
    public void Use(View view)
    {
        var scene = view.Light;
        var fog = scene.Fog ?? view.Camera.Background;
        // The shadow passes left a map's matrix here, so the camera's must be put back before
        // sending.
        block.ToClip = view.ToClip;
        block.Eye = new(view.Position, Run.Current.Time.Now);
        block.KeyFrom = new(Vector3.Normalize(scene.KeyFrom), scene.ShadowLight);
        block.Key = new(scene.Key, Rim);
        block.Sky = new(scene.Sky, 0);
        block.Ground = new(scene.Ground, scene.Floor);
        block.FillFrom = new(Vector3.Normalize(scene.FillFrom), 0);
        block.Fill = new(scene.Fill, 0);
        block.Fog = new(fog.Linear, 0);
        var (fogStart, fogEnd) = view.Camera.Flat ? (NoFog, 2 * NoFog) : (scene.FogStart, scene.FogEnd); // a map has no depth
        block.FogReach = new(fogStart, fogEnd, scene.ShadowReach, 0);
        (block.Ahead, block.Bend) = (view.Frustum.Ahead, view.Frustum.Bend);
        block.Lamps.Choose(Run.Current.Graphics.PointLights, view);
        Send();
        key?.Use(SolidShaders.ShadowUnit);
        sky?.Use(SolidShaders.SkyShadowUnit);
    }

    /// <summary>
    /// Draws the casters through the shared block, then answers the matrix for looking the map up:
    /// clip space runs from -1 to 1, a texture and its depth from 0 to 1.
    /// </summary>
    Matrix4x4 Draw(ShadowMap map, Matrix4x4 toMap, Action drawCasters)
    {
        map.Begin();
        block.ToClip = toMap;
        Send();
        drawCasters();
        return toMap * Matrix4x4.CreateScale(0.5f) * Matrix4x4.CreateTranslation(0.5f, 0.5f, 0.5f);
    }

    /// <summary>
    /// A view from the light that holds everything that throws a shadow near what the camera sees. Its size changes in steps and its place by whole
    /// pixels of the map, so that shadows don't crawl while things move.
    /// </summary>
    (Matrix4x4 ToMap, float Width, float Depth) Fit(Vector3 from, int size, float margin)
    {
        // The conjugate undoes the light's turn, taking world positions to the light's axes.
        // Nothing is moved yet, so the pixel grid below stays fixed to the world's origin.
        var toLight = Matrix4x4.CreateFromQuaternion(Quaternion.Conjugate(Scenes.SceneObject.Looking(-from, Vector3.UnitZ)));
        Vector3 least = new(float.MaxValue), most = new(float.MinValue);
        foreach (var ball in casters)
        {
            var center = Vector3.Transform(ball.Center, toLight);
            (least, most) = (Vector3.Min(least, center - new Vector3(ball.Radius)), Vector3.Max(most, center + new Vector3(ball.Radius)));
        }
        // Width and height are cut down to what the camera sees, but depth is not: a caster
        // outside the view can still throw its shadow into it.
        Vector3 seenLeast = new(float.MaxValue), seenMost = new(float.MinValue);
        foreach (var corner in corners)
        {
            var seen = Vector3.Transform(corner, toLight);
            (seenLeast, seenMost) = (Vector3.Min(seenLeast, seen), Vector3.Max(seenMost, seen));
        }
        (least.X, least.Y) = (MathF.Max(least.X, seenLeast.X), MathF.Max(least.Y, seenLeast.Y));
        (most.X, most.Y) = (MathF.Max(least.X, MathF.Min(most.X, seenMost.X)), MathF.Max(least.Y, MathF.Min(most.Y, seenMost.Y)));
        var wanted = MathF.Max(most.X - least.X, most.Y - least.Y) + 2 * margin;
        // Rounds up to the next quarter power of two: 10 becomes 2^3.5, about 11.3. Small changes
        // in what is wanted mostly leave the width alone.
        var width = MathF.Pow(2, MathF.Ceiling(MathF.Log2(wanted) * 4) / 4);
        var pixel = width / size;
        var middle = (least + most) / 2;
        // Snaps the middle to whole pixels; at a width of 11.3 and 1024 pixels, one step is about
        // 0.011.
        var (x, y) = (MathF.Round(middle.X / pixel) * pixel, MathF.Round(middle.Y / pixel) * pixel);
        // The extra 0.1 keeps the division by depth below from meeting zero.
        var depth = most.Z - least.Z + 0.1f;
        var toMap = toLight * Matrix4x4.CreateTranslation(-x, -y, -middle.Z) * Matrix4x4.CreateScale(2 / width, 2 / width, 2 / depth);
        return (toMap, width, depth);
    }

    unsafe void Send()
    {
        gpu.Gl.BindBuffer(BufferTargetARB.UniformBuffer, buffer.Id);
        // The block is a field of an object that the collector may move, so it is pinned while
        // OpenGL copies it.
        fixed (LightBlock* data = &block) gpu.Gl.BufferData(BufferTargetARB.UniformBuffer, (nuint)Unsafe.SizeOf<LightBlock>(), data, BufferUsageARB.StreamDraw);
    }
}
