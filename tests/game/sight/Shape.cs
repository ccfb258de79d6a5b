/*
 * Compares things by outline and colour. Both Of methods fill a grid of 48 by 48 cells, one from
 * the triangles of a model and the other from the pixels of a picture, and set Light in linear
 * light for use with Eyes. Unlike then compares two grids cell by cell, whatever they were made
 * from.
 */
using System.Numerics;
using Playhouse.Engine.Graphics;

namespace Playhouse.Tests.Sight;

/// <summary>A thing as a child sees it in play: its outline, in a square that it fills, and its colour.</summary>
sealed class Shape
{
    const int Cells = 48;
    const float Figure = 0.75f; // of the strongest colour

    readonly bool[] inside = new bool[Cells * Cells];

    Shape(string name) => Name = name;

    public string Name { get; }
    public Vector3 Light { get; private set; }

    /// <summary>The body of a model, from the front.</summary>
    public static Shape Of(string name, MeshVisual body)
    {
        var shape = new Shape(name) { Light = Eyes.Light(body.Materials[body.Mesh!.Parts[0].Slot].Color) };
        var (mesh, least) = (body.Mesh, new Vector2(body.Mesh.Least.X, body.Mesh.Least.Y));
        // The longer side fills the grid and both axes share its scale, so a slim model stays slim
        // and leaves cells empty.
        var size = Math.Max(mesh.Most.X - mesh.Least.X, mesh.Most.Y - mesh.Least.Y);
        for (var i = 0; i < mesh.Triangles.Length; i += 3) shape.Fill(At(i), At(i + 1), At(i + 2));
        return shape;

        Vector2 At(int corner)
        {
            var place = mesh.Vertices[mesh.Triangles[corner]].Position;
            return (new Vector2(place.X, place.Y) - least) / size * Cells;
        }
    }

    /// <param name="onGround">It lies on a ground of a paler colour, which does not count.</param>
    public static Shape Of(string name, Texture picture, bool onGround = false)
    {
        var shape = new Shape(name);
        var pixels = picture.Pixels;
        // The strength that nine tenths of the pixels do not exceed, so a few glaring ones do not
        // set the measure for the ground.
        var strongest = pixels.ToArray().Select(static pixel => Strength(Of(pixel))).Order().ElementAt(pixels.Length * 9 / 10);
        var count = 0;
        for (var i = 0; i < pixels.Length; i++)
        {
            if (pixels[i] >> 24 < 200 || (onGround && Strength(Of(pixels[i])) < Figure * strongest)) continue;
            // Works in whole numbers from left to right: in a picture of 96 by 96, the pixel at x
            // 10, y 50 falls in column 5, row 25, which is cell 1205.
            shape.inside[i / picture.Width * Cells / picture.Height * Cells + i % picture.Width * Cells / picture.Width] = true;
            shape.Light += Eyes.Light(Of(pixels[i]));
            count++;
        }
        shape.Light /= count;
        return shape;
    }

    /// <summary>
    /// Red is in the lowest byte: 0xFF336699 gives 0.6, 0.4 and 0.2. The highest byte is left out
    /// here.
    /// </summary>
    public static Color Of(uint pixel) => new((pixel & 255) / 255f, (pixel >> 8 & 255) / 255f, (pixel >> 16 & 255) / 255f);

    /// <summary>
    /// Zero for any grey and 1 for a pure colour, which is how a pale ground is told from the thing
    /// on it.
    /// </summary>
    static float Strength(Color color) => Math.Max(color.R, Math.Max(color.G, color.B)) - Math.Min(color.R, Math.Min(color.G, color.B));

    /// <summary>The part of both together that only one of them covers.</summary>
    public float Unlike(Shape other)
    {
        var pairs = inside.Zip(other.inside).ToArray();
        // With 30 cells in common out of 40 covered by either, the result is 0.25; equal outlines
        // give 0 and separate ones 1.
        return 1 - pairs.Count(static pair => pair.First && pair.Second) / (float)pairs.Count(static pair => pair.First || pair.Second);
    }

    void Fill(Vector2 a, Vector2 b, Vector2 c)
    {
        var (least, most) = (Vector2.Min(a, Vector2.Min(b, c)), Vector2.Max(a, Vector2.Max(b, c)));
        var whole = Cross(b - a, c - a);
        // A triangle seen from its edge covers nothing, and its area would be the divisor below.
        if (MathF.Abs(whole) < 1e-6f) return;
        // The far corner of the longer side lies exactly at 48, one past the last cell, so the
        // loops also stop at Cells.
        for (var y = (int)least.Y; y <= most.Y && y < Cells; y++)
            for (var x = (int)least.X; x <= most.X && x < Cells; x++)
            {
                var at = new Vector2(x + 0.5f, y + 0.5f);
                // Dividing by the signed area makes the test work for either direction of the
                // corners.
                var (u, v) = (Cross(at - a, c - a) / whole, Cross(b - a, at - a) / whole);
                if (u >= 0 && v >= 0 && u + v <= 1) inside[y * Cells + x] = true;
            }
    }

    static float Cross(Vector2 a, Vector2 b) => a.X * b.Y - a.Y * b.X;
}
