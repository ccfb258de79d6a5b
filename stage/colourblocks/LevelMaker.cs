using Playhouse.Engine.Content;
using Playhouse.Game.Frame;
using Playhouse.Game.Games.ColourBlocks;
using static Playhouse.Game.Games.ColourBlocks.CELL_TYPE;

namespace Playhouse.Stage.ColourBlocks;

/// <summary>
/// Makes the layouts of the free levels from drawings. Each part of a drawing has two colours, which lie in pairs, every row out of step with the next:
/// nothing is three in a line, but where a block is taken out below, all above slides together and goes.
/// </summary>
sealed class LevelMaker
{
    const int cols = Grid.cols, Rows = Grid.rows;

    /// <summary>The highest row that a layout reaches, from a level on; before it every heap is one row higher than the last.</summary>
    const int FirstRow = 5, FirstHigh = 13;

    /// <summary>Seconds that a piece falls at least before it lies on the heap.</summary>
    const float LeastTime = 3;

    /// <summary>Rows of the ground in every second level until its colours are others.</summary>
    const int Layer = 4;

    /// <summary>A layout with walls that is further off than that is tried without them.</summary>
    const float MostOff = 0.2f;

    /// <summary>What a row more is worth beside walls: high heaps have the great chains.</summary>
    const float Worth = 0.01f;

    /// <summary>So many games tell how hard a layout is; the careful robot has to win all of its own.</summary>
    const int Games = 30, Judges = 2, FirstSeed = 100, MostPieces = 500;

    /// <summary>Who never moves a piece should not win, who moves it anywhere often at first, and who thinks now and then nearly always.</summary>
    const float Taps = 0, AtRandom = 0.02f, Casual = 0.05f;

    /// <summary>The part of the target that one piece may bring, on average over each game's best.</summary>
    const float MostAtOnce = 0.5f;

    /// <summary>From this group on what is marked is a wall, and the pairs stand upright.</summary>
    const int WallGroup = 3, FewWalls = 6;

    /// <summary>From this group on drawings of the world before come again in place of bowls, which would be too easy.</summary>
    const int LastGroups = 5;

    /// <summary>Kinds of drawings take turns, and each world has as many of its own; the last three have as many again, behind all others.</summary>
    const int Turns = 5, Others = 3 * Turns;

    /// <summary>
    /// Two colours that look like one from far away: for what is drawn, the ground and what is marked.
    /// A colour is always the first or always the second, so that parts that share one make no line either.
    /// </summary>
    static readonly (CELL_TYPE, CELL_TYPE)[][] tones =
    [
        [(Yellow, Orange), (Blue, Lblue), (Red, Magenta)], [(Red, Magenta), (Green, Lblue), (Yellow, Orange)],
        [(Blue, Lblue), (Yellow, Orange), (Red, Magenta)], [(Red, Orange), (Blue, Lblue), (Green, Magenta)],
        [(Green, Lblue), (Red, Magenta), (Yellow, Orange)], [(Blue, Magenta), (Yellow, Orange), (Green, Lblue)],
        [(Yellow, Orange), (Green, Lblue), (Red, Magenta)], [(Blue, Lblue), (Red, Orange), (Green, Magenta)],
    ];

    readonly (string Name, string[] Rows)[] friends = Read("friends"), bowls = Read("bowls"), pictures = Read("pictures"), worlds = Read("worlds");

    /// <summary>Writes the level file, or a picture of all layouts in it.</summary>
    public static int Run(string[] words)
    {
        if (words is ["sheet", var picture]) return LayoutSheet.Save(picture);
        if (words is ["players"]) return Players.Compare();
        var (first, last) = words switch
        {
            [] => (Levels.FirstFree, Levels.Count),
            [var from, var to] => (Math.Max(Levels.FirstFree, int.Parse(from)), Math.Min(Levels.Count, int.Parse(to))),
            _ => throw new FormatException("--blocks stands alone, or wants the first and the last level to make, \"players\", or \"sheet\" and a file."),
        };
        var (maker, store, made) = (new LevelMaker(), new GameStateData(), new string[Levels.Count + 1]);
        var file = Path.Combine(ContentFolder.Default, "levels", GameStateData.XML_FILE_NAME + ".xml");
        store.LoadData(File.ReadAllText(file));
        for (var level = Levels.FirstFree; level <= Levels.Count; level++) made[level] = store.GetLevelString(level);
        Parallel.For(first, last + 1, level => made[level] = maker.Make(level));
        for (var level = Levels.FirstFree; level <= Levels.Count; level++) store.ManageData(level, made[level], delete: false);
        GameStateXML.CreateXML(file, GameStateXML.SerializeObject(store.myData, isMarked: true));
        Console.WriteLine($"{store.myData.levels.Count} levels, {new FileInfo(file).Length / 1024} KB");
        return 0;
    }

    /// <summary>The drawing so that players win about as often as they should, with walls where its world has them, unless these make it too hard.</summary>
    string Make(int level)
    {
        var hasWalls = level > WallGroup * ColourBlocksGame.LevelsInGroup;
        var best = Best(level, hasWalls);
        if (hasWalls && best.Error > MostOff)
        {
            var plain = Best(level, hasWalls: false);
            if (plain.Error < best.Error) best = plain;
        }
        Console.WriteLine($"level {level}: {best.Told}");
        return best.Made != "" ? best.Made : throw new InvalidOperationException($"The robot cannot win level {level}.");
    }

    /// <summary>The drawing as high as it has to be.</summary>
    (string Made, float Error, string Told) Best(int level, bool hasWalls)
    {
        var (name, drawing) = Drawing(level);
        var best = (Made: "", Error: float.PositiveInfinity, Told: "");
        var highest = Rows - FirstRow - Math.Max(0, FirstHigh - level);
        for (var more = 0; drawing.Length + more <= highest; more++)
        {
            var made = Fill(level, drawing, more, hasWalls);
            if (more > 0 && TimeAbove(made, level) < LeastTime) break;
            var (error, tells) = Judge(level, made);
            if (hasWalls) error -= more * Worth;
            if (error >= best.Error || Play(level, made, Judges, care: 1).Wins < 1) continue;
            best = (made, error, $"{name}, {drawing.Length} + {more} rows{(hasWalls ? " with walls" : "")}: {tells}");
        }
        return best;
    }

    /// <summary>In seconds, until a piece that nobody moves lies.</summary>
    static float TimeAbove(string made, int level)
    {
        var cells = made.Split(':').Select(static entry => int.Parse(entry.Split('_')[1]));
        var below = cells.Where(static index => index % cols - Grid.Entrance is >= 0 and < Grid.CELL_ITEMS_PER_OBJ);
        return below.DefaultIfEmpty(Rows * cols).Min() / cols * Levels.DelayMovement(level);
    }

    /// <summary>How far a layout is from what its level should be.</summary>
    static (float Error, string Told) Judge(int level, string made)
    {
        var first = Part(Levels.FirstFree, ColourBlocksGame.LevelsInGroup);
        var later = Part(ColourBlocksGame.LevelsInGroup, Levels.Count);
        return Compare((Taps, 0), (AtRandom, Math.Max(0, 0.9f - 0.3f * first - 2 * later)), (Casual, 1 - 0.5f * later));

        float Part(int from, int to) => Math.Clamp((level - from) / (float)(to - from), 0, 1);

        (float, string) Compare(params (float Care, float Wanted)[] players)
        {
            var (error, told) = (0f, "");
            foreach (var (care, wanted) in players)
            {
                var (wins, atOnce) = Play(level, made, Games, care);
                error += Math.Abs(wins - wanted) + Math.Max(0, atOnce - MostAtOnce);
                told += $" {wins:0.00} of {wanted:0.00}, {atOnce:0.00} at once;";
            }
            return (error, told);
        }
    }

    static (float Wins, float AtOnce) Play(int level, string made, int games, float care)
    {
        var played = Enumerable.Range(FirstSeed, games).Select(seed => RobotGame.Play(level, made, seed, MostPieces, care)).ToArray();
        return (played.Count(static game => game.Won) / (float)games, (float)played.Average(static game => game.MostAtOnce) / Levels.TargetScore(level));
    }

    /// <summary>Friends first, with a gap beside the way in; then bowls, pictures and drawings of the group's own world take turns.</summary>
    (string Name, string[] Rows) Drawing(int level)
    {
        var (group, place) = Math.DivRem(level - 1, ColourBlocksGame.LevelsInGroup);
        if (group == 0) return friends[level - Levels.FirstFree];
        var round = (group - 1) * Turns + place / Turns;
        return (place % Turns) switch
        {
            0 when group < LastGroups => bowls[round % bowls.Length],
            0 => worlds[round - Turns],
            1 or 2 when group == 1 => friends[^(2 * round + place % Turns)],
            2 when group < WallGroup => friends[^(1 + Turns + round)],
            4 when group >= LastGroups => worlds[round + Others],
            2 or 4 => worlds[(group - 1) * Turns + (place / Turns + place % Turns) % Turns],
            _ => Picture(round * 2 + place % Turns / 3),
        };

        (string, string[]) Picture(int number)
        {
            var fit = group < WallGroup ? pictures : [.. pictures.Where(static picture => picture.Rows.Sum(static row => row.Count('x')) >= FewWalls)];
            return fit[number % fit.Length];
        }
    }

    static (string Name, string[] Rows)[] Read(string name)
    {
        var text = File.ReadAllText(Path.Combine(ContentFolder.Default, "..", "art", "colourblocks", name + ".txt"));
        return [.. text.Trim().Split("\n\n").Select(static drawing => drawing.Split('\n')).Select(static lines => (lines[0], lines[1..]))];
    }

    /// <param name="drawing">"#" is drawn, "o" is ground, "x" is marked, "=" a wall, "." free. A row with a "+" behind it comes again and again.</param>
    /// <param name="more">So many rows; without a "+" they are ground below the drawing.</param>
    static string Fill(int level, string[] drawing, int more, bool hasWalls)
    {
        var again = Array.FindIndex(drawing, static row => row.Length > cols);
        var rows = again < 0 ? [.. drawing, .. Enumerable.Range(0, more).Select(row => new string(level % 2 == 0 && row >= Layer ? '#' : 'o', cols))]
            : drawing[..again].Concat(Enumerable.Repeat(drawing[again], more)).Concat(drawing[again..]).ToArray();
        var random = new Random(level);
        // One drawing may come twice, but then in other colours.
        var (chosen, step, text) = (tones[(level + level / tones.Length) % tones.Length], 2 * random.Next(2) + 1, new List<string>());
        for (var index = 0; index < rows.Length * cols; index++)
        {
            var (row, column) = Math.DivRem(index, cols);
            var mark = rows[row][column];
            if (mark == '.') continue;
            var (one, other) = mark == '=' || (mark == 'x' && hasWalls) ? (Obstacle, Obstacle) : chosen["#ox".IndexOf(mark)];
            var kind = (hasWalls ? row + 2 * column + step : 2 * row + column + step) % 4 < 2 ? one : other;
            text.Add($"{(int)kind}_{index + (Rows - rows.Length) * cols}_0_0");
        }
        return string.Join(':', text);
    }
}
