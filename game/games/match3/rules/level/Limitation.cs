namespace Playhouse.Game.Games.Match3;

/// <summary>What runs out.</summary>
public enum Limitation { Moves, Time }
