using System.Numerics;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Arcade.Shooter;

/// <summary>Lets a part of a menu grow in softly and breathe from then on, also while the game is paused.</summary>
public sealed class SpringScale : Component
{
    const float Grown = 0.01f; // this near to its full size it begins to breathe

    float since, scale;
    float velocity;
    bool pulse;

    public float PulseSpeed { get; init; } = 3;

    /// <summary>Part of its size.</summary>
    public float PulseAmplitude { get; init; } = 0.02f;

    /// <summary>About how long it takes to grow, in seconds.</summary>
    const float ScaleUpSpeed = 0.12f;

    public float ScaleUpDelay { get; init; }

    protected override void SwitchedOn()
    {
        (since, scale, velocity, pulse) = (0, 0, 0, false);
        Object.Scale = Vector3.Zero;
    }

    protected override void LateUpdate()
    {
        since += Time.RealDelta;
        if (since < ScaleUpDelay) return;
        if (!pulse) scale = Smooth.Damp(scale, 1, ref velocity, ScaleUpSpeed, step: Time.RealDelta);
        pulse |= scale > 1 - Grown;
        Object.Scale = new(pulse ? scale + PulseAmplitude * MathF.Sin((since - ScaleUpDelay) * PulseSpeed) : scale);
    }
}
