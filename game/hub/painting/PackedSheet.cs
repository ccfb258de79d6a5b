using System.Runtime.InteropServices;

namespace Playhouse.Game.Hub.Painting;

/// <summary>The paint of a sheet that is put away. Most of it is plain, and takes hardly any room.</summary>
public sealed class PackedSheet
{
    readonly List<Stretch> stretches = [];

    /// <param name="like">A sheet of about the same size: growing bit by bit takes time.</param>
    public void Pack(Dab[] sheet, PackedSheet? like = null)
    {
        stretches.Clear();
        if (like != null) stretches.EnsureCapacity(like.stretches.Count * 5 / 4);
        for (var rest = MemoryMarshal.Cast<Dab, ushort>(sheet.AsSpan()); rest.Length > 0; rest = rest[stretches[^1].Length..])
        {
            var alike = rest[..Math.Min(rest.Length, ushort.MaxValue)];
            stretches.Add(new(new(rest[0]), (ushort)(alike.IndexOfAnyExcept(rest[0]) is >= 0 and var other ? other : alike.Length)));
        }
    }

    public void Unpack(Dab[] sheet)
    {
        var rest = sheet.AsSpan();
        foreach (var stretch in stretches)
        {
            rest[..stretch.Length].Fill(stretch.Dab);
            rest = rest[stretch.Length..];
        }
    }

    /// <summary>Pixels side by side with the same paint.</summary>
    readonly record struct Stretch(Dab Dab, ushort Length);
}
