/*
 * Checks the GUI that components draw anew in DrawGui, where a button's call itself tells whether
 * it was pressed. Menus at different depths share one list of names, so its order shows who got
 * each tap, down to a canvas button behind them all. Tool keeps the state of a window between
 * draws and is used like a real one: ticked, typed in and dragged.
 */
using Playhouse.Engine;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Input;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;
using Playhouse.Tests.Core;

namespace Playhouse.Tests.Interface;

public class GuiTests
{
    sealed class Menu(string name, List<string> pressed, int depth, params Area[] buttons) : Component
    {
        public float Turn;

        protected internal override void DrawGui()
        {
            Gui.Depth = depth;
            Gui.Color = Color.Clear;
            // Turns the buttons about the middle of a 540 by 960 screen, and presses have to be
            // turned with them.
            Gui.Rotate(Turn, new(270, 480));
            for (var i = 0; i < buttons.Length; i++)
                if (Gui.Button(buttons[i], "")) pressed.Add(name + i);
        }
    }

    static void Tap(Run run, float x, float y)
    {
        run.Input.Press(Controls.Mouse, new(x, y));
        run.Updates(3);
        run.Input.Release(Controls.Mouse);
        run.Updates(2);
    }

    [Fact]
    public void A_press_counts_once_for_the_front_and_for_the_first_button_there()
    {
        var pressed = new List<string>();
        // The two areas overlap: (50, 50) lies in both and goes to the first drawn, (50, 200) only
        // in the second. (50, 500) lies in neither and falls through to the menu at the back.
        var front = new Menu("front", pressed, -10, new Area(0, 0, 100, 100), new Area(0, 0, 540, 300));
        using var run = TestRun.Of(
            new SceneObject("Front") { Components = { front } },
            new SceneObject("Back") { Components = { new Menu("back", pressed, 0, new Area(0, 0, 540, 960)) } },
            new SceneObject("Page")
            {
                Components = { new Canvas() },
                Children = { new("Button") { Components = { new Button(() => pressed.Add("canvas")) } } }
            });
        run.Update();

        Tap(run, 50, 50);
        Tap(run, 50, 200);
        Tap(run, 50, 500);
        Assert.Equal(["front0", "front1", "back0"], pressed);
        Assert.False(run.Interface.IsTouched);

        pressed.Clear();
        // Half a turn takes (500, 900) to (40, 60), inside the first button, and (50, 50) to (490,
        // 910), outside both.
        front.Turn = 180;
        run.Update();
        Tap(run, 500, 900);
        Tap(run, 50, 50);
        Assert.Equal(["front0", "back0"], pressed);

        pressed.Clear();
        run.Scenes.Get("Back").Active = false;
        Tap(run, 50, 50);
        Assert.Equal(["canvas"], pressed);
    }

    sealed class Tool : Component
    {
        public Area Place = new(20, 20, 300, 40);
        public bool Grid;
        public string Level = "";

        protected internal override void DrawGui()
        {
            // The window hands back its area after dragging and growing, so it must be stored for
            // the next draw.
            Place = Gui.BeginWindow(0, Place, "TOOL");
            Grid = Gui.Toggle(Grid, "Grid");
            Level = Gui.Field(Level);
            Gui.EndWindow();
        }
    }

    [Fact]
    public void A_developers_window_is_dragged_ticked_and_typed_in()
    {
        var tool = new Tool();
        using var run = TestRun.Of(new SceneObject("Tool") { Components = { tool } });
        run.Updates(2);
        Assert.True(tool.Place.Height > 100, "it grows with what it holds");

        Tap(run, 40, 70);
        Assert.True(tool.Grid);
        // The tap puts the cursor into the field; without it the typing would have nowhere to go.
        Tap(run, 40, 115);
        run.Input.Type("12");
        run.Update();
        run.Input.PressKey(Key.Backspace);
        run.Update();
        Assert.Equal("1", tool.Level);

        run.Input.Press(Controls.Mouse, new(200, 30));
        run.Update();
        run.Input.Move(Controls.Mouse, new(230, 80));
        run.Updates(3);
        // Dragged by (30, 50) from (20, 20).
        Assert.Equal((50, 70), (tool.Place.X, tool.Place.Y));
        Assert.True(run.Interface.IsTouched);
    }
}
