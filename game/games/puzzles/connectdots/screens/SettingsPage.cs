/*
 * Builds two volume sliders and the buttons for a new beginning and for leaving. Both buttons only
 * open a confirm dialog through UIEvents; the action itself waits for the dialog's yes. The
 * sliders change the audio sources of GeneralCanvas, which stays from scene to scene, so a new
 * volume still holds on the game's other pages.
 */
using Playhouse.Engine;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.Puzzles.ConnectDots;

/// <summary>"CD_Settings": how loud music and effects are, a new beginning, and the end of the program.</summary>
public sealed class SettingsPage : DotsPage
{
    protected override IEnumerable<SceneObject> Content()
    {
        // UIEvents looks both dialogs up by these exact names, so a name must change in both
        // places. Yes locks all levels but the first of each world, sets the stars to 0 and saves
        // at once.
        var reset = ConfirmDialog.Make("ResetGameConfirmDialog", "ui/replay", static () => DataManager.instance.ResetGameData());
        var exit = ConfirmDialog.Make("ExitConfirmDialog", "ui/leave", static () => Run.Current.Quit());
        // Only its OnClick is wanted, for the Exit button; DotsPage already adds another
        // EscapeEvent for the key.
        var leave = new EscapeEvent(Events) { leaveTheApplication = true, Enabled = false }; // the key leads back, as everywhere
        return
        [
            new("Settings")
            {
                Components = { new Canvas { Reference = new(1240, 1080) } },
                Children =
                {
                    new("Panel")
                    {
                        Components = { Place.At(0.5f, 0.5f, 1180, 800), new Image("ui/panel") { Edge = 60, EdgeScale = 1.4f }, new PopIn() },
                        Children =
                        {
                            Volume("Music", "ui/music", 0.22f, GeneralCanvas.Music), Volume("Effects", "ui/sound", 0.48f, GeneralCanvas.Effects),
                            new PictureButton("Reset", "ui/replay", Place.At(0.36f, 0.78f, 210, 210), Events.ShowResetGameConfirmDialog),
                            new PictureButton("Exit", "ui/leave", Place.At(0.64f, 0.78f, 210, 210), () => leave.OnClick()) { Components = { leave } },
                        },
                    },
                },
            },
            reset,
            exit,
        ];
    }

    /// <summary>
    /// The source is an index into GeneralCanvas.audioSources, 0 for music and 1 for effects.
    /// Slider and AudioSourceSlider must share one object, since the latter fetches the former in
    /// Start to set it to the present volume.
    /// </summary>
    static SceneObject Volume(string name, string picture, float y, int source) => new(name)
    {
        Components = { Place.At(0.5f, y, 1040, 180) },
        Children =
        {
            new("Picture") { Components = { Place.At(0.09f, 0.5f, 150, 150), new Image(picture) } },
            new("Slider")
            {
                Components = { Place.At(0.58f, 0.5f, 760, 90), new Slider(), new AudioSourceSlider(source) },
                Children =
                {
                    new("Track") { Components = { new Box(0xD9CDB4) { Radius = 45 } } },
                    new("Fill") { Components = { new Box(Palette.Green) { Radius = 45 } } },
                    new("Knob") { Components = { Place.At(0.5f, 0.5f, 150, 150), new Image("ui/slider_knob") } },
                },
            },
        },
    };
}
