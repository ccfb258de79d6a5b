/*
 * Builds the page that takes an advertisement's place while there is no network. Make returns an
 * outer object that carries zelvoraNoConnection, with the page below it switched off. The
 * countdown of that component switches the page on, which starts the bar's timer and CoversIcons
 * with it, and switches it off at the end.
 */
using Playhouse.Engine.Animation;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Ads;

/// <summary>A cloud that has dozed off without its plug, over a bar that tells how long it will sleep.</summary>
static class NoConnectionPage
{
    const int OverTheDoors = 20_000;

    /// <summary>
    /// First and last keys are equal, Y 0 and Spin -1.5, so the loop begins again without a jump.
    /// </summary>
    static readonly MotionClip sleeps = new("Sleeps")
    {
        Curves = { { Property.Y, (0, 0), (1.6f, -26), (3.2f, 0) }, { Property.Spin, (0, -1.5f), (1.6f, 1.5f), (3.2f, -1.5f) } },
    };

    public static SceneObject Make()
    {
        // One instance in two places: it fills the bar, and zelvoraNoConnection sets its time
        // before switching the page on, because the fill takes its length when it starts.
        var timer = new zelvoraTimer();
        var page = new SceneObject("Page")
        {
            Active = false,
            Components = { new Canvas { Depth = OverTheDoors }, new Image("adverts/sky") { Fit = Fit.Cover, StopsTouches = true }, new CoversIcons() },
            Children =
            {
                new("Cloud")
                {
                    Components =
                    {
                        Place.At(0.5f, 0.42f, 860, 860), new Image("adverts/no_connection"), new PopIn(),
                        new ClipPlayer(sleeps) { Loops = true, RealTime = true },
                    },
                },
                new("Track")
                {
                    Components = { Place.At(0.5f, 0.87f, 780, 96), new Box(Palette.Cream) { Radius = 48, Rim = 8 }, new PopIn { Delay = 0.15f } },
                    Children = { new("Bar") { Components = { Place.Fill(18), new Box(Palette.Orange) { Radius = 30, Rim = 7, Filled = 0 }, timer } } },
                },
            },
        };
        return new("No connection") { Components = { new zelvoraNoConnection { adCanvas = page, timer = timer } }, Children = { page } };
    }

    /// <summary>Icons and menus of the scene lie in front of every canvas.</summary>
    sealed class CoversIcons : Component
    {
        protected override void SwitchedOn() => Run.Gui.Deepest = AdBreak.Depth;
        /// <summary>
        /// Puts back the fixed int.MaxValue, not the value found at switching on.
        /// </summary>
        protected override void SwitchedOff() => Run.Gui.Deepest = int.MaxValue;
    }
}
