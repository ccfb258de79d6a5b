/*
 * Describes one town purely as data: the colours of its ground, the rows of houses that may line a
 * street, and the plans of its blocks. Make returns a new Town each time, and TownBuilder turns it
 * into scene objects. The parts refer to each other by name: the words in a plan's two street
 * sides are keys of Sides, with | between choices for one place, and Next holds the names of other
 * plans. Such names are looked up only when the blocks are built, so a misspelt one compiles and
 * then throws there.
 */
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.Runner;

/// <summary>The first city: houses like a shelf of building blocks, a fair, and rainbows over the street.</summary>
static class ToyTown
{
    /// <summary>
    /// Order and names count here. TownBuilder.Start takes sides by position: homes, shops, square
    /// and park go left, square, park, row and gardens go right, so at least six are needed. End
    /// lines its street with the first side, homes. Empty looks for the plan marked IsJunction and
    /// throws if there is none. The name "normal" is also the folder of the models and picks the
    /// cars in RoadThings, where an unknown name would bring the Italian ones. Stages looks up
    /// "gate" for the way into the next town and repeats the last block when it is missing.
    /// </summary>
    public static Town Make() => new()
    {
        Name = "normal",
        Ground = new(Road: 0x9FB4D6, Road2: 0x97ADD1, Line: Palette.Cream, Kerb: Palette.Cream, Walk: 0xFFDCB8, Walk2: 0xFFCDA6, Land: 0x9ADB7C),
        Sides = new()
        {
            ["homes"] = new("house_peach house_violet house_mint house_yellow house_rose",
                "tree lamp flowers apple_tree letter_box lamp tree flowers", "hill - apple_tree clock_tower"),
            ["shops"] = new("toy_shop bakery ice_parlour house_blue house_cream",
                "lamp tree planter bench lamp tree hydrant letter_box", "tree - blocks_tower tree hill"),
            ["square"] = new("fire_house clock_tower ice_parlour toy_shop house_violet",
                "lamp signal bench balloons lamp tree bench tree", "hill tree - house_blue - tree"),
            ["park"] = new("hedge slide tree swing hedge apple_tree blocks_tower hedge",
                "fence lamp fence flowers tree lamp fence flowers", "tree hill apple_tree clock_tower tree"),
            ["row"] = new("house_cream house_rose bakery house_yellow house_mint",
                "flowers tree lamp hydrant bench tree lamp planter", "blocks_tower - hill - tree"),
            ["gardens"] = new("house_peach hedge apple_tree house_blue tree hedge house_rose",
                "fence flowers lamp fence letter_box fence lamp tree", "hill house_yellow tree hill"),
            ["corner"] = new("bakery house_blue clock_tower house_cream fire_house",
                "signal lamp planter tree bench lamp balloons hydrant", "tree hill - apple_tree blocks_tower"),
            ["junction"] = new("house_mint house_blue side_street house_blue house_mint",
                "tree lamp signal - - signal lamp flowers", "hill tree - tree hill"),
        },
        Blocks =
        [
            new("street", "homes|shops|corner row|square gardens|shops|homes", "row|gardens|square homes|shops|corner row|park",
                "18 .$..", "26 h...", "31 ..*.", "36 ...b", "46 ..^.", "46 ..T.", "53 ..*.", "66 *...", "74 .x..", "84 .*..", "96 t..h", "98 ..$.")
            {
                // Each extra is a name and a place, x before z: the bunting hangs at 60 along the
                // street, and its x of 0 leaves it unturned, as fits a thing that spans the road.
                // A big_wheel at 19,50 stands to the right and is turned by 90 to face the road.
                // In the rows above, 46 comes twice because a lane holds one sign a row: "..^."
                // puts an arc of coins and "..T." a bin at the same spot in lane 2. The arcs
                // written out in the other plans of this town are likewise paired with a capital
                // letter.
                Extras = "bunting 0,60",
            },
            new("traffic", "shops|row square|homes corner", "homes square|corner shops|row",
                "20 x..x", "22 .**.", "48 c..p", "52 .^..", "52 .H..", "92 .cc.", "94 *..*", "112 .h.b") { Extras = "crossing 0,14 bunting 0,90" },
            new("buses", "square homes|gardens park", "park homes|row shops",
                "22 .R..", "26 p..t", "30 ..*.", "58 x.xx", "62 .$..", "84 ..R.", "92 c...", "108 .o.h") { Extras = "chalk_sun|hopscotch 0,8" },
            new("school", "park|gardens gardens|row park", "corner|shops homes|row square|park",
                "16 w..u", "24 .^^.", "24 .HH.", "46 *..*", "50 .pp.", "72 b.kb", "76 .$..", "100 hBBh")
            {
                Sounds = "bird duck giggle_toy", Extras = "hopscotch 0,36 crossing 0,62 bunting 0,100",
            },
            new("works", "row shops|corner gardens", "gardens square|homes row",
                "18 HH.H", "22 ..*.", "42 B.BB", "44 .*..", "66 HHH.", "68 ...*", "90 .BBB", "92 $...") { Extras = "bunting 0,30" },
            new("fair", "park|homes square|corner park|gardens", "park|row park gardens|shops",
                "20 o.o.", "24 .$.$", "48 .H.H", "48 .^.^", "66 k.w.", "72 *.*.", "92 xo.x", "104 ..u.")
            {
                Sounds = "giggle_toy party cheer", Extras = "big_wheel 19,50 big_wheel -20,95 bunting 0,20 bunting 0,70",
            },
            new("rush", "corner shops|homes row", "shops row|square corner",
                "26 c.cc", "30 .*..", "66 cc.c", "70 ..*.", "104 c.cc") { Extras = "crossing 0,8" },
            new("surprise", "homes|gardens corner shops", "square gardens|homes homes",
                "18 m.t.", "20 .*..", "38 .m.m", "42 $...", "66 xm.x", "68 ..*.", "90 ^..^", "90 HttH") { Extras = "chalk_sun|hopscotch 0,56 bunting 0,110" },
            new("slalom", "shops|row park corner|square", "homes corner|shops park",
                "20 .ppp", "22 *...", "42 p.pp", "44 .*..", "64 pp.p", "66 ..*.", "86 ppp.", "88 ...$") { Extras = "bunting 0,50" },
            new("parade", "row homes square|shops", "square|corner row homes",
                "24 R..R", "28 .hh.", "46 .^^.", "46 .HH.", "66 c..c", "70 .$..", "94 ..R.", "98 x...") { Extras = "hopscotch 0,12 bunting 0,60" },
            new("junction", "shops junction homes", "corner junction gardens",
                "18 .x.x", "20 $.*.", "88 ..hb", "90 .$..", "112 o..k") { IsJunction = true, Extras = "crossing 0,50 crossing 0,70 bunting 0,100" },
            new("rainbow", "park gardens|park park", "gardens park park|gardens",
                "20 .*..", "24 h..b", "46 ..B.", "48 .$..", "72 H..H", "74 ..*.", "100 .x.k") { Sounds = "bird bee", IsTunnel = true, Next = "rainbow_2" },
            new("rainbow_2", "park|homes park gardens|row", "park gardens|corner park",
                "20 ^..^", "20 H..H", "44 .BB.", "46 *..*", "72 .HH.", "72 .^^.", "98 x..x") { IsTunnel = true, OnlyAfter = true },
            new("easy", "homes|shops park|gardens row", "gardens|row shops|square homes", EasyRoad.Bins)
            {
                Next = "easy_2", OnlyAfter = true, Extras = "bunting 0,30 chalk_sun|hopscotch 0,70",
            },
            new("easy_2", "park|square homes shops|row", "corner|homes park gardens|shops", EasyRoad.Cans)
            {
                Next = "street", OnlyAfter = true, Extras = "crossing 0,10 bunting 0,80",
            },
            new("easy_3", "row|gardens square homes|park", "shops row|corner park", EasyRoad.Holes)
            {
                Next = "easy_2", OnlyAfter = true, Extras = "hopscotch|chalk_sun 0,34 bunting 0,70",
            },
            new("gate_2", "row|homes park gardens", "shops|corner gardens park",
                "18 *..*", "40 .pp.", "60 $..k", "86 .HH.", "86 .^^.") { IsGate = true, Extras = "hopscotch|chalk_sun 0,28 bunting 0,70" },
            new("gate", "square corner park", "corner square park",
                "20 h..h", "24 .**.", "50 x.x.", "56 .$..", "80 ..H.", "80 ..^.") { IsGate = true, Extras = "crossing 0,10 bunting 0,40" },
        ],
    };
}
