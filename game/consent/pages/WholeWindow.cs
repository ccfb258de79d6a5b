using Playhouse.Engine;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Consent;

/// <summary>Gives its page the whole window while it shows. The cameras behind the page draw nothing meanwhile.</summary>
public sealed class WholeWindow : Component
{
    static readonly PerRun<Cover> cover = new(static () => new());

    protected override void SwitchedOn()
    {
        if (cover.Value.Pages++ > 0) return;
        Run.Screen.FillsWindow = true;
        foreach (var camera in Scenes.All<Camera>().Where(static camera => camera.Depth < Page.Depth))
        {
            cover.Value.Cameras.Add((camera, camera.Layers));
            camera.Layers = 0;
        }
    }

    protected override void SwitchedOff()
    {
        if (--cover.Value.Pages > 0) return;
        Run.Screen.FillsWindow = false;
        foreach (var (camera, layers) in cover.Value.Cameras) camera.Layers = layers;
        cover.Value.Cameras.Clear();
    }

    /// <summary>One page may come before the other has gone.</summary>
    sealed class Cover
    {
        public readonly List<(Camera Camera, uint Layers)> Cameras = [];
        public int Pages;
    }
}
