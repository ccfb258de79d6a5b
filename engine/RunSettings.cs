using Playhouse.Engine.Scenes;

namespace Playhouse.Engine;

/// <summary>What a run is started with. The defaults suit a test: no window, no clock on the wall, no content on the disk changed.</summary>
public sealed class RunSettings
{
    public SceneList Scenes { get; init; } = new();

    /// <summary>Seconds of the clock on the wall. Without one, real time advances by 1/60 s an update.</summary>
    public Func<double>? WallClock { get; init; }

    public int Seed { get; init; } = 1;

    /// <summary>Folder of pictures, sounds, models and levels.</summary>
    public string ContentFolder { get; init; } = Content.ContentFolder.Default;

    /// <summary>Folder for preferences and downloads. None: they live in memory.</summary>
    public string? DataFolder { get; init; }

    public Action<string>? LogOutput { get; init; }

    /// <summary>Pictures can be drawn: an OpenGL context is current on this thread.</summary>
    public bool CanDraw { get; init; }
}
