namespace Playhouse.Game.Games.Runner;

#pragma warning disable CS8981 // a name in small letters

/// <summary>The lanes; from left to right: Left, Left1, Rigt1, Right.</summary>
public enum enumposition { Middle, Left, Right, Left1, Rigt1 }
