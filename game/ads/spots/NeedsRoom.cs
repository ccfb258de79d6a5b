using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Ads;

/// <summary>Takes an icon at the side away in windows that are neither high nor wide: there it would lie on the game's own buttons.</summary>
public sealed class NeedsRoom : Component
{
    /// <summary>Width by height from which there is room.</summary>
    const float Wide = 1.58f;

    protected override void Update() => Get<appSpot>().Enabled = Run.Screen.Shape is <= 1 or >= Wide;
}
