/*
 * Shows the picture and title of the chosen world beside a grid of its levels. Content leaves the
 * grid empty; LevelsTable fills it in Wake from the progress in DataManager. A pressed level goes
 * to UIEvents.OnLevelClick, which stores the number and loads the game scene.
 */
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;
using Playhouse.Game.Kit;

namespace Playhouse.Game.Games.Puzzles.ConnectDots;

/// <summary>"CD_Levels": the figures of the chosen world.</summary>
public sealed class LevelsPage : DotsPage
{
    const int Columns = 4;

    protected override int Scenery => World.selectedWorld?.ID ?? 1;

    protected override string WayBack => worldsScene;

    protected override IEnumerable<SceneObject> Content()
    {
        // No world is chosen after MainPage.GoOn has cleared it, so the first one stands in.
        var world = World.selectedWorld ?? World.All[0];
        var nothing = KitPage.Caption("There are no Levels in this World", Place.At(0.5f, 0.66f, 800, 200)).InWide(Place.At(0.68f, 0.5f, 800, 200));
        // Its Next is null until Wake has made the buttons, so the pointing hand below gets a
        // function instead of a value.
        var table = new LevelsTable(world, Events, nothing);
        return
        [
            new("Levels")
            {
                Components = { new Canvas(), table },
                Children =
                {
                    new SceneObject("World") { Components = { Place.At(0.5f, 0.2f, 500, 500), new Image(world.Picture), KitPage.Squeaks(), new PopIn() } }
                        .InWide(Place.At(0.23f, 0.5f, 640, 640)),
                    new SceneObject("Title") { Components = { Place.At(0.5f, 0.35f, 420, 90), new Label(world.title, KitPage.Words), new PopIn() } }
                        .InWide(Place.At(0.23f, 0.86f, 420, 90)),
                    LevelGrid.Make("LevelsParent", Place.At(0.5f, 0.66f, 900, 1010), Columns, []).InWide(Place.At(0.68f, 0.5f, 900, 1010)),
                    nothing,
                    PointingHand.OnMenu(() => table.Next),
                },
            },
        ];
    }
}
