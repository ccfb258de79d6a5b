namespace Playhouse.Game.Games.Puzzles.Board2048;

/// <summary>One tile's way in a move; it may have grown together with the tile that stood there.</summary>
public readonly record struct Slide((int X, int Y) From, (int X, int Y) To, bool Merges);
