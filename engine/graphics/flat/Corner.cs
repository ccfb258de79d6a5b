using System.Numerics;

namespace Playhouse.Engine.Graphics;

/// <summary>One corner of a flat piece, as the graphics card reads it.</summary>
/// <param name="U">Point of the texture, in fractions from its top left.</param>
/// <param name="Color">Four bytes multiplied by opacity, red first.</param>
readonly record struct Corner(Vector3 Place, float U, float V, uint Color);
