namespace Playhouse.Game.Games.Arcade.Shooter;

/// <summary>The numbers of a level.</summary>
public sealed record LevelPlan
{
    public required string Scene { get; init; }

    /// <summary>1, 2 or 3.</summary>
    public required int CurrentLevel { get; init; }

    /// <summary>The difficulty: at its start, by how much it grows, after how many asteroids each time (0: never), and how far.</summary>
    public float DifficultyMultiplier { get; init; } = 1;
    public float DifficultyMultiplierIncrease { get; init; } = 0.1f;
    public int DifficultyIncreaseAsteroidCount { get; init; }
    public float MaxDifficulty { get; init; } = 3;

    /// <summary>Units a second.</summary>
    public float AsteroidMinVelocity { get; init; } = 1;
    public float AsteroidMaxVelocity { get; init; } = 2;

    /// <summary>Seconds between two looks whether an asteroid is wanted.</summary>
    public float AsteroidSpawnDelay { get; init; } = 0.5f;

    /// <summary>Alive at once, at difficulty 1.</summary>
    public int MaxAsteroids { get; init; } = 3;

    /// <summary>In the whole level, without fragments; below 0 there is no end.</summary>
    public int SpawnAsteroidAmount { get; init; } = 5;

    /// <summary>How quickly asteroids and enemies rise out of the depth: part of the way in a second.</summary>
    public float AsteroidAlignToPlaneSpeed { get; init; } = 1;

    public bool SpawnAsteroidsWhenEnemy { get; init; }

    /// <summary>From this difficulty on asteroids come while an enemy is there.</summary>
    public float SpawnAsteroidsWhenEnemyDifficultyOveride { get; init; } = 2.5f;

    /// <summary>Fragments count as asteroids that are alive.</summary>
    public bool CountFragments { get; init; } = true;

    /// <summary>Alive at once, at difficulty 1.</summary>
    public int MaxEnemy { get; init; } = 1;

    /// <summary>In the whole level; below 0 there is no end.</summary>
    public int SpawnEnemyAmount { get; init; } = 5;

    public float SpawnEnemyEverySecond { get; init; } = 3;

    /// <summary>That one comes when it may; 0 switches them off.</summary>
    public float SpawnEnemyChance { get; init; } = 0.1f;

    /// <summary>Multiplies every asteroid's chance to drop a pickup.</summary>
    public float DropMultiplier { get; init; } = 1;

    /// <summary>What a pickup is: below the first number a life, below the second a better weapon, else a point.</summary>
    public float LifeDropRate { get; init; } = 0.05f;
    public float BombDropRate { get; init; } = 0.1f;
}
