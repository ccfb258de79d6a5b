using System.Numerics;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Hub.Island;

/// <summary>Knows where an attraction is seen, in every moment of its movement.</summary>
/// <param name="name">The number that its sign and its wall bear as well.</param>
public sealed class AttractionBehaviours(string name) : Component
{
    public string Name => name;

    /// <summary>The attraction that a ray meets first, whatever else stands in its way.</summary>
    public static AttractionBehaviours? At(Ray ray)
    {
        (AttractionBehaviours? Attraction, float Distance) nearest = (null, float.MaxValue);
        foreach (var attraction in Scenes.All<AttractionBehaviours>())
        {
            foreach (var look in attraction.Object.AllBelow<MeshVisual>())
                if (Distance(look, ray, nearest.Distance) is { } distance) nearest = (attraction, distance);
            if (attraction.Object.FindBelow<Sign>()?.Distance(ray) is { } away && away < nearest.Distance) nearest = (attraction, away);
        }
        return nearest.Attraction;
    }

    /// <summary>What rays meet.</summary>
    internal static Mesh? Form(MeshVisual look) => look.Far ?? look.Mesh;

    protected override void Start()
    {
        foreach (var look in Object.AllBelow<MeshVisual>(alsoInactive: true)) Form(look)?.StayReadable();
    }

    /// <summary>How far away a ray meets something, if that is nearer than a limit. Its coarse form will do.</summary>
    internal static float? Distance(MeshVisual look, Ray ray, float limit)
    {
        if (Form(look) is not { } mesh) return null;
        var (place, radius) = mesh.Bounds.At(look.Object.ToWorld);
        var along = Vector3.Dot(place - ray.Start, ray.Direction);
        if (along < -radius || along - radius > limit || Vector3.Distance(ray.Start + ray.Direction * along, place) > radius) return null;
        Matrix4x4.Invert(look.Object.ToWorld, out var back);
        return Distance(mesh, Vector3.Transform(ray.Start, back), Vector3.TransformNormal(ray.Direction, back), limit);
    }

    /// <summary>The usual test of a ray against each triangle: x and y tell where in it the ray arrives.</summary>
    static float? Distance(Mesh mesh, Vector3 start, Vector3 way, float limit)
    {
        var (nearest, corners, triangles) = (limit, mesh.Vertices, mesh.Triangles);
        for (var i = 0; i < triangles.Length; i += 3)
        {
            var corner = corners[triangles[i]].Position;
            var right = corners[triangles[i + 1]].Position - corner;
            var up = corners[triangles[i + 2]].Position - corner;
            var (from, across) = (start - corner, Vector3.Cross(way, up));
            var other = Vector3.Cross(from, right);
            var size = Vector3.Dot(right, across);
            var (x, y, distance) = (Vector3.Dot(from, across) / size, Vector3.Dot(way, other) / size, Vector3.Dot(up, other) / size);
            if (x >= 0 && y >= 0 && x + y <= 1 && distance > 0 && distance < nearest) nearest = distance;
        }
        return nearest < limit ? nearest : null;
    }
}
