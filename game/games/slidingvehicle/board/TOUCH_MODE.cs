namespace Playhouse.Game.Games.SlidingVehicle;

/// <summary>What a finger does with a vehicle.</summary>
public enum TOUCH_MODE { Init, OnDown, OnDrag, OnUp }
