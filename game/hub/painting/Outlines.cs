using System.Buffers;
using System.IO.Compression;
using Playhouse.Engine.Content;

namespace Playhouse.Game.Hub.Painting;

/// <summary>The lines of a colouring sheet: for each pixel how much ink lies there. They stay packed until the sheet is taken.</summary>
public sealed class Outlines(byte[] packed) : IContent<Outlines>
{
    public static Outlines None { get; } = new([]);

    public static string Folder => "sheets";
    public static string[] Endings => [".gz"];

    /// <summary>Unpacks once on trial, so that a damaged file is found while the page loads.</summary>
    public static Outlines Read(string path, byte[] data)
    {
        var outlines = new Outlines(data);
        var trial = ArrayPool<byte>.Shared.Rent(Paper.Pixels);
        outlines.Unpack(trial.AsSpan(0, Paper.Pixels));
        ArrayPool<byte>.Shared.Return(trial);
        return outlines;
    }

    public static Outlines StandIn(string path) => None;

    public void Unpack(Span<byte> ink)
    {
        if (packed.Length == 0)
        {
            ink.Clear();
            return;
        }
        using var stream = new GZipStream(new MemoryStream(packed), CompressionMode.Decompress);
        stream.ReadExactly(ink);
    }
}
