namespace Playhouse.Game.Games.Runner;

/// <summary>
/// What stands where runs begin, in every town. In the middle lanes nothing ends a run: each of these blocks begins with bins or holes to jump over,
/// which only make one stumble, and the police have dropped back before the next ones. Hurdles and bars stand alone at the sides, with a free lane
/// beside.
/// </summary>
static class EasyRoad
{
    /// <summary>The plans of which an endless run begins with one.</summary>
    public static readonly string[] First = ["easy", "easy_3"];

    public static readonly string[] Bins =
        ["10 *..*", "14 .^^.", "14 .TT.", "32 .$..", "36 A..A", "42 ..*.", "62 t...", "66 ..A.", "70 .*..", "88 ..$.", "92 k..x", "112 .^.."];
    public static readonly string[] Ramps =
        ["14 .^^.", "14 .TM.", "18 $..*", "32 ..*.", "52 .RR.", "56 ...*", "78 .*..", "84 A..A", "92 ..$.", "100 h..b"];
    public static readonly string[] Holes =
        ["10 *..*", "14 .^^.", "14 .MM.", "32 ..$.", "36 A..A", "42 .*..", "62 ...t", "66 .A..", "70 ..*.", "88 .$..", "92 x..k", "112 ..^."];
}
