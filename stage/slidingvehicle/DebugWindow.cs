/*
 * Draws a debug window over the running puzzle and passes its switches on to the board, the hand
 * and the level loader. Start builds the lines of the grid once, as a child of the board that is
 * hidden at first; the window then only turns them on or off. Update feeds the frame counter whose
 * text DrawGui prints. The board, the loader and the hand are reached through their shared
 * instances, so these must exist before the window is drawn.
 */
using System.Numerics;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;
using Playhouse.Engine.Sound;
using Playhouse.Game.Frame;
using Playhouse.Game.Games.SlidingVehicle;
using Playhouse.Game.Kit;

namespace Playhouse.Stage.SlidingVehicle;

/// <summary>
/// The frame rate, and switches for the level editor, the board's lines and ids, the voices of all babies, how views are placed, and the
/// lesson.
/// </summary>
public sealed class DebugWindow : Component
{
    readonly SceneObject lines = new("LINE_DRAW") { Active = false, Position = new(0, 0, -0.1f) };

    Area windowRect = new(0, 0, 333, 40);
    readonly FrameRate rate = new();

    public bool drawWindow = true, enableButtons = true, enableBabyBgAudio;
    bool enableBgAudio = true;

    static Grid Grid => Grid.Instance;

    protected override void Start()
    {
        // The window's left edge lies 1.275 window widths from the right of the screen: 1920 -
        // 424.575 = 1495.425, which leaves about 92 free beside it.
        windowRect = windowRect with { X = Run.Screen.Width - 1.275f * windowRect.Width };
        var (first, last) = (Grid.upperLeftPoint.Position, Grid.lowerRightPoint.Position);
        // The loop includes the last index because n rows have n + 1 edges: six rows need seven
        // lines. Y falls as rows go down from the upper left point.
        for (var row = 0; row <= Grid.rows; row++)
        {
            var y = first.Y - row * Grid.cellHeight;
            AddLine(first with { Y = y }, last with { Y = y });
        }
        for (var col = 0; col <= Grid.cols; col++)
        {
            var x = first.X + col * Grid.cellWidth;
            AddLine(first with { X = x }, last with { X = x });
        }
        Scenes.Place(lines, Grid.Object);
    }

    protected override void Update() => rate.Measure(Time);

    protected override void DrawGui()
    {
        // Comes before the check of drawWindow, so the ids stay visible with the grid when the
        // window is hidden.
        if (lines.Active) WriteIds();
        if (!drawWindow) return;
        windowRect = Gui.BeginWindow(0, windowRect, "DEBUG Info");
        if (enableButtons && Gui.Button("Quit", 100, 55)) Run.Quit();
        var loader = Constructor.Instance;
        // The new state is only held here and acted on after EndWindow. The level is then loaded
        // again only when the switch has changed, not at every drawing.
        var edits = Gui.Toggle(loader.isEnabled, "Show/Hide Constructor");
        lines.Active = Gui.Toggle(lines.Active, "Draw GRID");
        enableBgAudio = Gui.Toggle(enableBgAudio, (enableBgAudio ? "Disable" : "Enable") + " Bg Audio"); // nothing listens to it
        var babble = Gui.Toggle(enableBabyBgAudio, (enableBabyBgAudio ? "Disable" : "Enable") + " Babies Audio");
        Grid.isAutoCarViewOffset = Gui.Toggle(Grid.isAutoCarViewOffset, "Board places views");
        Hand.Instance.isDebugMode = Gui.Toggle(Hand.Instance.isDebugMode, "Hand plays level 1 always");
        Gui.Label("FPS: " + rate.format);
        Gui.EndWindow();
        if (edits != loader.isEnabled)
        {
            loader.isEnabled = edits;
            loader.LoadLevelEvent();
        }
        if (babble != enableBabyBgAudio) EnableBabyBgAudio(babble);
    }

    public void EnableBabyBgAudio(bool on)
    {
        enableBabyBgAudio = on;
        // Reaches the vehicles present now, and passes over a view in which no AudioSource is
        // found.
        foreach (var view in Constructor.Instance.cars) view.Object.Find<AudioSource>()?.Enabled = on;
    }

    void AddLine(Vector3 from, Vector3 to) =>
        lines.Children.Add(new("Line") { Components = { new Line { Points = { from, to }, Width = 0.1f, Color = Palette.Violet, DrawOrder = 1 } } });

    void WriteIds()
    {
        // An id is the block's place in Grid.blocks, so removing a block lowers the ids of those
        // after it.
        foreach (var (id, block) in Grid.blocks.Index())
        {
            var at = RobotHand.OnScreen(block.Object.Position);
            Gui.Label(new(at.X * Gui.Width, at.Y * Gui.Height, 0, 0), $"id = {id}", Anchor.Center, new(30) { Color = Palette.Blue, Outline = 5 });
        }
    }
}
