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
        SceneObject[] page = [.. new MainPage().Objects()];
        var ears = page.Select(static item => item.Get<Zelvora_RudozevScript>()).First(static found => found is not null)!;
        ears.debugLog = 1;
        SceneObject texts = new("Ears")
        {
            Components = { new Canvas() },
            Children =
            {
                Line(0, ears.resultDisplay = Text()), Line(1, ears.dbListener = Text()), Line(2, ears.fps = Text()),
                new("Lamp") { Components = { Place.At(0.1f, 0.07f, 120, 120), (ears.RecordingFeedBack = new("ui/round_cream")) } },
            },
        };
        return [.. page, texts];
    }

    static Label Text() => new("", new(56) { Color = 0xFFFFFF });

    static SceneObject Line(int row, Label text) => new("Text") { Components = { Place.At(0.55f, 0.03f + 0.04f * row, 700, 70), new Box(Palette.Cream), text } };
}
