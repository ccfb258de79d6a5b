/*
 * Turns finger strokes into vehicles and window buttons into changes of the stored levels. Update
 * gathers free cells in a stroke while the finger moves, and creates a vehicle when it is lifted;
 * DrawGui shows the window and the latest message. Both do nothing while the Constructor is
 * disabled. The Constructor holds the level number and view settings that are being edited, and
 * GameStateData holds the levels, so buttons act on whatever number the loader has at that moment.
 * Outcomes are announced through Tell.
 */
using System.Numerics;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Input;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;
using Playhouse.Game.Games.SlidingVehicle;

namespace Playhouse.Stage.SlidingVehicle;

/// <summary>
/// The level editor: a finger draws vehicles onto free cells, a window saves and deletes levels and leafs through them. The file goes to
/// the data folder.
/// </summary>
public sealed class LevelEditor : Component
{
    const float timeDuration = 1.7f; // seconds
    const float WindowHeight = 800;

    /// <summary>The tick boxes for the side of the exit, and the side of the board that each stands for; without a tick it is below.</summary>
    static readonly (string Text, int Side)[] cameraViews = [("Camera UP", 3), ("Camera RIGHT", 0), ("Camera DOWN", 1), ("Camera LEFT", 2)];

    const int WithoutTick = 1;

    /// <summary>
    /// Holds the place until Start knows the board's real number of columns.
    /// </summary>
    Stroke stroke = new(6);
    Area windowRect = new(0, 0, 333, 40);
    /// <summary>
    /// Null means that the field shows the number itself; other text is an entry that is not yet a
    /// number.
    /// </summary>
    string? levelNumberString, carViewIndexString;
    /// <summary>
    /// The ticked side, or -1 when no box is ticked.
    /// </summary>
    int cameraView = 0, carViewIndex;
    bool isMain;
    string actionString = "";
    /// <summary>
    /// Minus infinity makes the elapsed time infinite, so no message shows before the first Tell.
    /// </summary>
    float startTime = float.NegativeInfinity;
    readonly Line vectorLine = new() { Width = 0.3f, Color = Palette.Pink, DrawOrder = 1 };

    static Constructor Loader => Constructor.Instance;

    static GameStateData Store => GameStateData.Instance;

    protected override void Start()
    {
        stroke = new(Grid.Instance.cols);
        Scenes.Place(new("LINE_CONSTRUCTOR_DRAW") { Position = new(0, 0, -0.1f), Components = { vectorLine } }, Grid.Instance.Object);
    }

    protected override void Update()
    {
        if (!Loader.isEnabled || Run.Input.Fingers is not [var finger, ..]) return;
        // Made before the checks below, so cells left over from a cancelled stroke, or from one
        // that ended over the window, do not join the new one.
        if (finger.Phase == FingerPhase.Began) stroke = new(Grid.Instance.cols);
        if (finger.Phase is FingerPhase.Cancelled or FingerPhase.Still || Run.Interface.Has(finger)) return;
        var cell = Grid.Instance.CellAt(Grid.Instance.PointAt(finger.Position));
        // IsIndexEmpty also turns down indices outside the board, so only free cells on it are
        // offered. Nothing is drawn while a block is being moved.
        if (!Grid.Instance.isMovingBlock && LevelGenerator.IsIndexEmpty(cell, Grid.Instance.GetBoard())) stroke.Offer(cell);
        // Creation clears the stroke, so the drawing after it also wipes the line.
        if (finger.Phase == FingerPhase.Ended) CreateFromStroke();
        DrawStroke();
    }

    protected override void DrawGui()
    {
        if (!Loader.isEnabled) return;
        if (Time.RealNow - startTime <= timeDuration)
            Gui.Label(new(0, 20, Gui.Width, 60), actionString, Anchor.Center, new(44) { Color = Palette.Blue, Outline = 6 });
        // Set after the message, which therefore keeps its full size. At a height of 600 the
        // window shrinks to 0.75; from 800 up it stays at 1.
        Gui.Matrix = Matrix3x2.CreateScale(Math.Min(1, Gui.Height / WindowHeight)); // its last button is seen in small windows, too
        windowRect = Gui.BeginWindow(1, windowRect, "CONSTRUCTOR LEVEL");
        Gui.Style = Gui.Style with { Size = 17 };
        DoControlsWindow();
        Gui.EndWindow();
    }

    void DoControlsWindow()
    {
        if (Gui.Button("DELETE ALL BLOCKS", 255, 35)) DeleteAllBlocks(showActionString: true);
        if (Gui.Button("DELETE LAST TOUCHED BLOCK", 255, 35)) DeleteLastTouchedBlock();
        isMain = Gui.Toggle(isMain, "Is Main");
        foreach (var (text, side) in cameraViews) CameraView(text, side);
        var number = Loader.levelNumber;
        // The fields are read before the buttons, so a button pressed in this pass works with the
        // number as it now stands.
        NumberField("Level Number: ", ref levelNumberString, ref number, least: 1);
        Loader.levelNumber = number;
        NumberField("Car View Index: ", ref carViewIndexString, ref carViewIndex, least: 0);
        Loader.carViewIndex = carViewIndex;
        if (Gui.Button("GENERATE BLOCKS", 255, 35)) Get<LevelGenerator>().GenerateBlocks();
        if (Gui.Button("SHUFFLE BLOCKS", 255, 35)) Get<LevelGenerator>().ShuffleBlocks();
        if (Gui.Button("SAVE LEVEL", 125, 35)) SaveLevel();
        if (Gui.Button("DELETE LEVEL", 125, 35)) DeleteLevel();
        if (Gui.Button("LOAD LEVEL", 125, 35)) LoadLevel(0);
        Gui.BeginRow();
        if (Gui.Button("PREV LEVEL", 125, 35)) LoadLevel(-1);
        if (Gui.Button("NEXT LEVEL", 125, 35)) LoadLevel(1);
        Gui.EndRow();
        if (Gui.Button("SAVE TARGET for SOLVER", 250, 35)) SaveTargetLevel();
        // What follows needs a stored level. Leaving early is fine here because the caller ends
        // the window.
        if (Store.Find(Loader.levelNumber) is not { } level) return;
        if (Gui.Button("CLEAR TARGETs for SOLVER", 250, 35))
        {
            level.tBS.Clear();
            Store.SaveData();
        }
        Gui.Label($"Count Solver Targets: {level.tBS.Count}");
    }

    public void DeleteAllBlocks(bool showActionString)
    {
        if (showActionString && Grid.Instance.blocks.Count > 0) Tell("Success: blockS deleted !");
        Loader.ClearCarsView();
        Grid.Instance.Init();
    }

    public void DeleteLastTouchedBlock()
    {
        var grid = Grid.Instance;
        // Remove returns false when the block is no longer on the board, and then nothing else
        // happens.
        if (grid.lastTouchedBlock is not { } block || !grid.blocks.Remove(block)) return;
        block.Object.RemoveNow();
        grid.lastTouchedBlock = null;
        SolverButton.Instance.needToSolve = true;
        Tell("Success: block deleted !");
    }

    public void SaveLevel() => Change(Store.ManageData(Loader.levelNumber, delete: false), "Success: Level Saved !", "Level empty !");

    public void DeleteLevel()
    {
        Change(Store.ManageData(Loader.levelNumber, delete: true), "Success: Level Deleted !", "Level not found !");
        // Clears the board even if no level was found, and silently, so that the message about the
        // level is not replaced.
        DeleteAllBlocks(showActionString: false);
    }

    public void SaveTargetLevel() => Change(Store.SaveTargetBoardsSolver(Loader.levelNumber), "Success: Target Saved !", "Level empty !");

    public void LoadLevel(int step)
    {
        // Drops a half-typed entry, so the field shows the loader's number again.
        levelNumberString = null;
        // A step of 0 loads the same level again; going back from level 1 stays at 1.
        Tell(Loader.LoadLevel(Math.Max(1, Loader.levelNumber + step)) ? "Success: Level Loaded !" : "Level not found !");
    }

    /// <summary>A row of tick boxes of which one at most is ticked.</summary>
    void CameraView(string text, int side)
    {
        // Toggle returns the state after a click. With side 0 ticked, a click on "Camera UP" sets
        // 3, and the box for 0 no longer matches and loses its tick. Clicking the ticked box
        // leaves -1 and the default side.
        var isTicked = Gui.Toggle(cameraView == side, text);
        if (isTicked == (cameraView == side)) return;
        cameraView = isTicked ? side : -1;
        Loader.cameraOrientationIndex = isTicked ? side : WithoutTick;
        if (isTicked) Loader.SetCameraView();
    }

    /// <summary>Text that is no number stays while it is typed.</summary>
    static void NumberField(string label, ref string? text, ref int number, int least)
    {
        Gui.BeginRow();
        Gui.Label(label);
        text = Gui.Field(text ?? $"{number}", 100);
        // With a least value of 1, typing "0" gives 1, and the field shows "1" next time. An empty
        // field or a lone "-" does not parse, so the number stays as it was.
        if (int.TryParse(text, out var typed)) (number, text) = (Math.Max(least, typed), null);
        Gui.EndRow();
    }

    void CreateFromStroke()
    {
        if (stroke.IsVehicle)
        {
            // A vehicle starts at its lowest cell, whichever way the finger went: cells 9, 8, 7
            // give start 7 and length 3.
            Loader.SetCarViewSeason(Loader.CreateVehicle(isMain, new(stroke.IsHorizontal, stroke.Cells.Min(), stroke.Cells.Count)));
            Tell("Success: block created !");
        }
        // Also done for a stroke that made no vehicle, so a mere tap leaves nothing behind.
        stroke.Cells.Clear();
    }

    void DrawStroke()
    {
        vectorLine.Points.Clear();
        if (stroke.IsVehicle) vectorLine.Points.AddRange(stroke.Cells.Select(static cell => Grid.Instance.cells[cell]));
    }

    /// <summary>
    /// The change itself has already run as the argument wasDone, so SaveData comes after it. The
    /// data is saved even when nothing was done.
    /// </summary>
    void Change(bool wasDone, string done, string notDone)
    {
        Store.SaveData();
        Tell(wasDone ? done : notDone);
    }

    /// <summary>
    /// A new message replaces the old one and starts its time anew.
    /// </summary>
    void Tell(string text) => (actionString, startTime) = (text, Time.RealNow);
}
