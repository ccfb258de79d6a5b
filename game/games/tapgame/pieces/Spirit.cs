namespace Playhouse.Game.Games.TapGame;

/// <summary>Whether a piece that lies in the vessel would pay if it were tapped: then it is awake. One that falls is neither.</summary>
public enum Spirit { Free, Awake, Asleep }
