using Playhouse.Engine.Scenes;
using Playhouse.Game.Games.TapGame;

namespace Playhouse.Game.Games.BoxTap;

/// <summary>Lays out boxes as they are drawn with letters: the last row lies below, each row is centred. A capital is one for the hand to show.</summary>
public static class Heap
{
    /// <summary>The tag of a box that a lesson's hand points at.</summary>
    public const string Shown = "Lesson box";

    const float Step = 0.83f;

    static readonly (string[] Odd, string[] Pyramid)
        low = ([" gb ", "gppbb", "ggppbb"], ["y", "bb", "pbg", "ppgg"]),
        broad = (["gg  bb", "ggppbb", "bbppgg", "bbppgg"], ["y", "bb", "pbbg", "ppbgg", "ppbbgg"]),
        high = (["ggbpp", "gggppp", "bbpbb", "bb  bb", "ppbgg", "pppggg", "bpbgb"], ["yy", "ppy", "ppbb", "ggbbp", "ggyypp", "bbyygg", "bbppgg"]);

    /// <summary>
    /// What odd and even levels begin with. The more points they ask for, the more groups lie there, until enough falls by itself. The odd
    /// heaps leave room for a bomb, and have no yellow box: even levels would not hide it.
    /// </summary>
    public static readonly ByLevel<(string[] Odd, string[] Pyramid)> First = new((24, low), (60, broad), (139, high), (int.MaxValue, broad));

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
