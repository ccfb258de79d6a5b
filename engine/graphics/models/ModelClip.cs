using System.Numerics;

namespace Playhouse.Engine.Graphics;

/// <summary>
/// A movement of a model: steady samples, <see cref="Rate"/> a second, for the nodes that it moves.
/// They are worked out when they are first needed, or beside the game if there is time before.
/// </summary>
public sealed class ModelClip
{
    readonly Lazy<Tracks> tracks;

    internal ModelClip(Func<Tracks> read) => tracks = new(read);

    public const float Rate = 30;

    public required string Name { get; init; }

    /// <summary>Seconds.</summary>
    public required float Length { get; init; }

    /// <summary>Works out the samples now.</summary>
    internal void Prepare() => _ = tracks.Value;

    /// <summary>Puts the moment into a pose. Nodes that the clip doesn't move stay as they are.</summary>
    public void Sample(float time, Pose pose)
    {
        var at = Math.Clamp(time, 0, Length) * Rate;
        var (positions, rotations, scales, shapes) = tracks.Value;
        foreach (var track in positions)
        {
            var (from, to, part) = track.At(at);
            pose.Positions[track.Target] = Vector3.Lerp(from, to, part);
        }
        foreach (var track in rotations)
        {
            var (from, to, part) = track.At(at);
            pose.Rotations[track.Target] = Quaternion.Lerp(from, to, part);
        }
        foreach (var track in scales)
        {
            var (from, to, part) = track.At(at);
            pose.Scales[track.Target] = Vector3.Lerp(from, to, part);
        }
        foreach (var track in shapes)
        {
            var (from, to, part) = track.At(at);
            pose.Shapes[track.Target] = from + (to - from) * part;
        }
    }

    internal sealed record Tracks(Track<Vector3>[] Positions, Track<Quaternion>[] Rotations, Track<Vector3>[] Scales, Track<float>[] Shapes);

    /// <summary>The samples of one node or shape; a single one when it stands still.</summary>
    internal readonly record struct Track<T>(int Target, T[] Samples)
    {
        public (T From, T To, float Part) At(float sample)
        {
            var index = Math.Min((int)sample, Samples.Length - 1);
            return (Samples[index], Samples[Math.Min(index + 1, Samples.Length - 1)], sample - (int)sample);
        }
    }
}
