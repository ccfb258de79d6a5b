using Playhouse.Engine.Physics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Runner.Crossing;

/// <summary>An edge of the field: who goes over it has ended the game.</summary>
public sealed class OutOfBounds(SceneObject joystick) : Component
{
    protected override void TriggerEntered(Collider other)
    {
        if (other.Object.Tag != "Player") return;
        joystick.Active = false;
        other.Object.Active = false;
        Scenes.Get<Crossing>().GameOver();
    }
}
