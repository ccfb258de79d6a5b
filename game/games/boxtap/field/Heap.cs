using Playhouse.Engine.Scenes;
using Playhouse.Game.Games.TapGame;

namespace Playhouse.Game.Games.BoxTap;

/// <summary>Lays out boxes as they are drawn with letters: the last row lies below, each row is centred. A capital is one for the hand to show.</summary>
public static class Heap
{
    /// <summary>The tag of a box that a lesson's hand points at.</summary>
    public const string Shown = "Lesson box";

    const float Step = 0.83f;

    /// <summary>From this level on they are drawn in content/levels/boxes.txt, a heap and a pyramid in turn. The last ones come again and again.</summary>
    const int FirstDrawn = 9, Again = 10;

    /// <summary>
    /// What odd and even levels begin with. The odd heaps leave room for a bomb, and have no yellow or orange box: even levels would not hide it.
    /// </summary>
    public static (string[] Odd, string[] Pyramid) First(int level)
    {
        if (level < FirstDrawn) return ([" gb ", "gppbb", "ggppbb"], ["y", "bb", "pbg", "ppgg"]);
        var heaps = DrawnHeap.All("boxes");
        var (pair, pairs) = ((level - FirstDrawn) / 2, heaps.Length / 2);
        if (pair >= pairs) pair = pairs - 1 - pair % Math.Min(Again, pairs);
        return (heaps[2 * pair], heaps[2 * pair + 1]);
    }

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
