using System.Numerics;

namespace Playhouse.Engine.Graphics;

/// <summary>Which way a surface looks, in four bytes: ten bits for each number, as cards read them.</summary>
public readonly record struct Direction(uint Bits)
{
    const int Most = 511, Width = 10;

    public static implicit operator Direction(Vector3 way)
    {
        var size = Vector3.Abs(way);
        way /= Math.Max(1, Math.Max(size.X, Math.Max(size.Y, size.Z)));
        return new(Pack(way.X, 0) | Pack(way.Y, 1) | Pack(way.Z, 2));
    }

    public static implicit operator Vector3(Direction way) => new Vector3(way.Number(0), way.Number(1), way.Number(2)) / Most;

    static uint Pack(float number, int place) => ((uint)(int)MathF.Round(number * Most) & (1 << Width) - 1) << place * Width;

    int Number(int place) => (int)Bits << 32 - (place + 1) * Width >> 32 - Width;
}
