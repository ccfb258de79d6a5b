using System.Numerics;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Routines;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.Puzzles.Rotator;

/// <summary>Lies over the game with a large button to play. A bank of clouds drifts over it and away when it comes and goes.</summary>
public sealed class IntroMenu : OnePerScene<IntroMenu>
{
    /// <summary>How far the clouds' round edge reaches out to the left, in canvas units.</summary>
    public const float Edge = 240;

    readonly float fadeDuration = 0.2f, hidderAnimDuration = 0.5f; // seconds

    Group canvasGroup = null!;
    SceneObject panelHidder = null!, container = null!;

    /// <summary>It is on its way out, and its buttons do nothing more.</summary>
    public bool IsLeaving { get; private set; }

    protected override void Start() => AnimationGameToIntro(null);

    public void AnimationIntroToGame(Action? callback)
    {
        StopRoutines();
        Begin(GoAway(callback));
    }

    public void AnimationGameToIntro(Action? callback) => Begin(Come(callback));

    protected override void Wake()
    {
        base.Wake();
        (canvasGroup, panelHidder, container) = (Get<Group>(), Object.Child("PanelHidder"), Object.Child("Container"));
    }

    IEnumerator<Wait> Come(Action? callback)
    {
        (container.Active, panelHidder.Active, panelHidder.Position) = (false, true, Vector3.Zero);
        canvasGroup.Opacity = 0;
        yield return DoFade(1);
        container.Active = true;
        yield return panelHidder.MoveTo(new(Get<Canvas>().Size.X + Edge, 0, 0), hidderAnimDuration, Ease.Linear);
        panelHidder.Active = false;
        callback?.Invoke();
    }

    IEnumerator<Wait> GoAway(Action? callback)
    {
        IsLeaving = panelHidder.Active = true;
        yield return panelHidder.MoveTo(Vector3.Zero, hidderAnimDuration, Ease.Linear);
        container.Active = false;
        yield return DoFade(0);
        IsLeaving = false;
        callback?.Invoke();
    }

    Wait DoFade(float opacity)
    {
        canvasGroup.Fade(opacity, fadeDuration);
        return Wait.Seconds(fadeDuration);
    }
}
