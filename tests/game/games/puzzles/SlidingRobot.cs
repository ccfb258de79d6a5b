using System.Numerics;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Input;
using Playhouse.Game.Games.Puzzles.Zelvora15Puzzle;
using Playhouse.Stage.Play;

namespace Playhouse.Tests.Games.Puzzles;

/// <summary>Plays the sliding puzzle as a careful person does: row by row, and the last two rows column by column.</summary>
static class SlidingRobot
{
    public static Vector2 InWindow(this Player player, Vector3 point)
    {
        var (at, screen) = (Camera.GetMain().WorldToScreen(point), player.Run.Screen);
        return screen.At(at.X / screen.Width, 1 - at.Y / screen.Height);
    }

    /// <summary>Draws the stone of a cell by a part of the way to the gap, and keeps holding it.</summary>
    public static void Hold(this Player player, Cell cell, float part, long hand = Controls.Mouse)
    {
        var table = player.The<Table>();
        var (from, to) = (table.At(cell).Object.WorldPosition, table.At(table.Puzzle.Gap).Object.WorldPosition);
        player.Run.Input.Press(hand, player.InWindow(from));
        player.Update();
        player.Run.Input.Move(hand, player.InWindow(Vector3.Lerp(from, to, part)));
        player.Update();
    }

    public static void Drag(this Player player, Cell cell, float part = 1)
    {
        player.Hold(cell, part);
        player.Release();
        player.Update();
    }

    public static void Solve(this Player player, bool byKeys)
    {
        var table = player.The<Table>();
        foreach (var cell in Way(table.Puzzle))
        {
            if (table.isPuzzleSolved) break;
            var gap = table.Puzzle.Gap;
            if (byKeys) player.Key((cell.i - gap.i, cell.j - gap.j) switch { (1, _) => Key.Up, (-1, _) => Key.S, (_, 1) => Key.A, _ => Key.Right });
            else player.Drag(cell);
        }
        player.Update();
        Assert.True(table.isPuzzleSolved);
    }

    /// <summary>The cells whose stones are moved, in order. It aims at the goal with its gap pushed to the last cell, and then undoes that.</summary>
    static List<Cell> Way(Puzzle puzzle)
    {
        var (rows, cols) = (puzzle.Rows, puzzle.Cols);
        var (aim, now) = (new Puzzle(rows, cols, puzzle.Goals.ToArray()), new Puzzle(rows, cols, puzzle.Places.ToArray()));
        var (way, end) = (new List<Cell>(), new Stack<Cell>());
        while (aim.Gap != new Cell(rows, cols))
        {
            end.Push(aim.Gap);
            aim.Slide(aim.Gap.i < rows ? aim.Gap with { i = aim.Gap.i + 1 } : aim.Gap with { j = aim.Gap.j + 1 });
        }
        var free = aim.Places.ToArray().Append(aim.Gap).ToHashSet();
        foreach (var group in Groups(rows, cols))
        {
            var moves = Bring([.. group.Select(cell => now.Places[aim.Places.IndexOf(cell)])], group, now.Gap, free);
            foreach (var move in moves) now.Slide(move);
            way.AddRange(moves);
            free.ExceptWith(group);
        }
        return [.. way, .. end];
    }

    static IEnumerable<Cell[]> Groups(int rows, int cols)
    {
        for (var i = 1; i <= rows - 2; i++)
        {
            for (var j = 1; j <= cols - 2; j++) yield return [new(i, j)];
            yield return [new(i, cols - 1), new(i, cols)];
        }
        for (var j = 1; j <= cols - 2; j++) yield return [new(rows - 1, j), new(rows, j)];
        yield return [new(rows - 1, cols - 1), new(rows - 1, cols), new(rows, cols - 1)];
    }

    /// <summary>The shortest way over free cells that brings some stones to their goals.</summary>
    static Cell[] Bring(Cell[] stones, Cell[] goals, Cell gap, HashSet<Cell> free)
    {
        var open = new Queue<(Cell[] Stones, Cell Gap, Cell[] Way)>([(stones, gap, [])]);
        var seen = new HashSet<(Cell, Cell, Cell)>();
        while (true)
        {
            var at = open.Dequeue();
            if (at.Stones.SequenceEqual(goals)) return at.Way;
            if (!seen.Add((at.Stones[0], at.Stones[^1], at.Gap))) continue;
            foreach (var next in free.Where(at.Gap.IsNextTo))
                open.Enqueue(([.. at.Stones.Select(cell => cell == next ? at.Gap : cell)], next, [.. at.Way, next]));
        }
    }
}
