using System.Numerics;
using Playhouse.Engine.Animation;
using Playhouse.Game.Games.Puzzles.Rotator;

namespace Playhouse.Stage.Curve;

/// <summary>
/// The rotator's ring, by its rules alone. Places on it are degrees; one that has turned by so many more stands at their sum, and 0 is at the
/// bottom, where dots arrive.
/// </summary>
sealed class Ring(Level level, Random random)
{
    const float Frame = 1 / 60f, LongestTry = 300; // seconds
    const float Flight = RotatorGameManager.FlightTime, Width = DotManager.Width, Way = 2 * RotatorGameManager.sizeDot;
    const int Steps = 6; // of a flight, in which a dot may touch another

    /// <summary>Seconds from the moment at which a child sees a gap coming to its touch.</summary>
    const float Ahead = 0.25f;

    readonly float radius = level.sizeRayonRation * RotatorGameManager.LargestRing;
    readonly Ease ease = level.rotateEase.Curve();
    readonly List<float> dots = [.. Enumerable.Range(0, level.numberDotsOnCircle).Select(i => -360f * i / level.numberDotsOnCircle)];
    float turn = level.numberDotsOnCircle > 0 ? 360f * (level.numberDotsOnCircle - 1) / level.numberDotsOnCircle : 0;
    float from, to, at;

    /// <summary>One attempt of a child of 4, 6 or 8 years, or of one that only taps.</summary>
    public (bool Won, float Seconds) Play(string who)
    {
        // How late and how unevenly a finger comes down on a moment that was foreseen, how much room it waits for, how often it does not look,
        // how long it rests, and how much more room a quick ring needs.
        var (jitter, room, blind, pause, care) = who switch
        {
            "4" => (0.16f, 1.3f, 0.30f, 1.3f, 0.3f),
            "6" => (0.10f, 1.7f, 0.10f, 0.9f, 0.8f),
            "8" => (0.065f, 2.0f, 0.03f, 0.6f, 1.4f),
            _ => (0f, 0f, 1f, 0.9f, 0f),
        };
        var onlyTaps = who == "tap";
        var apart = 2 * MathF.Asin(Width / 2 / radius) * float.RadiansToDegrees(1);
        var (left, time, next, shot, waited) = (level.numberDotsToCreate, 0f, pause, -1f, 0f);
        BeginTurn();
        while (left > 0 && time < LongestTry)
        {
            time += Frame;
            var speed = Step();
            if (shot < 0 && time >= next)
            {
                waited += Frame;
                // Patience sinks the wish.
                var wish = apart * room * MathF.Max(0.6f, 1 - waited / 20) + MathF.Abs(speed) * jitter * care * MathF.Max(0.2f, 1 - waited / 20);
                var doesNotLook = random.NextSingle() < blind * Frame * 3 || onlyTaps;
                if (doesNotLook || RoomAt(turn + speed * (Ahead + Flight)) > MathF.Min(wish, 180))
                    shot = time + (onlyTaps ? 0 : MathF.Max(0.02f, Ahead + jitter * Kid.Gauss(random)));
            }
            if (shot < 0 || time < shot) continue;
            if (Touches(speed)) return (false, time);
            dots.Add(-(turn + speed * Flight));
            left--;
            (shot, next, waited) = (-1, time + Flight + pause * (0.7f + 0.6f * random.NextSingle()), 0);
        }
        return (left == 0, time);
    }

    void BeginTurn() => (from, to, at) = ((turn % 360 + 360) % 360, level.rotateVector.Z * random.Next(360, 500), 0);

    /// <returns>Degrees a second.</returns>
    float Step()
    {
        var before = turn;
        at += Frame / level.rotateDelay;
        turn = float.Lerp(from, to, ease.At(MathF.Min(1, at)));
        if (at >= 1) BeginTurn();
        return MathF.IEEERemainder(turn - before, 360) / Frame;
    }

    /// <summary>Degrees from the bottom to the nearest dot, once the ring has turned so far.</summary>
    float RoomAt(float turned)
    {
        var least = 360f;
        foreach (var dot in dots) least = MathF.Min(least, MathF.Abs(MathF.IEEERemainder(dot + turned, 360)));
        return least;
    }

    /// <summary>A dot that is shot now touches another on its way.</summary>
    bool Touches(float speed)
    {
        for (var step = 1; step <= Steps; step++)
        {
            var (turned, below) = (turn + speed * Flight * step / Steps, Way * (1 - step / (float)Steps));
            foreach (var dot in dots)
            {
                var (sin, cos) = MathF.SinCos(float.DegreesToRadians(dot + turned));
                if (new Vector2(radius * sin, radius * (1 - cos) + below).Length() < Width) return true;
            }
        }
        return false;
    }
}
