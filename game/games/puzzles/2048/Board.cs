namespace Playhouse.Game.Games.Puzzles.Board2048;

/// <summary>The rules: tiles slide, equal ones grow together. x counts from the left, y from the top; 0 is an empty place.</summary>
public sealed class Board(Random random)
{
    public const int Size = 4;

    const int LowTile = 2, HighTile = 4;
    const double HighTileFrom = 0.9;

    readonly int[,] tiles = new int[Size, Size];
    readonly List<(int X, int Y)> empty = [];

    public int this[int x, int y] => tiles[x, y];

    public int Score { get; private set; }

    /// <summary>Full, and no two neighbours are equal.</summary>
    public bool IsOver
    {
        get
        {
            for (var x = 0; x < Size; x++)
                for (var y = 0; y < Size; y++)
                    if (tiles[x, y] == 0 || x > 0 && tiles[x, y] == tiles[x - 1, y] || y > 0 && tiles[x, y] == tiles[x, y - 1]) return false;
            return true;
        }
    }

    /// <summary>Sets up a position, row by row.</summary>
    public void Set(int[][] rows, int score = 0)
    {
        for (var y = 0; y < Size; y++)
            for (var x = 0; x < Size; x++) tiles[x, y] = rows[y][x];
        Score = score;
    }

    public void Clear()
    {
        Array.Clear(tiles);
        Score = 0;
    }

    /// <summary>Puts a 2, now and then a 4, on a random empty place; null when there is none.</summary>
    public (int X, int Y)? AddTile()
    {
        empty.Clear();
        for (var y = 0; y < Size; y++)
            for (var x = 0; x < Size; x++)
                if (tiles[x, y] == 0) empty.Add((x, y));
        if (empty.Count == 0) return null;
        var value = random.NextDouble() * 0.99 >= HighTileFrom ? HighTile : LowTile;
        var place = empty[random.Next(empty.Count)];
        tiles[place.X, place.Y] = value;
        return place;
    }

    /// <summary>Moves all tiles as far as they go and tells who went where. Without a slide the move changed nothing.</summary>
    public void Move(Movement direction, List<Slide> slides)
    {
        slides.Clear();
        for (var line = 0; line < Size; line++)
        {
            var free = 0; // the nearest place to the edge that a tile may still reach
            for (var from = 0; from < Size; from++)
            {
                var (x, y) = Place(direction, line, from);
                var value = tiles[x, y];
                if (value == 0) continue;
                var to = free;
                for (var next = from - 1; next >= free; next--)
                {
                    var (nx, ny) = Place(direction, line, next);
                    if (tiles[nx, ny] == 0) continue;
                    to = tiles[nx, ny] == value ? next : next + 1;
                    break;
                }
                if (to == from) continue;
                var (tx, ty) = Place(direction, line, to);
                var merges = tiles[tx, ty] != 0;
                if (merges)
                {
                    Score += value * 2;
                    free = to + 1;
                }
                tiles[x, y] = 0;
                tiles[tx, ty] += value;
                slides.Add(new((x, y), (tx, ty), merges));
            }
        }
    }

    /// <summary>Who would go where, without a move.</summary>
    public void Foresee(Movement direction, List<Slide> slides)
    {
        var (now, score) = ((int[,])tiles.Clone(), Score);
        Move(direction, slides);
        Array.Copy(now, tiles, now.Length);
        Score = score;
    }

    /// <summary>A place by its line and its distance from the edge towards which the tiles move.</summary>
    static (int X, int Y) Place(Movement direction, int line, int fromEdge) => direction switch
    {
        Movement.Left => (fromEdge, line),
        Movement.Right => (Size - 1 - fromEdge, line),
        Movement.Up => (line, fromEdge),
        Movement.Down => (line, Size - 1 - fromEdge),
        _ => throw new ArgumentException($"A board cannot move {direction}."),
    };
}
