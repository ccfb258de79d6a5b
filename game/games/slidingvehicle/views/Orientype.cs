namespace Playhouse.Game.Games.SlidingVehicle;

/// <summary>Which way a vehicle looks on the board. Without one its baby does not tell forwards from backwards.</summary>
public enum Orientype { None, Up, Right, Down, Left }
