/*
 * Block.Init derives it from the object's scale; equal sides give Vertical.
 */
namespace Playhouse.Game.Games.SlidingVehicle;

public enum DIRECTION { Vertical, Horizontal }
