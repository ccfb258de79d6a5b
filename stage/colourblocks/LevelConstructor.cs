/*
 * Edits the block layout of the open grid and stores it as text under a level number. Update does
 * at most one thing in a frame: it fulfils the first raised wish in a fixed order, or else looks
 * for a tap on a cell. Loading, generating, recolouring and tapping place blocks through
 * Grid.InitGridCellItems, and saving takes the text from Grid.CellsText. GenerateAll is a routine
 * over many frames that shares loadLevelNumber and the open grid with the single wishes.
 */
using System.Numerics;
using Playhouse.Engine;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Input;
using Playhouse.Engine.Routines;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Games.ColourBlocks;
using static Playhouse.Game.Games.ColourBlocks.CELL_TYPE;

namespace Playhouse.Stage.ColourBlocks;

/// <summary>
/// Builds layouts in the well by taps, by chance or from a text, and keeps them by level number. It works while the board's state is
/// <see cref="STATE.LevelConstructor"/>; its switches stand in the window of <see cref="FPS"/>.
/// </summary>
public sealed class LevelConstructor : Component
{
    const int Blocks = 7; // plain colours
    /// <summary>
    /// The range holds 179 - 91 + 1 = 89 cells, more than the 69 that are filled at most, so
    /// picking without repeats cannot run out.
    /// </summary>
    const int FirstCell = 91, LastCell = 179, FewestCells = 50, MostCells = 69;
    const int BurstBits = 12;
    const int LastMade = 26, LastLevel = 200, FirstGenerated = 23;
    const int FewestRuns = 11, MostRuns = 16; // so often a level is made anew, and so often its colours are

    /// <summary>Wishes; each is reset when it is fulfilled.</summary>
    public bool clearGrid, saveGrid, deleteObstaclesMode, loadLevel, randomCells, generateCells;

    /// <summary>Modes; they stay until they are switched off.</summary>
    public bool deleteCellItemMode, setObstaclesMode;

    public int loadLevelNumber = -1;
    public string loadLevelString = "";

    static Grid Grid => Board.main.Grid;

    static GameStateData Store => Board.main.levels;

    public void LoadLevelConstructor()
    {
        Grid.ClearGrid();
        Grid.InitGridCellItems(Source);
        // The grid is already cleared and filled here; the check only decides about the message,
        // which needs four parts in each entry, as in "3_95_0_0".
        if (Source.Split(':').All(static entry => entry.Split('_').Length >= 4)) PopUpText.main.Show("Grid LOADED successfully !");
    }

    /// <summary>Gives the later levels copies of the earlier ones, by chance.</summary>
    public void CopyObstaclesFromTo()
    {
        for (var level = LastMade + 1; level <= LastLevel; level++)
        {
            var source = Store.GetLevelString(Random.Next(Levels.FirstFree, LastMade + 1));
            // An empty source is skipped, so that level keeps the layout it had.
            if (source != "") Store.ManageData(level, source, delete: false);
        }
        Save();
        PopUpText.main.Show($"Level[from, to] = [{LastMade}, {LastLevel}]\nRANDOM OBSTACLES FINISHED successfully !");
    }

    /// <summary>Makes the layouts of the later levels by chance alone, one in each update.</summary>
    public void GenerateFromTo() => Begin(GenerateAll());

    IEnumerator<Wait> GenerateAll()
    {
        for (var level = FirstGenerated; level <= LastLevel; level++)
        {
            // Each run begins with a cleared grid, so the last one decides which cells are filled;
            // the recolouring below keeps those cells.
            for (var left = Random.Next(FewestRuns, MostRuns + 1); left > 0; left--) GenerateCellsConstructor();
            for (var left = Random.Next(FewestRuns, MostRuns + 1); left > 0; left--) RandomCellsConstructor();
            // SaveGridConstructor takes its level from this field, so it must be set first; after
            // the routine it stays at the last level.
            loadLevelNumber = level;
            SaveGridConstructor();
            yield return Wait.Frame;
        }
    }

    protected override void Update()
    {
        if (Grid.state != STATE.LevelConstructor) return;
        if (Take(ref clearGrid)) Do(Grid.ClearGrid, "Grid CLEARED successfully !");
        else if (loadLevelNumber >= 1 && Take(ref saveGrid)) Do(SaveGridConstructor, "Grid SAVED successfully !");
        else if (Take(ref randomCells)) Do(RandomCellsConstructor, "Grid RANDOMIZED successfully !");
        else if (Take(ref generateCells)) Do(GenerateCellsConstructor, "Grid GENERATED successfully !");
        else if (Take(ref deleteObstaclesMode)) Do(DeleteObstaclesFromGridConstructor, "Obstacles REMOVED successfully !");
        else if (Source != "" && Take(ref loadLevel)) LoadLevelConstructor();
        else TakeTap();
    }

    /// <summary>
    /// A stored layout wins over loadLevelString, which counts only when the number is not positive
    /// or nothing is stored under it.
    /// </summary>
    string Source => loadLevelNumber > 0 && Store.GetLevelString(loadLevelNumber) is { Length: > 0 } stored ? stored : loadLevelString;

    void TakeTap()
    {
        if (Run.Input.Fingers is not [{ Phase: FingerPhase.Ended } finger, ..] || Run.Interface.Has(finger)) return;
        // The half makes the later cast round to the nearest cell: 2.7 becomes 3.2 and then 3.
        // Bounds are tested before the cast, which would turn -0.2 into column 0.
        var at = Board.main.CellAt(finger.Position) + new Vector2(0.5f);
        if (at.X < 0 || at.Y < 0 || at.X >= Grid.cols || at.Y >= Grid.rows) return;
        var index = (int)at.Y * Grid.cols + (int)at.X;
        var old = Grid.cellItems.GetCellItemByIndex(index);
        if (old != null && (deleteCellItemMode || !setObstaclesMode)) Grid.Remove(old);
        if (old != null && deleteCellItemMode) Burst(old);
        // Colours advance by two and wrap within 1 to 7, so repeated taps reach all seven: 1, 3,
        // 5, 7, 2, 4, 6, 1. An empty cell counts as 0 and gets 2.
        if (!deleteCellItemMode) Put(setObstaclesMode ? Obstacle : (CELL_TYPE)(((int)(old?.cellType ?? 0) + 1) % Blocks + 1), index);
    }

    static void Burst(CellItem item)
    {
        var bits = EffectsManager.Instance.effects[(int)EffectsManager.TypeOf(item.cellType)].Bits;
        SetEffectColorByCellType(bits, item.cellType);
        bits.Object.Position = Board.PlaceOf(item.gridIndex);
        bits.Emit(BurstBits);
    }

    /// <summary>Plain blocks burst in the colour of their name; the bits of the others stay as they are.</summary>
    static void SetEffectColorByCellType(Particles effect, CELL_TYPE cellType) => effect.Colors[0] = cellType switch
    {
        Blue or Lblue => new(0, 0, 1),
        Green => new(0, 1, 0),
        Magenta => new(1, 0, 1),
        Orange => new(1, 0.63f, 0),
        Red => new(1, 0, 0),
        Yellow => new(1, 235 / 255f, 4 / 255f),
        _ => effect.Colors[0],
    };

    void GenerateCellsConstructor()
    {
        Grid.ClearGrid();
        var free = Enumerable.Range(FirstCell, LastCell - FirstCell + 1).ToList();
        for (var left = Random.Next(FewestCells, MostCells + 1); left > 0; left--)
        {
            var index = Random.Pick(free);
            // A used cell leaves the list, so no cell is filled twice.
            free.Remove(index);
            Put(AnyColour(), index);
        }
    }

    void RandomCellsConstructor()
    {
        // The copy is needed because the loop removes and adds items in the collection it walks.
        // Obstacles are recoloured too and become plain blocks.
        foreach (var item in Grid.cellItems.ToArray())
        {
            Grid.Remove(item);
            Put(AnyColour(), item.gridIndex);
        }
    }

    void SaveGridConstructor()
    {
        Store.ManageData(loadLevelNumber, Grid.CellsText(), delete: false);
        Save();
    }

    static void DeleteObstaclesFromGridConstructor()
    {
        foreach (var item in Grid.cellItems.Where(static item => item.cellType == Obstacle).ToArray()) Grid.Remove(item);
    }

    /// <summary>
    /// Adds one block to what already lies in the grid, in the form of a one-entry layout: kind 3
    /// at index 95 is "3_95_0_0".
    /// </summary>
    static void Put(CELL_TYPE kind, int index) => Grid.InitGridCellItems($"{(int)kind}_{index}_0_0");

    static CELL_TYPE AnyColour() => (CELL_TYPE)Random.Next(1, Blocks + 1);

    /// <summary>
    /// Throws when no data folder is set; by then ManageData has already changed the levels in
    /// memory.
    /// </summary>
    static void Save() => Store.SaveData(Run.Settings.DataFolder ?? throw new InvalidOperationException("Saving needs --data."));

    /// <summary>
    /// Reads and resets a wish in one step, so that it is fulfilled once and not again in the next
    /// update.
    /// </summary>
    static bool Take(ref bool wish)
    {
        var was = wish;
        wish = false;
        return was;
    }

    /// <summary>
    /// The message comes only after the action has returned, so one that throws reports no success.
    /// </summary>
    static void Do(Action what, string done)
    {
        what();
        PopUpText.main.Show(done);
    }
}
