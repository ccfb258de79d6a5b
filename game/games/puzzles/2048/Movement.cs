/*
 * Names the directions of a move; Table.WayOf turns none into zero.
 */
namespace Playhouse.Game.Games.Puzzles.Board2048;

public enum Movement { none, left, right, up, down }
