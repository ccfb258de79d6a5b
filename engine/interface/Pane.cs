using System.Numerics;
using Playhouse.Engine.Graphics;

namespace Playhouse.Engine.Interface;

/// <summary>The rectangle that an object of a canvas fills, where it is drawn and touched.</summary>
public struct Pane
{
    /// <summary>What takes more of a list's area than this is large, and is cut at its edge.</summary>
    const float SmallPart = 0.2f;

    /// <summary>So a small thing begins to fade when about a quarter of it is hidden.</summary>
    const float FadeLead = 1.3f;

    /// <summary>From the rectangle's own units (from its top left, y down) to picture pixels from the picture's top left.</summary>
    public Matrix3x2 ToPicture;

    /// <summary>Width and height in canvas units.</summary>
    public Vector2 Size;

    /// <summary>Top left within the parent, in canvas units.</summary>
    public Vector2 Corner;

    /// <summary>0 to 1, with all parents.</summary>
    public float Opacity;

    /// <summary>Whether fingers reach what is here.</summary>
    public bool TakesTouches;

    /// <summary>Nothing is seen or touched outside this part of the picture.</summary>
    public Area? Clip;

    /// <summary>Its canvas is drawn beside the picture as it is.</summary>
    internal bool FillsWindow;

    /// <summary>What covers the whole picture here is carried on beside it.</summary>
    internal readonly bool GoesOnBeside => !FillsWindow && Clip == null;

    public readonly Area Area => new(0, 0, Size.X, Size.Y);
    public readonly Sheet Sheet => Sheet.OnScreen(ToPicture);

    /// <summary>In picture pixels from the top left.</summary>
    public readonly Vector2 Middle => Vector2.Transform(Size / 2, ToPicture);

    /// <summary>Picture pixels of a canvas unit.</summary>
    public readonly float Pixels => new Vector2(ToPicture.M21, ToPicture.M22).Length();

    public readonly uint Paint(Color color) => color.Fade(color.A * Opacity).Packed;

    /// <summary>How much of a small thing is left at the edge of a list, 0 to 1: there it fades instead of being cut.</summary>
    public readonly float Seen
    {
        get
        {
            if (Clip is not { } clip) return 1;
            var (corner, opposite) = (Vector2.Transform(Vector2.Zero, ToPicture), Vector2.Transform(Size, ToPicture));
            var (least, most) = (Vector2.Min(corner, opposite), Vector2.Max(corner, opposite));
            var whole = most - least;
            if (whole.X * whole.Y > SmallPart * clip.Width * clip.Height) return 1;
            var seen = (Vector2.Min(most, clip.Corner + clip.Size) - Vector2.Max(least, clip.Corner)) / Vector2.Max(whole, Vector2.One);
            return Math.Clamp(Math.Min(seen.X, seen.Y) * FadeLead, 0, 1);
        }
    }

    /// <summary>A point of the picture in the rectangle's own units; far away when it has no size.</summary>
    public readonly Vector2 From(Vector2 picture) =>
        Matrix3x2.Invert(ToPicture, out var inverse) ? Vector2.Transform(picture, inverse) : new(float.MaxValue);

    /// <summary>Whether a point of the picture lies here, or at most <paramref name="reach"/> units beside.</summary>
    public readonly bool Contains(Vector2 picture, float reach = 0)
    {
        if (Clip is { } clip && !clip.Contains(picture)) return false;
        var point = From(picture);
        return point.X >= -reach && point.Y >= -reach && point.X < Size.X + reach && point.Y < Size.Y + reach;
    }

    /// <summary>Scales everything about the middle.</summary>
    public void Scale(float x, float y)
    {
        var middle = Size / 2;
        ToPicture = Matrix3x2.CreateScale(x, y, middle) * ToPicture;
    }

    public void Move(Vector2 by) => ToPicture = Matrix3x2.CreateTranslation(by) * ToPicture;
}
