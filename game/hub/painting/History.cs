namespace Playhouse.Game.Hub.Painting;

/// <summary>The sheet as it was before each of the last few things that were done to it.</summary>
public sealed class History
{
    const int Steps = 10;

    readonly PackedSheet[] before = [.. Enumerable.Range(0, Steps).Select(static _ => new PackedSheet())];
    int next, count;

    public bool CanUndo => count > 0;

    public void Remember(Dab[] sheet)
    {
        before[next].Pack(sheet, like: before[(next + Steps - 1) % Steps]);
        (next, count) = ((next + 1) % Steps, Math.Min(count + 1, Steps));
    }

    public void Undo(Dab[] sheet)
    {
        if (!CanUndo) return;
        (next, count) = ((next + Steps - 1) % Steps, count - 1);
        before[next].Unpack(sheet);
    }

    public void Forget() => count = 0;
}
