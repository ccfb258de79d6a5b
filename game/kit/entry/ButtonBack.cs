/*
 * Fades the options out while NextStep waits to call ShowEntryPage, for a touch and the back key
 * alike.
 */
using Playhouse.Engine.Interface;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Kit;

/// <summary>Puts the options away again; so does the back key.</summary>
public sealed class ButtonBack(KitGame game) : KitButton
{
    const float Pause = 0.37f; // seconds

    public override void ButtonAction()
    {
        var buttons = Object.GetAbove<ButtonsTouchCheck>();
        var after = NextStep.Moment + (game.GoesBackAtOnce ? 0 : Pause);
        // A refused step must leave the options visible. An accepted one takes 0.23 + 0.37 = 0.6
        // seconds, or 0.23 when the game goes back at once.
        if (!NextStep.Do(buttons.ShowEntryPage, after)) return;
        buttons.buttonsOptions.Get<Engine.Interface.Group>().Fade(0, after);
        buttons.buttonsOptions.GetBelow<PopIn>().Leave(after - PopIn.LeaveTime);
    }

    protected override void SwitchedOn() => Run.BackKey.Listen(this, BackOrder.Menu, TakeBackKey);

    bool TakeBackKey()
    {
        Run.Sound.PlayOnce(Sound);
        ButtonAction();
        return true;
    }
}
