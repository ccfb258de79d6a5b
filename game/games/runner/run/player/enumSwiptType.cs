namespace Playhouse.Game.Games.Runner;

#pragma warning disable CS8981 // a name in small letters

/// <summary>What a stroke or an arrow key asks for.</summary>
public enum enumSwiptType { left, Right, Up, Down }
