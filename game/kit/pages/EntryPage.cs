/*
 * Builds a game's first page as two roots: the canvas with all that is seen, and an object with
 * the EntryPageTool that acts for it. The buttons reach the tool by its object's name and a
 * method's name, while the tool gets the buttons and the options panel as properties. When it
 * wakes, it shows either "Start" or "Resume" and ties the switches to the sound settings.
 */
using System.Numerics;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Input;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;
using Playhouse.Engine.Text;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Kit;

/// <summary>The first page of a game: its toys, and one big button that plays.</summary>
public sealed class EntryPage(KitGame game) : KitPage(game)
{
    /// <summary>
    /// Names the tool's object and is also the address of the buttons' messages, so both must use
    /// this constant.
    /// </summary>
    const string Tool = "Entry page";

    protected override IEnumerable<SceneObject> Content()
    {
        // Lies in the same place as "Resume" and looks the same. EntryPageTool.Wake leaves one of
        // them active: "Resume" once level 2 of the first group is unlocked, "Start" before that.
        var start = BigButton("Start", nameof(EntryPageTool.OpenLevels));
        var resume = BigButton("Resume", nameof(EntryPageTool.Resume));
        // Shows the level that "Resume" goes on with. EntryPageTool.Wake looks for a Label below
        // the button to write the number, so a second one in here could be taken for it.
        resume.Children.Add(new("Level")
        {
            Components = { new Place(Anchor.BottomRight, 150, 150, -8, -8), new Image("kit/tile_next") },
            Children = { new("Number") { Components = { Place.At(0.5f, 0.47f, 110, 110), new Label("", Number) } } },
        });
        // Hidden from a new player; the settings button then moves from 0.66 to the middle, at
        // 0.5.
        var levels = Button("Levels", "kit/levels", Place.At(0.34f, 0.885f, 210, 210), Tool, nameof(EntryPageTool.OpenLevels), 0.3f);
        var settings = Button("Settings", "ui/settings", Place.At(0.66f, 0.885f, 210, 210), Tool, nameof(EntryPageTool.OpenOptions), 0.4f);
        // Held in a variable because two others need it: the tool opens and closes it, and the
        // pointing hand points at nothing while it is open.
        var options = Options();
        return
        [
            new("Page")
            {
                Components = { new Canvas() },
                Children =
                {
                    Background(),
                    new("Title") { Components = { Place.At(0.5f, 0.335f, 920, 736), new Image(Game.Title), Squeaks(), new PopIn(), new ClipPlayer(Sways) { Loops = true } } },
                    start, resume, levels, settings,
                    new("Home") { Components = { Corner(), new Image("ui/home"), new Button(ZelvoraController.Leave) { Key = Key.Return }, new PopIn() } },
                    options,
                    PointingHand.WhenIdle(() => options.Active ? null : start.Active ? start : resume),
                },
            },
            new(Tool) { Components = { new EntryPageTool(Game) { StartButton = start, ResumeButton = resume, LevelsButton = levels, SettingsButton = settings, Options = options } } },
        ];
    }

    /// <summary>
    /// Ends as it began, so the loop has no jump. Halfway the title is 2% wider and 2.5% lower,
    /// like something soft.
    /// </summary>
    static readonly MotionClip Sways = new("Sways")
    {
        Curves = { { Property.Scale, (0, new Vector3(1, 1, 1)), (1.2f, new Vector3(1.02f, 0.975f, 1)), (2.4f, new Vector3(1, 1, 1)) } },
    };

    /// <summary>
    /// The press is sent by name, so the button can be made before the tool that will answer it.
    /// </summary>
    static SceneObject BigButton(string name, string method) => new(name)
    {
        Components = { Place.At(0.5f, 0.675f, 430, 430), new ClipPlayer(Breathes) { Loops = true }, new Image("ui/play"), new Button(Calls.Message(Tool, method)) { OnRelease = true }, new PopIn { Delay = 0.2f } },
    };

    /// <summary>Switches for music and sounds.</summary>
    static SceneObject Options() => new("Options")
    {
        Active = false,
        Components = { new Box(Shade) { Radius = 0, StopsTouches = true }, new Engine.Interface.Group() },
        Children =
        {
            new("Panel")
            {
                // The tool finds the switches under the path "Panel/" and their name, so this name
                // and theirs must match those in EntryPageTool.Wake.
                Components = { Place.At(0.5f, 0.5f, 860, 620), new Image("ui/panel") { Edge = 60, EdgeScale = 1.6f }, new PopIn() },
                Children =
                {
                    Switch("BUTTON_MUSIC", "ui/music", 0.29f),
                    Switch("BUTTON_SOUND", "ui/sound", 0.71f),
                    Button("Done", "ui/tick", Place.At(0.5f, 1, 210, 210), Tool, nameof(EntryPageTool.CloseOptions), 0.15f),
                },
            },
        },
    };

    /// <summary>
    /// Has no value of its own yet: EntryPageTool.Bind sets it, and what a change does. Each
    /// picture needs a partner for the off state, as "ui/music" has "ui/music_off".
    /// </summary>
    static SceneObject Switch(string name, string picture, float x) => new(name)
    {
        Components = { Place.At(x, 0.42f, 300, 300), new Toggle() },
        Children = { new("On") { Components = { new Image(picture) } }, new("Off") { Components = { new Image(picture + "_off") } } },
    };
}
