/*
 * Holds the settings of the three levels as fixed plans, which Waves reads to decide how many
 * asteroids and visitors come and when a level is complete.
 */
namespace Playhouse.Game.Games.Arcade.Shooter;

/// <summary>The three levels: more asteroids each time, faster ones, and more visitors.</summary>
public static class Levels
{
    public static readonly LevelPlan First = new()
    {
        Scene = "Game Level1 SCN Easy", CurrentLevel = 1, Lives = 5, SpawnAsteroidAmount = 38, MaxAsteroids = 3, CountFragments = false, AsteroidStrength = 1,
        SpawnEnemyChance = 0, AsteroidMinVelocity = 0.2f, AsteroidMaxVelocity = 0.42f, DropMultiplier = 2.4f, LifeDropRate = 0.7f, BombDropRate = 0.7f,
    };

    /// <summary>
    /// From here on the difficulty rises after each 4 asteroids sent, until it reaches its limit.
    /// </summary>
    public static readonly LevelPlan Medium = new()
    {
        Scene = "Game Level2 SCN Medium", CurrentLevel = 2, Lives = 4, SpawnAsteroidAmount = 24, Giants = ["doughnut"],
        DifficultyIncreaseAsteroidCount = 4, MaxAsteroids = 3, AsteroidStrength = 1,
        SpawnEnemyChance = 0.25f, SpawnEnemyAmount = 3, AsteroidMinVelocity = 0.22f, AsteroidMaxVelocity = 0.44f,
        DropMultiplier = 2.4f, LifeDropRate = 0.7f, BombDropRate = 0.7f,
    };

    /// <summary>
    /// Asteroids keep coming while a visitor is about, which Waves would otherwise hold back.
    /// </summary>
    public static readonly LevelPlan Hard = new()
    {
        Scene = "Game Level3 SCN Hard", CurrentLevel = 3, SpawnAsteroidAmount = 28, Giants = ["planet", "cheese"],
        DifficultyIncreaseAsteroidCount = 4, MaxAsteroids = 3, AsteroidStrength = 1.5f,
        SpawnAsteroidsWhenEnemy = true, SpawnEnemyChance = 0.3f, SpawnEnemyAmount = 5, AsteroidMinVelocity = 0.25f, AsteroidMaxVelocity = 0.5f,
        DropMultiplier = 2.4f, LifeDropRate = 0.7f, BombDropRate = 0.7f,
    };

    /// <summary>
    /// GameOver takes All[CurrentLevel] as the next level, so after level 1 it gets All[1], Medium.
    /// It must stand below the three plans, because static fields are set in the order of the text.
    /// </summary>
    public static readonly LevelPlan[] All = [First, Medium, Hard];
}
