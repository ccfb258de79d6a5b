using Playhouse.Engine.Animation;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Kit;

/// <summary>Shows before the very first level, without a word, what to do.</summary>
public sealed class HowToPlayPage(KitGame game) : KitPage(game)
{
    protected override IEnumerable<SceneObject> Content()
    {
        var play = Button("Play", "ui/play", Place.At(0.5f, 0.84f, 330, 330), "Page", nameof(Click.GoOn), 0.4f);
        play.Components.Add(new ClipPlayer(Breathes) { Loops = true });
        return
        [
            new("Page")
            {
                Components = { new Canvas(), new Click(Game.GameScene) },
                Children =
                {
                    Background(),
                    new("Picture")
                    {
                        Components = { Place.At(0.5f, 0.42f, 980, 980), new Image("ui/panel") { Edge = 60, EdgeScale = 1.8f }, new PopIn() },
                        Children = { Game.HowToPlay?.Invoke() ?? TapLesson.Make(Game.Toys) },
                    },
                    play,
                    BackButton(),
                },
            },
        ];
    }
}
