namespace Playhouse.Game.Kit;

/// <summary>How far the player is with a level. "Current" is where the game goes on.</summary>
public enum LevelState { Locked, Open, Current, Cleared }
