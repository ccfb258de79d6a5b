using System.Numerics;
using Playhouse.Engine.Graphics;

namespace Playhouse.Game.Games.Puzzles.FindFace;

/// <summary>The form of a coin that looks at the viewer: a round rim, and on both sides a picture, which is the second material's.</summary>
static class CoinForm
{
    const int Sides = 44, Bend = 12;
    const float Rim = 0.056f, Thick = 0.085f, Sunk = 0.035f, Dome = 0.4f, Seen = 0.49f;

    /// <summary>One unit wide.</summary>
    public static Mesh Make()
    {
        var upright = Matrix4x4.CreateRotationX(-MathF.PI / 2);
        var builder = new MeshBuilder().Add(Toy.Turned([.. Enumerable.Range(0, Bend + 1).Select(RimPoint)], Sides), upright);
        AddSide(builder, -1);
        AddSide(builder, 1);
        return builder.Build();
    }

    static Vector4 RimPoint(int step)
    {
        var (sin, cos) = MathF.SinCos((step / (float)Bend - 0.5f) * MathF.Tau);
        return new(0.5f - Rim + cos * Rim, sin * Thick, cos, sin);
    }

    /// <param name="side">-1 looks at the viewer, 1 away from it. Each reads the right way round.</param>
    static void AddSide(MeshBuilder builder, int side)
    {
        const float radius = 0.5f - Rim;
        var middle = builder.Corner(new(0, 0, side * Sunk), new(0, 0, side), new(0.5f));
        for (var i = 0; i <= Sides; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / Sides);
            var corner = builder.Corner(new(sin * radius, cos * radius, side * Sunk), Vector3.Normalize(new(sin * Dome, cos * Dome, side)),
                new(0.5f - side * sin * Seen, 0.5f - cos * Seen));
            if (i > 0) builder.Triangle(middle, side < 0 ? corner - 1 : corner, side < 0 ? corner : corner - 1, slot: 1);
        }
    }
}
