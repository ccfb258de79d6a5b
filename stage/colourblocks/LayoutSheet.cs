/*
 * Draws each level of the layout file as a small panel of coloured squares and writes the sheet as
 * a PNG. Save loads the levels, finds each panel's place from the level number, then decodes its
 * text block by block.
 */
using Playhouse.Engine.Content;
using Playhouse.Game.Games.ColourBlocks;
using SkiaSharp;

namespace Playhouse.Stage.ColourBlocks;

/// <summary>All layouts of the level file on one picture, a group in two rows.</summary>
static class LayoutSheet
{
    /// <summary>
    /// Measures are in pixels. Rows above FirstRow get no room in a panel, so row 5 of the grid
    /// lies at its top.
    /// </summary>
    const int Cell = 12, Gap = 10, Columns = 13, FirstRow = 5, Rows = Grid.rows;

    static readonly uint[] colors =
        [0x2458D8, 0x35B558, 0x5CCBF4, 0xC653E8, 0xFF8C1A, 0xEE3D4A, 0xFFC81E, 0xF4606A, 0xD66B48, 0x2B2840, 0x5A35C8, 0xFFFFFF, 0xBFEBFA, 0x8C87A8];

    public static int Save(string file)
    {
        var store = new GameStateData();
        store.LoadData(File.ReadAllText(Path.Combine(ContentFolder.Default, "levels", GameStateData.XML_FILE_NAME + ".xml")));
        var (wide, high) = (Cell * Grid.cols + Gap, Cell * (Rows - FirstRow) + Gap);
        using var bitmap = new SKBitmap(Gap + wide * Columns, Gap + high * 16);
        using var canvas = new SKCanvas(bitmap);
        using var paint = new SKPaint();
        canvas.Clear(new(0xFF9FD4E8));
        foreach (var level in store.myData.levels)
        {
            var (group, place) = ((level.levelNumber - 1) / ColourBlocksGame.LevelsInGroup, (level.levelNumber - 1) % ColourBlocksGame.LevelsInGroup);
            // Place 15 of group 1 comes to column 2 (15 % 13) and row 3 (2 × 1 + 15 / 13), both
            // counted from 0.
            var (left, top) = (Gap + place % Columns * wide, Gap + (2 * group + place / Columns) * high);
            paint.Color = new(0xFFFFF9EE);
            canvas.DrawRect(left, top, wide - Gap, high - Gap, paint);
            // Entries are parted by colons, each a colour number and a cell index: "3_60" takes
            // colors[2] for cell 60, counted row by row. Colour numbers must lie within 1 to 14.
            foreach (var fields in level.levelString!.Split(':').Select(static entry => entry.Split('_')))
            {
                var index = int.Parse(fields[1]);
                paint.Color = new(0xFF000000 | colors[int.Parse(fields[0]) - 1]);
                canvas.DrawRect(left + index % Grid.cols * Cell, top + (index / Grid.cols - FirstRow) * Cell, Cell - 1, Cell - 1, paint);
            }
        }
        using var data = bitmap.Encode(SKEncodedImageFormat.Png, 100);
        File.WriteAllBytes(file, data.ToArray());
        return 0;
    }
}
