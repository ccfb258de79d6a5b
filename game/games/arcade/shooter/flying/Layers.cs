/*
 * Tells the physics which layers ignore each other; bullets still meet enemies, and enemy bullets
 * still meet the ship, as neither pair is listed.
 */
namespace Playhouse.Game.Games.Arcade.Shooter;

/// <summary>What flies about, by layer: who passes through whom.</summary>
public static class Layers
{
    public const int Ship = 1, Bullets = 2, EnemyBullets = 3, Enemies = 4;

    public static void Separate()
    {
        (int, int)[] strangers = [(Bullets, Bullets), (Bullets, Ship), (Bullets, EnemyBullets), (EnemyBullets, EnemyBullets), (EnemyBullets, Enemies)];
        foreach (var (one, other) in strangers) Engine.Run.Current.Physics.Ignore(one, other);
    }
}
