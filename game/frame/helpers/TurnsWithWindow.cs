using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Frame;

/// <summary>For scenes that look well in any shape: sideways in a wide window, else upright.</summary>
public sealed class TurnsWithWindow : Component
{
    protected override void Wake() => Update();

    protected override void Update() => Run.Screen.Orientation = Run.Screen.IsWindowWide ? Orientation.Landscape : Orientation.Portrait;
}
