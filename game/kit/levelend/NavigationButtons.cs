using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Kit;

/// <summary>The buttons of a level's end. In some games they fade in while the score counts up, so that no late tap of the game lands on one.</summary>
public sealed class NavigationButtons(KitGame game, LevelCompleted end) : Component
{
    const float FadeTime = 1.1f; // of the count-up's time
    const float TouchableFrom = 0.875f; // opacity

    float startTime;

    protected override void SwitchedOn()
    {
        startTime = Time.RealNow;
        Fade();
    }

    protected override void Update() => Fade();

    void Fade()
    {
        if (!game.ButtonsFadeIn) return;
        var buttons = Get<Engine.Interface.Group>();
        buttons.Opacity = Math.Clamp((Time.RealNow - startTime) / Math.Max(end.secondsCountPoints * FadeTime, 0.001f), 0, 1);
        buttons.TakesTouches = buttons.Opacity >= TouchableFrom;
    }
}
