using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Racing.SpaceRacer;

/// <summary>A stretch of the way: it chooses the blocks of its rows and knows when it has made them all.</summary>
public abstract class LevelSection : Component
{
    /// <summary>Places gifts on some of its blocks, if its object has one.</summary>
    public PowerupSpawner? PowerupSpawner { get; private set; }

    public virtual void StartNewBlockRow(float z) { }

    public abstract SceneObject GenerateBlock(float x, float z);

    public abstract bool IsCompleted();

    /// <summary>Back to its first row.</summary>
    public abstract void Reset();

    protected override void Wake() => PowerupSpawner = Object.Find<PowerupSpawner>();
}

/// <summary>The same block again and again.</summary>
public sealed class ConstantSection : LevelSection
{
    public required Pool block;
    public int length = 3;

    /// <summary>It never ends.</summary>
    public bool isInfinite;

    int rowCount;

    public override void StartNewBlockRow(float z) => rowCount++;

    public override SceneObject GenerateBlock(float x, float z) => block.Take(new(x, 0, z));

    public override bool IsCompleted() => !isInfinite && rowCount >= length;

    public override void Reset() => rowCount = 0;
}

/// <summary>Any of its blocks beside any other, and no row lies quite behind the one before.</summary>
public sealed class RandomSection : LevelSection
{
    const int XStep = 4, FarthestStep = 8;

    public required Pool[] blocks;
    public int length = 10;

    int rowCount;
    float rowXOffset;

    public override void StartNewBlockRow(float z)
    {
        rowXOffset = XStep * Random.Next(-FarthestStep, FarthestStep);
        rowCount++;
    }

    public override SceneObject GenerateBlock(float x, float z) => blocks[Random.Next(blocks.Length)].Take(new(x + rowXOffset, 0, z));

    public override bool IsCompleted() => rowCount >= length;

    public override void Reset() => rowCount = 0;
}

/// <summary>One block for some rows, then the next: streets and gates that lie in line.</summary>
public sealed class SectionSequence : LevelSection
{
    public required Pool[] blockSequence;
    public int rowsPerBlock = 3;
    public int repeats = 1;

    int sequenceIndex, blockCount, loops;

    /// <summary>Counts before the row is built: the first block of a pass stands in one row less, and the pass ends with that one.</summary>
    public override void StartNewBlockRow(float z)
    {
        if (++blockCount < rowsPerBlock) return;
        blockCount = 0;
        if (++sequenceIndex < blockSequence.Length) return;
        sequenceIndex = 0;
        loops++;
    }

    public override SceneObject GenerateBlock(float x, float z) => blockSequence[sequenceIndex].Take(new(x, 0, z));

    public override bool IsCompleted() => loops >= repeats;

    public override void Reset() => sequenceIndex = blockCount = loops = 0;
}
