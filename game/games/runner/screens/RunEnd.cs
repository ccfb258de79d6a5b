/*
 * Leads the player through the screens after a run and keeps the open one in Shown. Make builds
 * the screens, files them by EndScreen and ties a RunEnd to the player. GoOn works out the next
 * screen from Shown and the player's state, and Show does the switching.
 */
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Runner;

/// <summary>Leads from screen to screen after a run.</summary>
public sealed class RunEnd : Component
{
    readonly Dictionary<EndScreen, SceneObject> screens = [];
    readonly MyCharacter player;

    RunEnd(MyCharacter player) => this.player = player;

    /// <summary>The open screen.</summary>
    public EndScreen Shown { get; private set; }

    /// <summary>
    /// Also false without a LevelManager, as the pattern does not match null. An endless run is
    /// never a won stage and so ends in GameOver.
    /// </summary>
    bool IsStageWon => player.isLevelWin && LevelManager.Instance is { _InfinityMode: false };

    /// <summary>
    /// The arms are tried from the top, so a crash comes before an earned gift. A crashed run with
    /// a gift goes Revive, Gift, Wheel and then the result; one without crash or gift starts at
    /// Wheel.
    /// </summary>
    EndScreen Next => Shown switch
    {
        EndScreen.None when player.State == RunState.Crashed => EndScreen.Revive,
        EndScreen.None or EndScreen.Revive when player.HasEarnedGift => EndScreen.Gift,
        EndScreen.None or EndScreen.Gift => EndScreen.Wheel,
        _ => IsStageWon ? EndScreen.GameWin : EndScreen.GameOver,
    };

    /// <summary>To the next screen; the first one when the run has just ended.</summary>
    public void GoOn() => Show(Next);

    /// <param name="screen">None: the run goes on.</param>
    public void Show(EndScreen screen)
    {
        if (screen == Shown) return;
        var before = Shown;
        Shown = screen;
        // None has no entry in the dictionary and looking it up would throw; Show(None) just
        // closes the open screen.
        if (screen != EndScreen.None) screens[screen].Active = true;
        if (before != EndScreen.None) screens[before].Active = false;
    }

    /// <param name="display">The screen of the run, which goes when it has ended.</param>
    public static SceneObject[] Make(MyCharacter player, SceneObject display)
    {
        var end = player.End = new(player);
        // Made before the pages, because RevivePage.Make reads end.Object at once for its back
        // button.
        var own = new SceneObject("Run End") { Components = { end } };
        var music = new SceneObject("Tent Music")
        {
            Active = false,
            Components = { new BackGroundMusic { Music = new("music/runner_prizes") { Volume = 0.5f } } },
        };
        var stage = ResultPage.Stage();
        end.screens[EndScreen.Revive] = RevivePage.Make(end);
        end.screens[EndScreen.Gift] = GiftPlace.Make(end, music, display);
        end.screens[EndScreen.Wheel] = WheelPlace.MakeAfterRun(end, music, display);
        end.screens[EndScreen.GameOver] = ResultPage.GameOver(stage, music, display);
        end.screens[EndScreen.GameWin] = ResultPage.GameWin(stage, music, display);
        var tent = PrizeTent.Make();
        tent.Position = PrizeTent.BehindTheRun;
        return [own, .. end.screens.Values, tent, stage, music];
    }
}
