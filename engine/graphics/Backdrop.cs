/*
 * Paints a two-colour gradient with one strip of two triangles, leaving depth untouched so that
 * whatever is drawn later can cover it.
 */
using System.Numerics;
using Silk.NET.OpenGL;

namespace Playhouse.Engine.Graphics;

/// <summary>A sky that changes its colour from the horizon upwards, behind everything that a camera sees.</summary>
sealed class Backdrop(Gpu gpu)
{
    readonly Shader shader = Shader.Named("sky");
    readonly GpuHandle corners = new(gpu, GpuKind.VertexArray, gpu.Gl.GenVertexArray());

    public void Draw(View view, Color horizon, Color zenith, bool topFirst)
    {
        // The fourth part is 0, so only direction counts, not the camera's place: this is the
        // horizon straight ahead.
        var ahead = Vector4.Transform(new Vector4(view.Forward.X, 0, view.Forward.Z, 0), view.ToClip);
        // Maps -1 to 1 onto 0 to 1, so 0 gives 0.5; flat or nearly vertical views have no usable
        // horizon.
        var height = view.Camera.Flat || ahead.W < 0.01f ? topFirst ? 1 : 0 : Math.Clamp((ahead.Y / ahead.W + 1) / 2, 0.02f, 0.98f);
        gpu.State.Set(Blend.None);
        gpu.State.SetDepth(false, false);
        gpu.State.SetCull(false);
        gpu.State.Use(shader);
        gpu.State.UseVertices(corners.Id);
        shader.Set("horizon", horizon);
        shader.Set("zenith", zenith);
        shader.Set("reach", new Vector2(height, topFirst ? 0 : 1));
        gpu.State.CountDraw(2);
        gpu.Gl.DrawArrays(PrimitiveType.TriangleStrip, 0, 4);
    }
}
