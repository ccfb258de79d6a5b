namespace Playhouse.Game.Games.Match3;

/// <summary>The three kinds of bomb.</summary>
public enum Powerup { SimpleBomb, CrossBomb, ColorBomb }
