using System.Numerics;

namespace Playhouse.Engine.Graphics;

/// <summary>Pieces that are put together from several: stretched frames, pies, plain shapes.</summary>
public sealed partial class SpriteBatch
{
    const int DotSide = 256;

    /// <summary>A white disc; its middle serves as plain white.</summary>
    readonly Texture dot = MakeDot();

    /// <summary>Adds a piece of one colour.</summary>
    public void AddPlain(Vector3 topLeft, Vector3 topRight, Vector3 bottomLeft, Vector3 bottomRight, uint color) =>
        Add(dot, topLeft, topRight, bottomLeft, bottomRight, new(0.5f, 0.5f, 0, 0), color);

    /// <summary>Adds a piece whose colour changes from its first two corners to its last two.</summary>
    public void AddPlain(Vector3 topLeft, Vector3 topRight, Vector3 bottomLeft, Vector3 bottomRight, uint color, uint endColor)
    {
        AddPlain(topLeft, topRight, bottomLeft, bottomRight, color);
        if (color == endColor) return;
        corners[count * 4 - 2] = corners[count * 4 - 2] with { Color = endColor };
        corners[count * 4 - 1] = corners[count * 4 - 1] with { Color = endColor };
    }

    public void AddDisc(Vector3 middle, Vector3 right, Vector3 up, uint color) =>
        Add(dot, middle - right + up, middle + right + up, middle - right - up, middle + right - up, Area.Whole, color);

    /// <summary>Adds the round end of a line.</summary>
    /// <param name="side">From the middle to one side.</param>
    /// <param name="out">From the middle outwards.</param>
    public void AddHalfDisc(Vector3 middle, Vector3 side, Vector3 @out, uint color) =>
        Add(dot, middle - side + @out, middle + side + @out, middle - side, middle + side, new(0, 0, 1, 0.5f), color);

    public void AddPlain(in Sheet sheet, in Area place, uint color) => Add(dot, sheet, place, new(0.5f, 0.5f, 0, 0), color);

    /// <summary>Adds a rectangle with round corners; a radius of half its side makes a disc.</summary>
    public void AddRound(in Sheet sheet, in Area place, float radius, uint color)
    {
        radius = MathF.Min(radius, MathF.Min(place.Width, place.Height) / 2);
        if (radius <= 0) AddPlain(sheet, place, color);
        else AddSliced(dot, sheet, place, Area.Whole, radius, 0.5f, 0.5f, color);
    }

    /// <summary>Adds a picture whose edge keeps its thickness while the middle stretches.</summary>
    /// <param name="edge">Thickness of the drawn edge in units of the sheet.</param>
    /// <param name="edgeX">Thickness in the picture, as a part of the width of <paramref name="part"/>.</param>
    /// <param name="edgeY">The same, as a part of its height.</param>
    /// <param name="isHollow">The middle is left out.</param>
    public void AddSliced(
        Texture picture, in Sheet sheet, in Area place, in Area part, float edge, float edgeX, float edgeY, uint color, bool isHollow = false)
    {
        edge = MathF.Min(edge, MathF.Min(place.Width, place.Height) / 2);
        ReadOnlySpan<float> x = [0, edge, place.Width - edge, place.Width], y = [0, edge, place.Height - edge, place.Height];
        ReadOnlySpan<float> u = [0, edgeX, 1 - edgeX, 1], v = [0, edgeY, 1 - edgeY, 1];
        for (var row = 0; row < 3; row++)
            for (var column = 0; column < 3; column++)
            {
                var (width, height) = (x[column + 1] - x[column], y[row + 1] - y[row]);
                if (width <= 0 || height <= 0 || (isHollow && row == 1 && column == 1)) continue;
                Add(picture, sheet, new(place.X + x[column], place.Y + y[row], width, height),
                    new(part.X + u[column] * part.Width, part.Y + v[row] * part.Height, (u[column + 1] - u[column]) * part.Width,
                        (v[row + 1] - v[row]) * part.Height), color);
            }
    }

    /// <summary>Adds the part of a picture that a clock's hand has passed, from the top and clockwise.</summary>
    /// <param name="filled">0 to 1.</param>
    public void AddPie(Texture picture, in Sheet sheet, in Area place, in Area part, float filled, uint color)
    {
        const int eighths = 8;
        Span<Vector3> places = stackalloc Vector3[4];
        Span<Vector2> points = stackalloc Vector2[4];
        var middle = new Vector2(0.5f);
        for (var i = 0; i < eighths && filled * eighths > i; i++)
        {
            (points[0], points[1]) = (middle, Rim(i / (float)eighths));
            points[2] = points[3] = Rim(MathF.Min(filled, (i + 1) / (float)eighths));
            for (var j = 0; j < 4; j++)
            {
                places[j] = sheet.At(place.Corner + points[j] * place.Size);
                points[j] = part.Corner + points[j] * part.Size;
            }
            Add(picture, places, points, color);
        }
    }

    /// <summary>Where a hand that points from the middle meets the edge of the square; a turn goes from 0 to 1.</summary>
    static Vector2 Rim(float turn)
    {
        var (sin, cos) = MathF.SinCos(turn * MathF.Tau);
        return new Vector2(0.5f) + new Vector2(sin, -cos) * (0.5f / MathF.Max(MathF.Abs(sin), MathF.Abs(cos)));
    }

    static Texture MakeDot()
    {
        const float middle = (DotSide - 1) / 2f;
        var pixels = new uint[DotSide * DotSide];
        for (var i = 0; i < pixels.Length; i++)
        {
            var distance = Vector2.Distance(new(i % DotSide, i / DotSide), new(middle));
            pixels[i] = Color.White.Fade(Math.Clamp(DotSide / 2f - distance, 0, 1)).Packed;
        }
        return Texture.FromPixels(DotSide, DotSide, pixels, shares: true);
    }
}
