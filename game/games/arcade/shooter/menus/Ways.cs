using Playhouse.Engine;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.Arcade.Shooter;

/// <summary>From scene to scene of the game, behind the doors.</summary>
static class Ways
{
    public static void GoTo(string scene)
    {
        var run = Run.Current;
        if (run.Scenes.IsLoading || ScreenLOader.Ensure().IsBusy) return;
        if (run.Scenes.LoadInBackground(scene, hold: true) is { } load) ScreenLOader.Ensure().GoTo(load);
        run.Time.Scale = 1;
    }
}
