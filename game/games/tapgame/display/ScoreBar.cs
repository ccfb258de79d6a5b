using Playhouse.Engine;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.TapGame;

/// <summary>Fills up to the score that wins the level, then once more for the last star. Each star lights when it is earned.</summary>
public sealed class ScoreBar : Component
{
    const float FillSpeed = 5; // part of the rest that fills in a second

    float shown;
    int stars;

    protected override void Update()
    {
        if (Scenes.Find<winlost_csharp>() is not { maxLevelScore: > 0 } timer) return;
        var part = timer.counterScore / (float)timer.maxLevelScore;
        shown += (part - shown) * Math.Min(1, FillSpeed * Time.Delta);
        if (Math.Abs(part - shown) < 0.002f) shown = part;
        Object.Child("Fill").Get<Image>().Filled = shown <= 1 ? shown : Math.Min(1, shown - 1);
        Object.Child("Full").Active = shown > 1;
        var earned = timer.EarnedStars;
        if (earned == stars) return;
        for (var i = 0; i < 3; i++) Light(i, i < earned);
        stars = earned;
    }

    void Light(int number, bool lit)
    {
        var star = Object.Child($"Star {number}");
        if (star.Active == lit) return;
        star.Active = lit;
        if (!lit) return;
        star.Scale = new(2.2f, 2.2f, 1);
        star.ScaleTo(1, 0.45f, Ease.OutBounce);
        Run.Sound.PlayOnce($"effects/star_{number + 1}", 0.6f);
        Scenes.Find<Crowd>()?.Cheer();
    }
}
