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

    /// <summary>The same for the levels that ask for hundreds of points: groups that pay at once, and room for the bomb in the middle.</summary>
    public static readonly string[] OddLate = ["gg  bb", "ggppbb", "bbppgg", "bbppgg"], PyramidLate = ["y", "bb", "pbbg", "ppbgg", "ppbbgg"];

    /// <param name="floor">Height of the ground that they stand on, seen from their parent.</param>
    public static IEnumerable<SceneObject> Lay(string[] rows, float floor, bool pyramid = false)
    {
        var looks = Boxes.Looks();
        foreach (var (letter, place) in DrawnHeap.Read(rows, Step, Step, floor))
        {
            var kind = Array.FindIndex(Piece.Kinds, kind => kind[0] == char.ToLowerInvariant(letter));
            var box = Boxes.Prepared(looks, kind, place, pyramid);
            if (char.IsUpper(letter)) box.Tag = Shown;
            yield return box;
        }
    }
}
