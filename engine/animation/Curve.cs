/*
 * Works out the value of a property at a moment of a clip. Outside the keys the nearest end value
 * holds; between two keys the ease of the later one decides, or else a cubic with slopes from
 * SlopeAt. Keys must come in rising time, since the search and Length rely on it.
 */
using System.Numerics;

namespace Playhouse.Engine.Animation;

/// <summary>The way of one property through a clip.</summary>
sealed class Curve(Property property, CurveKey[] keys)
{
    public readonly Property Property = property;
    readonly CurveKey[] keys = keys.Length > 0 ? keys : throw new ArgumentException("A curve needs at least one key.");

    public float Length => keys[^1].Time;

    public Vector4 At(float time)
    {
        var next = 0;
        while (next < keys.Length && keys[next].Time <= time) next++;
        if (next == 0) return keys[0].Value;
        if (next == keys.Length) return keys[^1].Value;
        // Here from.Time <= time < to.Time, so length is above 0.
        var (from, to) = (keys[next - 1], keys[next]);
        var length = to.Time - from.Time;
        var part = (time - from.Time) / length;
        if (to.Ease is { } ease) return from.Value + (to.Value - from.Value) * ease.At(part);

        var (square, cube) = (part * part, part * part * part);
        return from.Value * (2 * cube - 3 * square + 1) + to.Value * (3 * square - 2 * cube)
            + SlopeAt(next - 1) * (length * (cube - 2 * square + part)) + SlopeAt(next) * (length * (cube - square));
    }

    /// <summary>Speed at a key: level where the curve turns back, so that it never shoots past a key.</summary>
    Vector4 SlopeAt(int key)
    {
        if (key == 0 || key == keys.Length - 1) return Vector4.Zero;
        var before = (keys[key].Value - keys[key - 1].Value) / (keys[key].Time - keys[key - 1].Time);
        var after = (keys[key + 1].Value - keys[key].Value) / (keys[key + 1].Time - keys[key].Time);
        var slope = Vector4.Zero;
        // Harmonic mean for each component: slopes 1 and 3 give 1.5, while a change of sign or a
        // level side leaves 0.
        for (var i = 0; i < 4; i++)
            if (before[i] * after[i] > 0) slope[i] = 2 * before[i] * after[i] / (before[i] + after[i]);
        return slope;
    }
}
