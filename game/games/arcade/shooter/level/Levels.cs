namespace Playhouse.Game.Games.Arcade.Shooter;

/// <summary>The three levels: more asteroids each time, faster ones, and more visitors.</summary>
public static class Levels
{
    public static readonly LevelPlan First = new()
    {
        Scene = "Game Level1 SCN Easy", CurrentLevel = 1, SpawnAsteroidAmount = 9, DifficultyIncreaseAsteroidCount = 5, MaxAsteroids = 2,
        SpawnEnemyChance = 0.15f, SpawnEnemyAmount = 1, AsteroidMinVelocity = 0.3f, AsteroidMaxVelocity = 0.6f, DropMultiplier = 1.8f, LifeDropRate = 0.4f, BombDropRate = 0.7f,
    };

    public static readonly LevelPlan Medium = new()
    {
        Scene = "Game Level2 SCN Medium", CurrentLevel = 2, SpawnAsteroidAmount = 25, DifficultyIncreaseAsteroidCount = 4, MaxAsteroids = 4,
        SpawnEnemyChance = 0.25f, SpawnEnemyAmount = 4, AsteroidMinVelocity = 0.5f, AsteroidMaxVelocity = 1.35f, DropMultiplier = 1.2f, LifeDropRate = 0.1f, BombDropRate = 0.35f,
    };

    public static readonly LevelPlan Hard = new()
    {
        Scene = "Game Level3 SCN Hard", CurrentLevel = 3, SpawnAsteroidAmount = 40, DifficultyIncreaseAsteroidCount = 3, MaxAsteroids = 5,
        SpawnEnemyChance = 0.35f, SpawnEnemyAmount = 7, AsteroidMinVelocity = 0.65f, AsteroidMaxVelocity = 1.9f, LifeDropRate = 0.1f, BombDropRate = 0.35f,
    };

    public static readonly LevelPlan[] All = [First, Medium, Hard];
}
