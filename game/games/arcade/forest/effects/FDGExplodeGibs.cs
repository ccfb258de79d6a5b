using Playhouse.Engine.Physics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Arcade.ForestDefenseGame;

/// <summary>Throws the bodies below its object apart, and makes them tumble.</summary>
/// <param name="explosionPower">Metres a second of a body that weighs 1.</param>
public sealed class FDGExplodeGibs(float explosionPower) : Component
{
    const float Radius = 100, Torque = 500;

    protected override void Start()
    {
        foreach (var gib in Object.AllBelow<Body>())
        {
            gib.AddBlast(explosionPower, Object.WorldPosition, Radius);
            gib.AddTorque(new(Torque));
        }
    }
}
