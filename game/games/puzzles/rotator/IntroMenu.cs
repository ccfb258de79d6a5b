using Playhouse.Engine.Animation;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Routines;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.Puzzles.Rotator;

/// <summary>Lies over the game with a large button to play. A panel slides over it and away when it comes and goes.</summary>
public sealed class IntroMenu : OnePerScene<IntroMenu>
{
    readonly float fadeDuration = 0.2f, hidderAnimDuration = 0.5f; // seconds

    Group canvasGroup = null!;
    Playhouse.Engine.Scenes.SceneObject panelHidder = null!, container = null!;

    /// <summary>It is on its way in or out, and its buttons do nothing.</summary>
    public bool IsMoving { get; private set; }

    protected override void Start() => AnimationGameToIntro(null);

    public void AnimationIntroToGame(Action? callback)
    {
        if (!IsMoving) Begin(GoAway(callback));
    }

    public void AnimationGameToIntro(Action? callback) => Begin(Come(callback));

    protected override void Wake()
    {
        base.Wake();
        (canvasGroup, panelHidder, container) = (Get<Group>(), Object.Child("PanelHidder")!, Object.Child("Container")!);
    }

    IEnumerator<Wait> Come(Action? callback)
    {
        IsMoving = true;
        container.Active = false;
        PutPanel(0);
        canvasGroup.Opacity = 0;
        yield return DoFade(1);
        container.Active = true;
        yield return panelHidder.Over(hidderAnimDuration, PutPanel);
        IsMoving = false;
        callback?.Invoke();
    }

    IEnumerator<Wait> GoAway(Action? callback)
    {
        IsMoving = true;
        yield return panelHidder.Over(hidderAnimDuration, part => PutPanel(1 - part));
        container.Active = false;
        yield return DoFade(0);
        IsMoving = false;
        callback?.Invoke();
    }

    Wait DoFade(float opacity)
    {
        canvasGroup.Fade(opacity, fadeDuration);
        return Wait.Seconds(fadeDuration);
    }

    /// <param name="aside">0: it covers everything; 1: it has gone out on the right.</param>
    void PutPanel(float aside) => panelHidder.Position = new(aside * Object.Get<Canvas>()!.Size.X, 0, 0);
}
