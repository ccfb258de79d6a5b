namespace Playhouse.Game.Games.Match3;

/// <summary>How a chip left the game: with a show, or just like that.</summary>
public enum ChipEnd { None, Destroyed, Hidden }
