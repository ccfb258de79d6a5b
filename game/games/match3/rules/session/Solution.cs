namespace Playhouse.Game.Games.Match3;

/// <summary>One match, seen from its centre cell.</summary>
public readonly record struct Solution
{
    public int count { get; init; }

    /// <summary>The weights of its chips together.</summary>
    public int potencial { get; init; }

    /// <summary>The colour.</summary>
    public int id { get; init; }

    public int x { get; init; }
    public int y { get; init; }

    /// <summary>Whether a vertical, and a horizontal line of three or more passes through the centre.</summary>
    public bool v { get; init; }
    public bool h { get; init; }

    /// <summary>Chips of the colour above, below, right and left of the centre, also where they are too few for a line.</summary>
    public int posV { get; init; }
    public int negV { get; init; }
    public int posH { get; init; }
    public int negH { get; init; }

    /// <summary>Its cells: to the right, to the left, upwards, downwards, and the centre last.</summary>
    public IEnumerable<int2> Cells()
    {
        for (var i = 1; h && i <= posH; i++) yield return new(x + i, y);
        for (var i = 1; h && i <= negH; i++) yield return new(x - i, y);
        for (var i = 1; v && i <= posV; i++) yield return new(x, y + i);
        for (var i = 1; v && i <= negV; i++) yield return new(x, y - i);
        yield return new(x, y);
    }
}
