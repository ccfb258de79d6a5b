/*
 * Builds a small opener button and, beside it, a page that starts inactive. The page is made once;
 * the opener and the back button only switch its Active. Its icons form a grid in which the index
 * in the filtered list decides column, row and delay. While the page is on, a component on it
 * keeps the social icon switched off.
 */
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Ads;

/// <summary>A button that opens a page with the publisher's other apps. Without such apps, or without a store, there is neither.</summary>
static class AppListPage
{
    const int OverThePage = 300;
    const int Columns = 2;
    const float IconSize = 300, Step = 360, Border = 70, TallestList = 1150;

    public static SceneObject Make()
    {
        // Apps without an icon go before anything is counted, so they leave no gap in the grid and
        // add nothing to the height.
        var apps = AdSettings.Current.Apps.FindAll(static app => app.Icon != "");
        if (apps.Count == 0 || Servers.Current.StorePage == "") return new("App list");
        var page = Page(apps);
        return new("App list")
        {
            Children =
            {
                new("Opener")
                {
                    Components = { new Canvas() },
                    Children =
                    {
                        new("More apps")
                        {
                            Components =
                            {
                                Place.At(0.735f, 0.066f, 140, 140),
                                new Image("adverts/more_apps"),
                                new Button(() => page.Active = true),
                                new PopIn(),
                            },
                        },
                    },
                },
                page,
            },
        };
    }

    static SceneObject Page(List<OtherApp> apps)
    {
        var list = new SceneObject("Apps") { Components = { Place.Fill(Border / 2), new ScrollView { Margin = Border } } };
        for (var i = 0; i < apps.Count; i++) list.Children.Add(Icon(apps[i], i));
        // The division rounds up to whole rows: 5 apps make 3 rows, 1080 high, and 1220 with both
        // borders. With 7 apps, 4 rows would need 1440, so the cap of 1150 holds and the list
        // scrolls.
        var height = Math.Min(TallestList, (apps.Count + Columns - 1) / Columns * Step) + 2 * Border;
        var page = new SceneObject("App list page")
        {
            Active = false,
            Components = { new Canvas { Depth = OverThePage }, new Image("adverts/sky") { Fit = Fit.Cover, StopsTouches = true }, new HidesSocialIcon() },
            Children =
            {
                new("Panel")
                {
                    Components =
                    {
                        Place.At(0.5f, 0.48f, Columns * Step + 2 * Border, height),
                        new Image("ui/panel") { Edge = 60, EdgeScale = 1.8f },
                        new PopIn(),
                    },
                    Children = { list },
                },
            },
        };
        // The button and appListExit must sit on the same object, because the back key pushes the
        // Button found there.
        page.Children.Add(new("Back")
        {
            Components =
            {
                Place.At(0.5f, 0.9f, 210, 210),
                new Image("ui/back"),
                new Button(() => page.Active = false),
                new appListExit(),
                new PopIn { Delay = 0.2f },
            },
        });
        return page;
    }

    static SceneObject Icon(OtherApp app, int number)
    {
        // Held in a local because the button calls the very component that sits on the object. It
        // needs the Image beside it, whose picture name replaces an empty id.
        var opener = new appListLoadGame();
        // Columns lie evenly about the centre, at -180 and 180. Number 3 is in column 1 of row 1,
        // so x is 180 and y is 360 + 70 = 430.
        var (x, y) = ((number % Columns - (Columns - 1) / 2f) * Step, number / Columns * Step + Border);
        return new(app.Id)
        {
            Components =
            {
                new Place(Anchor.Top, IconSize, IconSize, x, y),
                new Image(app.Icon),
                opener,
                new Button(() => opener.onClick(app.Id)),
                new PopIn { Delay = 0.1f + 0.05f * Math.Min(number, 6) },
            },
        };
    }

    /// <summary>That icon is drawn in front of every canvas.</summary>
    sealed class HidesSocialIcon : Component
    {
        SceneObject? icon;

        protected override void SwitchedOn()
        {
            icon = Scenes.Find("Social Networks");
            if (icon != null) icon.Active = false;
        }

        protected override void SwitchedOff()
        {
            if (icon != null) icon.Active = true;
        }
    }
}
