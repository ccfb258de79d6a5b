using System.Numerics;
using Playhouse.Engine.Physics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Arcade.Shooter;

/// <summary>What bombs and other things of a level may call; none does at present.</summary>
public sealed partial class GameControllerSCN
{
    /// <summary>Throws everything around a point away from it, but for the ship's own bullets.</summary>
    public void Explosion(Vector3 position, float radius, float power) =>
        Run.Physics.Blast(position, radius, power, layers: ~PhysicsWorld.LayerBit(Layers.Bullets));

    /// <summary>Removes everything with a tag.</summary>
    public void DestroyAll(string tag)
    {
        foreach (var item in Scenes.AllTagged(tag).ToList()) Pool.Return(item);
    }
}
