/*
 * Builds the main page and lays an "Ears" object with its own canvas over it. One EarsWindow is
 * made first, because the lines, keys and lamp are its own labels, methods and image; that same
 * instance must also stand among the components, or nothing would fill them.
 */
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;
using Playhouse.Game.Hub;

namespace Playhouse.Stage.Helpers;

/// <summary>The main page with all that the baby's ears can tell a developer: state, level, frame rate, a lamp, and the log.</summary>
sealed class EarsScene : Scene
{
    public override IEnumerable<SceneObject> Objects()
    {
        var window = new EarsWindow();
        return
        [
            .. new MainPage().Objects(),
            new("Ears")
            {
                Components = { new Canvas(), window },
                Children =
                {
                    Line(0, window.resultDisplay), Line(1, window.dbListener), Line(2, window.fps),
                    Key("Hz", 0.03f, window.SwitchFrequency), Key("Log", 0.1f, window.SwitchLog),
                    new("Lamp") { Components = { Place.At(0.1f, 0.07f, 120, 120), window.RecordingFeedBack } },
                },
            },
        ];
    }

    static SceneObject Key(string text, float y, Action pressed) =>
        new(text) { Components = { Place.At(0.9f, y, 180, 70), new Box(Palette.Yellow), new Label(text), new Button(pressed) } };

    /// <summary>
    /// Rows stand 0.07 of the page apart from 0.04 down: row 2 lies at 0.18.
    /// </summary>
    static SceneObject Line(int row, Label text) =>
        new("Text") { Components = { Place.At(0.55f, 0.04f + 0.07f * row, 700, 70), new Box(Palette.Cream), text } };
}
