using System.Numerics;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Hub.Island;

/// <summary>
/// Until the baby has walked, a hand pushes the stick's knob upwards and then points at an attraction, again and again, however much is
/// tapped meanwhile.
/// </summary>
sealed class WalkLesson(BabyNavigation baby, SceneObject knob) : Component
{
    const float Patience = 2.5f, Push = 1.7f, Points = 2.6f; // seconds
    const int Pushes = 2;
    const float Up = 64; // canvas units
    const float Taps = 7; // radians a second

    float time;
    SceneObject? sign;

    public SceneObject Make() => new("Lesson") { Components = { this, new PointingHand(Next) { Lifted = Lift } } };

    float Pushed => time - Patience;
    bool IsPushing => Pushed is >= 0 and < Pushes * Push;

    /// <summary>Of the push under way, 0 to 1.</summary>
    float Part => Pushed / Push % 1;

    protected override void Update()
    {
        time += Time.RealDelta;
        if (!IsPushing && Pushed >= 0) sign ??= Sign.InView();
        if (Pushed > Pushes * Push + Points) (time, sign) = (0, null);
        var (pushed, letGo) = (Ease.InOutSine.At(Between(0.25f, 0.65f)), Ease.OutBack.At(Between(0.85f, 1)));
        var way = IsPushing && !baby.HasWalked ? pushed * (1 - letGo) : 0;
        knob.Get<Place>().Offset = new Vector2(0, -Up * way);
    }

    protected override void SwitchedOff()
    {
        (time, sign) = (0, null);
        knob.Get<Place>().Offset = Vector2.Zero;
    }

    SceneObject? Next() => baby.HasWalked ? null : IsPushing ? knob : sign;

    /// <summary>The finger comes down on the knob, goes up with it and lets go.</summary>
    float Lift() => IsPushing ? 1 - Between(0, 0.2f) + Between(0.85f, 1) : 0.5f + 0.5f * MathF.Sin(time * Taps);

    float Between(float from, float to) => Math.Clamp((Part - from) / (to - from), 0, 1);
}
