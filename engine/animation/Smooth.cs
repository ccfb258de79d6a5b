using System.Numerics;

namespace Playhouse.Engine.Animation;

/// <summary>Following a target that may move, one step at a time. A step is as long as <see cref="Time.Delta"/> unless given.</summary>
public static class Smooth
{
    const float ShortestTime = 1e-4f;

    /// <summary>Smooth-damp: a critically damped spring that starts softly, arrives softly and never shoots past its target.</summary>
    /// <param name="speed">Kept by the caller from step to step.</param>
    /// <param name="seconds">About how long it lags behind.</param>
    public static Vector3 Damp(Vector3 from, Vector3 to, ref Vector3 speed, float seconds, float mostSpeed = float.PositiveInfinity, float? step = null)
    {
        var passed = step ?? Run.Current.Time.Delta;
        if (passed <= 0) return from;
        seconds = MathF.Max(seconds, ShortestTime);
        var target = Towards(from, to, mostSpeed * seconds);
        var stiffness = 2 / seconds;
        var decay = MathF.Exp(-stiffness * passed);
        var drift = (speed + (from - target) * stiffness) * passed;
        speed = (speed - drift * stiffness) * decay;
        var next = target + (from - target + drift) * decay;
        if (Vector3.Dot(to - from, next - to) <= 0) return next;
        speed = Vector3.Zero;
        return to;
    }

    /// <inheritdoc cref="Damp(Vector3, Vector3, ref Vector3, float, float, float?)"/>
    public static float Damp(float from, float to, ref float speed, float seconds, float mostSpeed = float.PositiveInfinity, float? step = null)
    {
        var along = new Vector3(speed, 0, 0);
        var next = Damp(new Vector3(from, 0, 0), new Vector3(to, 0, 0), ref along, seconds, mostSpeed, step);
        speed = along.X;
        return next.X;
    }

    /// <summary>Smooth-damp for degrees, the shorter way round.</summary>
    public static float DampAngle(float from, float to, ref float speed, float seconds, float? step = null) =>
        Damp(from, from + AngleBetween(from, to), ref speed, seconds, step: step);

    /// <summary>The shorter turn from one angle to another, -180 to 180 degrees.</summary>
    public static float AngleBetween(float from, float to) => MathF.IEEERemainder(to - from, 360);

    /// <summary>Move towards: goes straight to the target, but no further than <paramref name="most"/>.</summary>
    public static Vector3 Towards(Vector3 from, Vector3 to, float most)
    {
        var distance = Vector3.Distance(from, to);
        return distance <= most || distance == 0 ? to : from + (to - from) * (most / distance);
    }
}
