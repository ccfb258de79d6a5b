using Playhouse.Engine.Scenes;
using Playhouse.Game.Games.TapGame;

namespace Playhouse.Game.Games.BoxTap;

/// <summary>Lays out boxes as they are drawn with letters: the last row lies below, each row is centred. A capital is one for the hand to show.</summary>
public static class Heap
{
    /// <summary>The tag of a box that a lesson's hand points at.</summary>
    public const string Shown = "Lesson box";

    const float Step = 0.805f;

    /// <summary>From this level on they are drawn in content/levels/boxes.txt, a heap and a pyramid for every two levels.</summary>
    const int FirstDrawn = 9;

    /// <summary>What a level begins with. A heap leaves room for a bomb.</summary>
    public static string[] First(int level, bool isPyramid)
    {
        if (level < FirstDrawn) return isPyramid ? ["y", "bb", "pbg", "ppgg"] : [" gb ", "gppbb", "ggppbb"];
        var heaps = DrawnHeap.All("boxes");
        var pair = Math.Min((level - FirstDrawn) / 2, heaps.Length / 2 - 1);
        return heaps[2 * pair + (isPyramid ? 1 : 0)];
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
