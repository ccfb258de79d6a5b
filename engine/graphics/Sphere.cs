using System.Numerics;

namespace Playhouse.Engine.Graphics;

/// <summary>A bounding sphere around something, in world space: what no camera's view touches is not drawn.</summary>
public readonly record struct Sphere(Vector3 Center, float Radius)
{
    /// <summary>Seen by every camera.</summary>
    public static readonly Sphere Everywhere = new(Vector3.Zero, float.PositiveInfinity);

    /// <summary>The ball after its object was moved, turned and stretched.</summary>
    public Sphere At(in Matrix4x4 toWorld)
    {
        var x = toWorld.M11 * toWorld.M11 + toWorld.M12 * toWorld.M12 + toWorld.M13 * toWorld.M13;
        var y = toWorld.M21 * toWorld.M21 + toWorld.M22 * toWorld.M22 + toWorld.M23 * toWorld.M23;
        var z = toWorld.M31 * toWorld.M31 + toWorld.M32 * toWorld.M32 + toWorld.M33 * toWorld.M33;
        return new(Vector3.Transform(Center, toWorld), Radius * MathF.Sqrt(MathF.Max(x, MathF.Max(y, z))));
    }

    /// <summary>The ball around a box.</summary>
    public static Sphere Around(Vector3 least, Vector3 most) => new((least + most) / 2, (most - least).Length() / 2);
}
