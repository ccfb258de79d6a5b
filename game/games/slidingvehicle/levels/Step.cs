namespace Playhouse.Game.Games.SlidingVehicle;

/// <summary>A vehicle moves along its line.</summary>
/// <param name="Vehicle">Its id.</param>
/// <param name="Cells">Positive to the right or up.</param>
public readonly record struct Step(int Vehicle, int Cells);
