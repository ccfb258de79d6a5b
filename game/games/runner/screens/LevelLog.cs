using Playhouse.Engine;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.Runner;

/// <summary>The runner's progress, told to the server by the object "LevelLog", which outlives its scene.</summary>
static class LevelLog
{
    const string Name = "LevelLog";

    public static void Send(int level, int group, string status) => Sender().makeLog(level, group, status);

    /// <summary>Makes the sender unless there is one.</summary>
    public static ZelvoraLevelLogs Sender()
    {
        var scenes = Run.Current.Scenes;
        if (scenes.Find(Name)?.Find<ZelvoraLevelLogs>() is { } known) return known;
        _ = Servers.Current; // read from its file now, not when a run ends
        var sender = new ZelvoraLevelLogs();
        scenes.Place(new(Name) { Components = { sender } });
        return sender;
    }
}
