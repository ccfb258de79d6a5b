namespace Playhouse.Game.Games.Match3;

/// <summary>How a level ended, once its board has nothing more to show.</summary>
public enum Outcome { Open, Won, Lost }
