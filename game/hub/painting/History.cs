namespace Playhouse.Game.Hub.Painting;

/// <summary>The sheet as it was before each of the last few things that were done to it.</summary>
public sealed class History
{
    const int Steps = 10;

    readonly Dab[][] before = [.. Enumerable.Range(0, Steps).Select(static _ => new Dab[Paper.Pixels])];
    int next, count;

    /// <summary>Memory is slow when it is first written; that shall happen while the page loads.</summary>
    public History()
    {
        foreach (var step in before) Array.Clear(step);
    }

    public bool CanUndo => count > 0;

    public void Remember(Dab[] sheet)
    {
        sheet.AsSpan().CopyTo(before[next]);
        (next, count) = ((next + 1) % Steps, Math.Min(count + 1, Steps));
    }

    public void Undo(Dab[] sheet)
    {
        if (!CanUndo) return;
        (next, count) = ((next + Steps - 1) % Steps, count - 1);
        before[next].AsSpan().CopyTo(sheet);
    }

    public void Forget() => count = 0;
}
