using Playhouse.Engine;
using Playhouse.Engine.Content;
using Playhouse.Game.Frame;
using Playhouse.Game.Games.ColourBlocks;
using static Playhouse.Game.Games.ColourBlocks.CELL_TYPE;

namespace Playhouse.Stage.ColourBlocks;

/// <summary>
/// Makes the layouts of the free levels from drawings: mirrored, raised and coloured anew, from easy to hard within each group. Most are mosaics
/// of so few colours that the first pieces set off chains; in some the drawing is a wall. The robot has to be able to win every one.
/// </summary>
sealed class LevelMaker
{
    const int cols = Grid.cols, Rows = Grid.rows, Judges = 2, Children = 20, FirstSeed = 100, MostPieces = 400;

    /// <summary>A child of six, as the curves of all games know it.</summary>
    const float ChildsCare = 0.05f;

    /// <summary>The rows above stay free: a lower heap is seen larger.</summary>
    const int FirstRow = 11;

    /// <summary>From one level with walls to the next.</summary>
    const int WallDistance = 4;

    /// <summary>So many of a drawing's lowest rows may sink into the ground to make a level easier, but so many stay.</summary>
    const int MostSunk = 2, LeastSeen = 3;

    /// <summary>
    /// From here on levels ask for so much that they begin with a present: some rows of one colour, more in later groups, that fall onto a level heap
    /// and go off all at once. The first piece is still above them then.
    /// </summary>
    const int FirstGift = 51, MostGiftRows = 7, GiftFalls = 2;

    /// <summary>Of a drawing, and of what it stands in; one more after so many tries, where three would lie in a line.</summary>
    const int Colours = 2, Tries = 30;

    /// <summary>As they are seen.</summary>
    static readonly CELL_TYPE[] warm = [Orange, Lblue, Red, Magenta], cool = [Blue, Yellow, Green];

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

    /// <summary>The highest heap with which a child of six still wins as often as it should; without walls when none will do.</summary>
    string Make(int level)
    {
        var pattern = Pattern(level);
        var lowest = -Math.Clamp(pattern.Rows.Length - LeastSeen, 0, MostSunk);
        foreach (var hasWalls in HasWalls(level) ? [true, false] : new[] { false })
            for (var raised = Rows - FirstRow - pattern.Rows.Length; raised >= lowest; raised--)
            {
                var made = Fill(level, pattern.Rows, raised, hasWalls, new(level * 1000));
                var wins = Wins(made, Children, ChildsCare);
                var isLast = raised == lowest && !hasWalls;
                if ((wins < Wanted(level) && !isLast) || Wins(made, Judges, care: 1) < 1) continue;
                Console.WriteLine($"level {level}: {pattern.Name}{(hasWalls ? ", walls" : "")}, {raised:+0;-0;0}, {wins:0.00}, wanted {Wanted(level):0.00}");
                return made;
            }
        throw new InvalidOperationException($"The robot cannot win level {level}.");

        float Wins(string made, int games, float care) =>
            Enumerable.Range(FirstSeed, games).Count(seed => RobotGame.Play(level, made, seed, MostPieces, care).Won) / (float)games;
    }

    /// <summary>In some levels, from the second group on.</summary>
    static bool HasWalls(int level) => level > ColourBlocksGame.LevelsInGroup && level % WallDistance == 0;

    /// <summary>The part of its games that a child of six wins: each group ends harder than it begins, and begins harder than the one before.</summary>
    static float Wanted(int level)
    {
        var (group, place) = Math.DivRem(level - 1, ColourBlocksGame.LevelsInGroup);
        var part = group / (ColourBlocksGame.GroupsCount - 1f);
        return float.Lerp(float.Lerp(1, 0.9f, part), float.Lerp(0.9f, 0.7f, part), place / (ColourBlocksGame.LevelsInGroup - 1f));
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

    /// <param name="raised">Full rows below the drawing; negative: so many of its own are left out.</param>
    static string Fill(int level, string[] drawing, int raised, bool hasWalls, Random random)
    {
        var (group, place) = ((level - 1) / ColourBlocksGame.LevelsInGroup, (level - 1) % ColourBlocksGame.LevelsInGroup);
        var isMirrored = (group + place) % 2 == 1;
        if (raised < 0) (drawing, raised) = (drawing[..^-raised], 0);
        var (cells, isDrawn) = (new CELL_TYPE[Rows * cols], new bool[Rows * cols]);
        for (var column = 0; column < cols; column++)
        {
            var isBelow = level >= FirstGift;
            for (var row = Rows - raised - drawing.Length; row < Rows; row++)
            {
                var line = row - Rows + raised + drawing.Length;
                var mark = line < drawing.Length ? drawing[line][isMirrored ? cols - 1 - column : column] : 'o';
                isBelow |= mark != '.';
                if (!isBelow || (hasWalls && mark == '.' && level < FirstGift)) continue;
                cells[row * cols + column] = hasWalls && mark == '#' ? Obstacle : Blue;
                isDrawn[row * cols + column] = mark == '#';
            }
        }
        Settle(cells);
        Colour(cells, isDrawn, random);
        if (level >= FirstGift) AddGift(cells, Math.Min(group + 1, MostGiftRows), random.Pick(warm));
        var text = new List<string>();
        for (var index = 0; index < cells.Length; index++)
            if (cells[index] != 0) text.Add($"{(int)cells[index]}_{index}_0_0");
        for (var fuses = level % 3 * 2; fuses > 0; fuses--) Light(text, random);
        return string.Join(':', text);
    }

    static void AddGift(CELL_TYPE[] cells, int rows, CELL_TYPE kind)
    {
        var heap = Array.FindIndex(cells, static cell => cell != 0) / cols;
        Array.Fill(cells, kind, (heap - GiftFalls - rows) * cols, rows * cols);
    }

    /// <summary>Lets blocks down that nothing carries.</summary>
    static void Settle(CELL_TYPE[] cells)
    {
        for (var index = cells.Length - cols - 1; index >= 0; index--)
            for (var at = index; at + cols < cells.Length && cells[at] == Blue && cells[at + cols] == 0; at += cols) (cells[at], cells[at + cols]) = (0, Blue);
    }

    /// <summary>The drawing in warm colours, the rest in cool ones, but nowhere three in a line.</summary>
    static void Colour(CELL_TYPE[] cells, bool[] isDrawn, Random random)
    {
        var (drawn, ground) = (Mixed(warm, cool), Mixed(cool, warm));
        for (var index = 0; index < cells.Length; index++)
        {
            if (cells[index] != Blue) continue;
            var own = isDrawn[index] ? drawn : ground;
            for (var tries = 0; tries == 0 || Ends(-1, 0) || Ends(0, -1) || Ends(-1, -1) || Ends(-1, 1); tries++)
                cells[index] = own[random.Next(Math.Min(own.Length, Colours + tries / Tries))];

            bool Ends(int down, int right) => At(down, right) == cells[index] && At(2 * down, 2 * right) == cells[index];

            CELL_TYPE At(int down, int right)
            {
                var (row, column) = (index / cols + down, index % cols + right);
                return row >= 0 && column is >= 0 and < cols ? cells[row * cols + column] : 0;
            }
        }

        CELL_TYPE[] Mixed(CELL_TYPE[] first, CELL_TYPE[] then)
        {
            CELL_TYPE[] mixed = [.. first];
            random.Shuffle(mixed);
            return [.. mixed, .. then];
        }
    }

    /// <summary>A block becomes a bomb with a long fuse: it opens the heap by itself.</summary>
    static void Light(List<string> text, Random random)
    {
        var chosen = text.Count - 1 - random.Next(text.Count / 3); // far down
        var fields = text[chosen].Split('_');
        var fuse = random.Next(12, CellItem.LongestFuse);
        if (fields[0] != $"{(int)Obstacle}") text[chosen] = $"{(int)TntTimer}_{fields[1]}_{fuse}_{fuse}";
    }
}
