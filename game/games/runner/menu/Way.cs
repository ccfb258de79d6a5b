using Playhouse.Engine;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.Runner;

/// <summary>From one scene of the runner to another: it is built while the doors close.</summary>
static class Way
{
    public static void To(string scene)
    {
        var doors = ScreenLOader.Ensure();
        if (doors.IsBusy || Run.Current.Scenes.IsLoading) return;
        Run.Current.Time.Scale = 1;
        if (Run.Current.Scenes.LoadInBackground(scene, hold: true) is { } load) doors.GoTo(load);
    }
}
