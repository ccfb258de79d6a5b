using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Hub.Island;

/// <summary>The scene takes the whole window, whatever its shape.</summary>
sealed class FillsWindow : Component
{
    protected override void SwitchedOn() => Run.Screen.FillsWindow = true;

    protected override void SwitchedOff() => Run.Screen.FillsWindow = false;
}
