using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Racing.SpaceRacer;

/// <summary>Stands on a block until the ship flies into it. Its second child shows the colour of its effect.</summary>
public sealed class PowerupCollectable(SpacerRacerPowerup powerup) : Component
{
    public void OnCollected()
    {
        GameSpaceRacerManager.Player.colorFx = Object.Children[1].Get<MeshVisual>().Materials[0].Color;
        PowerupManager.OnPowerupCollected(powerup);
        DespawnThis();
    }

    public void DespawnThis() => Pool.Return(Object);
}
