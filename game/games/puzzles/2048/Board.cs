namespace Playhouse.Game.Games.Puzzles.Board2048;

/// <summary>The rules: tiles slide, equal ones grow together. x counts from the left, y from the top; 0 is an empty place.</summary>
public sealed class Board(Random random)
{
    public const int SIZE = 4;

    const int lowestNewTileValue = 2, highestNewTileValue = 4;
    const double HighTileFrom = 0.9;

    readonly int[,] grid = new int[SIZE, SIZE];
    readonly List<(int X, int Y)> empty = [];

    public int this[int x, int y] => grid[x, y];

    public int score { get; private set; }

    /// <summary>Full, and no two neighbours are equal.</summary>
    public bool gameEnded()
    {
        for (var x = 0; x < SIZE; x++)
            for (var y = 0; y < SIZE; y++)
                if (grid[x, y] == 0 || (x > 0 && grid[x, y] == grid[x - 1, y]) || (y > 0 && grid[x, y] == grid[x, y - 1])) return false;
        return true;
    }

    /// <summary>Sets up a position, row by row.</summary>
    public void Set(int[][] rows, int score = 0)
    {
        for (var y = 0; y < SIZE; y++)
            for (var x = 0; x < SIZE; x++) grid[x, y] = rows[y][x];
        this.score = score;
    }

    public void resetGrid()
    {
        Array.Clear(grid);
        score = 0;
    }

    /// <summary>Puts a 2, now and then a 4, on a random empty place; null when there is none.</summary>
    public (int X, int Y)? generateRandomTile()
    {
        empty.Clear();
        for (var y = 0; y < SIZE; y++)
            for (var x = 0; x < SIZE; x++)
                if (grid[x, y] == 0) empty.Add((x, y));
        if (empty.Count == 0) return null;
        var value = random.NextDouble() * 0.99 >= HighTileFrom ? highestNewTileValue : lowestNewTileValue;
        var place = empty[random.Next(empty.Count)];
        grid[place.X, place.Y] = value;
        return place;
    }

    /// <summary>Moves all tiles as far as they go and tells who went where. Without a slide the move changed nothing.</summary>
    public void Move(Movement direction, List<Slide> slides)
    {
        slides.Clear();
        for (var line = 0; line < SIZE; line++)
        {
            var free = 0; // the nearest place to the edge that a tile may still reach
            for (var from = 0; from < SIZE; from++)
            {
                var (x, y) = Place(direction, line, from);
                var value = grid[x, y];
                if (value == 0) continue;
                var to = free;
                for (var next = from - 1; next >= free; next--)
                {
                    var (nx, ny) = Place(direction, line, next);
                    if (grid[nx, ny] == 0) continue;
                    to = grid[nx, ny] == value ? next : next + 1;
                    break;
                }
                if (to == from) continue;
                var (tx, ty) = Place(direction, line, to);
                var merges = grid[tx, ty] != 0;
                if (merges)
                {
                    score += value * 2;
                    free = to + 1;
                }
                grid[x, y] = 0;
                grid[tx, ty] += value;
                slides.Add(new((x, y), (tx, ty), merges));
            }
        }
    }

    /// <summary>Who would go where, without a move.</summary>
    public void Foresee(Movement direction, List<Slide> slides)
    {
        var (now, before) = ((int[,])grid.Clone(), score);
        Move(direction, slides);
        Array.Copy(now, grid, now.Length);
        score = before;
    }

    /// <summary>A place by its line and its distance from the edge towards which the tiles move.</summary>
    static (int X, int Y) Place(Movement direction, int line, int fromEdge) => direction switch
    {
        Movement.left => (fromEdge, line),
        Movement.right => (SIZE - 1 - fromEdge, line),
        Movement.up => (line, fromEdge),
        Movement.down => (line, SIZE - 1 - fromEdge),
        _ => throw new ArgumentException($"A board cannot move {direction}."),
    };
}
