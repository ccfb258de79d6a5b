using Playhouse.Engine.Physics;
using Playhouse.Engine.Scenes;
using Playhouse.Engine.Sound;
using Playhouse.Game.Games.Arcade.Common;

namespace Playhouse.Game.Games.Arcade.ForestDefenseGame;

/// <summary>A zone that sends messages when certain things enter it, once for each time that their tag is listed.</summary>
public sealed class FDGTriggerFunction(string[] touchTargetTags, params TouchFunction[] touchFunctions) : Component
{
    readonly Clip soundHit = Run.Content.Get<Clip>("effects/giggle_toy");

    protected override void TriggerEntered(Collider other)
    {
        foreach (var tag in touchTargetTags)
        {
            if (tag != other.Object.Tag) continue;
            foreach (var function in touchFunctions) function.Call(Object, other.Object);
            PlaySound.Once(soundHit);
        }
    }
}
