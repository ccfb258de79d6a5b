namespace Playhouse.Game.Games.Match3;

/// <summary>A place on the board: column from the left, row from the bottom.</summary>
public readonly record struct int2(int x, int y);
