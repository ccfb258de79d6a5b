using Playhouse.Engine.Interface;
using Playhouse.Engine.Routines;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Kit;

/// <summary>
/// What a touched button leads to, a moment after it was let go, so that its spring is seen.
/// Until it has happened the way is taken: other buttons only make their sounds, and the back key does nothing.
/// </summary>
public sealed class NextStep : Component
{
    /// <summary>Seconds between a touch and what it does.</summary>
    public const float Moment = 0.23f;

    bool isClear;

    /// <summary>The one of the open scene.</summary>
    static NextStep Here => Scenes.Find<NextStep>() ?? throw new InvalidOperationException($"Scene \"{Scenes.Active.Name}\" is no scene of the kit.");

    /// <summary>Does something on this page, when asked after a break for an advertisement.</summary>
    /// <returns>False when something else is about to happen.</returns>
    public static bool Do(Action action, float after = Moment, bool withBreak = false)
    {
        if (!Way.IsFreeFor("another page")) return false;
        var here = Here;
        var then = withBreak ? () => AdBreak.Ask(here, _ => action()) : action;
        if (after > 0) here.Begin(Follow(then, after));
        else then();
        return true;
    }

    /// <summary>Lets all that came in on this page leave again, then shows another page of the same scene.</summary>
    public static bool ClearFor(Action show, float after)
    {
        if (!Do(show, after)) return false;
        Clear(after);
        return true;
    }

    /// <summary>Leads to another scene. All that came in on this page leaves it: only the background is still there when the next one takes over.</summary>
    /// <param name="withBreak">An advertisement comes first, as long as the page is still seen.</param>
    /// <returns>False when something else is about to happen.</returns>
    public static bool GoTo(string scene, float after = Moment, bool withBreak = false)
    {
        if (withBreak) return Do(() => GoTo(scene, PopIn.LeaveTime), after, withBreak: true);
        if (!Way.To(scene, doors: false, after: after)) return false;
        Clear(after);
        Here.isClear = true;
        return true;
    }

    /// <summary>When the next scene could not be opened, this page is there again.</summary>
    protected override void Update()
    {
        if (!isClear || Way.IsTaken) return;
        isClear = false;
        foreach (var part in Scenes.All<PopIn>()) part.Come();
    }

    static IEnumerator<Wait> Follow(Action action, float seconds)
    {
        var way = Way.Block();
        yield return Wait.RealSeconds(seconds);
        way.Object.RemoveNow();
        action();
    }

    static void Clear(float within)
    {
        foreach (var part in Scenes.All<PopIn>()) part.Leave(Math.Max(0, within - PopIn.LeaveTime));
    }
}
