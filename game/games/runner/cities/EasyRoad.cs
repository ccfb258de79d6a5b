namespace Playhouse.Game.Games.Runner;

/// <summary>
/// What stands where runs begin, in every town. In the middle lanes nothing ends a run: a bin or a hole makes one stumble, and the police have
/// dropped back before the next one. Hurdles and bars stand alone at the sides, with a free lane beside.
/// </summary>
static class EasyRoad
{
    /// <summary>The plans of which an endless run begins with one.</summary>
    public static readonly string[] First = ["easy", "easy_3"];

    public static readonly string[] Bins = ["16 .$..", "20 ..*.", "26 o..k", "44 ..T.", "44 ..^.", "60 .*..", "82 ..*.", "88 .$..", "104 h..x"];
    public static readonly string[] Ramps = ["16 ..$.", "20 .*..", "30 o..k", "52 .RR.", "78 ..*.", "90 .$..", "100 h..b"];
    public static readonly string[] Holes =
        ["18 ..$.", "22 .*..", "28 k..o", "48 .M..", "48 .^..", "64 ..*.", "84 .*..", "90 ..$.", "106 x..H", "106 ...^"];
}
