using Playhouse.Engine.Content;
using Playhouse.Game.Frame;
using Playhouse.Game.Games.ColourBlocks;
using static Playhouse.Game.Games.ColourBlocks.CELL_TYPE;

namespace Playhouse.Stage.ColourBlocks;

/// <summary>
/// Makes the layouts of the free levels from drawings: each is a heap of blocks that shows something, in colours so chosen that the player's first
/// match sets off a chain. In some levels the drawing is a wall. The robot has to be able to win every one.
/// </summary>
sealed class LevelMaker
{
    const int cols = Grid.cols, Rows = Grid.rows, Judges = 2, Children = 30, FirstSeed = 100, MostPieces = 500;

    /// <summary>So many layouts are tried for a level, after two each time one lower by a row; a drawing is no wall any more in the second half.</summary>
    const int Attempts = 8;

    /// <summary>A child of six, as the curves of all games know it.</summary>
    const float ChildsCare = 0.05f;

    /// <summary>The part of the target that the first match brings, where a heap has as much.</summary>
    const float FirstPart = 0.35f;

    /// <summary>Late levels ask for more, so the heaps of the last group are higher by so many rows.</summary>
    const int MostRaised = 4;

    /// <summary>From one level with walls to the next, from the second group on; and with a drawing of the group's own world.</summary>
    const int WallDistance = 6, OwnDistance = 5, Own = 4;

    /// <summary>
    /// A third of the levels has bombs that burn for so many seconds at least; the first ones have none. In the middle groups the pieces bring few special
    /// blocks and many colours: there every heap has more bombs, which help a child out.
    /// </summary>
    const int Bombs = 2, MoreBombs = 4, BombDistance = 3, FirstBomb = 10, LeastFuse = 30;

    /// <summary>Colours that look like one from far away: of a drawing and of its ground. The third only parts the others.</summary>
    static readonly (CELL_TYPE[] Drawn, CELL_TYPE[] Ground)[] tones =
    [
        ([Red, Magenta, Orange], [Blue, Lblue, Green]), ([Yellow, Orange, Red], [Blue, Lblue, Magenta]), ([Magenta, Red, Blue], [Yellow, Green, Lblue]),
        ([Orange, Red, Magenta], [Green, Lblue, Blue]), ([Blue, Lblue, Green], [Yellow, Orange, Red]), ([Green, Lblue, Blue], [Magenta, Red, Orange]),
        ([Yellow, Orange, Green], [Magenta, Blue, Lblue]),
    ];

    readonly (string Name, string[] Rows)[] pictures = Read("pictures"), walls = Read("walls"), worlds = Read("worlds");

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

    /// <summary>The highest heap with which a child of six wins as often as it should, give or take a game; or else the one with which it wins most.</summary>
    string Make(int level)
    {
        var (name, drawing, isWall) = Drawing(level);
        var (best, most, told) = ("", -1f, "");
        for (var attempt = 0; attempt < Attempts && most < Wanted(level) - 1f / Children; attempt++)
        {
            var raised = (level - 1) / ColourBlocksGame.LevelsInGroup * MostRaised / (ColourBlocksGame.GroupsCount - 1) - attempt / 2;
            isWall &= attempt < Attempts / 2;
            var (made, first) = Fill(level, drawing, raised, isWall, new(level * 1000 + attempt));
            var wins = Wins(made, Children, ChildsCare);
            if (wins <= most || Wins(made, Judges, care: 1) < 1) continue;
            (best, most) = (made, wins);
            told = $"{name}{(isWall ? ", a wall" : "")}, {raised:+0;-0;0}, first match {first:0}, {wins:0.00}, wanted {Wanted(level):0.00}";
        }
        Console.WriteLine($"level {level}: {told}");
        return best != "" ? best : throw new InvalidOperationException($"The robot cannot win level {level}.");

        float Wins(string made, int games, float care) =>
            Enumerable.Range(FirstSeed, games).Count(seed => RobotGame.Play(level, made, seed, MostPieces, care).Won) / (float)games;
    }

    /// <summary>The part of its games that a child of six wins: each group ends harder than it begins, and begins harder than the one before.</summary>
    static float Wanted(int level)
    {
        var (group, place) = Math.DivRem(level - 1, ColourBlocksGame.LevelsInGroup);
        var part = group / (ColourBlocksGame.GroupsCount - 1f);
        return float.Lerp(float.Lerp(1, 0.9f, part), float.Lerp(0.9f, 0.7f, part), place / (ColourBlocksGame.LevelsInGroup - 1f));
    }

    (string Name, string[] Rows, bool IsWall) Drawing(int level)
    {
        var (group, place) = Math.DivRem(level - 1, ColourBlocksGame.LevelsInGroup);
        var own = (place + 1) / OwnDistance - 1;
        if ((place + 1) % OwnDistance == 0 && own > 0) return With(worlds[group * Own + own - 1], isWall: false);
        return group > 0 && level % WallDistance == 0
            ? With(walls[level / WallDistance % walls.Length], isWall: true)
            : With(pictures[(level - Levels.FirstFree) % pictures.Length], isWall: false);

        static (string, string[], bool) With((string Name, string[] Rows) drawing, bool isWall) => (drawing.Name, drawing.Rows, isWall);
    }

    static (string Name, string[] Rows)[] Read(string name)
    {
        var text = File.ReadAllText(Path.Combine(ContentFolder.Default, "..", "art", "colourblocks", name + ".txt"));
        return [.. text.Trim().Split("\n\n").Select(static drawing => drawing.Split('\n')).Select(static lines => (lines[0], lines[1..]))];
    }

    /// <param name="drawing">"#" is drawn, "." is free, all else is ground.</param>
    /// <param name="raised">Full rows below the drawing; negative: so many of its own are left out.</param>
    static (string Text, float FirstMatch) Fill(int level, string[] drawing, int raised, bool isWall, Random random)
    {
        if (raised < 0) (drawing, raised) = (drawing[..^-raised], 0);
        var (cells, own) = (new CELL_TYPE[Rows * cols], new CELL_TYPE[]?[Rows * cols]);
        var (drawn, ground) = tones[random.Next(tones.Length)];
        var isMirrored = random.Next(2) == 0;
        for (var column = 0; column < cols; column++)
        {
            var lowest = (Rows - 1) * cols + column;
            for (var row = Rows - 1; row >= Rows - raised - drawing.Length; row--)
            {
                var line = row - Rows + raised + drawing.Length;
                var mark = line < drawing.Length ? drawing[line][isMirrored ? cols - 1 - column : column] : 'o';
                var index = row * cols + column;
                if (mark == '.') continue;
                if (isWall && mark == '#') (cells[index], lowest) = (Obstacle, index - cols);
                else (own[lowest], lowest) = (mark == '#' ? drawn : ground, lowest - cols);
            }
        }
        var first = new Cascade(cells, own, random).Arrange(cells, Levels.TargetScore(level) * FirstPart);
        var text = new List<string>();
        for (var index = 0; index < cells.Length; index++)
            if (cells[index] != 0) text.Add($"{(int)cells[index]}_{index}_0_0");
        for (var left = BombsOf(level); left > 0; left--) Light(text, random);
        return (string.Join(':', text), first);
    }

    static int BombsOf(int level) => (level - 1) / ColourBlocksGame.LevelsInGroup is >= 2 and <= 4 ? MoreBombs
        : level >= FirstBomb && level % BombDistance == 0 ? Bombs : 0;

    /// <summary>A block far down becomes a bomb with a long fuse.</summary>
    static void Light(List<string> text, Random random)
    {
        var chosen = text.Count - 1 - random.Next(text.Count / 3);
        var fields = text[chosen].Split('_');
        var fuse = random.Next(LeastFuse, CellItem.LongestFuse);
        if (fields[0] != $"{(int)Obstacle}") text[chosen] = $"{(int)TntTimer}_{fields[1]}_{fuse}_{fuse}";
    }
}
