/*
 * Parses the level text into block and section plans in a single pass. The constructor takes lines
 * from a queue and picks a reader by the first word, while ReadBlock takes the rows that follow
 * from the same queue. Order in the text matters: toys and the place's colours must come before
 * the blocks that use them, and blocks before the sections that name them. Parsing errors caught
 * there are thrown again with the file and line number.
 */
using System.Globalization;
using System.Numerics;
using Playhouse.Engine;
using Playhouse.Engine.Graphics;

namespace Playhouse.Game.Games.Racing.SpaceRacer;

/// <summary>
/// The level text uses these names, in any case, so renaming one changes what the text must say.
/// </summary>
public enum ToyMotion { Still, Bobs, Slides, Spins }

/// <summary>A toy that stands in the way, or lies flat on the blanket.</summary>
/// <param name="Forms">One of these models is shown.</param>
/// <param name="Width">Where the ship hits it; 0: it flies over.</param>
/// <param name="Legs">It stands on two feet, so far to either side, between which the ship flies through.</param>
/// <param name="Way">How far it slides to the side.</param>
public sealed record ToyPlan(string[] Forms, float Width, float Legs, ToyMotion Motion, float Way);

/// <summary>A patch of the blanket with what stands on it.</summary>
public sealed record BlockPlan(string Name, Color[] Quilt, List<(ToyPlan Toy, Vector3 At)> Toys, List<Vector3> Gifts);

/// <summary>
/// Read by name from the level text, like ToyMotion.
/// </summary>
public enum SectionKind { Constant, Random, Sequence }

/// <summary>Some rows of blocks, and how the sky above them looks.</summary>
public sealed record SectionPlan(string Name, SectionKind Kind, string[] Blocks)
{
    public int Length { get; set; } = 1;

    /// <summary>The next section never comes.</summary>
    public bool IsEndless { get; set; }

    /// <summary>How often a sequence is repeated.</summary>
    public int Times { get; set; } = 1;

    public float Gifts { get; set; }
    public string Says { get; set; } = "";

    /// <summary>What the ship's speed is multiplied with; 1 leaves it.</summary>
    public float Faster { get; set; } = 1;

    public Color Horizon { get; set; } = Color.White;
    public Color Above { get; set; } = Color.White;
}

/// <summary>Reads the way of the race from its file, which explains the signs.</summary>
public sealed class SpaceLevels
{
    public const string File = "levels/space.txt";
    const int Places = 8;
    public const float PlaceSize = (float)LevelXManager.kBlockSize / Places;

    /// <summary>
    /// By sign. A second toy line with the same sign replaces the first for later blocks; those
    /// already read keep their toy.
    /// </summary>
    readonly Dictionary<char, ToyPlan> toys = [];
    readonly Queue<string> lines;
    /// <summary>
    /// Lines taken so far, counted in Next so that the rows of a block are included.
    /// </summary>
    int number;

    public SpaceLevels(string text)
    {
        lines = new(text.Split('\n'));
        // Stays in force for all blocks until the next place line.
        Color[] quilt = [];
        while (lines.Count > 0)
        {
            var line = Next();
            var words = line.Split(' ', StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries);
            // The word count is tested first, as an empty line has no line[0].
            if (words.Length == 0 || line[0] == '#') continue;
            try
            {
                // Just the first letter of the second word is the sign.
                if (words[0] == "toy") toys[words[1][0]] = ReadToy(words[2..]);
                else if (words[0] == "place") quilt = [.. words[2..].Select(Hex)];
                else if (words[0] == "block") Blocks.Add(words[1], ReadBlock(words[1], quilt));
                else if (words[0] == "section") Sections.Add(ReadSection(words[1], words[2], words[3..]));
                else throw new FormatException($"\"{words[0]}\" is no kind of line");
            }
            catch (Exception error) when (error is FormatException or ArgumentException or IndexOutOfRangeException or KeyNotFoundException)
            {
                throw new FormatException($"{File}, line {number}, \"{line}\": {error.Message}");
            }
        }
    }

    public Dictionary<string, BlockPlan> Blocks { get; } = [];
    public List<SectionPlan> Sections { get; } = [];

    /// <summary>
    /// Without a text there are no blocks and no sections, and no error.
    /// </summary>
    public static SpaceLevels Read() => new(Run.Current.Content.Text(File) ?? "");

    string Next()
    {
        number++;
        // Trimming the end also removes the carriage return that splitting at '\n' leaves behind.
        return lines.Dequeue().TrimEnd();
    }

    /// <summary>
    /// Gets the words after the sign: "gate,arch 3 legs 5 slides 6" gives two forms, width 3, legs
    /// 5 and a way of 6. An unknown word fails in Enum.Parse and is reported by the constructor.
    /// </summary>
    static ToyPlan ReadToy(string[] words)
    {
        var (legs, motion, way) = (0f, ToyMotion.Still, 0f);
        for (var i = 2; i < words.Length; i++)
        {
            if (words[i] == "legs") legs = Number(words[++i]);
            else motion = Enum.Parse<ToyMotion>(words[i], ignoreCase: true);
            if (motion == ToyMotion.Slides) way = Number(words[++i]);
        }
        return new(words[0].Split(','), Number(words[1]), legs, motion, way);
    }

    BlockPlan ReadBlock(string name, Color[] quilt)
    {
        var block = new BlockPlan(name, quilt, [], []);
        for (var row = 0; row < Places; row++)
        {
            var line = Next();
            // Spaces at the end are already gone, so free places have to be written as dots.
            if (line.Length != Places) throw new FormatException($"row {row + 1} has {line.Length} places, not {Places}");
            for (var column = 0; column < Places; column++)
            {
                // The middle of a place, seen from the middle of the block: column 0 lies at x -28
                // and column 7 at 28. The first row gets z 28, so the text reads like a map with
                // the far end on top.
                var at = new Vector3((column - (Places - 1) / 2f) * PlaceSize, 0, ((Places - 1) / 2f - row) * PlaceSize);
                // Gift and dot are tested before the toys, so a toy with one of these signs would
                // not be placed.
                if (line[column] == '*') block.Gifts.Add(at);
                else if (line[column] != '.') block.Toys.Add((toys[line[column]], at));
            }
        }
        return block;
    }

    SectionPlan ReadSection(string name, string kind, string[] words)
    {
        // Block names are the words before "length", which therefore has to be there and to
        // precede the other settings; without it the range is refused and the line reported.
        var count = Array.FindIndex(words, static word => word is "length");
        var section = new SectionPlan(name, Enum.Parse<SectionKind>(kind, ignoreCase: true), words[..count]);
        // Checked here so that a misspelt name fails while reading, with its line, and not during
        // a race.
        foreach (var block in section.Blocks)
            if (!Blocks.ContainsKey(block)) throw new FormatException($"there is no block \"{block}\"");
        for (var i = count; i < words.Length; i++)
        {
            switch (words[i])
            {
                case "length": section.Length = int.Parse(words[++i], CultureInfo.InvariantCulture); break;
                case "endless": section.IsEndless = true; break;
                case "times": section.Times = int.Parse(words[++i], CultureInfo.InvariantCulture); break;
                case "gifts": section.Gifts = Number(words[++i]); break;
                // The horizon is written first, then the colour above; the tuple reads them from
                // left to right.
                case "sky": (section.Horizon, section.Above) = (Hex(words[++i]), Hex(words[++i])); break;
                case "faster": section.Faster = Number(words[++i]); break;
                // Takes all words that are left, joined by single spaces, so it must be the last
                // setting.
                case "says": section.Says = string.Join(' ', words[++i..]); return section;
                default: throw new FormatException($"\"{words[i]}\" says nothing about a section");
            }
        }
        return section;
    }

    /// <summary>
    /// The decimal sign is a dot whatever the language of the device.
    /// </summary>
    static float Number(string word) => float.Parse(word, CultureInfo.InvariantCulture);

    /// <summary>
    /// Bare hexadecimal digits; a leading # or 0x is refused.
    /// </summary>
    static Color Hex(string word) => new(uint.Parse(word, NumberStyles.HexNumber, CultureInfo.InvariantCulture));
}
