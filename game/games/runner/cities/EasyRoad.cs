namespace Playhouse.Game.Games.Runner;

/// <summary>
/// What stands where runs begin, in every town. Bins and holes to jump over, and cans to slide under, stand in both middle lanes, where children begin,
/// so that they learn both. They only make one stumble, and there is one such row in a block: even at the highest pace, the police have dropped back
/// before the next. The outer lanes are free: who has just touched the kerb there has the police near, and would be caught.
/// </summary>
static class EasyRoad
{
    /// <summary>The plans of which an endless run begins with one.</summary>
    public static readonly string[] First = ["easy", "easy_3"];

    public static readonly string[] Bins = ["14 .^^.", "14 .TT.", "32 .$..", "48 ..*.", "66 ...*", "70 .*..", "92 ..$."];
    public static readonly string[] Cans = ["14 .SS.", "28 ..*.", "32 $...", "52 .RR.", "74 ...*", "78 .*..", "92 ..$.", "100 h..b"];
    public static readonly string[] Holes = ["14 .^^.", "14 .MM.", "32 ..$.", "48 .*..", "66 *...", "70 ..*.", "92 .$.."];
}
