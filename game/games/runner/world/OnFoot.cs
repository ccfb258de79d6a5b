using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Runner;

/// <summary>Leaves high jumps to the player whom its parent follows: nobody shall fly in front of the camera.</summary>
public sealed class OnFoot : Component
{
    const float HighestHop = 0.9f;

    protected override void LateUpdate()
    {
        var above = Object.Parent!.WorldPosition.Y - Street.Surface;
        Object.Position = new(0, -MathF.Max(0, above - HighestHop), 0);
    }
}
