namespace Playhouse.Game.Games.Match3;

/// <summary>One of a level's three stars.</summary>
public enum StarType { First, Second, Third }
