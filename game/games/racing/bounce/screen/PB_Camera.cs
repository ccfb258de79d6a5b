/*
 * Shake starts a timer that throws the camera to random offsets until the tremor has run down,
 * then puts it back at its resting place. The amount sets how long it lasts, not how wide it
 * swings: 1 takes about fifty ticks.
 */
using System.Numerics;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.Racing.Bounce;

/// <summary>Trembles when something hits hard.</summary>
public sealed class PB_Camera : OnePerScene<PB_Camera>
{
    public const float Distance = 10;

    /// <summary>Units.</summary>
    const float _shakeAmount = 0.1f;

    const float Period = 0.01f, Fades = 0.02f; // seconds, and what a tremor loses each time

    float _shake;

    public void Shake(float amount)
    {
        _shake = amount;
        SetTimer(nameof(ShakeInvoke), Period, Period);
    }

    public void ShakeInvoke()
    {
        if (_shake > 0)
        {
            var (x, y) = PointInBall();
            Object.Position = new(x * _shakeAmount, y * _shakeAmount, -Distance);
            _shake -= Fades;
            return;
        }
        _shake = 0;
        StopTimer();
        Object.Position = new(0, 0, -Distance);
    }

    static (float X, float Y) PointInBall()
    {
        Vector3 point;
        // Draws again outside the unit ball, so that no offset exceeds _shakeAmount.
        do point = new Vector3(Random.NextSingle(), Random.NextSingle(), Random.NextSingle()) * 2 - Vector3.One;
        while (point.LengthSquared() > 1);
        return (point.X, point.Y);
    }
}
