using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;
using Playhouse.Game.Kit;

namespace Playhouse.Game.Games.Puzzles.ConnectDots;

/// <summary>"CD_Main": on with the figure that comes next, or to one of the other pages.</summary>
public sealed class MainPage : DotsPage
{
    protected override string? WayBack => null;

    protected override IEnumerable<SceneObject> Content()
    {
        var play = new PictureButton("Play", "ui/play", Place.At(0.6f, 0.56f, 400, 400), GoOn)
        {
            Components = { new Engine.Animation.ClipPlayer(KitPage.Breathes) { Loops = true } },
        };
        return
        [
            Baby(Playmate.Make().Get<Playmate>()!, new(-6.9f, -4.95f, 0), 1.9f),
            new("Menu")
            {
                Components = { new Canvas() },
                Children =
                {
                    Toy("star", 0.36f, 0.3f, 400, -8, 0.1f), Toy("rocket", 0.88f, 0.33f, 400, 9, 0.2f), Toy("butterfly", 0.62f, 0.2f, 330, 4, 0.3f),
                    play,
                    new PictureButton("Worlds", "ui/levels", Place.At(0.42f, 0.86f, 200, 200), Events.LoadWorldsScene),
                    new PictureButton("How to play", "ui/eyes", Place.At(0.6f, 0.86f, 200, 200), Events.LoadHowToPlayScene),
                    new PictureButton("Settings", "ui/settings", Place.At(0.78f, 0.86f, 200, 200), Events.LoadSettingsScene),
                    PointingHand.OnMenu(() => play),
                },
            },
        ];
    }

    /// <summary>With the first figure that is still to be drawn.</summary>
    void GoOn()
    {
        World.selectedWorld = null;
        Events.LoadGameScene();
    }

    /// <summary>A figure that is done already; it squeaks.</summary>
    static SceneObject Toy(string figure, float x, float y, float size, float lean, float delay) => new(figure)
    {
        Turn = new(0, 0, lean),
        Components = { Place.At(x, y, size, size), new Image("connectdots/" + figure), KitPage.Squeaks(), new PopIn { Delay = delay } },
    };
}
