/*
 * Turns the part of a time that has gone into the part of a change that is done. At settles both
 * ends, Plain serves the eases before InSine, and the others are mirrored from the In form of
 * their family. This needs the order of Ease: three places a family, in the sequence of the cases
 * of In.
 */
namespace Playhouse.Engine.Animation;

public static class Eases
{
    const float BackSwing = 1.70158f;
    const float SpringTurn = 2 * MathF.PI / 3;
    const float KickRise = 0.3f; // part of its time

    /// <summary>How far a change is after part <paramref name="t"/> (0 to 1) of its time.</summary>
    public static float At(this Ease ease, float t)
    {
        // Some formulas miss the ends, as InExpo with about 0.001 at 0, so both are answered here.
        if (t <= 0) return 0;
        if (t >= 1) return ease == Ease.Kick ? 0 : 1;
        if (ease < Ease.InSine) return Plain(ease, t);
        // OutQuad lies 4 places after InSine: kind 1, side 1, so t = 0.25 gives 1 - 0.75 * 0.75 =
        // 0.4375.
        var (kind, side) = Math.DivRem((int)ease - (int)Ease.InSine, 3);
        return side switch
        {
            0 => In(kind, t),
            1 => 1 - In(kind, 1 - t),
            _ => t < 0.5f ? In(kind, 2 * t) / 2 : 1 - In(kind, 2 - 2 * t) / 2,
        };
    }

    static float Plain(Ease ease, float t) => ease switch
    {
        Ease.Linear => t,
        Ease.Smooth => t * t * (3 - 2 * t),
        Ease.Kick => t < KickRise ? Ease.OutCubic.At(t / KickRise) : 1 - Ease.Smooth.At((t - KickRise) / (1 - KickRise)),
        _ => 0,
    };

    /// <summary>The "In" form of each family, in the order of <see cref="Ease"/>; the other two follow from it.</summary>
    static float In(int kind, float t) => kind switch
    {
        0 => 1 - MathF.Cos(t * MathF.PI / 2),
        1 => t * t,
        2 => t * t * t,
        3 => t * t * t * t,
        4 => t * t * t * t * t,
        5 => MathF.Pow(2, 10 * t - 10),
        6 => 1 - MathF.Sqrt(1 - t * t),
        7 => t * t * ((BackSwing + 1) * t - BackSwing),
        8 => -MathF.Pow(2, 10 * t - 10) * MathF.Sin((t * 10 - 10.75f) * SpringTurn),
        _ => 1 - Bounce(1 - t),
    };

    static float Bounce(float t)
    {
        const float strength = 7.5625f, width = 2.75f;
        if (t < 1 / width) return strength * t * t;
        // The assignment runs first, so the second t is already shifted and the product is a
        // square.
        if (t < 2 / width) return strength * (t -= 1.5f / width) * t + 0.75f;
        if (t < 2.5f / width) return strength * (t -= 2.25f / width) * t + 0.9375f;
        return strength * (t -= 2.625f / width) * t + 0.984375f;
    }
}
