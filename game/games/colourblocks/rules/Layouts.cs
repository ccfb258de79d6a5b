namespace Playhouse.Game.Games.ColourBlocks;

/// <summary>The built-in beginning of the levels that teach a special block: a heap with a narrow shaft.</summary>
static class Layouts
{
    public const string Heap =
        "1_113_0_0:2_114_0_0:4_116_0_0:5_117_0_0:5_123_0_0:4_124_0_0:2_126_0_0:1_127_0_0:1_133_0_0:2_134_0_0:4_136_0_0:5_137_0_0:"
        + "5_143_0_0:4_144_0_0:3_145_0_0:2_146_0_0:1_147_0_0:1_153_0_0:2_154_0_0:3_155_0_0:4_156_0_0:5_157_0_0:"
        + "5_163_0_0:4_164_0_0:5_165_0_0:2_166_0_0:1_167_0_0:1_173_0_0:2_174_0_0:5_175_0_0:4_176_0_0:5_177_0_0";

    /// <summary>The first piece that comes, from level 2 on.</summary>
    static readonly string[] pieces =
    [
        "9_0_0_0:9_0_0_1:9_0_0_2", "2_0_0_0:8_0_0_1:2_0_0_2", "2_0_0_0:10_0_0_1:2_0_0_2",
        "3_0_0_0:3_0_0_1:11_0_0_2", "3_0_0_0:3_0_0_1:13_0_0_2", "2_0_0_0:12_0_0_1:2_0_0_2",
    ];

    public static bool Has(int level) => level is > 1 and < Levels.FirstFree;

    public static string PieceOf(int level) => pieces[level - 2];
}
