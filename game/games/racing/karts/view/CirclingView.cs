using Playhouse.Engine.Animation;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Racing.Karts;

/// <summary>Flies half round a kart: from its driver's face to where it is chased from, or back.</summary>
sealed class CirclingView(SceneObject kart, float seconds, bool toFace) : Component
{
    const float Sway = 14, SwayBeat = 0.6f; // degrees, radians a second

    /// <summary>Degrees from the bow, units from the kart and above it, and how far ahead of it and above it the camera looks.</summary>
    static readonly float[] chasing = [180, 7.5f, 4.7f, 5, 1.6f], face = [20, 5.7f, 2.9f, 0, 2];

    float passed;

    protected override void SwitchedOn()
    {
        passed = 0;
        Look();
    }

    protected override void LateUpdate()
    {
        passed += Time.Delta;
        Look();
        if (!toFace && passed >= seconds) Object.Active = false;
    }

    void Look()
    {
        var part = Ease.InOutSine.At(Math.Min(1, passed / seconds));
        if (!toFace) part = 1 - part;
        var angle = float.DegreesToRadians(Between(0) + part * Sway * MathF.Sin(SwayBeat * MathF.Max(0, passed - seconds)));
        Object.WorldPosition = kart.PointToWorld(new(Between(1) * MathF.Sin(angle), Between(2), Between(1) * MathF.Cos(angle)));
        Object.LookAt(kart.PointToWorld(new(0, Between(4), Between(3))));

        float Between(int number) => float.Lerp(chasing[number], face[number], part);
    }
}
