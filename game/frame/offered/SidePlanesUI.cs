using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Frame;

/// <summary>Two bars beside the picture of some scenes while it is wider than high.</summary>
public sealed class SidePlanesUI : OnePerScene<SidePlanesUI>
{
    /// <summary>Build indices of the scenes with bars.</summary>
    public int[] ActivatesOnLevel = [];

    public bool ActivatePlanes, OnDebug;

    protected override void Wake()
    {
        base.Wake();
        if (Object.Removed) return;
        Object.Keep();
        Scenes.Changed += Evaluate;
        Evaluate(Scenes.Active);
    }

    protected override void WhenRemoved() => Scenes.Changed -= Evaluate;

    protected override void Update()
    {
        var shown = ActivatePlanes && Run.Screen.Width >= Run.Screen.Height;
        for (var i = 0; i < 2; i++) Object.Children[i].Active = shown;
    }

    void Evaluate(LoadedScene scene)
    {
        ActivatePlanes = ActivatesOnLevel.Contains(scene.Index);
        if (OnDebug) Log.Info("Actual Level: " + scene.Index);
    }
}
