/*
 * Fades a menu page in and out while moving it vertically. Show and Hide both hand their end
 * values to Change, which replaces any running transition. A page is active from the start of Show
 * until Hide has finished, and only then does Hide's callback run.
 */
using Playhouse.Engine.Animation;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Racing.SpaceRacer;

public enum TransitionDirection { Forward, Back }

/// <summary>A page over the world. It fades and slides in and out in real time, also while the game stands still.</summary>
public class MenuScreen : Component
{
    const float Slide = 30; // canvas units

    Group canvasGroup = null!;
    Tween? transition;

    public virtual void Show(float fade, TransitionDirection direction)
    {
        Object.Active = true;
        canvasGroup.TakesTouches = true;
        Change(canvasGroup.Opacity, 1, Slide, 0, fade, null);
    }

    public virtual void Hide(float fade, TransitionDirection direction, Action? callback = null)
    {
        // Off before the fade begins, so a page on its way out can't be pressed.
        canvasGroup.TakesTouches = false;
        Change(canvasGroup.Opacity, 0, 0, Slide, fade, () =>
        {
            Object.Active = false;
            callback?.Invoke();
        });
    }

    protected override void Wake()
    {
        canvasGroup = Get<Group>();
        canvasGroup.Opacity = 0;
    }

    void Change(float from, float to, float low, float high, float seconds, Action? then)
    {
        transition?.Stop();
        // Without a duration the end state is set at once, and a callback runs before Hide
        // returns.
        if (seconds == 0)
        {
            Place(1);
            then?.Invoke();
            return;
        }
        Place(0);
        transition = Object.Over(seconds, Place, Ease.OutCubic).RealTime().WhenDone(() => then?.Invoke());

        // Halfway through a Show from nothing, part 0.5 gives opacity 0.5 and a height of 15.
        void Place(float part)
        {
            canvasGroup.Opacity = float.Lerp(from, to, part);
            Object.Position = new(0, float.Lerp(low, high, part), 0);
        }
    }
}
