using System.Numerics;

namespace Playhouse.Game.Frame.Touching;

/// <param name="touchIndex">The finger's number; the mouse buttons are 0, 1 and 2.</param>
/// <param name="touchPos">Where it is in the world.</param>
public readonly record struct InputTouch(int touchIndex, Vector3 touchPos);
