using System.Numerics;
using Playhouse.Engine.Graphics;

namespace Playhouse.Game.Games.Runner;

/// <summary>The floor of a town's blocks: the road with its lanes, kerbs, paved walks, and the land behind the houses.</summary>
/// <param name="Road">Two shades that take turns.</param>
/// <param name="Line">Between the lanes.</param>
/// <param name="Walk">Two shades of paving.</param>
public sealed record Ground(Color Road, Color Road2, Color Line, Color Kerb, Color Walk, Color Walk2, Color Land)
{
    /// <summary>From the middle of the road to its edge, to the houses, and to where nobody sees any further.</summary>
    public const float Edge = 5.2f, Houses = 9.6f, Farthest = 70;

    /// <summary>Height of the walks above the road.</summary>
    public const float Step = 0.2f;

    static readonly Color AtFoot = new(0.78f, 0.76f, 0.8f);

    const float LineWidth = 0.12f, KerbWidth = 0.35f;

    /// <summary>Units along the street after which the pattern repeats.</summary>
    const float Tile = 2.5f;

    /// <summary>The road lies at height 0, from z 0 onwards. The second material covers the land.</summary>
    public Mesh Build(float length)
    {
        var made = new MeshBuilder();
        var rows = (int)MathF.Round(length / Tile);
        for (var row = 0; row < rows; row++)
        {
            var (z, odd) = (row * Tile, row % 2 == 1);
            for (var lane = 0; lane < 4; lane++)
            {
                var x = Street.Lanes[lane];
                Flat(x - Street.LaneWidth / 2 + LineWidth / 2, x + Street.LaneWidth / 2 - LineWidth / 2, 0, z, odd == (lane % 2 == 0) ? Road : Road2);
                if (lane == 0) continue;
                Flat(x - Street.LaneWidth / 2 - LineWidth / 2, x - Street.LaneWidth / 2 + LineWidth / 2, 0, z, row % 4 < 2 ? Line : Road);
            }
            foreach (var side in (ReadOnlySpan<int>)[-1, 1])
            {
                Flat(side * (Edge - LineWidth / 2), side * Edge, 0, z, Line);
                Upright(side * Edge, z, side);
                Flat(side * Edge, side * (Edge + KerbWidth), Step, z, Kerb);
                const int slabs = 2;
                var wide = (Houses - Edge - KerbWidth) / slabs;
                for (var i = 0; i < slabs; i++)
                    Flat(side * (Edge + KerbWidth + i * wide), side * (Edge + KerbWidth + (i + 1) * wide), Step, z, odd == (i == 0) ? Walk : Walk2);
                if (row % 2 == 0) Flat(side * Houses, side * Farthest, Step, z, Land, 2, slot: 1);
            }
        }
        return made.Build();

        void Flat(float from, float to, float y, float z, Color color, int rowsLong = 1, int slot = 0)
        {
            var (left, right, end) = (MathF.Min(from, to), MathF.Max(from, to), z + Tile * rowsLong);
            Square(new(left, y, z), new(left, y, end), new(right, y, end), new(right, y, z), Vector3.UnitY, color, slot);
        }

        void Upright(float x, float z, int side)
        {
            var (near, far) = side < 0 ? (z, z + Tile) : (z + Tile, z);
            Square(new(x, 0, near), new(x, Step, near), new(x, Step, far), new(x, 0, far), new(-side, 0, 0), Kerb);
        }

        void Square(Vector3 a, Vector3 b, Vector3 c, Vector3 d, Vector3 normal, Color color, int slot = 0)
        {
            var first = Corner(a);
            Corner(b);
            Corner(c);
            Corner(d);
            made.Triangle(first, first + 1, first + 2, slot);
            made.Triangle(first, first + 2, first + 3, slot);

            // Less light reaches the foot of the houses.
            uint Corner(Vector3 place) => made.Corner(place, normal, On(place), slot == 0 && MathF.Abs(place.X) >= Houses ? color * AtFoot : color);
        }

        static Vector2 On(Vector3 place) => new Vector2(place.X, -place.Z) / (2 * Tile);
    }
}
