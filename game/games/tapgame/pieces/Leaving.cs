namespace Playhouse.Game.Games.TapGame;

/// <summary>How a piece goes.</summary>
public enum Leaving { Burst, Fizzle, Spill }
