namespace Playhouse.Game.Games.Arcade.Shooter;

/// <summary>The three levels: more asteroids each time, faster ones, and more visitors.</summary>
public static class Levels
{
    public static readonly LevelPlan First = new()
    {
        Scene = "Game Level1 SCN Easy", CurrentLevel = 1, Lives = 5, SpawnAsteroidAmount = 12, MaxAsteroids = 5, AsteroidStrength = 1,
        SpawnEnemyChance = 0, AsteroidMinVelocity = 0.2f, AsteroidMaxVelocity = 0.42f, DropMultiplier = 2.2f, LifeDropRate = 0.6f, BombDropRate = 0.8f,
    };

    public static readonly LevelPlan Medium = new()
    {
        Scene = "Game Level2 SCN Medium", CurrentLevel = 2, Lives = 4, SpawnAsteroidAmount = 13,
        DifficultyIncreaseAsteroidCount = 4, MaxAsteroids = 4, AsteroidStrength = 1,
        SpawnEnemyChance = 0.25f, SpawnEnemyAmount = 1, AsteroidMinVelocity = 0.22f, AsteroidMaxVelocity = 0.44f,
        DropMultiplier = 1.8f, LifeDropRate = 0.4f, BombDropRate = 0.7f,
    };

    public static readonly LevelPlan Hard = new()
    {
        Scene = "Game Level3 SCN Hard", CurrentLevel = 3, SpawnAsteroidAmount = 18, DifficultyIncreaseAsteroidCount = 3, MaxAsteroids = 4, AsteroidStrength = 2,
        SpawnEnemyChance = 0.3f, SpawnEnemyAmount = 5, AsteroidMinVelocity = 0.25f, AsteroidMaxVelocity = 0.5f,
        DropMultiplier = 1.5f, LifeDropRate = 0.45f, BombDropRate = 0.7f,
    };

    public static readonly LevelPlan[] All = [First, Medium, Hard];
}
