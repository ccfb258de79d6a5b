using Playhouse.Engine;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Consent;

/// <summary>
/// Gives its page the whole window while it shows, with a soft change both ways. The cameras behind the page draw nothing meanwhile,
/// and where no music plays it brings its own.
/// </summary>
public sealed class WholeWindow : Component
{
    const string Song = "music/menu_2";

    static readonly PerRun<Cover> cover = new(static () => new());

    /// <summary>A page for parents is open.</summary>
    public static bool IsTaken => cover.Value.Pages > 0;

    protected override void SwitchedOn()
    {
        Run.Graphics.Dissolve();
        if (cover.Value.Pages++ > 0) return;
        Run.Screen.FillsWindow = true;
        foreach (var camera in Scenes.All<Camera>().Where(static camera => camera.Depth < Page.Depth))
        {
            cover.Value.Cameras.Add((camera, camera.Layers));
            camera.Layers = 0;
        }
        cover.Value.HasOwnMusic = Run.Sound.Music.Clip == null;
        if (cover.Value.HasOwnMusic) SceneMusic.Play(Song);
    }

    /// <summary>The page below takes or returns the window when that changes its shape.</summary>
    protected override void Update() => Run.Screen.FillsWindow = true;

    protected override void SwitchedOff()
    {
        Run.Graphics.Dissolve();
        if (--cover.Value.Pages > 0) return;
        Run.Screen.FillsWindow = false;
        foreach (var (camera, layers) in cover.Value.Cameras) camera.Layers = layers;
        cover.Value.Cameras.Clear();
        if (cover.Value.HasOwnMusic) SceneMusic.Stop();
    }

    /// <summary>One page may come before the other has gone.</summary>
    sealed class Cover
    {
        public readonly List<(Camera Camera, uint Layers)> Cameras = [];
        public int Pages;
        public bool HasOwnMusic;
    }
}
