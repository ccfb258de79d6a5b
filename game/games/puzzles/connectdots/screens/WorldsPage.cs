/*
 * Builds a page with a card per world, showing a picture, the stars won there and a click that
 * opens the world. Content makes the cards first, in the order of World.All, so that the pointing
 * hand can find the card of the next world to play by the same index.
 */
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;
using Playhouse.Game.Kit;

namespace Playhouse.Game.Games.Puzzles.ConnectDots;

/// <summary>"CD_Worlds": the three worlds, and how many stars each has given.</summary>
public sealed class WorldsPage : DotsPage
{
    protected override IEnumerable<SceneObject> Content()
    {
        var cards = World.All.Select(Card).ToArray();
        return
        [
            new("Worlds")
            {
                Components = { new Canvas() },
                Children = { cards, PointingHand.OnMenu(() => cards[Array.IndexOf(World.All, DataManager.instance.NextToPlay().World)]) },
            },
        ];
    }

    SceneObject Card(World world)
    {
        var won = DataManager.instance[world].levelsData.Sum(static level => level.starsNumber);
        // ID 1 lands at (0.33, 0.24), ID 2 at (0.67, 0.52) and ID 3 at (0.33, 0.80), a zigzag down
        // the page.
        var place = Place.At(0.5f + (world.ID == 2 ? 0.17f : -0.17f), -0.04f + 0.28f * world.ID, 540, 540);
        var card = new PictureButton("world-" + world.ID, world.Picture, place, () => Events.OnWorldClick(world));
        // In wide view the same IDs stand in a row at x 0.2, 0.5 and 0.8.
        card.InWide(Place.At(0.2f + 0.3f * (world.ID - 1), 0.47f + 0.04f * (world.ID % 2), 540, 540));
        card.Get<PopIn>().Delay = 0.1f * world.ID;
        card.Children.Add(new("Stars")
        {
            Components = { Place.At(0.5f, 1.06f, 300, 100), new Box(Palette.Ink.Fade(0.3f)) { Radius = 50 } },
            Children =
            {
                new("Star") { Components = { new Place(Anchor.Left, 110, 110, 6, -4), new Image("ui/star") } },
                new("Number") { Components = { new Place(Anchor.Right, 170, 90, -16, 0), new Label(won.ToString(), KitPage.Number) } },
            },
        });
        return card;
    }
}
