using Playhouse.Engine.Content;
using Playhouse.Game.Frame;
using Playhouse.Game.Games.ColourBlocks;
using static Playhouse.Game.Games.ColourBlocks.CELL_TYPE;

namespace Playhouse.Stage.ColourBlocks;

/// <summary>
/// Makes the layouts of the free levels from patterns of walls and blocks: mirrored, raised and coloured anew, from easy to hard within
/// each group. The robot has to be able to win every one.
/// </summary>
sealed class LevelMaker
{
    const int cols = Grid.cols, Rows = Grid.rows, Judges = 2, Children = 30, FirstSeed = 100, MostPieces = 400;

    /// <summary>A child of six, as the curves of all games know it.</summary>
    const float ChildsCare = 0.05f;

    /// <summary>Full rows that are put below a pattern, or its own lowest rows that sink into the ground; when no more can sink, two bombs for each.</summary>
    const int Easiest = -9, Highest = 8, MostSunk = 4, LeastSeen = 3;

    /// <summary>The rows above stay free, so that a first piece can be turned and shifted.</summary>
    const int FirstRow = 6;

    /// <summary>Each group has a few drawings that belong to its world; they come at regular distances.</summary>
    const int OwnDistance = 5, Own = 4;

    readonly (string Name, string[] Rows)[] patterns = Read("patterns"), worlds = Read("worlds");

    /// <summary>Writes the level file, or a picture of all layouts in it.</summary>
    public static int Run(string[] words)
    {
        if (words is ["sheet", var picture]) return LayoutSheet.Save(picture);
        if (words is ["players"]) return Players.Compare();
        if (words.Length > 0) throw new FormatException("--blocks stands alone, or wants \"players\", or \"sheet\" and a file for the picture.");
        var (maker, made) = (new LevelMaker(), new string[Levels.Count + 1]);
        Parallel.For(Levels.FirstFree, Levels.Count + 1, level => made[level] = maker.Make(level));
        var store = new GameStateData();
        for (var level = Levels.FirstFree; level <= Levels.Count; level++) store.ManageData(level, made[level], delete: false);
        var file = Path.Combine(ContentFolder.Default, "levels", GameStateData.XML_FILE_NAME + ".xml");
        GameStateXML.CreateXML(file, GameStateXML.SerializeObject(store.myData, isMarked: true));
        Console.WriteLine($"{store.myData.levels.Count} levels, {new FileInfo(file).Length / 1024} KB");
        return 0;
    }

    /// <summary>Makes the heap higher or easier until a child of six wins it as often as it should.</summary>
    string Make(int level)
    {
        var (layout, weight, miss) = ("", 0, float.MaxValue);
        for (var (tried, step) = (0, 0); tried is >= Easiest and <= Highest; tried += step)
        {
            if (Fill(level, Pattern(level), tried, new(level * 1000)) is not { } made) break;
            var wins = Wins(made, Children, ChildsCare) - Wanted(level);
            if (Math.Abs(wins) < miss && Wins(made, Judges, care: 1) == 1) (layout, weight, miss) = (made, tried, Math.Abs(wins));
            if (step != 0 && Math.Sign(wins) != step) break;
            step = wins < 0 ? -1 : 1;
        }
        if (layout == "") throw new InvalidOperationException($"The robot cannot win level {level}.");
        Console.WriteLine($"level {level}: {Pattern(level).Name}, {weight:+0;-0;0}, {miss:0.00} beside {Wanted(level):0.00}");
        return layout;

        float Wins(string made, int games, float care) =>
            Enumerable.Range(FirstSeed, games).Count(seed => RobotGame.Play(level, made, seed, MostPieces, care).Won) / (float)games;
    }

    /// <summary>The part of its games that a child of six wins: each group ends harder than it begins, and begins harder than the one before.</summary>
    static float Wanted(int level)
    {
        var (group, place) = Math.DivRem(level - 1, ColourBlocksGame.LevelsInGroup);
        var part = group / (ColourBlocksGame.GroupsCount - 1f);
        return float.Lerp(float.Lerp(1, 0.75f, part), float.Lerp(0.85f, 0.45f, part), place / (ColourBlocksGame.LevelsInGroup - 1f));
    }

    /// <summary>Besides its own drawings, each group goes through the patterns from easy to hard, in an order of its own and without some of them.</summary>
    (string Name, string[] Rows) Pattern(int level)
    {
        var (group, place) = ((level - 1) / ColourBlocksGame.LevelsInGroup, (level - 1) % ColourBlocksGame.LevelsInGroup);
        var own = (place + 1) / OwnDistance - 1;
        if ((place + 1) % OwnDistance == 0 && own > 0) return worlds[group * Own + own - 1];
        var chosen = Enumerable.Range(0, patterns.Length).Where(number => number % 10 != group);
        return patterns[chosen.OrderBy(number => number + (3 * number + 2 * group) % 5).ElementAt(place)];
    }

    static (string Name, string[] Rows)[] Read(string name)
    {
        var text = File.ReadAllText(Path.Combine(ContentFolder.Default, "..", "art", "colourblocks", name + ".txt"));
        return [.. text.Trim().Split("\n\n").Select(static drawing => drawing.Split('\n')).Select(static lines => (lines[0], lines[1..]))];
    }

    /// <summary>Null when there is no room for so many rows.</summary>
    static string? Fill(int level, (string Name, string[] Rows) pattern, int raised, Random random)
    {
        var (group, place) = ((level - 1) / ColourBlocksGame.LevelsInGroup, (level - 1) % ColourBlocksGame.LevelsInGroup);
        var isMirrored = (group + place) % 2 == 1;
        if (raised > Rows - FirstRow - pattern.Rows.Length) return null;
        var sunk = Math.Clamp(-raised, 0, Math.Clamp(pattern.Rows.Length - LeastSeen, 0, MostSunk));
        pattern.Rows = pattern.Rows[..^sunk];
        var fuses = Math.Max(0, Math.Min(3, group / 2) - Math.Max(0, raised)) + 2 * Math.Max(0, -raised - sunk);
        raised = Math.Max(0, raised);
        var cells = new CELL_TYPE[Rows * cols];
        for (var row = Rows - raised; row < Rows; row++)
            for (var column = 0; column < cols; column++) cells[row * cols + column] = Blue;
        for (var line = 0; line < pattern.Rows.Length; line++)
            for (var column = 0; column < cols; column++)
            {
                var mark = pattern.Rows[line][isMirrored ? cols - 1 - column : column];
                cells[(Rows - raised - pattern.Rows.Length + line) * cols + column] = mark switch { '#' => Obstacle, 'o' => Blue, _ => 0 };
            }
        Settle(cells);
        Colour(cells, colours: Math.Min(7, 5 + group / 2), random);
        var text = new List<string>();
        for (var index = 0; index < cells.Length; index++)
            if (cells[index] != 0) text.Add($"{(int)cells[index]}_{index}_0_0");
        for (; fuses > 0; fuses--) Light(text, random);
        return string.Join(':', text);
    }

    /// <summary>Lets blocks down that nothing carries.</summary>
    static void Settle(CELL_TYPE[] cells)
    {
        for (var index = cells.Length - cols - 1; index >= 0; index--)
            for (var at = index; at + cols < cells.Length && cells[at] == Blue && cells[at + cols] == 0; at += cols) (cells[at], cells[at + cols]) = (0, Blue);
    }

    /// <summary>Any colours, but nowhere three in a line.</summary>
    static void Colour(CELL_TYPE[] cells, int colours, Random random)
    {
        for (var index = 0; index < cells.Length; index++)
        {
            if (cells[index] != Blue) continue;
            do cells[index] = (CELL_TYPE)random.Next(1, colours + 1);
            while (Ends(-1, 0) || Ends(0, -1) || Ends(-1, -1) || Ends(-1, 1));

            bool Ends(int down, int right) => At(down, right) == cells[index] && At(2 * down, 2 * right) == cells[index];

            CELL_TYPE At(int down, int right)
            {
                var (row, column) = (index / cols + down, index % cols + right);
                return row >= 0 && column is >= 0 and < cols ? cells[row * cols + column] : 0;
            }
        }
    }

    /// <summary>A block becomes a bomb with a long fuse: it opens the heap by itself.</summary>
    static void Light(List<string> text, Random random)
    {
        var chosen = random.Next(text.Count);
        var fields = text[chosen].Split('_');
        var fuse = random.Next(12, CellItem.LongestFuse);
        if (fields[0] != $"{(int)Obstacle}") text[chosen] = $"{(int)TntTimer}_{fields[1]}_{fuse}_{fuse}";
    }
}
