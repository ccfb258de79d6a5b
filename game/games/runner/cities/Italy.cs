/*
 * Describes one town as data: Make returns a new Town with its ground colours, its named street
 * sides and the blocks its road is made of. A block picks its sides by their keys in Sides, three
 * places in each of its two lists, and a side picks models by name, which Frontage.Build looks up
 * when it makes the meshes. The compiler checks none of these names. Blocks also refer to each
 * other through Next, and EasyRoad.First asks for "easy" and "easy_3", so renaming a block means
 * changing every place that mentions it.
 */
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.Runner;

/// <summary>The third city: ochre fronts with shutters, towers that lean, lemons, and washing over the street.</summary>
static class Italy
{
    /// <summary>
    /// In a kerb row, position in the list decides the distance: eight entries over 40 units stand
    /// at 2.5, 7.5 and so on up to 37.5, and "-" keeps a place free without shifting the rest. The
    /// junction side is open in its middle this way: its kerb entries at 17.5 and 22.5 are empty,
    /// and so is the far one at 20, where side_street lies between two matching pairs of houses.
    /// Houses themselves take no "-", since Build looks up every name there as a model. The
    /// junction block lists that side second both times and has no rows between 20 and 88.
    /// </summary>
    public static Town Make() => new()
    {
        Name = "italy",
        Ground = new(Road: 0xE9C9B0, Road2: 0xE2BEA3, Line: Palette.Cream, Kerb: 0xFFFFFF, Walk: 0xF7DDB5, Walk2: 0xF0CF9F, Land: 0xC2D884),
        Sides = new()
        {
            ["street"] = new("palazzo_ochre palazzo_sun palazzo_rose palazzo_sea",
                "lamp flowers lemon_tree scooter lamp flowers lemon_tree fence", "hill - cypress bell_tower"),
            ["piazza"] = new("dome cypress bell_tower fountain gelato palazzo_sun",
                "lamp flowers cafe - lemon_tree lamp flowers fence", "cypress hill cypress -"),
            ["tower"] = new("palazzo_rose pine leaning_tower cypress palazzo_sea",
                "flowers lamp fence fence fence lamp scooter flowers", "hill cypress cypress hill"),
            ["arena"] = new("pine arena cypress gelato palazzo_ochre",
                "fence lamp fence fence flowers lamp lemon_tree fence", "hill - pine hill"),
            ["vineyard"] = new("vine cypress lemon_tree vine cypress pine vine",
                "fence flowers lamp fence lemon_tree fence lamp flowers", "hill windmill cypress hill"),
            ["cafes"] = new("palazzo_sun gelato palazzo_ochre bell_tower palazzo_rose",
                "flowers lamp cafe - cafe lamp scooter lemon_tree", "cypress hill - dome"),
            ["corner"] = new("palazzo_sea palazzo_ochre cypress palazzo_sun dome",
                "lamp scooter flowers lamp cafe - lemon_tree flowers", "hill cypress - pine"),
            ["junction"] = new("palazzo_sun palazzo_rose side_street palazzo_rose palazzo_sun",
                "lemon_tree lamp flowers - - flowers lamp scooter", "hill cypress - cypress hill"),
        },
        Blocks =
        [
            new("street", "street|cafes|corner piazza|street tower|corner|cafes", "cafes|corner|arena street|tower|vineyard piazza|street|corner",
                "18 $...", "26 .h..", "31 ..*.", "46 ..^.", "46 ..T.", "50 b...", "53 ..*.", "68 .*..", "74 x...", "84 ...*", "96 .th.", "98 ...$")
            {
                // The second number is the distance along the block. Washing hangs at multiples of
                // ten throughout this town, which keeps it clear of the kerb things: 60 is 20
                // units into the second stretch of 40, halfway between the kerb places at 17.5 and
                // 22.5. A new line keeps that room at any multiple of five. The rows above follow
                // a rule as well: a distance, then four signs for the four lanes, in rising order
                // of distance. Two rows may share a distance, as both at 46 do, when two things
                // belong to the same spot.
                Extras = "washing 0,60",
            },
            new("lemons", "vineyard street corner|street", "cafes|street corner street",
                "20 xx..", "22 ..**", "48 .c.c", "52 $...", "78 c..c", "82 .*..", "104 .b.h")
            {
                Sounds = "chatter_voice_1 chatter_voice_3", Extras = "crossing 0,10 washing 0,90",
            },
            new("buses", "piazza corner|cafes street", "street piazza corner",
                "22 R...", "26 ..th", "30 .*..", "56 x.xx", "60 .$..", "82 ...R", "90 .c..", "108 o.h.") { Extras = "mosaic|mosaic_fish 0,10 washing 0,70" },
            new("vineyard", "vineyard|street vineyard|tower tower|arena", "vineyard|arena vineyard|corner vineyard",
                "16 .uk.", "24 ^^..", "24 HH..", "46 *..*", "52 .bb.", "76 $...", "80 .ppk", "100 hBhB")
            {
                Sounds = "bird bee", Extras = "mosaic_fish|mosaic 0,38 windmill 20,60 windmill -20,10",
            },
            new("washing", "street cafes|corner street", "corner street cafes|street",
                "18 BB.B", "22 ..*.", "42 HHH.", "44 ...*", "66 B.BB", "68 .*..", "90 .HHH", "92 $...")
            {
                Extras = "washing 0,20 washing 0,50 washing 0,80 washing 0,110",
            },
            new("picnic", "arena|tower vineyard piazza|cafes", "vineyard tower|arena vineyard|street",
                "20 oo..", "24 ..$.", "48 .HH.", "48 .^^.", "66 w..u", "72 .**.", "92 ox.x", "106 .k..")
            {
                Sounds = "munch giggle_toy bird", Extras = "mosaic|mosaic_fish 0,12 windmill 20,75 washing 0,50",
            },
            new("rush", "cafes|street corner piazza", "street cafes|corner street",
                "26 c.cc", "30 .*..", "66 .ccc", "70 *...", "104 c.cc") { Extras = "crossing 0,8 washing 0,70" },
            new("moles", "tower piazza cafes|corner", "arena|corner street tower",
                "18 mt..", "20 ..*.", "38 ..mm", "42 .$..", "66 mx.x", "68 ..*.", "90 ^..^", "90 HttH") { Extras = "mosaic_fish|mosaic 0,78 washing 0,20" },
            new("scooters", "corner|street tower street", "piazza cafes|street corner",
                "20 p.pp", "22 .*..", "42 pp.p", "44 ..*.", "64 p.pp", "66 .*..", "86 .ppp", "88 $...") { Extras = "washing 0,30 washing 0,80" },
            new("roofs", "street piazza arena", "tower street|cafes piazza",
                "24 RR..", "28 ..hh", "46 ..^^", "46 ..HH", "68 cc..", "72 ..$.", "94 .R..", "98 x..x") { Extras = "mosaic|mosaic_fish 0,12 washing 0,60" },
            new("junction", "street|cafes junction corner", "piazza junction street|cafes",
                "18 .xx.", "20 *..$", "88 h..b", "90 .$..", "112 o..k") { IsJunction = true, Extras = "crossing 0,50 crossing 0,70 washing 0,100" },
            new("arbour", "vineyard tower|arena vineyard", "vineyard vineyard arena|tower",
                "20 *...", "24 .hb.", "46 B...", "48 .$..", "72 ..HH", "74 .*..", "100 x.k.") { IsTunnel = true, Next = "arbour_2" },
            new("arbour_2", "vineyard|street vineyard arena|tower", "tower vineyard|arena vineyard",
                "20 ^^..", "20 HH..", "44 .B.B", "46 *.*.", "72 ..^^", "72 ..HH", "98 xx..") { IsTunnel = true, OnlyAfter = true },
            new("easy", "street|cafes vineyard|arena piazza", "vineyard|piazza street|corner cafes", EasyRoad.Bins)
            {
                Next = "easy_2", OnlyAfter = true, Extras = "washing 0,30 mosaic|mosaic_fish 0,70",
            },
            new("easy_2", "arena|tower cafes street|vineyard", "corner|cafes vineyard tower|street", EasyRoad.Cans)
            {
                Next = "street", OnlyAfter = true, Extras = "crossing 0,10 washing 0,80",
            },
            new("easy_3", "vineyard|corner piazza street|arena", "street tower|cafes vineyard", EasyRoad.Holes)
            {
                Next = "easy_2", OnlyAfter = true, Extras = "mosaic_fish|mosaic 0,34 washing 0,70",
            },
            new("gate_2", "street|cafes vineyard tower", "corner|street arena vineyard",
                "18 **..", "40 ..pp", "60 $..k", "86 .HH.", "86 .^^.") { IsGate = true, Extras = "mosaic|mosaic_fish 0,28 washing 0,70" },
            new("gate", "piazza tower vineyard", "corner arena vineyard",
                "20 hh..", "24 ..**", "50 x..x", "56 .$..", "80 H...", "80 ^...") { IsGate = true, Extras = "mosaic|mosaic_fish 0,10 washing 0,40" },
        ],
    };
}
