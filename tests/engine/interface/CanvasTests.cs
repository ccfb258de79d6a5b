/*
 * Presses, drags and turns the wheel over canvases and checks which button, list or game behind
 * them responds. Page builds a canvas, Point finds the middle of a named object in the window, and
 * Press and Release each add the update that makes the input count. Counters raised by the
 * buttons' actions show how often something was pressed, and Game.Hits shows what slipped past the
 * interface. A plain button acts on the press, one in a list on the release.
 */
using System.Numerics;
using Playhouse.Engine;
using Playhouse.Engine.Input;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;
using Playhouse.Tests.Core;

namespace Playhouse.Tests.Interface;

public class CanvasTests
{
    static SceneObject Page(params SceneObject[] children) => new("Page") { Components = { new Canvas() }, Children = { children } };

    /// <summary>
    /// Places are measured upwards in units of the screen and Screen.At takes fractions from the
    /// top, hence the 1 - y: on 540 by 960 the place (270, 720) becomes (0.5, 0.25). The offsets x
    /// and y are fractions too, with y pointing down.
    /// </summary>
    static Vector2 Point(Run run, string name, float x = 0, float y = 0)
    {
        var place = run.Interface.PlaceOf(run.Scenes.Get(name));
        return run.Screen.At(place.X / run.Screen.Width + x, 1 - place.Y / run.Screen.Height + y);
    }

    static void Press(Run run, string name)
    {
        // The finger stays down until Release, so a test can look at what happens in between.
        run.Input.Press(Controls.Mouse, Point(run, name));
        run.Update();
    }

    static void Release(Run run)
    {
        run.Input.Release(Controls.Mouse);
        run.Update();
    }

    /// <summary>A game that hits whatever is under the finger, unless that belongs to the interface.</summary>
    sealed class Game : Component
    {
        public int Hits;
        /// <summary>
        /// Set through Calls.On, to show that a button's action can reach a component elsewhere in
        /// the scene.
        /// </summary>
        public object? Told;

        protected internal override void Update()
        {
            if (Run.Input.Pressed && !Run.Interface.IsTouched) Hits++;
        }

    }

    [Theory]
    [InlineData(540, 960)]
    [InlineData(1920, 1080)]
    [InlineData(200, 200)]
    public void A_press_acts_once_at_once_and_only_on_what_lies_on_top(int width, int height)
    {
        var (lower, upper, covered) = (0, 0, 0);
        var game = new Game();
        using var run = TestRun.Of(
            new SceneObject("Game") { Components = { game } },
            Page(
                new("Lower")
                {
                    Components = { new Place(Anchor.Bottom, 400, 200), new Button((() => lower++) + Calls.On<Game>(static game => game.Told = 7)) },
                },
                new("Covered") { Components = { new Place(Anchor.Top, 400, 200), new Button(() => covered++) } },
                new("Dialog") { Components = { Place.Between(0, 0, 1, 0.5f), new Box(0xFFFFFF) { StopsTouches = true } } },
                new("Upper") { Components = { new Place(Anchor.TopRight, 200, 200), new Button(() => upper++) } }));
        run.Screen.Resize(width, height);

        Press(run, "Lower");
        // The finger is still down here, so the action came with the press. Holding on and letting
        // go must not add another.
        Assert.Equal((1, 0, 0, 0), (lower, upper, covered, game.Hits));
        Assert.Equal(7, game.Told);
        run.Updates(5);
        Release(run);
        Press(run, "Upper");
        Release(run);
        // The dialog comes later on the page and stops touches over the upper half: neither the
        // button under it nor the game hears this press. Upper comes after the dialog and so still
        // works.
        Press(run, "Covered");
        Release(run);
        Assert.Equal((1, 1, 0, 0), (lower, upper, covered, game.Hits));

        run.Input.Press(Controls.Mouse, run.Screen.At(0.5f, 0.6f));
        run.Update();
        Assert.Equal(1, game.Hits);
    }

    [Fact]
    public void What_cannot_be_used_stays_quiet_and_shut_canvases_let_fingers_through()
    {
        var (pressed, game) = (0, new Game());
        using var run = TestRun.Of(
            new SceneObject("Game") { Components = { game } },
            Page(new SceneObject("Button") { Components = { new Place(Anchor.Center, 300, 300), new Button(() => pressed++) { Usable = false } } }));
        Press(run, "Button");
        Release(run);
        // An unusable button does nothing but still keeps the finger from the game.
        Assert.Equal((0, 0), (pressed, game.Hits));

        run.Scenes.Get<Button>().Usable = true;
        // Now the button could be used, but its canvas no longer takes touches, so the press goes
        // to the game.
        run.Scenes.Get<Canvas>().TakesTouches = false;
        Press(run, "Button");
        Assert.Equal((0, 1), (pressed, game.Hits));
    }

    [Fact]
    public void In_a_list_a_tap_presses_and_a_stroke_scrolls()
    {
        var pressed = new List<int>();
        using var run = TestRun.Of(Page(new SceneObject("List")
        {
            Components = { Place.Between(0, 0.25f, 1, 0.75f), new ScrollView() },
            Children =
            {
                new("Rows")
                {
                    Components = { new Place(Anchor.Top, 1000, 4000), new Stack { Cell = new(300, 300), Gap = 100, FromTop = true } },
                    Children = { Enumerable.Range(0, 10).Select(i => new SceneObject($"Row {i}") { Components = { new Button(() => pressed.Add(i)) } }) },
                },
            },
        }));
        var list = run.Scenes.Get<ScrollView>();
        list.Show(2000);
        run.Updates(5);
        // Show brings the asked place to the middle: the list is half of 1920 high, so 960, and
        // half of that comes off the 2000.
        Assert.Equal(2000 - 480, list.Offset);
        list.Offset = 0;

        Press(run, "Row 1");
        // In a list a press may still become a stroke, so the button waits for the release.
        Assert.Empty(pressed);
        Release(run);
        Assert.Equal([1], pressed);

        // Taken once, because the row moves away under the finger as the list scrolls.
        var start = Point(run, "Row 1");
        run.Input.Press(Controls.Mouse, start);
        for (var i = 1; i <= 10; i++)
        {
            run.Update();
            run.Input.Move(Controls.Mouse, start - new Vector2(0, i * 15));
        }
        run.Update();
        var offset = list.Offset;
        // The finger went up 150 of 960 pixels, which is 300 of the page's 1920 units. The range
        // leaves room for the part that goes by before a stroke is recognised.
        Assert.InRange(offset, 200, 400);
        Release(run);
        run.Updates(10);
        Assert.True(list.Offset > offset, "it goes on gliding");
        // Let the gliding die out, or it would be added to what the wheel does.
        run.Updates(100);

        offset = list.Offset;
        run.Input.TurnWheel(-1);
        run.Updates(60);
        Assert.InRange(list.Offset - offset, 200, 400);

        // Far more speed than the list has room for, so it must stop exactly at its end.
        list.Speed = 5000;
        run.Updates(120);
        Assert.Equal(list.Most, list.Offset);
        Assert.Equal([1], pressed);

        // Rows that were pushed out of the list are not under the finger any more.
        Press(run, "Row 1");
        Release(run);
        Assert.Equal([1], pressed);
    }

    [Fact]
    public void A_palm_that_rests_on_a_button_leaves_it_to_the_finger()
    {
        const long palm = 7, finger = 1;
        var pressed = 0;
        using var run = TestRun.Of(Page(new SceneObject("Button") { Components = { new Place(Anchor.Center, 400, 400), new Button(() => pressed++) } }));
        // The palm lands beside the middle but on the same button, and its press is the one
        // counted at first.
        run.Input.Press(palm, Point(run, "Button", 0.02f));
        run.Updates(10);
        Tap(); // another part of the same hand
        Assert.Equal(1, pressed);
        // After this pause the resting palm no longer holds back the finger, so both taps count
        // and make 3.
        run.Updates(50);
        Tap();
        Tap();
        run.Input.Release(palm);
        run.Updates(2);
        Assert.Equal((3, false), (pressed, run.Scenes.Get("Button").Get<Button>().Held));

        void Tap()
        {
            run.Input.Press(finger, Point(run, "Button"));
            run.Updates(4);
            run.Input.Release(finger);
            run.Updates(4);
        }
    }

    [Fact]
    public void A_trembling_finger_presses_once_but_may_drum_on_one_button()
    {
        var (opened, drummed, bought, turned) = (0, 0, 0, 0);
        // The shop comes last on the page and opens over the button that opens it, so the second
        // tap of a trembling finger would land on its buy button.
        SceneObject shop = new("Shop") { Active = false, Components = { new Place(Anchor.Center, 400, 400), new Button(() => bought++) } };
        using var run = TestRun.Of(Page(
            new("Open") { Components = { new Place(Anchor.Center, 200, 200), new Button(() => { opened++; shop.Active = true; }) } },
            new("Drum") { Components = { new Place(Anchor.Top, 200, 200), new Button(() => drummed++) } },
            new("Switch") { Components = { new Place(Anchor.Bottom, 200, 200), new Button(() => turned++) { IgnoresTremor = true } } },
            shop));

        foreach (var name in new[] { "Open", "Drum", "Switch" }) Twice(Point(run, name));
        // Each button was tapped twice. The second tap bought nothing and did not turn the switch,
        // which ignores tremor, but drumming on an ordinary button counted both times.
        Assert.Equal((1, 0, 2, 1), (opened, bought, drummed, turned));
        // A longer pause ends the tremor, so the switch takes one more tap and the shop, now open,
        // takes both of its own.
        run.Updates(20);
        Twice(Point(run, "Switch"));
        Twice(Point(run, "Shop"));
        Assert.Equal((1, 2, 2), (opened, bought, turned));

        void Twice(Vector2 at)
        {
            // The taps follow each other by 9 updates, 4 down and 5 up, close enough to pass for
            // tremor.
            for (var i = 0; i < 2; i++)
            {
                run.Input.Press(Controls.Mouse, at);
                run.Updates(4);
                run.Input.Release(Controls.Mouse);
                run.Updates(5);
            }
        }
    }

    [Fact]
    public void Sliders_follow_the_finger_and_toggles_switch()
    {
        var heard = new List<object>();
        using var run = TestRun.Of(Page(
            new("Slider") { Components = { new Place(Anchor.Top, 800, 60), new Slider { Most = 100, Changed = v => heard.Add(MathF.Round(v, 0)) } } },
            new("Toggle")
            {
                Components = { new Place(Anchor.Bottom, 200, 200), new Toggle { Changed = v => heard.Add(v) } },
                Children = { new("On"), new("Off") },
            }));
        Press(run, "Slider");
        // On a page 1080 units wide, 0.22 is about 238 units, or 0.3 of the slider's 800, so 50
        // becomes 80. The finger is off the slider vertically by then and is followed all the
        // same.
        run.Input.Move(Controls.Mouse, Point(run, "Slider", x: 0.22f, y: 0.2f));
        run.Update();
        // Past the end of the slider the value stops at Most.
        run.Input.Move(Controls.Mouse, Point(run, "Slider", x: 0.9f));
        run.Update();
        Release(run);
        Press(run, "Toggle");
        Release(run);
        Assert.Equal([50f, 80f, 100f, true], heard);
        // GetAny is used because one of the two has just been switched off by the toggle.
        Assert.Equal((true, false), (run.Scenes.GetAny("On").Active, run.Scenes.GetAny("Off").Active));
    }
}
