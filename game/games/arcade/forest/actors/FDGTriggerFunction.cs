using Playhouse.Engine.Physics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Arcade.ForestDefenseGame;

/// <summary>A zone that sends messages when certain things enter it.</summary>
public sealed class FDGTriggerFunction(string[] touchTargetTags, params TouchFunction[] touchFunctions) : Component
{
    protected override void TriggerEntered(Collider other)
    {
        if (!touchTargetTags.Contains(other.Object.Tag)) return;
        foreach (var function in touchFunctions) function.Call(Object, other.Object);
    }
}
