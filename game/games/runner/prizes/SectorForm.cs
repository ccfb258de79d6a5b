/*
 * Builds the mesh of one wheel sector as a fan around an inner point, with a flat face and a rim
 * that slopes back. WheelPlace makes one for each sector; degrees must be above 0, because the
 * step count divides.
 */
using System.Numerics;
using Playhouse.Engine.Graphics;

namespace Playhouse.Game.Games.Runner;

/// <summary>A slice of the wheel like a cushion: its middle stands out towards the viewer.</summary>
static class SectorForm
{
    const float Thickness = 0.22f, Soft = 0.13f;
    const int DegreesAStep = 4;

    /// <param name="degrees">To both sides of the upright.</param>
    public static Mesh Make(float radius, float degrees)
    {
        // Rounded up, so a step is 4 degrees at most: 14 degrees give 4 steps of 3.5.
        var steps = (int)MathF.Ceiling(degrees / DegreesAStep);
        var rim = new List<Vector2> { Vector2.Zero };
        for (var i = 0; i <= steps; i++)
        {
            var (sin, cos) = MathF.SinCos(float.DegreesToRadians(degrees * (i / (float)steps - 0.5f)));
            rim.Add(new Vector2(sin, cos) * radius);
        }
        var middle = new Vector2(0, radius * 0.62f);
        var builder = new MeshBuilder();
        var top = builder.Corner(new(middle, -Thickness), -Vector3.UnitZ);
        // One round more than there are points: the first point comes again and closes the
        // outline, so 9 points give 10 pairs of corners.
        for (var i = 0; i <= rim.Count; i++)
        {
            var point = rim[i % rim.Count];
            var way = Vector2.Normalize(point - middle);
            builder.Corner(new(point - way * Soft, -Thickness), Vector3.Normalize(new(way * 0.25f, -1)));
            builder.Corner(new(point, -Thickness + Soft), Vector3.Normalize(new(way, -0.4f)));
            if (i == 0) continue;
            var inner = top + 2 * (uint)i + 1;
            builder.Triangle(top, inner - 2, inner);
            builder.Triangle(inner - 2, inner - 1, inner + 1);
            builder.Triangle(inner - 2, inner + 1, inner);
        }
        return builder.Build();
    }
}
