namespace Playhouse.Game.Games.SlidingVehicle;

/// <summary>Which way a baby sits on the board.</summary>
public enum VIEW_TYPE { Up, Right, Down, Left }
