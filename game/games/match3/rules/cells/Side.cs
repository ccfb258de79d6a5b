namespace Playhouse.Game.Games.Match3;

/// <summary>Directions on the board; the top is +y.</summary>
public enum Side { Null, Top, Bottom, Right, Left, TopRight, TopLeft, BottomRight, BottomLeft }
