namespace Playhouse.Game.Games.Match3;

/// <summary>What the player must reach.</summary>
public enum FieldTarget { Score, Jelly, Block, Color, SugarDrop }
