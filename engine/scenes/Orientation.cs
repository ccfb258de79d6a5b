/*
 * Names the picture shapes; Portrait, being first, is the default value.
 */
namespace Playhouse.Engine.Scenes;

public enum Orientation { Portrait, Landscape, Any }
