/*
 * Builds the pause panel and the countdown that runs before play goes on. UIPauseMenue does the
 * work: ResumeWithCountDown switches the number on and the panel off, and opening the panel again
 * switches the number off. The two are returned side by side, because a countdown inside the panel
 * would vanish with it.
 */
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.Runner;

/// <summary>What lies over a run that stands still.</summary>
static class RunPause
{
    /// <returns>The panel, and the countdown that follows it.</returns>
    public static (SceneObject Panel, SceneObject CountDown) Make()
    {
        var number = new SceneObject("Number") { Active = false, Components = { new Label("", RunScreens.Huge), new PopIn(), new Countdown(2, holds: true) } };
        // Both sound buttons take the same place, and ShowSound keeps just one of them active.
        // They are made before the panel exists, so they reach it through Calls.On.
        var panel = new UIPauseMenue
        {
            CountDownValue = number,
            Mute = Sound("Mute", "ui/sound", static page => page.MuteSound()),
            UnMute = Sound("UnMute", "ui/sound_off", static page => page.UnMuteSound()),
        };
        // The row fits the sheet of 1400 units: the outer buttons reach 550 + 105 = 655 from the
        // middle, and 700 are there.
        var pause = new PausePage("Pause Panel", 0.55f)
        {
            Components = { RunScreens.Sheet(RunScreens.Depth), panel },
            Children =
            {
                new PictureButton("Home", "ui/home", new Place(Anchor.Center, 210, 210, -550), ZelvoraController.Leave),
                new PictureButton("Menu", "ui/levels", new Place(Anchor.Center, 210, 210, -310), panel.MainMenue),
                new PictureButton("Restart", "ui/replay", new Place(Anchor.Center, 210, 210, 550), Calls.On<GUIScript>(static screen => screen.RestartGame())),
                new PictureButton("Resume", "ui/play", new Place(Anchor.Center, 360, 360), panel.ResumeWithCountDown),
                panel.Mute, panel.UnMute,
            },
        };
        return (pause, new("Countdown") { Components = { RunScreens.Sheet(RunScreens.Depth) }, Children = { number } });
    }

    /// <summary>One of the two faces of the sound button.</summary>
    static PictureButton Sound(string name, string picture, Action<UIPauseMenue> press) =>
        new(name, picture, new Place(Anchor.Center, 210, 210, 310), Calls.On(press));
}
