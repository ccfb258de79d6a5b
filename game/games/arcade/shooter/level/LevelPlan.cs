namespace Playhouse.Game.Games.Arcade.Shooter;

/// <summary>The numbers of a level.</summary>
public sealed record LevelPlan
{
    public required string Scene { get; init; }

    /// <summary>1, 2 or 3.</summary>
    public required int CurrentLevel { get; init; }

    /// <summary>Lives in reserve, at the start and at most.</summary>
    public int Lives { get; init; } = 3;

    /// <summary>The difficulty: at its start, by how much it grows, after how many asteroids each time (0: never), and how far.</summary>
    public const float DifficultyMultiplier = 1;
    public const float DifficultyMultiplierIncrease = 0.1f;
    public int DifficultyIncreaseAsteroidCount { get; init; }
    public const float MaxDifficulty = 3;

    /// <summary>Units a second.</summary>
    public float AsteroidMinVelocity { get; init; } = 1;
    public float AsteroidMaxVelocity { get; init; } = 2;

    /// <summary>Seconds between two looks whether an asteroid is wanted.</summary>
    public const float AsteroidSpawnDelay = 0.5f;

    /// <summary>Alive at once, at difficulty 1.</summary>
    public int MaxAsteroids { get; init; } = 3;

    /// <summary>How much a whole asteroid takes at difficulty 1.</summary>
    public float AsteroidStrength { get; init; } = 3;

    /// <summary>Sweets that also come as giants, which break into whole ones.</summary>
    public string[] Giants { get; init; } = [];

    /// <summary>In the whole level, without fragments; below 0 there is no end.</summary>
    public int SpawnAsteroidAmount { get; init; } = 5;

    /// <summary>How quickly asteroids and enemies rise out of the depth: part of the way in a second.</summary>
    public const float AsteroidAlignToPlaneSpeed = 1;

    /// <summary>Pieces of broken sweets count like whole ones: for how many are alive at once, and for the end of the level.</summary>
    public bool CountFragments { get; init; } = true;

    /// <summary>Asteroids come while an enemy is there, from the start or from this difficulty on.</summary>
    public bool SpawnAsteroidsWhenEnemy { get; init; }
    public const float SpawnAsteroidsWhenEnemyDifficultyOveride = 2.5f;

    /// <summary>Alive at once, at difficulty 1.</summary>
    public const int MaxEnemy = 1;

    /// <summary>In the whole level; below 0 there is no end.</summary>
    public int SpawnEnemyAmount { get; init; } = 5;

    public const float SpawnEnemyEverySecond = 3;

    /// <summary>That one comes when it may; 0 switches them off.</summary>
    public float SpawnEnemyChance { get; init; } = 0.1f;

    /// <summary>Multiplies every asteroid's chance to drop a pickup.</summary>
    public float DropMultiplier { get; init; } = 1;

    /// <summary>What a pickup is: below the first number a life, below the second a better weapon, else a point.</summary>
    public float LifeDropRate { get; init; } = 0.05f;
    public float BombDropRate { get; init; } = 0.1f;
}
