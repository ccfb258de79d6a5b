using Playhouse.Engine.Graphics;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.Runner;

/// <summary>The page on which a city is chosen.</summary>
static class CityChooser
{
    const float Card = 510, High = 400, Gap = 30;
    const float InWide = 1.2f; // times as large

    public static SceneObject Make()
    {
        var shelf = new SceneObject("Cities")
        {
            Components =
            {
                new Place(Anchor.Center, 1240, 900, 0, 68), new WidePlace(new(Anchor.Bottom, 1050, 830, 0, -38)) { Scale = InWide },
                new Stack { Columns = 2, Cell = new(Card, High), Gap = Gap },
            },
        };
        City("Toy Town", "city_normal", static choice => choice.NormalRun());
        var china = City("China", "city_china", static choice => choice.ChinaRun());
        var italy = City("Italy", "city_italy", static choice => choice.ItalyRun());
        var all = City("All Cities", "city_mixed", static choice => choice.MixRun());
        var choice = new ChooseCity
        {
            LockChina = Locked(china), LockIttaly = Locked(italy), LOckMix = Locked(all), MixCity = all, Neighbour = (italy, (Card + Gap) / 2),
        };
        var best = new Label();
        var record = new Pill("Best Run", "runner/metres", best, new(Anchor.TopRight, 310, 112, -16, 52));
        return new("City Chooser")
        {
            Active = false,
            Components = { RunScreens.Sheet(110), new TwoShapes(), choice, new CityController { deactivateOnLevel = record, Best = best } },
            Children =
            {
                new("Sky") { Components = { new Box(Palette.Sky) { Radius = 0, StopsTouches = true } } },
                new Rays(new(Anchor.Center, 2600, 2600, 0, 68), Color.White.Fade(0.45f)),
                shelf, record,
                new PictureButton("Back", "ui/back", Anchor.TopLeft, choice.Home),
            },
        };

        SceneObject City(string name, string picture, Action<ChooseCity> run)
        {
            var card = new SceneObject(name)
            {
                Components = { new Button(Calls.On(run)) { Sound = "effects/ui_on" }, new PopIn { Delay = 0.07f * shelf.Children.Count } },
                Children = { new("Picture") { Components = { new Image("runner/" + picture) } } },
            };
            shelf.Children.Add(card);
            return card;
        }
    }

    static SceneObject Locked(SceneObject card)
    {
        var overlay = new SceneObject("Lock")
        {
            Components = { Place.Fill(10), new Box(Color.White.Fade(0.45f)) { Radius = 64 }, new UnLock() },
            Children = { new("Picture") { Components = { new Place(Anchor.Center, 190, 190), new Image("ui/lock") } } },
        };
        card.Children.Add(overlay);
        return overlay;
    }
}
