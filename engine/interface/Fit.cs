using System.Numerics;
using Playhouse.Engine.Graphics;

namespace Playhouse.Engine.Interface;

/// <summary>How a picture meets a rectangle of another shape.</summary>
public enum Fit
{
    /// <summary>Whole, in the middle, with its own shape.</summary>
    Inside,

    /// <summary>With its own shape; what sticks out is cut off.</summary>
    Cover,

    /// <summary>Pulled to the rectangle's shape.</summary>
    Stretch,
}

static class Fits
{
    /// <summary>Changes the rectangle to draw to, or narrows the part of the picture to show.</summary>
    public static void Apply(this Fit fit, Texture picture, ref Area place, ref Area part)
    {
        var size = new Vector2(picture.Width, picture.Height) * part.Size;
        var scales = place.Size / size;
        if (fit == Fit.Inside)
        {
            size *= Math.Min(scales.X, scales.Y);
            place = new(place.Center.X - size.X / 2, place.Center.Y - size.Y / 2, size.X, size.Y);
        }
        else if (fit == Fit.Cover && scales != Vector2.Zero)
        {
            var seen = scales / Math.Max(scales.X, scales.Y) * part.Size;
            part = new(part.Center.X - seen.X / 2, part.Center.Y - seen.Y / 2, seen.X, seen.Y);
        }
    }
}
