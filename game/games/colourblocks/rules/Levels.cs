namespace Playhouse.Game.Games.ColourBlocks;

/// <summary>What every level asks for.</summary>
public static class Levels
{
    public const int Count = 200;

    /// <summary>The levels before this one teach.</summary>
    public const int FirstFree = 8;

    const int TaughtTarget = 500, TargetALevel = 100;
    const float Slowest = 0.675f, Fastest = 0.375f; // seconds

    public static int TargetScore(int level) => level < FirstFree ? TaughtTarget : level * TargetALevel;

    /// <summary>Seconds from row to row.</summary>
    public static float DelayMovement(int level) => Math.Clamp((201 - level) / 200f, Fastest, Slowest);
}
