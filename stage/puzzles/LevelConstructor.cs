/*
 * Draws a tool window on each gui pass while the table allows it, and works straight on the
 * table's own fields, so a typed number counts at once. Saving and deleting go through
 * GameStateData under the table's current level number; the load buttons move that number and let
 * the table load. Three strings keep unfinished typing between passes.
 */
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Games.Puzzles.Zelvora15Puzzle;

namespace Playhouse.Stage.Puzzles;

/// <summary>A window on the sliding puzzle's board that saves, deletes and leafs through levels. The file goes to the data folder.</summary>
public sealed class LevelConstructor : Component
{
    const int SmallestSide = 3, LargestSide = 5;

    /// <summary>
    /// Null until the first drawing, which sizes the window by the gui; later passes hand back what
    /// BeginWindow returned.
    /// </summary>
    Area? windowRect;

    /// <summary>What stands in a field while it is no number.</summary>
    string? levelNumberString, rowsNumberString, colsNumberString;

    Table Table => Get<Table>();

    public void SaveLevel() => Change(delete: false, "Success: Level Saved !", "Level empty !");

    public void DeleteLevel() => Change(delete: true, "Success: Level Deleted !", "Level not found !");

    protected override void DrawGui()
    {
        if (Table.isLevelConstructorEnabled) DrawConstructorTool();
    }

    void DrawConstructorTool()
    {
        windowRect = Gui.BeginWindow(1, windowRect ?? new(0, 0, 0.3f * Gui.Width, 0.1f * Gui.Height), "LEVEL CONSTRUCTOR");
        DoControlsWindow();
        Gui.EndWindow();
    }

    void DoControlsWindow()
    {
        var table = Table;
        NumberField("Level Number: ", ref levelNumberString, ref table.levelNumber, int.MinValue, int.MaxValue);
        Gui.BeginRow();
        if (Gui.Button("SAVE LEVEL", 140, 35)) SaveLevel();
        if (Gui.Button("DELETE LEVEL", 165, 35)) DeleteLevel();
        Gui.EndRow();
        // Until the table was shuffled, only the level number, saving and deleting are offered.
        if (!table.WasShuffle) return;
        NumberField("Rows Number: ", ref rowsNumberString, ref table.rows, SmallestSide, LargestSide);
        NumberField("Cols Number: ", ref colsNumberString, ref table.cols, SmallestSide, LargestSide);
        LoadButton("LOAD LEVEL", 0);
        LoadButton("PREV LEVEL", -1);
        LoadButton("NEXT LEVEL", 1);
    }

    /// <summary>Text that is no number stays while it is typed, or the last digit could never be replaced.</summary>
    static void NumberField(string label, ref string? text, ref int number, int least, int most)
    {
        Gui.BeginRow();
        Gui.Label(label);
        text = Gui.Field(text ?? number.ToString());
        // A parsed number is clamped and the text dropped, so the next pass shows the number
        // itself: 7 rows become 5. Empty text, or digits too many for an int, leave the number as
        // it was.
        if (int.TryParse(text, out var typed)) (number, text) = (Math.Clamp(typed, least, most), null);
        Gui.EndRow();
    }

    void LoadButton(string text, int step)
    {
        if (!Gui.Button(text, 0.3f * Gui.Width, 0.05f * Gui.Height)) return;
        // Leftover text would otherwise hide the numbers of the level that is loaded.
        levelNumberString = rowsNumberString = colsNumberString = null;
        Table.levelNumber += step;
        Table.LoadLevel();
    }

    void Change(bool delete, string done, string notDone)
    {
        // The result only picks the message; SaveData runs either way.
        var wasDone = GameStateData.Instance.ManageData(Table.levelNumber, delete);
        GameStateData.Instance.SaveData();
        Log.Info(wasDone ? done : notDone);
    }
}
