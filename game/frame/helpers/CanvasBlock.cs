using Playhouse.Engine;
using Playhouse.Engine.Interface;

namespace Playhouse.Game.Frame;

/// <summary>Keeps fingers from every canvas while an advertisement or a menu lies over them.</summary>
sealed class CanvasBlock
{
    List<Canvas> grObjects = [];

    public void blockCanvas()
    {
        grObjects = Run.Current.Scenes.All<Canvas>().FindAll(static canvas => canvas.TakesTouches);
        foreach (var canvas in grObjects) canvas.TakesTouches = false;
    }

    public void resumeCanvas()
    {
        foreach (var canvas in grObjects) canvas.TakesTouches = true;
        grObjects.Clear();
    }
}
