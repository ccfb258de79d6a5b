using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Frame;

/// <summary>The scene takes the whole window, whatever its shape.</summary>
public sealed class FillsWindow : Component
{
    protected override void SwitchedOn() => Run.Screen.FillsWindow = true;

    /// <summary>A page for parents gives it back when it closes.</summary>
    protected override void Update() => Run.Screen.FillsWindow = true;

    protected override void SwitchedOff() => Run.Screen.FillsWindow = false;
}
