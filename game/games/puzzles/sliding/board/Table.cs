using System.Numerics;
using Playhouse.Engine;
using Playhouse.Engine.Routines;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;
using Playhouse.Game.Frame.Touching;
using Playhouse.Game.Games.Puzzles.Common;

namespace Playhouse.Game.Games.Puzzles.Zelvora15Puzzle;

/// <summary>The board. Each time it is shown, a new game begins after a break: built, shuffled, played, solved.</summary>
public sealed class Table : OnePerScene<Table>
{
    public const string XML_LEVEL_NAME = "ZELVORA_15_PUZZLE_LEVELS";
    public const int MostCells = 25;

    const int LevelsOfASize = 3;
    const float ShuffleDelay = 1.1f; // seconds after the last stone began to appear
    const float LookTime = 2; // seconds for a look at the picture, before the hand shows the next move

    /// <summary>A scale, which climbs as more stones lie where they belong.</summary>
    public static readonly string[] Chimes = [.. Enumerable.Range(1, 8).Select(static step => $"combo_{step}")];

    /// <summary>Boards that were solved since the program began. Nothing of this game is stored.</summary>
    static readonly PerRun<int> solved = new(static () => 0);

    public readonly List<Stone> stones = [];
    public readonly List<TablePos> tablePositions = [];

    /// <summary>The board's area, in the units of the two roots.</summary>
    public const float width = 48, height = 48;

    /// <summary>The size of the next game.</summary>
    public int rows = 3, cols = 3;

    public required SceneObject positionsRoot, stonesRoot;
    public required Tray tray;
    public required Playmate playmate;
    public required Sparkles sparkles;

    /// <summary>Moves of a shuffle. An odd number never ends where it began.</summary>
    public int shuffleCount = 255;

    public bool isShuffleEnabled, checkSolution, isLevelConstructorEnabled;

    /// <summary>The level of the next game.</summary>
    public int levelNumber;

    public bool isPuzzleSolved;

    public Puzzle Puzzle { get; private set; } = new(3, 3);

    int examples;
    float movedAt;

    /// <summary>The shuffle is over: stones move and the clock runs.</summary>
    public bool WasShuffle { get; private set; }

    /// <summary>The stone that a finger holds on its way to the gap.</summary>
    public Stone? Dragged { get; set; }

    /// <summary>The smallest board, until three have been solved: the hand leads to the picture.</summary>
    bool IsLesson => solved.Value < LevelsOfASize && stones.Count == 8;

    /// <summary>Stones that the player has moved since the scene began.</summary>
    public int Moves { get; private set; }

    /// <summary>Those moved without a hand that leads.</summary>
    public int Practice => IsLesson ? 0 : Moves;

    public bool TakesInput => WasShuffle && !isPuzzleSolved;

    public TablePos At(Cell cell) => tablePositions[(cell.i - 1) * Puzzle.Cols + cell.j - 1];

    public Stone? StoneOn(Cell cell) => Puzzle.Places.IndexOf(cell) is >= 0 and var index ? stones[index] : null;

    /// <summary>Until the break is over, the board is empty and no clock runs.</summary>
    public void LoadLevel()
    {
        Clear();
        Game.Instance.timeGamePlay = 0;
        var size = CellSize(rows, cols);
        tray.Hold(new(cols * size, rows * size), new(width, height));
        AdBreak.Ask(this, ZelvoraVideoAdFinished);
    }

    /// <summary>What the hand draws into the gap: in a lesson the next stone on the way to the picture, else any that can go there, by turns.</summary>
    public (SceneObject, Vector3)[] Example()
    {
        if (!TakesInput || Dragged != null || (IsLesson && Time.Now < movedAt + LookTime)) return [];
        Stone[] beside = [.. stones.Where(stone => stone.Place.IsNextTo(Puzzle.Gap))];
        var shown = IsLesson && Puzzle.WayBack is { } next ? StoneOn(next)! : beside[examples++ % beside.Length];
        return shown.IsAtRest ? [(shown.Object, shown.WayToGap)] : [];
    }

    public void GestureLeft() => Gesture(0, 1);
    public void GestureRight() => Gesture(0, -1);
    public void GestureUp() => Gesture(1, 0);
    public void GestureDown() => Gesture(-1, 0);

    public void Slide(Cell from)
    {
        var to = Puzzle.Gap;
        if (!Puzzle.Slide(from)) return;
        Moves++;
        movedAt = Time.Now;
        AudioController.Instance.PlaySound("hand_slap_belly");
        if (StoneOn(to)!.Goal != to) return;
        sparkles.FlyFrom(At(to).Object, 9);
        AudioController.Instance.PlaySound(Chimes[(Puzzle.StonesAtHome - 1) * Chimes.Length / stones.Count]);
    }

    public void ShuffleTable()
    {
        if (isShuffleEnabled) _ShuffleTable();
        WasShuffle = true;
    }

    protected override void SwitchedOn() => LoadLevel();

    protected override void SwitchedOff() => (isPuzzleSolved, WasShuffle) = (false, false);

    protected override void Update()
    {
        if (!TakesInput) return;
        Game.Instance.timeGamePlay += Time.Delta;
        if (checkSolution && IsPuzzleSolved()) Begin(OnPuzzleCompleted());
    }

    /// <summary>An answer that comes after the player has left the screen begins nothing.</summary>
    void ZelvoraVideoAdFinished(bool seen)
    {
        if (!IsOn) return;
        levelNumber = levelNumber < 1 ? 1 : Math.Min(levelNumber, GameStateData.Instance.myData.levels.Count);
        _InitTable();
    }

    void _InitTable()
    {
        Puzzle = new(rows, cols, GameStateData.Instance.Goals(rows, cols, levelNumber));
        GenerateTable(rows, cols);
        foreach (var stone in stones) stone.InitPosition();
        Begin(WaitBeforeShuffle());
        levelNumber = levelNumber < LevelsOfASize ? levelNumber + 1 : 1;
    }

    void _ShuffleTable()
    {
        Puzzle.Shuffle(shuffleCount, Random);
        AudioController.Instance.PlaySound("whoosh_1");
        playmate.Wonder();
    }

    void GenerateTable(int rowsNum, int colsNum)
    {
        Clear();
        var size = CellSize(rowsNum, colsNum);
        var cells = rowsNum * colsNum;
        for (var k = 0; k < cells - 1; k++) stones.Add(Lay(stonesRoot.Children[k], k).Get<Stone>());
        for (var k = 0; k < cells; k++)
        {
            var cell = new Cell(k / colsNum + 1, k % colsNum + 1);
            tablePositions.Add(Lay(positionsRoot.Children[k], k).Get<TablePos>());
            tablePositions[k].Lay(cell, StoneOn(cell));
        }

        SceneObject Lay(SceneObject item, int k)
        {
            item.Scale = new(size, size, 1);
            item.Position = new((k % colsNum + 0.5f) * size - width / 2, height / 2 - (k / colsNum + 0.5f) * size, 0);
            item.Active = true;
            return item;
        }
    }

    float CellSize(int rowsNum, int colsNum) => Math.Min(width / colsNum, height / rowsNum);

    void Clear()
    {
        StopRoutines();
        (isPuzzleSolved, WasShuffle, Dragged) = (false, false, null);
        foreach (var stone in stones) stone.Object.Active = false;
        foreach (var cell in tablePositions) cell.Object.Active = false;
        stones.Clear();
        tablePositions.Clear();
    }

    IEnumerator<Wait> WaitBeforeShuffle()
    {
        yield return Wait.Seconds((stones.Count - 1) * Game.stonesAnimationDeltaTime + ShuffleDelay);
        ShuffleTable();
    }

    /// <summary>Moves the stone that lies so many rows and columns from the gap.</summary>
    void Gesture(int down, int right)
    {
        if (Dragged == null) Slide(new(Puzzle.Gap.i + down, Puzzle.Gap.j + right));
    }

    bool IsPuzzleSolved() => !isLevelConstructorEnabled && Puzzle.IsSolved;

    IEnumerator<Wait> OnPuzzleCompleted()
    {
        (isPuzzleSolved, Dragged) = (true, null);
        solved.Value++;
        AudioController.Instance.PlaySound("Game_WIN");
        playmate.Dance();
        foreach (var stone in stones) sparkles.FlyFrom(stone.Object, 5);
        yield return Wait.Seconds(Game.durationShowPuzzleSolved);
        PopupSuccess();
    }

    void PopupSuccess()
    {
        (isPuzzleSolved, WasShuffle) = (false, false);
        Game.Instance.state = Game.State.PopupSuccess;
    }
}
