/*
 * Gives Zelvora_Orientation its three screen shapes, where Both becomes Orientation.Any.
 */
namespace Playhouse.Game.Frame;

public enum ZGP_OrientationType { Portrait, Landscape, Both }
