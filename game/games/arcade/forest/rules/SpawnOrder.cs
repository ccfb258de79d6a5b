/*
 * Deals out pairs of an animal and a lane: lanes come from a shuffled array, shuffled again once
 * used up, while the animal is drawn afresh each time.
 */
using Playhouse.Engine;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Arcade.ForestDefenseGame;

/// <summary>Who comes next, and in which lane: every lane has its turn before one comes again.</summary>
public sealed class SpawnOrder(IEnumerable<Spawn> spawns, IEnumerable<float> lanePositions, Random random)
{
    /// <summary>
    /// A chance is a number of entries: chances 1 and 3 fill four places, three of them with the
    /// second kind.
    /// </summary>
    readonly SceneObject[] spawnsList = [.. spawns.SelectMany(static spawn => Enumerable.Repeat(spawn.spawnObject, spawn.spawnChance))];
    readonly float[] spawnPositions = Shuffled([.. lanePositions], random);
    int indexSpawn;

    public (SceneObject Kind, float Lane) Next()
    {
        if (indexSpawn >= spawnPositions.Length)
        {
            indexSpawn = 0;
            // A new round may begin with the lane that ended the last one.
            random.Shuffle(spawnPositions);
        }
        return (random.Pick(spawnsList), spawnPositions[indexSpawn++]);
    }

    static float[] Shuffled(float[] lanes, Random random)
    {
        random.Shuffle(lanes);
        return lanes;
    }
}
