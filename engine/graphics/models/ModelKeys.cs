using System.Runtime.InteropServices;
using System.Text.Json;

namespace Playhouse.Engine.Graphics;

/// <summary>The keys of one movement in a file, at any times, turned into steady samples.</summary>
sealed class ModelKeys
{
    readonly float[] times, values;
    readonly bool jumps;

    public ModelKeys(GlbFile file, JsonElement sampler)
    {
        (times, values) = (file.Numbers(sampler.Int("input")), file.Numbers(sampler.Int("output")));
        var kind = sampler.Text("interpolation");
        jumps = kind == "STEP";
        if (kind == "CUBICSPLINE") throw new InvalidDataException("an animation has curved keys: export it sampled");
    }

    public ModelClip.Track<T> Track<T>(int target, int count, Func<T, T> turned, Func<T, T, float, T> between) where T : unmanaged, IEquatable<T>
    {
        var keys = MemoryMarshal.Cast<float, T>(values);
        var samples = new T[count];
        var cursor = 0;
        for (var i = 0; i < count; i++)
        {
            var part = Find(i / ModelClip.Rate, ref cursor);
            samples[i] = turned(part <= 0 ? keys[cursor] : between(keys[cursor], keys[cursor + 1], part));
        }
        return Short(target, samples);
    }

    /// <summary>One track for each shape of a mesh.</summary>
    public IEnumerable<ModelClip.Track<float>> Tracks(int[] shapes, int count)
    {
        var samples = shapes.Select(_ => new float[count]).ToArray();
        var cursor = 0;
        for (var i = 0; i < count; i++)
        {
            var part = Find(i / ModelClip.Rate, ref cursor);
            for (var shape = 0; shape < shapes.Length; shape++)
            {
                var from = values[cursor * shapes.Length + shape];
                samples[shape][i] = part <= 0 ? from : from + (values[(cursor + 1) * shapes.Length + shape] - from) * part;
            }
        }
        return samples.Select((s, i) => Short(shapes[i], s));
    }

    /// <summary>Moves on to the key before a moment; answers how far the moment lies on the way to the next.</summary>
    float Find(float time, ref int cursor)
    {
        while (cursor < times.Length - 1 && times[cursor + 1] <= time + 1e-4f) cursor++;
        if (jumps || cursor == times.Length - 1) return 0;
        return Math.Clamp((time - times[cursor]) / (times[cursor + 1] - times[cursor]), 0, 1);
    }

    /// <summary>What stands still needs one sample.</summary>
    static ModelClip.Track<T> Short<T>(int target, T[] samples) where T : IEquatable<T> =>
        new(target, samples.AsSpan().ContainsAnyExcept(samples[0]) ? samples : [samples[0]]);
}
