using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Puzzles.Common;

/// <summary>The scene takes the whole window and has one layout for wide windows and one for high ones.</summary>
public sealed class TwoLayouts : Component
{
    public TwoLayouts() => Order = -1;

    public static bool IsWide => Run.Screen.Orientation == Orientation.Landscape;

    protected override void Wake() => Update();

    /// <summary>A page for parents takes the window for itself and gives it back.</summary>
    protected override void Update()
    {
        Run.Screen.FillsWindow = true;
        Run.Screen.Orientation = Run.Screen.WindowWidth > Run.Screen.WindowHeight ? Orientation.Landscape : Orientation.Portrait;
    }

    protected override void SwitchedOff() => Run.Screen.FillsWindow = false;
}
