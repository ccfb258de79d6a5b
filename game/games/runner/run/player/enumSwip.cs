namespace Playhouse.Game.Games.Runner;

#pragma warning disable CS8981 // a name in small letters

/// <summary>The last move sideways.</summary>
public enum enumSwip { none, Left, Right }
