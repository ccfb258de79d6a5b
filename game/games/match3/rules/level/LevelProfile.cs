namespace Playhouse.Game.Games.Match3;

/// <summary>All about one level. Its layers hold a value for each cell; their rows count from the top, those of the board from the bottom.</summary>
public sealed partial class LevelProfile
{
    public const int maxSize = 12, Colors = 6;

    /// <summary>Codes of the layer <see cref="chip"/>; 1 to 6 are the level's colours.</summary>
    public const int NoChip = -1, AnyChip = 0, Stone = 9;

    /// <summary>Codes of the layer <see cref="block"/>; 1 to 3 are blocks of so many layers.</summary>
    public const int Weed = 4, Branch = 5;

    /// <summary>Codes of the layer <see cref="powerup"/>.</summary>
    public const int CrossBomb = 1, SimpleBomb = 2, ColorBomb = 3;

    const int Cells = maxSize * maxSize;

    /// <summary>Its number on the map.</summary>
    public int level;

    public int width = 9, height = 9;

    /// <summary>Colours in play.</summary>
    public int chipCount = Colors;

    public int targetSugarDropsCount;
    public int firstStarScore = 100, secondStarScore = 200, thirdStarScore = 300;

    /// <summary>The chance, 0 to 1, that a new chip is a stone.</summary>
    public float stonePortion;

    public FieldTarget target;
    public Limitation limitation;
    public int moveCount = 30;

    /// <summary>Seconds.</summary>
    public int duraction = 100;

    /// <summary>Chips to collect, by the level's own colour index.</summary>
    public int[] countOfEachTargetCount = new int[Colors];

    public readonly bool[] slot = Layer(static _ => true), generator = Layer(static row => row == 0);

    /// <summary>The index of the cell to which resting chips are sent, plus one.</summary>
    public readonly int[] teleport = new int[Cells];

    public readonly bool[] sugarDrop = Layer(static row => row == maxSize - 1);
    public readonly int[] chip = new int[Cells], jelly = new int[Cells], block = new int[Cells], powerup = new int[Cells];

    /// <summary>Walls to the right of a cell, and below it.</summary>
    public readonly bool[] wallV = new bool[Cells], wallH = new bool[Cells];

    public bool GetSlot(int x, int row) => slot[Index(x, row)];
    public bool GetGenerator(int x, int row) => generator[Index(x, row)];
    public int GetTeleport(int x, int row) => teleport[Index(x, row)];
    public bool GetSugarDrop(int x, int row) => sugarDrop[Index(x, row)];
    public int GetChip(int x, int row) => chip[Index(x, row)];
    public int GetJelly(int x, int row) => jelly[Index(x, row)];
    public int GetBlock(int x, int row) => block[Index(x, row)];
    public int GetPowerup(int x, int row) => powerup[Index(x, row)];
    public bool GetWallV(int x, int row) => wallV[Index(x, row)];
    public bool GetWallH(int x, int row) => wallH[Index(x, row)];
    public int GetTargetCount(int color) => countOfEachTargetCount[color];

    public void SetSlot(int x, int row, bool value) => slot[Index(x, row)] = value;
    public void SetGenerator(int x, int row, bool value) => generator[Index(x, row)] = value;
    public void SetTeleport(int x, int row, int value) => teleport[Index(x, row)] = value;
    public void SetSugarDrop(int x, int row, bool value) => sugarDrop[Index(x, row)] = value;
    public void SetChip(int x, int row, int value) => chip[Index(x, row)] = value;
    public void SetJelly(int x, int row, int value) => jelly[Index(x, row)] = value;
    public void SetBlock(int x, int row, int value) => block[Index(x, row)] = value;
    public void SetPowerup(int x, int row, int value) => powerup[Index(x, row)] = value;
    public void SetWallV(int x, int row, bool value) => wallV[Index(x, row)] = value;
    public void SetWallH(int x, int row, bool value) => wallH[Index(x, row)] = value;
    public void SetTargetCount(int color, int count) => countOfEachTargetCount[color] = count;

    public int ScoreOf(StarType star) => star switch
    {
        StarType.First => firstStarScore,
        StarType.Second => secondStarScore,
        StarType.Third => thirdStarScore,
        _ => 0,
    };

    public static int Index(int x, int row) => x is >= 0 and < maxSize && row is >= 0 and < maxSize
        ? x + row * maxSize
        : throw new ArgumentOutOfRangeException(null, $"A level has no cell {x}, {row}.");

    static bool[] Layer(Func<int, bool> inRow) => [.. Enumerable.Range(0, Cells).Select(index => inRow(index / maxSize))];
}
