using Playhouse.Engine;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Racing.SpaceRacer;

/// <summary>On a section's object: puts something to collect on some of its blocks.</summary>
public sealed class PowerupSpawner : Component
{
    /// <summary>The part of the blocks that hold one.</summary>
    public float powerupFrequency = 0.25f;

    /// <summary>One for each kind.</summary>
    public required Pool[] powerups;

    public void SpawnPowerups(Block block)
    {
        if (block.SpawnPoints.Count == 0)
        {
            Log.Warning($"Attempting to spawn powerup, but no spawn points found in block {block.Object.Name}");
            return;
        }
        if (Random.NextSingle() >= powerupFrequency) return;
        var point = Random.Pick(block.SpawnPoints).Object;
        Random.Pick(powerups).Take(point.WorldPosition, point.WorldRotation, point);
    }
}
