namespace Playhouse.Game.Games.Puzzles.Board2048;

public enum Movement { None, Left, Right, Up, Down }
