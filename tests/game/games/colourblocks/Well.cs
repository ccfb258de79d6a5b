using Playhouse.Game.Games.ColourBlocks;

namespace Playhouse.Tests.Games.ColourBlocks;

/// <summary>A board drawn with letters, its lowest row last; "." is free. A piece far up keeps others from coming.</summary>
sealed class Well
{
    const string Letters = " bglmoryTKCEWI#";

    public readonly Grid Grid = new(new Random(1));
    public readonly List<string> Taken = [];

    public Well(string drawing, string piece = "2_9_0_0:3_8_0_0:2_7_0_0", int level = 8)
    {
        Grid.Init(level);
        Grid.isTutorialGoing = false;
        Grid.Taken += item => Taken.Add($"{Letters[(int)item.cellType]}{item.gridIndex}");
        var lines = drawing.Split('/');
        for (var row = 0; row < lines.Length; row++)
            for (var column = 0; column < lines[row].Length; column++)
                if (lines[row][column] != '.')
                    Grid.InitGridCellItems($"{Letters.IndexOf(lines[row][column])}_{(Grid.rows - lines.Length + row) * Grid.cols + column}_0_0");
        Grid.ReadCurrent(piece);
        foreach (var item in Grid.cellItems.Concat(Grid.currentCellItems)) item?.Place = Grid.PlaceOf(item.gridIndex); // they are there already
    }

    public void Seconds(float seconds)
    {
        for (var i = 0; i < seconds * 60; i++) Grid.Update(1 / 60f);
    }

    /// <summary>So many steps down, with time to glide after the last.</summary>
    public Well Ticks(int count)
    {
        Seconds(count * Grid.delayMovement + 0.3f);
        return this;
    }

    /// <summary>The lowest rows as they are drawn.</summary>
    public string Drawing(int rows, int columns = Grid.cols)
    {
        return string.Join('/', Enumerable.Range(Grid.rows - rows, rows).Select(row => string.Concat(Enumerable.Range(0, columns).Select(Sign(row)))));

        Func<int, char> Sign(int row) =>
            column => Grid.cellItems.GetCellItemByIndex(row * Grid.cols + column) is { } item ? Letters[(int)item.cellType] : '.';
    }
}
