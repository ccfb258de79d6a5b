namespace Playhouse.Game.Games.ColourBlocks;

/// <summary>What the board does. The numbers are stored.</summary>
public enum STATE { Init, Running, Paused, GameOver, LevelConstructor }
