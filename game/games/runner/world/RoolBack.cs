using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Runner;

/// <summary>Rolls a thing backwards and puts it at the far end again, so that a few of them make an endless band.</summary>
public sealed class RoolBack : Component
{
    const float speed = 10; // units a second
    const float Passed = -108, RollBackValue = 108;

    protected override void Update()
    {
        var z = Object.Position.Z - speed * Time.Delta;
        Object.Position = Object.Position with { Z = z < Passed ? RollBackValue : z };
    }
}
