using Playhouse.Engine.Interface;
using Playhouse.Engine.Routines;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Kit;

/// <summary>
/// What a touched button leads to, a moment after it was let go, so that its spring is seen.
/// One thing at a time: until it has happened, other buttons only make their sounds and the back key does nothing.
/// </summary>
public sealed class NextStep : Component
{
    /// <summary>Seconds between a touch and what it does.</summary>
    public const float Moment = 0.23f;

    bool waits, isClear;

    /// <summary>Something is about to happen, or the player is on the way to the hub.</summary>
    public static bool IsBusy => Here.waits || Way.IsTaken;

    /// <summary>The one of the open scene.</summary>
    static NextStep Here => Scenes.Find<NextStep>() ?? throw new InvalidOperationException($"Scene \"{Scenes.Active.Name}\" is no scene of the kit.");

    /// <summary>Does something on this page.</summary>
    /// <returns>False when something else is about to happen.</returns>
    public static bool Do(Action action, float after = Moment) => Here.Take(action, after);

    /// <summary>Does something on this page, after a break for an advertisement.</summary>
    public static bool DoAfterBreak(Action action, float after)
    {
        var here = Here;
        return here.Take(() => AdBreak.Ask(here, _ => action()), after);
    }

    /// <summary>Lets all that came in on this page leave again, then shows another page of the same scene.</summary>
    public static bool ClearFor(Action show, float after)
    {
        if (!Do(show, after)) return false;
        foreach (var part in Scenes.All<PopIn>()) part.Leave(after - PopIn.LeaveTime);
        return true;
    }

    /// <summary>Leads to another scene, when asked with a break before it: it does not begin while an advertisement is shown.</summary>
    /// <returns>False when something else is about to happen.</returns>
    public static bool GoTo(string scene, float after = Moment, bool withBreak = false)
    {
        var here = Here;
        if (withBreak) return DoAfterBreak(() => here.Open(scene), after);
        if (!here.Take(() => here.Open(scene), after)) return false;
        here.ClearPage(after - PopIn.LeaveTime);
        return true;
    }

    protected override void SwitchedOn() => Run.BackKey.Listen(this, BackOrder.Game - 1, static () => IsBusy);

    protected override void SwitchedOff() => Run.BackKey.Leave(this);

    bool Take(Action action, float after)
    {
        if (IsBusy) return false;
        waits = after > 0;
        if (waits) Begin(Follow(action, after));
        else action();
        return true;
    }

    IEnumerator<Wait> Follow(Action action, float seconds)
    {
        yield return Wait.RealSeconds(seconds);
        waits = false;
        action();
    }

    void Open(string scene)
    {
        if (!isClear) ClearPage();
        Way.To(scene, doors: false);
    }

    /// <summary>What came in on this page leaves it again, so that only the background is still there when the next page takes over.</summary>
    void ClearPage(float after = 0)
    {
        isClear = true;
        foreach (var part in Scenes.All<PopIn>()) part.Leave(after);
    }

    protected override void Update()
    {
        if (isClear && !IsBusy) FillPage();
    }

    /// <summary>The next page could not be opened: this one is there again.</summary>
    void FillPage()
    {
        isClear = false;
        foreach (var part in Scenes.All<PopIn>()) part.Come();
    }
}
