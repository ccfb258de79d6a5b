/*
 * Lays out the main menu, with a playmate and three toys around the buttons. Play goes straight to
 * the game scene, while the smaller buttons call the loaders of UIEvents. Most items carry two
 * places, one of them for the wide layout.
 */
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;
using Playhouse.Game.Kit;

namespace Playhouse.Game.Games.Puzzles.ConnectDots;

/// <summary>"CD_Main": on with the figure that comes next, or to one of the other pages.</summary>
public sealed class MainPage : DotsPage
{
    /// <summary>
    /// Null makes DotsPage put a HomeButton in the corner instead of an arrow with an EscapeEvent.
    /// </summary>
    protected override string? WayBack => null;

    protected override IEnumerable<SceneObject> Content()
    {
        // Held in a variable because it is both a child of the menu and the target of the pointing
        // hand.
        var play = new PictureButton("Play", "ui/play", Place.At(0.5f, 0.42f, 440, 440), GoOn)
        {
            Components = { new WidePlace(Place.At(0.6f, 0.56f, 400, 400)), new Engine.Animation.ClipPlayer(KitPage.Breathes) { Loops = true } },
        };
        return
        [
            Baby(Playmate.Make().Get<Playmate>(), new(-6.9f, -4.95f, 1.9f), new(0, -9.2f, 1.9f)),
            new("Menu")
            {
                Components = { new Canvas() },
                Children =
                {
                    Toy("star", Place.At(0.23f, 0.24f, 370, 370), -8, 0.1f).InWide(Place.At(0.36f, 0.3f, 400, 400)),
                    Toy("rocket", Place.At(0.8f, 0.25f, 390, 390), 9, 0.2f).InWide(Place.At(0.88f, 0.33f, 400, 400)),
                    Toy("butterfly", Place.At(0.52f, 0.13f, 330, 330), 4, 0.3f).InWide(Place.At(0.62f, 0.2f, 330, 330)),
                    play,
                    Other("Worlds", "ui/levels", -1, Events.LoadWorldsScene),
                    Other("How to play", "ui/eyes", 0, Events.LoadHowToPlayScene),
                    Other("Settings", "ui/settings", 1, Events.LoadSettingsScene),
                    PointingHand.OnMenu(() => play),
                },
            },
        ];
    }

    /// <summary>With the first figure that is still to be drawn.</summary>
    void GoOn()
    {
        // The choice outlives a page, so a world picked earlier would still be set in the game
        // scene. It has to be cleared before the load begins; selectedLevel keeps its value.
        World.selectedWorld = null;
        Events.LoadGameScene();
    }

    /// <summary>
    /// Column runs from -1 to 1 around the middle button: x is 0.21, 0.5 and 0.79, or 0.42, 0.6 and
    /// 0.78 in the wide layout.
    /// </summary>
    static SceneObject Other(string name, string picture, int column, Action press) =>
        new PictureButton(name, picture, Place.At(0.5f + 0.29f * column, 0.61f, 220, 220), press).InWide(Place.At(0.6f + 0.18f * column, 0.86f, 200, 200));

    /// <summary>A figure that is done already; it squeaks.</summary>
    static SceneObject Toy(string figure, Place place, float lean, float delay) => new(figure)
    {
        Turn = new(0, 0, lean),
        Components = { place, new Image("connectdots/" + figure), KitPage.Squeaks(), new PopIn { Delay = delay } },
    };
}
