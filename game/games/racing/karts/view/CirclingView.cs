using System.Numerics;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Racing.Karts;

/// <summary>Flies half round a kart: from its driver's face to where it is chased from, or back.</summary>
sealed class CirclingView(SceneObject kart, float seconds, bool toFace) : Component
{
    const float Sway = 14, SwayBeat = 0.6f; // degrees, radians a second

    static readonly View
        chasing = new(Angle: 180, Distance: 7.5f, Height: 4.7f, Goal: new(0, 1.6f, 5)),
        underBanner = chasing with { Height = 2.9f }, // the one at the finish would hide the kart
        face = new(Angle: 20, Distance: 5.7f, Height: 2.9f, Goal: new(0, 2, 0));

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
        var view = View.Between(toFace ? underBanner : chasing, face, part);
        var angle = float.DegreesToRadians(view.Angle + part * Sway * MathF.Sin(SwayBeat * MathF.Max(0, passed - seconds)));
        Object.WorldPosition = kart.PointToWorld(new(view.Distance * MathF.Sin(angle), view.Height, view.Distance * MathF.Cos(angle)));
        Object.LookAt(kart.PointToWorld(view.Goal));
    }

    /// <param name="Angle">Degrees from the bow.</param>
    /// <param name="Goal">What it looks at, as the kart sees it.</param>
    readonly record struct View(float Angle, float Distance, float Height, Vector3 Goal)
    {
        public static View Between(View from, View to, float part) => new(
            float.Lerp(from.Angle, to.Angle, part), float.Lerp(from.Distance, to.Distance, part), float.Lerp(from.Height, to.Height, part),
            Vector3.Lerp(from.Goal, to.Goal, part));
    }
}
