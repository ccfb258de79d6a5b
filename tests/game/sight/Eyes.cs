/*
 * Measures how well colours can be told apart and read. Light turns a colour into linear light,
 * which the other public methods build on: Luminance weighs it, Contrast compares two luminances,
 * and Apart takes two lights. Apart passes both through each row of kinds, turns them into Lab and
 * keeps the smallest Difference, so a pair counts as distinct only if it is so for all kinds of
 * eyes listed.
 */
using System.Numerics;
using Playhouse.Engine.Graphics;

namespace Playhouse.Tests.Sight;

/// <summary>What eyes make of colours: those of most people, and those without one of the three kinds of cones.</summary>
static class Eyes
{
    /// <summary>A row each for red, green and blue, in linear light.</summary>
    static readonly (Vector3 R, Vector3 G, Vector3 B)[] kinds =
    [
        (Vector3.UnitX, Vector3.UnitY, Vector3.UnitZ),
        (new(0.152f, 1.053f, -0.205f), new(0.115f, 0.786f, 0.099f), new(-0.004f, -0.048f, 1.052f)),
        (new(0.367f, 0.861f, -0.228f), new(0.280f, 0.673f, 0.047f), new(-0.012f, 0.043f, 0.969f)),
        (new(1.256f, -0.077f, -0.179f), new(-0.078f, 0.931f, 0.148f), new(0.005f, 0.691f, 0.304f)),
    ];

    public static Vector3 Light(Color color) => new(Light(color.R), Light(color.G), Light(color.B));

    /// <summary>
    /// The weights add up to 1, so white gives 1 and black 0. It needs linear light, not the parts
    /// of a Color.
    /// </summary>
    public static float Luminance(Vector3 light) => Vector3.Dot(light, new(0.2126f, 0.7152f, 0.0722f));

    /// <summary>1 to 21, as rules for readable texts count.</summary>
    public static float Contrast(float a, float b) => (Math.Max(a, b) + 0.05f) / (Math.Min(a, b) + 0.05f);

    /// <summary>How far two colours are apart (CIEDE2000) for the eyes that tell them worst; from 10 on nobody takes one for the other.</summary>
    public static float Apart(Vector3 a, Vector3 b) => kinds.Min(kind => Difference(Lab(Seen(a, kind)), Lab(Seen(b, kind))));

    /// <summary>
    /// Undoes the sRGB curve, which is straight near black: 0.5 becomes about 0.214.
    /// </summary>
    static float Light(float part) => part <= 0.04045f ? part / 12.92f : MathF.Pow((part + 0.055f) / 1.055f, 2.4f);

    /// <summary>
    /// The rows can lead outside 0 to 1. For the second kind pure green gives 1.053, 0.786 and
    /// -0.048, which are held to 1, 0.786 and 0.
    /// </summary>
    static Vector3 Seen(Vector3 light, (Vector3 R, Vector3 G, Vector3 B) by) =>
        Vector3.Clamp(new(Vector3.Dot(by.R, light), Vector3.Dot(by.G, light), Vector3.Dot(by.B, light)), default, Vector3.One);

    static Vector3 Lab(Vector3 light)
    {
        // Each sum is divided by its value for white, so white comes out as lightness 100 without
        // any tint.
        var x = Root(Vector3.Dot(light, new(0.4124f, 0.3576f, 0.1805f)) / 0.9505f);
        var y = Root(Luminance(light));
        var z = Root(Vector3.Dot(light, new(0.0193f, 0.1192f, 0.9505f)) / 1.089f);
        return new(116 * y - 16, 500 * (x - y), 200 * (y - z));

        // The straight piece replaces the cube root near zero; black gives 16 / 116 and so
        // lightness 0.
        static float Root(float part) => part > 0.008856f ? MathF.Cbrt(part) : 7.787f * part + 16f / 116;
    }

    static float Difference(Vector3 a, Vector3 b)
    {
        // Stretches the red-green axis of greyish colours by up to 1.5 and leaves strong ones
        // nearly alone. Strengths and hues must be taken after this step.
        var grey = 1.5f - 0.5f * Part((Strength(a) + Strength(b)) / 2);
        (a.Y, b.Y) = (a.Y * grey, b.Y * grey);
        var (strengthA, strengthB) = (Strength(a), Strength(b));
        var (hueA, hueB) = (Hue(a), Hue(b));
        // Takes the shorter way round the circle: from 170 to -170 degrees it is 20 and not -340,
        // and the middle hue is then 180.
        var turn = MathF.IEEERemainder(hueB - hueA, 360);
        var (light, strength, hue) = ((a.X + b.X) / 2 - 50, (strengthA + strengthB) / 2, hueA + turn / 2);
        var tint = 1 - 0.17f * Cos(hue - 30) + 0.24f * Cos(2 * hue) + 0.32f * Cos(3 * hue + 6) - 0.2f * Cos(4 * hue - 63);
        // Differences in lightness count fully around 50 and less towards black and white, where
        // the divisor grows to about 1.75.
        var byLight = (b.X - a.X) / (1 + 0.015f * light * light / MathF.Sqrt(20 + light * light));
        var byStrength = (strengthB - strengthA) / (1 + 0.045f * strength);
        var byHue = 2 * MathF.Sqrt(strengthA * strengthB) * MathF.Sin(float.DegreesToRadians(turn / 2)) / (1 + 0.015f * strength * tint);
        var blue = MathF.IEEERemainder(hue - 275, 360) / 25;
        // Links strength and hue for blues around 275 degrees and fades quickly on both sides, so
        // its product below may also lower the result.
        var bend = -2 * Part(strength) * MathF.Sin(float.DegreesToRadians(60 * MathF.Exp(-blue * blue)));
        return MathF.Sqrt(byLight * byLight + byStrength * byStrength + byHue * byHue + bend * byStrength * byHue);

        static float Strength(Vector3 lab) => MathF.Sqrt(lab.Y * lab.Y + lab.Z * lab.Z);
        static float Hue(Vector3 lab) => float.RadiansToDegrees(MathF.Atan2(lab.Z, lab.Y));
        static float Cos(float degrees) => MathF.Cos(float.DegreesToRadians(degrees));
        // Runs from 0 for grey towards 1 for strong colours; at 25 it is about 0.71.
        static float Part(float strength) => MathF.Sqrt(MathF.Pow(strength, 7) / (MathF.Pow(strength, 7) + MathF.Pow(25, 7)));
    }
}
