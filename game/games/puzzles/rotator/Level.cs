using System.Globalization;
using System.Numerics;

namespace Playhouse.Game.Games.Puzzles.Rotator;

public enum LoopKind { Restart, Yoyo, Incremental }

/// <summary>All that tells one level from another. It follows from the level's number.</summary>
public sealed record Level
{
    public const int maxLevel = 1200;

    const int DotsTogether = 20;

    public Level(int level)
    {
        levelNumber = level;
        var third = level % 3;
        (numberDotsToCreate, numberDotsOnCircle) = level switch
        {
            1 => (3, 0),
            2 => (4, 2),
            3 => (5, 4),
            4 => (6, 5),
            _ => (level % 10 + 8, DotsTogether - 8 - level % 10),
        };
        if (level > 5) sizeRayonRation = 1 - (level > 10 && third == 0 ? level % 5 + 1 : level % 5) / 10f;
        var seconds = level is > 20 and < 30 ? 8 : 10;
        rotateDelay = level % 2 == 0 ? seconds + third : seconds - third;
        rotateLoopType = level > maxLevel / 2 ? LoopKind.Yoyo : LoopKind.Incremental;
        rotateEase = EaseOf(level);
    }

    public int levelNumber { get; }

    /// <summary>Dots that wait to be shot.</summary>
    public int numberDotsToCreate { get; init; }

    /// <summary>Dots that sit on the ring from the start.</summary>
    public int numberDotsOnCircle { get; init; }

    /// <summary>The ring's radius, 1 for the largest.</summary>
    public float sizeRayonRation { get; init; } = 1;

    /// <summary>Seconds of one turn.</summary>
    public float rotateDelay { get; }

    public bool rotateRight { get; init; }
    public RingEase rotateEase { get; init; }
    public LoopKind rotateLoopType { get; }
    public Vector3 rotateVector => new(0, 0, rotateRight ? 1 : -1);

    public override string ToString() => string.Create(CultureInfo.InvariantCulture,
        $"levelNumber = {levelNumber} - numberDotsToCreate = {numberDotsToCreate} - numberDotsOnCircle = {numberDotsOnCircle}"
        + $" - sizeRayonRation = {sizeRayonRation} - rotateDelay = {rotateDelay}"
        + $" - rotateVector = ({rotateVector.X:0.0}, {rotateVector.Y:0.0}, {rotateVector.Z:0.0})"
        + $" - rotateEase {rotateEase} - rotateLoopType = {rotateLoopType}");

    /// <summary>Elastic turns would be unfair, and the last two names are no curves.</summary>
    static RingEase EaseOf(int level)
    {
        var count = Enum.GetValues<RingEase>().Length;
        var ease = (RingEase)(level % count);
        while (ease is RingEase.InElastic or RingEase.OutElastic or RingEase.InOutElastic or RingEase.INTERNAL_Zero or RingEase.INTERNAL_Custom)
            ease = (RingEase)(((int)ease + 1) % count);
        return ease;
    }
}
