using Playhouse.Engine;
using Playhouse.Game.Frame;

namespace Playhouse.Stage.Play;

/// <summary>What the doors between scenes cost: they have to move smoothly, and nobody may wait long for them.</summary>
sealed class DoorTimes
{
    readonly List<double> ways = [];
    double moving, shut;
    float? closedAt;

    /// <summary>Nobody sees what the last update did.</summary>
    public bool AreShut { get; private set; }

    /// <summary>Notes an update that is over, and how long the main thread worked for it.</summary>
    public void Note(Run run, double milliseconds)
    {
        var doors = run.Scenes.FindAny<ScreenLOader>();
        var isShown = doors?.Aniam is { ActiveInTree: true };
        AreShut = isShown && doors!.isDoorClosing;
        if (!isShown)
        {
            if (closedAt is not { } since) return;
            ways.Add(run.Time.RealNow - since);
            closedAt = null;
            return;
        }
        closedAt ??= run.Time.RealNow;
        if (AreShut) shut = Math.Max(shut, milliseconds);
        else moving = Math.Max(moving, milliseconds);
    }

    public IEnumerable<string> Lines()
    {
        if (ways.Count == 0) yield break;
        yield return PlayReport.Line("doors passed", ways.Count);
        yield return PlayReport.Line("doors, seconds from the tap until open, median", PlayReport.At(ways, 0.5));
        yield return PlayReport.Line("doors, seconds from the tap until open, worst", PlayReport.At(ways, 1));
        yield return PlayReport.Line("doors moving, working ms worst", moving);
        yield return PlayReport.Line("doors shut, working ms worst", shut);
    }
}
