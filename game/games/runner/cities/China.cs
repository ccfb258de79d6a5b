/*
 * Describes the town "china" as plain data: the colours of its ground, the frontages that can line
 * a street, and the plans of its street pieces. The plans are written in the signs explained at
 * BlockPlan, and their left and right sides name frontages from the list of sides. A plan can also
 * name those that may follow it, which ties pieces into chains. Cities has a TownBuilder turn each
 * town into blocks, from which it draws the catalogue of endless runs, the start blocks and the
 * stages.
 */
namespace Playhouse.Game.Games.Runner;

/// <summary>The second city: jade roofs, red columns, lanterns, blossom and bamboo.</summary>
static class China
{
    /// <summary>
    /// Plan names must differ, since Cities puts them in a dictionary that throws on a duplicate,
    /// and the names in EasyRoad.First must be among them. A new plan should only use frontages
    /// listed in Sides, and Next must name plans of this town: easy_3 leads to easy_2, and that to
    /// street. OnlyAfter keeps a plan out of the endless catalogue, while a gate enters it twice
    /// and any other plan once. So the 18 plans here, four with OnlyAfter and two gates, give 12 +
    /// 2 × 2 = 16 entries.
    /// </summary>
    public static Town Make() => new()
    {
        Name = "china",
        Ground = new(Road: 0xDFC3A8, Road2: 0xD7B99D, Line: 0xF2DFC6, Kerb: 0xE8604A, Walk: 0xF4E6D2, Walk2: 0xE9D6BE, Land: 0x9BD3A4),
        Sides = new()
        {
            ["market"] = new("shop_red shop_gold umbrellas shop_jade",
                "lamp flowers lion lamp blossom flowers lamp fence", "pagoda hill - pagoda_gold"),
            ["temple"] = new("pagoda bamboo tea_house blossom pagoda_gold",
                "lion lamp fence flowers fence lamp fence lion", "hill - pagoda hill"),
            ["garden"] = new("moon_gate blossom tea_house bamboo",
                "fence lamp lotus - blossom_white fence lamp fence", "hill pagoda_gold bamboo hill"),
            ["tower"] = new("shop_jade drum_tower blossom shop_red",
                "flowers lamp lion fence flowers lamp lion fence", "hill - pagoda -"),
            ["lake"] = new("blossom lotus bamboo panda blossom_white lotus bamboo blossom",
                "fence lamp fence flowers fence lamp fence flowers", "hill tea_house pagoda hill"),
            ["street"] = new("shop_gold shop_red shop_jade bamboo",
                "blossom lamp flowers fence lamp blossom_white flowers fence", "pagoda_gold hill pagoda -"),
            ["festival"] = new("tea_house umbrellas shop_gold blossom",
                "lamp - dragon - lamp flowers lion flowers", "hill pagoda - hill"),
            ["junction"] = new("bamboo shop_red side_street shop_red bamboo",
                "lion lamp flowers - - flowers lamp lion", "hill pagoda - pagoda hill"),
        },
        Blocks =
        [
            new("street", "market|street|tower garden|street festival|market|temple", "street|tower|festival market|temple|lake tower|street|market",
                "18 ..$.", "26 ...h", "31 .*..", "36 b...", "46 .^..", "46 .T..", "53 .*..", "68 ...*", "74 ..x.", "84 ..*.", "96 h..t", "98 .$..")
            {
                // The lanterns hang over the middle of the road, 60 units ahead. Extras do not
                // count when BlockPlan looks for free lanes; only the rows of the road do. In this
                // plan that puts company at 4 in the last lane, at 52 in the third and at 76 in
                // the first. None comes at 28 or 100, where each lane has something between 26
                // units before and 14 after. Adding or moving a row can therefore shift the
                // company too, even further along, as a lane that was used goes to the end of the
                // queue.
                Extras = "lanterns 0,60",
            },
            new("rickshaws", "market|street tower street", "temple|garden street market",
                "20 .x.x", "22 *.*.", "48 c.c.", "52 .$..", "92 .c.c", "96 ..*.", "112 b.h.") { Extras = "crossing 0,10 lanterns 0,90" },
            new("dragon", "festival market festival", "festival|market festival temple",
                "22 ..R.", "26 t..h", "30 .*..", "56 xx.x", "60 ..$.", "82 .R..", "90 ...c", "108 h.o.")
            {
                Sounds = "drum party", Extras = "medallion|koi 0,10 lanterns 0,40 lanterns 0,80",
            },
            new("gardens", "garden|lake lake|temple garden|street", "lake|garden temple|tower lake|festival",
                "16 u..k", "24 ^..^", "24 H..H", "46 .**.", "52 b..b", "76 .$..", "80 p.kp", "100 BhhB")
            {
                Sounds = "bird frog", Extras = "koi|medallion 0,38 pinwheel 17,62 pinwheel -17,20",
            },
            new("drums", "tower street|market tower", "tower market tower|street",
                "18 H.HH", "22 .*..", "42 BB.B", "44 ..*.", "66 .HHH", "68 *...", "90 BBB.", "92 ...$") { Extras = "medallion|koi 0,54 lanterns 0,100" },
            new("pandas", "lake|temple garden lake|market", "garden|festival lake garden|lake",
                "20 .o.o", "24 $.$.", "48 H.H.", "48 ^.^.", "66 .u.k", "72 .*.*", "92 x.ox", "106 .w..")
            {
                Sounds = "bird munch", Extras = "koi|medallion 0,12 pinwheel -18,70 lanterns 0,40",
            },
            new("rush", "street|market tower festival", "market street|tower street",
                "26 cc.c", "30 ..*.", "66 c.cc", "70 .*..", "104 cc.c") { Extras = "crossing 0,8 lanterns 0,70" },
            new("moles", "temple street garden|temple", "street|festival temple market",
                "18 .t.m", "20 ..*.", "38 m.m.", "42 ...$", "66 x.mx", "68 .*..", "90 .^^.", "90 tHHt") { Extras = "medallion|koi 0,78 lanterns 0,20" },
            new("stairs", "market|street garden tower", "lake market street|tower",
                "20 ppp.", "22 ...*", "42 pp.p", "44 ..*.", "64 p.pp", "66 .*..", "86 .ppp", "88 $...") { Extras = "pinwheel 17,44 lanterns 0,80" },
            new("roofs", "tower temple street", "street|market tower temple",
                "24 .RR.", "28 h..h", "46 ^..^", "46 H..H", "68 .cc.", "70 $...", "94 R...", "98 ..xx") { Extras = "medallion|koi 0,12 lanterns 0,60" },
            new("junction", "market|street junction tower", "festival junction street|temple",
                "18 x.x.", "20 .*.$", "88 bh..", "90 ..$.", "112 k..o") { IsJunction = true, Extras = "crossing 0,50 crossing 0,70 lanterns 0,100" },
            new("gallery", "garden|lake temple garden", "temple|lake garden lake",
                "20 ..*.", "24 b..h", "46 .B..", "48 ..$.", "72 .HH.", "74 *...", "100 k.x.") { IsTunnel = true, Next = "gallery_2" },
            new("gallery_2", "lake|street garden temple|lake", "garden lake|temple garden",
                "20 .^^.", "20 .HH.", "44 B..B", "46 .**.", "72 ^..^", "72 H..H", "98 .xx.") { IsTunnel = true, OnlyAfter = true },
            new("easy", "market|garden lake|temple street", "street|lake market|tower garden", EasyRoad.Bins)
            {
                Next = "easy_2", OnlyAfter = true, Extras = "lanterns 0,30 koi|medallion 0,70",
            },
            new("easy_2", "temple|festival street market|garden", "tower|street garden lake|market", EasyRoad.Cans)
            {
                Next = "street", OnlyAfter = true, Extras = "crossing 0,10 lanterns 0,80",
            },
            new("easy_3", "garden|lake festival street|temple", "market temple|tower lake", EasyRoad.Holes)
            {
                Next = "easy_2", OnlyAfter = true, Extras = "medallion|koi 0,34 lanterns 0,70",
            },
            new("gate_2", "market|street garden lake", "festival|street lake garden",
                "18 .**.", "40 p..p", "60 .$k.", "86 H..H", "86 ^..^") { IsGate = true, Extras = "medallion|koi 0,28 lanterns 0,70" },
            new("gate", "temple tower lake", "tower temple lake",
                "20 .hh.", "24 *..*", "50 .x.x", "56 ..$.", "80 .H..", "80 .^..") { IsGate = true, Extras = "medallion|koi 0,10 lanterns 0,40" },
        ],
    };
}
