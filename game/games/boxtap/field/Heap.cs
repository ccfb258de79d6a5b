using Playhouse.Engine.Scenes;
using Playhouse.Game.Games.TapGame;

namespace Playhouse.Game.Games.BoxTap;

/// <summary>Lays out boxes as they are drawn with letters: the last row lies below, each row is centred. A capital is one for the hand to show.</summary>
public static class Heap
{
    /// <summary>The tag of a box that a lesson's hand points at.</summary>
    public const string Shown = "Lesson box";

    const float Step = 0.83f;

    /// <summary>Begins odd levels. Its first box is at the bottom left.</summary>
    public static readonly string[] Odd = [" gb ", "gppbb", "ggppbb"];

    /// <summary>Begins even levels.</summary>
    public static readonly string[] Pyramid = ["y", "bb", "pbg", "ppgg"];

    /// <param name="floor">Height of the ground that they stand on, seen from their parent.</param>
    public static IEnumerable<SceneObject> Lay(string[] rows, float floor, bool pyramid = false)
    {
        var looks = Boxes.Looks();
        for (var row = rows.Length - 1; row >= 0; row--)
            for (var i = 0; i < rows[row].Length; i++)
            {
                var letter = rows[row][i];
                var kind = Array.FindIndex(Piece.Kinds, kind => kind[0] == char.ToLowerInvariant(letter));
                if (kind < 0) continue;
                var x = Vessel.Middle + (i - (rows[row].Length - 1) / 2f) * Step;
                var box = Boxes.Prepared(looks, kind, new(x, floor + (rows.Length - 1 - row + 0.5f) * Step, 0), pyramid);
                if (char.IsUpper(letter)) box.Tag = Shown;
                yield return box;
            }
    }
}
