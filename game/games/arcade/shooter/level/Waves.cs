namespace Playhouse.Game.Games.Arcade.Shooter;

/// <summary>What the level does when it looks whether an asteroid is wanted.</summary>
public enum NextAsteroid { Comes, None, TooMany, LevelIsComplete }

/// <summary>Counts what flies about, and says what may come next. The difficulty grows with every few asteroids.</summary>
public sealed class Waves(LevelPlan plan)
{
    const int AsteroidsForEnemy = 3;

    public float DifficultyMultiplier { get; private set; } = LevelPlan.DifficultyMultiplier;
    public bool SpawnAsteroidsWhenEnemy { get; private set; } = plan.SpawnAsteroidsWhenEnemy;

    /// <summary>Alive now.</summary>
    public int AsteroidCounter { get; set; }
    public int EnemyCounter { get; set; }

    /// <summary>That the level has sent so far; fragments don't count.</summary>
    public int TotalAsteroidsCounter { get; private set; }
    public int TotalEnemyCounter { get; private set; }

    public NextAsteroid Next()
    {
        var all = plan.SpawnAsteroidAmount >= 0 && TotalAsteroidsCounter >= plan.SpawnAsteroidAmount;
        var isHeldBack = EnemyCounter > 0 && !SpawnAsteroidsWhenEnemy;
        if (all || isHeldBack) return AsteroidCounter <= 0 && EnemyCounter <= 0 ? NextAsteroid.LevelIsComplete : NextAsteroid.None;
        return AsteroidCounter < plan.MaxAsteroids + DifficultyMultiplier - 1 ? NextAsteroid.Comes : NextAsteroid.TooMany;
    }

    /// <summary>An asteroid was sent.</summary>
    public void CountAsteroid()
    {
        TotalAsteroidsCounter++;
        var step = plan.DifficultyIncreaseAsteroidCount;
        if (step < 1 || DifficultyMultiplier >= LevelPlan.MaxDifficulty || TotalAsteroidsCounter % step != 0) return;
        if (DifficultyMultiplier >= LevelPlan.SpawnAsteroidsWhenEnemyDifficultyOveride) SpawnAsteroidsWhenEnemy = true;
        DifficultyMultiplier += LevelPlan.DifficultyMultiplierIncrease;
    }

    /// <param name="lot">0 to 1.</param>
    public bool EnemyComes(float lot)
    {
        if (AsteroidCounter < AsteroidsForEnemy || plan.SpawnEnemyChance < lot) return false;
        if (plan.SpawnEnemyAmount >= 0 && TotalEnemyCounter >= plan.SpawnEnemyAmount) return false;
        return EnemyCounter < LevelPlan.MaxEnemy * MathF.Max(1, MathF.Floor(DifficultyMultiplier));
    }

    /// <summary>An enemy was sent.</summary>
    public void CountEnemy() => TotalEnemyCounter++;
}
