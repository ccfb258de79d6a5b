using Playhouse.Engine;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.Runner;

/// <summary>From one scene of the runner to another: it is built while the doors close.</summary>
static class Way
{
    /// <summary>Somebody is leaving already, or is being asked to watch something first.</summary>
    public static bool IsTaken => IsChanging || AdBreak.IsUnderWay;

    static bool IsChanging => ScreenLOader.Ensure().IsBusy || Run.Current.Scenes.IsLoading;

    public static void To(string scene)
    {
        if (IsChanging) return;
        Run.Current.Time.Scale = 1;
        if (Run.Current.Scenes.LoadInBackground(scene, hold: true) is { } load) ScreenLOader.Ensure().GoTo(load);
    }
}
