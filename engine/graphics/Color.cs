using System.Numerics;

namespace Playhouse.Engine.Graphics;

/// <summary>A colour as painters know it: parts from 0 to 1, not yet multiplied by its opacity.</summary>
public readonly record struct Color(float R, float G, float B, float A = 1)
{
    public static readonly Color White = new(1, 1, 1), Clear = new(0, 0, 0, 0), Black = new(0, 0, 0);

    /// <summary>As in 0xFF8C1A.</summary>
    public Color(uint rgb) : this((rgb >> 16 & 255) / 255f, (rgb >> 8 & 255) / 255f, (rgb & 255) / 255f) { }

    public static implicit operator Color(uint rgb) => new(rgb);

    /// <summary>The same colour with another opacity.</summary>
    public Color Fade(float opacity) => this with { A = opacity };

    public static Color Mix(Color a, Color b, float t) =>
        new(a.R + (b.R - a.R) * t, a.G + (b.G - a.G) * t, a.B + (b.B - a.B) * t, a.A + (b.A - a.A) * t);

    public static Color operator *(Color a, Color b) => new(a.R * b.R, a.G * b.G, a.B * b.B, a.A * b.A);

    /// <summary>Multiplied by its opacity, as the graphics card blends it.</summary>
    public Vector4 Premultiplied => new(R * A, G * A, B * A, A);

    /// <summary>Four bytes (red first), multiplied by opacity: for vertices and pixels.</summary>
    public uint Packed => Pack(R * A, G * A, B * A, A);

    /// <summary>As amounts of light, in which lighting is worked out.</summary>
    internal Vector3 Linear => new(ToLight(R), ToLight(G), ToLight(B));

    static float ToLight(float c) => c * (c * (c * 0.305306f + 0.682171f) + 0.012523f);

    static uint Pack(float r, float g, float b, float a) => Byte(r) | Byte(g) << 8 | Byte(b) << 16 | Byte(a) << 24;

    static uint Byte(float part) => (uint)(Math.Clamp(part, 0, 1) * 255 + 0.5f);
}
