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
    T open;

    /// <summary>The page that is open. One that is set here opens after the update.</summary>
    public T Page { get; set; }

    /// <summary>Called when a page has opened, with the one that led there; after <see cref="Back"/>, with the page itself.</summary>
    public Action<T>? Opened { get; init; }

    /// <summary>Opens the page that was set without waiting for the end of the update.</summary>
    public void Open()
    {
        Pass();
        var before = open;
        open = Page;
        Show();
        Opened?.Invoke(before);
    }

    /// <summary>To the page before; from the first one, home. A page that was set in this update counts as open.</summary>
    public void Back()
    {
        Pass();
        if (passed.Count == 1)
        {
            ZelvoraController.Leave();
            return;
        }
        passed.Pop();
        open = Page = passed.Peek();
        Open();
    }

    protected override void Wake()
    {
        passed.Push(open = Page);
        Show();
    }

    protected override void SwitchedOn() => Run.BackKey.Listen(this, BackOrder.Game, () =>
    {
        Back();
        return true;
    });

    protected override void LateUpdate()
    {
        if (!EqualityComparer<T>.Default.Equals(Page, open)) Open();
    }

    /// <summary>Notes the way to the page that was set. A step back to one that was never passed must leave a way out, too.</summary>
    void Pass()
    {
        var isStepOn = Comparer<T>.Default.Compare(Page, passed.Peek()) > 0;
        while (!isStepOn && passed.TryPeek(out var top) && !top.Equals(Page)) passed.Pop();
        if (isStepOn || passed.Count == 0) passed.Push(Page);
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
