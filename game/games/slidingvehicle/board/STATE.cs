namespace Playhouse.Game.Games.SlidingVehicle;

/// <summary>How a level stands: nothing has moved yet, it is played, the main vehicle is out.</summary>
public enum STATE { Init, Running, Finished }
