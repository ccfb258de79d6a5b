namespace Playhouse.Game.Games.SlidingVehicle;

/// <summary>A vehicle was moved along its line.</summary>
/// <param name="vector">The way of its middle; positive to the right or up.</param>
public readonly record struct Move(Block block, float vector);
