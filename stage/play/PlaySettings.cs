using Playhouse.Engine.Scenes;
using Playhouse.Stage.Server;

namespace Playhouse.Stage.Play;

/// <summary>How a scene is played.</summary>
public sealed class PlaySettings
{
    public SceneList? Scenes { get; init; }
    public int Width { get; init; } = 540;
    public int Height { get; init; } = 960;
    public int Seed { get; init; } = 1;

    /// <summary>None: preferences live and die with the run.</summary>
    public string? DataFolder { get; init; }

    /// <summary>None: no host is set, as the game is shipped.</summary>
    public StandInServer? Server { get; init; }

    /// <summary>A player of this age has passed the age gate before. None: it is the first start, unless the preferences say otherwise.</summary>
    public int? Age { get; init; }

    public bool CanDraw { get; init; }
    public Action<string>? LogOutput { get; init; }
    public Dictionary<string, string> Preferences { get; init; } = [];
}
