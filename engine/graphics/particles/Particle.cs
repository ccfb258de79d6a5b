/*
 * Holds the state of one particle; Turn and Spin are in radians.
 */
using System.Numerics;

namespace Playhouse.Engine.Graphics;

struct Particle
{
    public Vector3 Position, Speed;
    public Color Color;
    public float Age, Life, Size, Turn, Spin;
    public int Cell;
}
