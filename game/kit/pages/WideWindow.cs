using Playhouse.Engine.Device;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Kit;

/// <summary>A sideways page takes all of a wider window. One that is wider still has the page in its middle, and the painting goes on beside it.</summary>
sealed class WideWindow : Component
{
    const float Widest = 2.4f; // width by height

    bool fills;

    protected override void Wake() => Update();

    protected override void Update()
    {
        var (screen, shape) = (Run.Screen, Run.Screen.WindowWidth / (float)Run.Screen.WindowHeight);
        var before = fills;
        fills = screen.Orientation == Orientation.Landscape && shape is > Screen.WideShape and <= Widest;
        if (fills || before) screen.FillsWindow = fills; // else it may be a page for parents that has the window
    }

    protected override void SwitchedOff() => Run.Screen.FillsWindow = false;
}
