using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Kit;

/// <summary>A sideways picture takes all of a window of these shapes, width by height. In others its painting goes on beside it.</summary>
public sealed class TakesWindow(float narrowest, float widest) : Component
{
    bool fills;

    protected override void Wake() => Update();

    protected override void Update()
    {
        var (screen, shape) = (Run.Screen, Run.Screen.WindowWidth / (float)Run.Screen.WindowHeight);
        var before = fills;
        fills = screen.Orientation == Orientation.Landscape && shape >= narrowest && shape <= widest;
        if (fills || before) screen.FillsWindow = fills; // else it may be a page for parents that has the window
    }

    protected override void SwitchedOff() => Run.Screen.FillsWindow = false;
}
