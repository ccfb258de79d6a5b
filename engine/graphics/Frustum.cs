using System.Numerics;
using System.Runtime.CompilerServices;

namespace Playhouse.Engine.Graphics;

/// <summary>The part of the world that a camera sees at one moment, for culling; in a bent world it is bent too.</summary>
readonly struct Frustum
{
    readonly Planes planes;

    public Frustum(Camera camera)
    {
        var m = Matrix4x4.Transpose(camera.ToClip);
        var (x, y, z, w) = (m.GetRow(0), m.GetRow(1), m.GetRow(2), m.GetRow(3));
        (planes[0], planes[1], planes[2], planes[3], planes[4], planes[5]) = (w + x, w - x, w + y, w - y, w + z, w - z);
        foreach (ref var plane in planes) plane /= plane.AsVector3().Length();

        var (place, curvature) = (camera.Object, camera.Bend.Curvature);
        Ahead = new(place.Forward, -Vector3.Dot(place.Forward, place.WorldPosition));
        Bend = new(place.Right * curvature.X + place.Up * curvature.Y, camera.Bend.Start);
    }

    /// <summary>The plane through the camera that distances ahead count from.</summary>
    public Vector4 Ahead { get; }

    /// <summary>The bend as shaders take it: the shift in the world one unit beyond its start, and the start.</summary>
    public Vector4 Bend { get; }

    /// <summary>How far a point lies in front of the camera.</summary>
    public float Depth(Vector3 point) => Vector4.Dot(Ahead, new(point, 1));

    /// <summary>From where something is to where it is drawn, at a distance in front of the camera.</summary>
    public Vector3 Shift(float depth)
    {
        var beyond = MathF.Max(0, depth - Bend.W);
        return Bend.AsVector3() * (beyond * beyond);
    }

    public bool Sees(Sphere ball)
    {
        if (Bend.AsVector3() != Vector3.Zero && float.IsFinite(ball.Radius)) ball = Bent(ball);
        var center = new Vector4(ball.Center, 1);
        foreach (var plane in planes)
            if (Vector4.Dot(plane, center) < -ball.Radius) return false;
        return true;
    }

    /// <summary>Its far side is shifted most, so the ball grows by that.</summary>
    Sphere Bent(Sphere ball)
    {
        var depth = Depth(ball.Center);
        var shift = Shift(depth);
        return new(ball.Center + shift, ball.Radius + Vector3.Distance(shift, Shift(depth + ball.Radius)));
    }

    [InlineArray(6)]
    struct Planes
    {
        Vector4 first;
    }
}
