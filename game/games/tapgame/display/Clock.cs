/*
 * Shows the time of winlost_csharp as a shrinking, coloured cake, and ticks once for each new
 * second near the end. The cake follows reactionTime every frame, while tick and jump depend on
 * the whole seconds in timeCounter.
 */
using Playhouse.Engine.Animation;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.TapGame;

/// <summary>The level's time as a cake that gets smaller. At the end it turns red, ticks and jumps.</summary>
public sealed class Clock : Component
{
    const int Hurry = 10;

    static readonly Color calm = Palette.Green, soon = Palette.Yellow, late = Palette.Red;

    int second = -1;

    protected override void Update()
    {
        if (Scenes.Find<winlost_csharp>() is not { } timer) return;
        var cake = Object.Child("Cake").Get<Image>();
        cake.Filled = timer.timeCounter == 0 ? 0 : Math.Clamp(1 - timer.reactionTime / timer.levelTimer, 0, 1);
        cake.Tint = timer.timeCounter > timer.levelTimer / 2 ? calm : timer.timeCounter > Hurry ? soon : late;
        if (timer.timeCounter == second) return;
        // Stored before the checks below, so a second that makes no sound is not looked at again.
        second = timer.timeCounter;
        if (second >= Hurry || second == 0 || !timer.detecting) return;
        // The third argument grows as time runs out: 1.03 at 9 seconds left, 1.27 at 1.
        Run.Sound.PlayOnce("effects/count_tick", 0.6f, 1 + (Hurry - second) * 0.03f);
        Object.ScaleTo(1.18f, 0.08f, Ease.OutQuad).Then(Object.ScaleTo(1, 0.25f, Ease.OutBack));
    }
}
