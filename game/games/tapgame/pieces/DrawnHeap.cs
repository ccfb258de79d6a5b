using System.Numerics;
using Playhouse.Engine;

namespace Playhouse.Game.Games.TapGame;

/// <summary>Heaps as they are drawn in text: each character but a blank is one piece, the last row lies below, each row is centred.</summary>
public static class DrawnHeap
{
    /// <summary>The heaps of a file in content/levels; a blank line lies between two.</summary>
    public static string[][] All(string file) =>
    [
        .. (Run.Current.Content.Text($"levels/{file}.txt") ?? "0").Split("\n\n").Select(static heap => heap.Split('\n', StringSplitOptions.RemoveEmptyEntries)),
    ];

    /// <param name="rise">Between the middles of two rows.</param>
    /// <param name="floor">Height of the ground.</param>
    /// <returns>From the bottom left, row by row.</returns>
    public static IEnumerable<(char Mark, Vector3 Place)> Read(string[] rows, float step, float rise, float floor = 0)
    {
        for (var row = 0; row < rows.Length; row++)
        {
            var marks = rows[^(row + 1)];
            for (var i = 0; i < marks.Length; i++)
                if (marks[i] != ' ') yield return (marks[i], new(Vessel.Middle + (i - (marks.Length - 1) / 2f) * step, floor + step / 2 + row * rise, 0));
        }
    }
}
