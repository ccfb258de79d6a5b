/*
 * Builds a drum with twelve sides, lets Rounding refine it, and checks that the result is rounder
 * and still closed. The caps and the side have corners of their own at the rims, with different
 * normals, so a rim is hard though its places coincide.
 */
using System.Numerics;
using Playhouse.Engine.Graphics;

namespace Playhouse.Tests.Graphics;

public class RoundingTests
{
    [Fact]
    public void A_drum_with_twelve_corners_becomes_round_without_a_gap_at_its_hard_rims()
    {
        const int sides = 12;
        var drum = new MeshBuilder();
        foreach (var y in (ReadOnlySpan<float>)[0, 1])
        {
            var cap = Enumerable.Range(0, sides).Select(i => drum.Corner(At(i, y), new(0, y * 2 - 1, 0))).ToArray();
            // The lower cap swaps two corners so that both caps face outwards.
            for (var i = 2; i < sides; i++) drum.Triangle(cap[0], cap[y > 0 ? i - 1 : i], cap[y > 0 ? i : i - 1]);
        }
        for (var i = 0; i < sides; i++)
        {
            var (a, b) = (drum.Corner(At(i, 0), At(i, 0)), drum.Corner(At(i, 1), At(i, 0)));
            var (c, d) = (drum.Corner(At(i + 1, 0), At(i + 1, 0)), drum.Corner(At(i + 1, 1), At(i + 1, 0)));
            drum.Triangle(a, c, b);
            drum.Triangle(c, d, b);
        }
        var mesh = drum.Build();

        var round = new Rounding().Find(mesh.Vertices, mesh.Triangles, mesh.Parts, leastBow: 0.01f)!;

        // The middle of a side lies at cos 15° = 0.966, a bow of 0.034; halved once, it is 0.0086,
        // below leastBow. So each rim gets 12 new places.
        Assert.Equal(2 * sides, round.Vertices.Where(static v => v.Position.Y == 1).DistinctBy(static v => v.Position).Count());
        // This also shows that edges across the caps stay unsplit, as their middles would lie well
        // inside the circle.
        Assert.All(round.Vertices, static v => Assert.Equal(1, new Vector2(v.Position.X, v.Position.Z).Length(), 0.005f));
        var edges = round.Triangles.Chunk(3).SelectMany(static t => new[] { (t[0], t[1]), (t[1], t[2]), (t[2], t[0]) })
            .Select(e => (round.Vertices[e.Item1].Position, round.Vertices[e.Item2].Position)).ToHashSet();
        // In a closed surface each edge is run through once in either direction. Places are
        // compared, not indices, because the rim's corners are doubled.
        Assert.All(edges, e => Assert.Contains((e.Item2, e.Item1), edges));

        static Vector3 At(int side, float y)
        {
            // The remainder makes side 12 the very same numbers as side 0, so the seam closes
            // exactly.
            var (sin, cos) = MathF.SinCos(side % sides * MathF.Tau / sides);
            return new(sin, y, cos);
        }
    }
}
