/*
 * Builds the disco ball with its string as a child, so that both move together, and paints the
 * mirrors pixel by pixel into a texture of 288 by 144.
 */
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Hub;

/// <summary>A ball of little coloured mirrors on a string.</summary>
static class DiscoBall
{
    const int Columns = 18, Rows = 9, Tile = 16; // mirrors around and from pole to pole, pixels of one
    const float Size = 0.62f;

    static readonly uint[] mirrors = [0xFFFFFFFF, 0xFFFFE7C2, 0xFFB98BFF, 0xFF66D8FF, 0xFFF5C9E8, 0xFFC9F2D2];

    public static SceneObject Make(System.Numerics.Vector3 at) => new("Disco ball")
    {
        Position = at,
        Components = { new MeshVisual(Toy.Ball(Size, 40), new Material { Texture = Mirrors(), Gloss = 1, Glow = 0.3f }) },
        Children = { new("String") { Position = new(0, 3.3f, 0), Components = { new MeshVisual(Toy.Cylinder(0.03f, 6), new Material(Palette.Cream)) } } },
    };

    static Texture Mirrors()
    {
        var pixels = new uint[Columns * Rows * Tile * Tile];
        for (var y = 0; y < Rows * Tile; y++)
            for (var x = 0; x < Columns * Tile; x++)
            {
                // The first pixel row and column of a tile are the joint, which leaves 15 by 15
                // pixels of colour.
                var isGap = x % Tile == 0 || y % Tile == 0;
                var (column, row) = (x / Tile, y / Tile);
                // The product makes the step between neighbours depend on the row: row 0 starts
                // with entries 0, 5, 4, row 2 with 2, 3, 4.
                pixels[y * Columns * Tile + x] = isGap ? 0xFFA88E86 : mirrors[(column * 5 + row * 7 + column * row) % mirrors.Length];
            }
        return Texture.FromPixels(Columns * Tile, Rows * Tile, pixels);
    }
}
