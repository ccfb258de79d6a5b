namespace Playhouse.Game.Hub.Painting;

/// <summary>
/// One pixel of paint: a paint that covers another by some part. Since the soft edge of a stroke still knows both of its paints,
/// the bucket can change one of them and leaves no fringe.
/// </summary>
public readonly record struct Dab(ushort Bits)
{
    public const int Full = 255;

    /// <summary>A paint that has no share is not remembered.</summary>
    Dab(int top, int under, int cover) : this((ushort)(top == under ? top << 12 | top << 8 : top << 12 | under << 8 | cover)) { }

    public int Top => Bits >> 12;
    public int Under => Bits >> 8 & 15;
    public int Cover => Bits & Full;

    /// <summary>The paint with the larger share.</summary>
    public int Main => Cover > Full / 2 ? Top : Under;

    public static Dab Of(int paint) => new(paint, paint, 0);

    public bool Has(int paint) => Top == paint || Under == paint;

    /// <summary>Going over an edge again with the same paint does not make it harder.</summary>
    public Dab Painted(int paint, int cover)
    {
        if (cover >= Full) return Of(paint);
        if (cover <= 0) return this;
        if (Top == paint) return new(paint, Under, Math.Max(Cover, cover));
        if (Under == paint) return new(Top, paint, Math.Min(Cover, Full - cover));
        return new(paint, Main, cover);
    }

    public Dab Replaced(int old, int paint) => new(Top == old ? paint : Top, Under == old ? paint : Under, Cover);
}
