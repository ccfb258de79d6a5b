using Playhouse.Engine;
using Playhouse.Game.Frame;

namespace Playhouse.Stage.Play;

/// <summary>What the doors between scenes cost: they have to move smoothly, and nobody may wait long for them.</summary>
sealed class DoorTimes
{
    double moving, shut, longest;
    float? closedAt;
    int passed;

    /// <summary>Notes an update that is over, and how long the main thread worked for it.</summary>
    public void Note(Run run, double milliseconds)
    {
        var doors = run.Scenes.FindAny<ScreenLOader>();
        var isShown = doors?.Aniam is { ActiveInTree: true };
        if (!isShown)
        {
            if (closedAt is not { } since) return;
            longest = Math.Max(longest, run.Time.RealNow - since);
            closedAt = null;
            passed++;
            return;
        }
        closedAt ??= run.Time.RealNow;
        if (doors!.isDoorClosing) shut = Math.Max(shut, milliseconds);
        else moving = Math.Max(moving, milliseconds);
    }

    public IEnumerable<string> Lines()
    {
        if (passed == 0) yield break;
        yield return PlayReport.Line("doors passed", passed);
        yield return PlayReport.Line("doors seconds from first to last movement, longest", longest);
        yield return PlayReport.Line("doors moving, working ms worst", moving);
        yield return PlayReport.Line("doors shut, working ms worst", shut);
    }
}
