/*
 * Builds the page of four city cards, which stays switched off until the menu activates it. Each
 * card is a button that calls one of the run methods of ChooseCity, and three cards carry a lock
 * overlay that ChooseCity checks before it starts anything. The cards are made first, because
 * ChooseCity needs the locks and two of the cards. CityController fills in the best run and hides
 * its pill when stages are played.
 */
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.Runner;

/// <summary>The page on which a city is chosen. Its cards take the place of the menu's tiles, in front of the town square.</summary>
static class CityChooser
{
    /// <summary>
    /// Two columns take 2 * 490 + 28 = 1008 of the shelf's 1056 units, and two rows 2 * 385 + 28 =
    /// 798 of its 850.
    /// </summary>
    const float Card = 490, High = 385, Gap = 28;
    const float InWide = 1.18f; // times as large

    /// <param name="tiles">What the menu shows in front of the square.</param>
    public static SceneObject Make(Group tiles)
    {
        var shelf = new SceneObject("Cities")
        {
            Components =
            {
                new Place(Anchor.Center, 1056, 850, 0, 310), new WidePlace(new(Anchor.Right, 1056, 850, -14, 0)) { Scale = InWide },
                new Box(Palette.Cream) { Radius = 74, Rim = 16 },
                new Stack { Columns = 2, Cell = new(Card, High), Gap = Gap },
            },
        };
        // The order of these calls is the order on the shelf. Italy and All Cities share the
        // second row, which is why Italy is the neighbour that moves when the mixed city is
        // hidden.
        var town = City("Toy Town", "city_normal", static choice => choice.NormalRun());
        var china = City("China", "city_china", static choice => choice.ChinaRun());
        var italy = City("Italy", "city_italy", static choice => choice.ItalyRun());
        var all = City("All Cities", "city_mixed", static choice => choice.MixRun());
        // The way is half a card and half a gap, (490 + 28) / 2 = 259 units, which brings Italy to
        // the middle of its row.
        var choice = new ChooseCity
        {
            LockChina = Locked(china), LockIttaly = Locked(italy), LOckMix = Locked(all), MixCity = all, Neighbour = (italy, (Card + Gap) / 2), Tiles = tiles,
        };
        var best = new Label();
        var record = new Pill("Best Run", "runner/metres", best, new(Anchor.TopRight, 310, 112, -16, 52)).InWide(new Place(Anchor.TopLeft, 284, 112, 36, 230));
        return new("City Chooser")
        {
            Active = false,
            Components = { RunScreens.Sheet(110), new TwoShapes(), choice, new CityController { deactivateOnLevel = record, Best = best } },
            Children =
            {
                shelf, record,
                new PictureButton("Back", "ui/back", Anchor.TopLeft, choice.Home),
                PointingHand.OnMenu(() => town),
            },
        };

        // The action receives the ChooseCity as an argument, so a card can be made before that
        // component exists.
        SceneObject City(string name, string picture, Action<ChooseCity> run)
        {
            // The count is read before the card is added, so the delays are 0, 0.07, 0.14 and 0.21
            // seconds.
            var card = new SceneObject(name)
            {
                Components = { new Button(Calls.On(run)) { Sound = "effects/ui_on" }, new PopIn { Delay = 0.07f * shelf.Children.Count } },
                Children = { new("Picture") { Components = { new Image("runner/" + picture) } } },
            };
            shelf.Children.Add(card);
            return card;
        }
    }

    /// <summary>
    /// Lays a lock over the card and returns the overlay, not the card. While the overlay is
    /// active, ChooseCity shakes it and starts no run.
    /// </summary>
    static SceneObject Locked(SceneObject card)
    {
        var overlay = new SceneObject("Lock")
        {
            Components = { Place.Fill(10), new Box(Color.White.Fade(0.3f)) { Radius = 64 }, new UnLock() },
            Children = { new("Picture") { Components = { new Place(Anchor.Center, 190, 190), new Image("ui/lock") } } },
        };
        card.Children.Add(overlay);
        return overlay;
    }
}
