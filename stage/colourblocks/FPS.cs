/*
 * Draws a debug window on each GUI pass and passes what is pressed or typed in it straight to the
 * board, the grid and the LevelConstructor on the same object. The switches and fields write into
 * the constructor's own fields, while the buttons call its methods or change the grid's state.
 * Board.main must exist by the time the window is drawn.
 */
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Games.ColourBlocks;
using Playhouse.Game.Kit;

namespace Playhouse.Stage.ColourBlocks;

/// <summary>A window that tells the frame rate and holds the switches of the level constructor.</summary>
public sealed class FPS : Component
{
    const float FromRight = 1.275f; // widths of the window
    const float RowHeight = 42;

    readonly FrameRate rate = new();
    Area windowRect = new(0, 0, 333, 40);

    protected override void Start()
    {
        Run.FpsLimit = FrameRate.Limit;
        // Places the left edge: 1.275 × 333 is about 425 from the right side of the screen, which
        // leaves about 92 free beside the window.
        windowRect = windowRect with { X = Run.Screen.Width - FromRight * windowRect.Width };
    }

    protected override void Update() => rate.Measure(Time);

    protected override void DrawGui()
    {
        windowRect = Gui.BeginWindow(0, windowRect, "DEBUG Info");
        DoControlsWindow(Get<LevelConstructor>());
        Gui.EndWindow();
    }

    void DoControlsWindow(LevelConstructor constructor)
    {
        var grid = Board.main.Grid;
        Gui.BeginRow();
        if (Gui.Button("Restart", 100, RowHeight)) Board.main.Object.Send(nameof(Board.Init), needsReceiver: true);
        if (Gui.Button("Quit", 100, RowHeight)) Run.Quit();
        Gui.Space();
        Gui.Label("FPS: " + rate.format);
        Gui.EndRow();
        // Read once before the button, so that its label and the state it switches to agree: a
        // press while on goes back to Running.
        var isOn = grid.state == STATE.LevelConstructor;
        if (Gui.Button(isOn ? "Stop Constructor" : "Start Constructor", 200, RowHeight))
        {
            if (grid.isTutorialGoing) Tutorial.main.SkipTutorial(); // its words would go on over the work
            grid.state = isOn ? STATE.Running : STATE.LevelConstructor;
        }
        Toggle("Clear Grid", ref constructor.clearGrid);
        Toggle("Save Grid", ref constructor.saveGrid);
        Toggle("Delete Cell Item Mode", ref constructor.deleteCellItemMode);
        Toggle("Set Obstacles Mode", ref constructor.setObstaclesMode);
        Toggle("Delete Obstacles Mode", ref constructor.deleteObstaclesMode);
        Toggle("Load Level", ref constructor.loadLevel);
        Toggle("Random Cells", ref constructor.randomCells);
        Toggle("Generate Cells", ref constructor.generateCells);
        constructor.loadLevelString = Gui.Field(constructor.loadLevelString, 320);
        Gui.BeginRow();
        // The field is filled from the number and parsed back on each pass. "12" gives 12; an
        // empty or unreadable text gives -1, which the field shows next time. Typing alone loads
        // nothing here.
        constructor.loadLevelNumber = int.TryParse(Gui.Field($"{constructor.loadLevelNumber}", 60), out var typed) ? typed : -1;
        if (Gui.Button("Prev", 100, RowHeight)) Leaf(constructor, -1);
        if (Gui.Button("Next", 100, RowHeight)) Leaf(constructor, 1);
        Gui.EndRow();
        if (Gui.Button("Copy Obstacles From To", 320, RowHeight)) constructor.CopyObstaclesFromTo();
        if (Gui.Button("Generate From To", 320, RowHeight)) constructor.GenerateFromTo();
    }

    /// <summary>
    /// Steps the number and loads that level at once, so the number must change before the call.
    /// From 7, "Next" loads 8.
    /// </summary>
    static void Leaf(LevelConstructor constructor, int by)
    {
        constructor.loadLevelNumber += by;
        constructor.LoadLevelConstructor();
    }

    /// <summary>
    /// A ref parameter lets one helper draw the switch from a constructor's field and store the
    /// answer in it.
    /// </summary>
    static void Toggle(string text, ref bool value) => value = Gui.Toggle(value, text);
}
