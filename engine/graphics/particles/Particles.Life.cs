/*
 * Gives birth to particles, moves them and removes them when their life is over. The living ones
 * fill the first count places of the array. Advance first lets GiveBirth emit what is due, then
 * ages and moves everything, newborns included, and last measures the bounds. Born takes place and
 * direction from Begin, and all randomness comes from Chance.
 */
using System.Numerics;

namespace Playhouse.Engine.Graphics;

public sealed partial class Particles
{
    const float WarmStep = 1 / 20f, Degrees = MathF.PI / 180;

    void Advance(float seconds)
    {
        if (playing) GiveBirth(seconds);
        Vector3 least = new(float.MaxValue), most = new(float.MinValue);
        // As a power of time, drag slows two half steps exactly as much as one whole step.
        var (slower, fall, widest) = (MathF.Exp(-Drag * seconds), LocalGravity() * seconds, 0f);
        for (var i = 0; i < count; i++)
        {
            ref var one = ref all![i];
            one.Age += seconds;
            if (one.Age >= one.Life)
            {
                // The last particle fills the gap, and stepping back makes the loop handle it in
                // this same pass.
                all[i--] = all[--count];
                continue;
            }
            one.Speed = (one.Speed + fall) * slower;
            one.Position += one.Speed * seconds;
            one.Turn += one.Spin * seconds;
            (least, most) = (Vector3.Min(least, one.Position), Vector3.Max(most, one.Position));
            widest = MathF.Max(widest, one.Size);
        }
        if (count == 0) return;
        var around = Sphere.Around(least, most);
        // Positions are middles, so the largest size is added around them.
        bounds = around with { Radius = around.Radius + widest };
    }

    void GiveBirth(float seconds)
    {
        var before = time;
        time += seconds;
        // The start of the step counts and its end doesn't, so a burst on the border between two
        // steps goes off once.
        foreach (var burst in Bursts)
            if (burst.Time >= before && burst.Time < time) Emit(burst.Count);
        owed += Rate * seconds;
        Emit((int)owed);
        // The fraction waits for the next step: 2.5 owed emits 2 and keeps 0.5.
        owed -= (int)owed;
        if (time < Length) return;
        time = 0;
        // Without Loops births end here, while Advance goes on moving the living.
        playing = Loops;
    }

    Particle Born()
    {
        var (place, way) = Begin();
        var speed = way * Pick(Speed);
        var size = Pick(Size);
        // Converted once at birth, so particles in the world don't follow the object afterwards.
        if (InWorld)
        {
            place = Vector3.Transform(place, Object.ToWorld);
            speed = Vector3.TransformNormal(speed, Object.ToWorld);
            size *= Object.WorldScale.X;
        }
        return new()
        {
            Position = place, Speed = speed, Size = size, Life = MathF.Max(Pick(Life), 0.01f),
            Turn = Pick(Turn) * Degrees, Spin = Pick(Spin) * Degrees,
            Color = Colors.Length > 0 ? Colors[(int)(Chance() * Colors.Length)] : Color.White,
            Cell = (int)(Chance() * Sheet.Columns * Sheet.Rows),
        };
    }

    (Vector3 Place, Vector3 Way) Begin()
    {
        var half = SourceSize / 2;
        var around = Chance() * MathF.Tau;
        var ring = new Vector3(MathF.Cos(around), MathF.Sin(around), 0);
        switch (Source)
        {
            case Source.Ball:
                var way = AnyWay();
                // The cube root spreads them evenly through the volume: half lie beyond 0.79 of
                // the radius.
                return (way * half * MathF.Cbrt(Chance()), way);
            case Source.Box:
                return (new Vector3(Chance() * 2 - 1, Chance() * 2 - 1, Chance() * 2 - 1) * half, Vector3.UnitY);
            case Source.Cone:
                // The root spreads them evenly over the disc; those at the rim lean outwards by
                // the full Opening, those in the middle go straight up.
                var lean = MathF.Sqrt(Chance());
                var out3 = new Vector3(ring.X, 0, ring.Y);
                var (sin, cos) = MathF.SinCos(lean * Opening * Degrees);
                return (out3 * half * lean, out3 * sin + Vector3.UnitY * cos);
            case Source.Circle:
                return (ring * half * MathF.Sqrt(Chance()), ring);
            default:
                return (Vector3.Zero, AnyWay());
        }
    }

    Vector3 AnyWay()
    {
        // An even choice of height gives even directions over the whole ball.
        var (height, around) = (Chance() * 2 - 1, Chance() * MathF.Tau);
        var width = MathF.Sqrt(1 - height * height);
        return new(MathF.Cos(around) * width, height, MathF.Sin(around) * width);
    }

    /// <summary>Gravity pulls down in the world, whichever way the object is turned.</summary>
    Vector3 LocalGravity() => InWorld ? Gravity : Vector3.Transform(Gravity, Quaternion.Conjugate(Object.WorldRotation));

    float Pick(Spread spread) => spread.From + (spread.To - spread.From) * Chance();

    /// <summary>0 to 1. Particles have their own dice, so that they never change what a game throws.</summary>
    float Chance()
    {
        // Zero means not yet seeded, and the shifts below would never leave it.
        if (chance == 0) chance = (uint)(Time.Frame * 7919 + ListIndex * 104729 + 1);
        chance ^= chance << 13;
        chance ^= chance >> 17;
        chance ^= chance << 5;
        // 24 bits fit a float exactly, so the result stays below 1.
        return (chance >> 8) / (float)(1 << 24);
    }
}
