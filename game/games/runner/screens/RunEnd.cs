using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Runner;

/// <summary>What follows a run, one panel after the other: the offer to be revived, a gift or the fortune wheel, and the result.</summary>
static class RunEnd
{
    const float SecondsToSpin = 7;

    /// <param name="display">The screen of the run, as a component and as an object.</param>
    public static SceneObject[] Make(MyCharacter player, GUIScript display, SceneObject screen)
    {
        var (revive, gameOver, gameWin) = (RunScreens.Revive(), RunScreens.GameOver(screen), RunScreens.GameWin(screen));
        var (wheel, gifts) = WheelPlace.Make(SecondsToSpin);
        (wheel.Active, wheel.Position) = (false, PrizeTent.BehindTheRun);
        var music = new SceneObject("Tent Music") { Active = false, Components = { new BackGroundMusic { Music = new("music/runner_prizes") { Volume = 0.5f } } } };
        wheel.Components.Add(new EnableDisableObjecs { isOnlyList = true, WheelRoot = wheel, EnableObject = { music }, DisableoBjects = { screen } });
        (gifts.GameOverRoot, gifts.WhelRoot2) = (gameOver, wheel);
        var gift = GiftPlace.Make(wheel, screen);
        gift.Get<EnableDisableObjecs>()!.EnableObject.Add(music);
        var bar = revive.GetBelow<MyProgress>(alsoInactive: true)!;
        (bar.GiftRoot, bar.GameOverRoot) = (gift, gameOver);
        (player.ReviewUIRoot, player.GiftRoot, player.WheelRoot, display.GameWin) = (revive, gift, wheel, gameWin);
        var tent = PrizeTent.Make();
        tent.Position = PrizeTent.BehindTheRun;
        return [revive, gift, wheel, gameOver, gameWin, tent, music];
    }
}
