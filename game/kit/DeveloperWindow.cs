/*
 * Draws a small window with the frame rate and a switch for a grid, and in the game's scene two
 * buttons that end the level as won or lost. Wake reads the preference once and so decides whether
 * the component is enabled. DrawGui draws the grid before it reads the switch, so a change shows
 * at the next draw.
 */
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Kit;

/// <summary>For building a game on the kit: frame rate, a layout grid, and level ends at a touch. The preference "KitWindow" = 1 shows it.</summary>
public sealed class DeveloperWindow(KitGame game) : Component
{
    const int GridLines = 10;

    Area window = new(20, 200, 330, 40);
    bool drawsGrid;
    float frameTime = 1 / 60f;

    protected override void Wake() => Enabled = Run.Prefs.GetInt("KitWindow") == 1;

    protected override void DrawGui()
    {
        // Moves a twentieth of the way to the new time: after 1/60 s, one frame of 0.1 s gives
        // about 0.021, shown as 48.
        frameTime += (Time.RealDelta - frameTime) * 0.05f;
        if (drawsGrid) DrawGrid();
        window = Gui.BeginWindow(0, window, game.GameScene);
        Gui.BeginRow();
        Gui.Label($"FPS: {1 / Math.Max(frameTime, 0.001f):F0}");
        drawsGrid = Gui.Toggle(drawsGrid, "Draw GRID");
        Gui.EndRow();
        if (Scenes.Active.Name == game.GameScene)
        {
            if (Gui.Button("Create Level Success", 300, 55)) LevelCompleted.Show(game, success: true, stars: 2, score: 387);
            if (Gui.Button("Create Level Fail", 300, 55)) LevelCompleted.Show(game, success: false);
        }
        Gui.EndWindow();
    }

    void DrawGrid()
    {
        // From 1 to 9, as lines at 0 and 10 would lie on the edges.
        for (var i = 1; i < GridLines; i++)
        {
            var part = i / (float)GridLines;
            Gui.Fill(new(part * Gui.Width, 0, 2, Gui.Height), Color.White);
            Gui.Fill(new(0, part * Gui.Height, Gui.Width, 2), Color.White);
        }
    }
}
