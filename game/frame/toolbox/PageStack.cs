using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Frame;

/// <summary>
/// The pages within a scene, in the order of an enum: to a higher one it is a step forward, to a lower one a step back. The back key
/// goes back page by page, and home from the first.
/// </summary>
/// <param name="things">What a page shows. Everything that only other pages show is switched off; a page without things leaves all as it is.</param>
public sealed class PageStack<T>(Func<T, SceneObject[]> things) : Component where T : struct, Enum
{
    readonly Stack<T> passed = new();

    /// <summary>The page that is open. One that is set here opens after the update.</summary>
    public T Page { get; set; }

    /// <summary>When false the back key leads home from every page.</summary>
    public bool HasBackKey { get; init; } = true;

    /// <summary>Called when another page has opened, with the one that led there; after <see cref="Back"/> with none.</summary>
    public Action<T?>? Opened { get; init; }

    /// <summary>To the page before; from the first one, home.</summary>
    public void Back()
    {
        if (passed.Count == 1)
        {
            Scenes.Find<ZelvoraController>()?.exit();
            return;
        }
        passed.Pop();
        Page = passed.Peek();
        Show();
        Opened?.Invoke(null);
    }

    protected override void Wake()
    {
        passed.Push(Page);
        Show();
    }

    protected override void SwitchedOn()
    {
        if (!HasBackKey) return;
        Run.BackKey.Listen(this, BackOrder.Game, () =>
        {
            Back();
            return true;
        });
    }

    protected override void LateUpdate()
    {
        var before = passed.Peek();
        var step = Comparer<T>.Default.Compare(Page, before);
        if (step == 0) return;
        while (step < 0 && passed.TryPeek(out var top) && !top.Equals(Page)) passed.Pop();
        // A step back to a page that was never passed must leave a way out, too.
        if (step > 0 || passed.Count == 0) passed.Push(Page);
        Show();
        Opened?.Invoke(before);
    }

    void Show()
    {
        var shown = things(Page);
        if (shown.Length == 0) return;
        foreach (var thing in shown) thing.Active = true;
        foreach (var thing in Enum.GetValues<T>().SelectMany(things))
            if (!shown.Contains(thing)) thing.Active = false;
    }
}
