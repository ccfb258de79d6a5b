using System.Runtime.InteropServices;

namespace Playhouse.Game.Hub.Painting;

/// <summary>The sheet as it was before each of the last few things that were done to it.</summary>
public sealed class History
{
    const int Steps = 10;

    readonly List<Stretch>[] before = [.. Enumerable.Range(0, Steps).Select(static _ => new List<Stretch>())];
    int next, count;

    public bool CanUndo => count > 0;

    public void Remember(Dab[] sheet)
    {
        var stretches = before[next];
        stretches.Clear();
        stretches.EnsureCapacity(before[(next + Steps - 1) % Steps].Count * 5 / 4); // growing bit by bit takes time
        for (var rest = MemoryMarshal.Cast<Dab, ushort>(sheet.AsSpan()); rest.Length > 0; rest = rest[stretches[^1].Length..])
        {
            var alike = rest[..Math.Min(rest.Length, ushort.MaxValue)];
            stretches.Add(new(new(rest[0]), (ushort)(alike.IndexOfAnyExcept(rest[0]) is >= 0 and var other ? other : alike.Length)));
        }
        (next, count) = ((next + 1) % Steps, Math.Min(count + 1, Steps));
    }

    public void Undo(Dab[] sheet)
    {
        if (!CanUndo) return;
        (next, count) = ((next + Steps - 1) % Steps, count - 1);
        var rest = sheet.AsSpan();
        foreach (var stretch in before[next])
        {
            rest[..stretch.Length].Fill(stretch.Dab);
            rest = rest[stretch.Length..];
        }
    }

    public void Forget() => count = 0;

    /// <summary>Pixels side by side with the same paint: most of a sheet is plain.</summary>
    readonly record struct Stretch(Dab Dab, ushort Length);
}
