/*
 * Checks that one press of the back key goes to a single taker. Doors listen while they are
 * switched on and write their names into a shared list, which shows the order they were asked in:
 * lower numbers first, and among equals the one that came later.
 */
using Playhouse.Engine.Input;
using Playhouse.Engine.Scenes;
using Playhouse.Tests.Core;

namespace Playhouse.Tests.Input;

public class BackKeyTests
{
    sealed class Door(List<string> heard, string name, int order, bool takes = true) : Component
    {
        protected internal override void SwitchedOn() => Run.BackKey.Listen(this, order, Back);
        protected internal override void SwitchedOff() => Run.BackKey.Leave(this);

        bool Back()
        {
            heard.Add(name);
            // A listener that throws has not taken the key: the error is logged with its object's
            // name and the next is asked.
            if (name == "broken") throw new InvalidOperationException("broken");
            return takes;
        }
    }

    [Fact]
    public void One_press_has_one_effect()
    {
        var heard = new List<string>();
        var popup = new SceneObject("Popup") { Components = { new Door(heard, "popup", 10) } };
        using var run = TestRun.Of(
            new("Page") { Components = { new Door(heard, "page", 50), new Door(heard, "under", 50) } },
            new("Broken") { Components = { new Door(heard, "broken", 5) } },
            new("Tip") { Components = { new Door(heard, "tip", 1, takes: false) } },
            popup);

        run.Input.PressKey(Key.Escape);
        run.Update();
        Assert.Equal(["tip", "broken", "popup"], heard);
        Assert.False(run.Input.Down(Key.Escape));
        Assert.Contains("Broken", Assert.Single(run.Log.Errors));

        heard.Clear();
        // The key is still held, so closing the popup must not hand the same press to the page.
        popup.Active = false;
        run.Updates(10);
        Assert.Empty(heard);

        run.Input.ReleaseKey(Key.Escape);
        run.Input.PressKey(Key.Escape);
        run.Updates(3);
        Assert.Equal(["tip", "broken", "under"], heard);
    }
}
