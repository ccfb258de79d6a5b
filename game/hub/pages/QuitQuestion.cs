/*
 * Answers the back key with a panel of two picture buttons, which starts hidden. Make puts the
 * listening component on the parent and the panel in a child, so that the key still works while
 * the panel is switched off. Each press toggles the panel, unless the hub was entered as a game;
 * then it leads to the main page without asking.
 */
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;
using Playhouse.Engine.Text;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Hub;

/// <summary>The back key of the games page asks by two pictures: stay with the baby, or go out of the door?</summary>
public sealed class QuitQuestion : Component
{
    /// <summary>
    /// Filled by Make, which has to create the component first because the buttons call its Stay
    /// and Leave.
    /// </summary>
    SceneObject question = null!;

    public static SceneObject Make()
    {
        var asks = new QuitQuestion();
        return new("Quit question")
        {
            Components = { new Canvas { Depth = 200 }, asks },
            Children = { (asks.question = asks.Question()) },
        };
    }

    public void Stay() => question.Active = false;

    /// <summary>Through the doors and the last scene; a page that was opened by itself ends at once.</summary>
    public void Leave()
    {
        Stay();
        // Without GlobalVariables the run ends here instead of going on to the last scene.
        if (GlobalVariables.Find() != null) ScreenLOader.Ensure().GoTo("PrePostAd");
        else Run.Quit();
    }

    protected override void SwitchedOn() => Run.BackKey.Listen(this, BackOrder.Leave, Ask);

    /// <summary>
    /// Pairs with SwitchedOn, so that the key is not answered for a page that is switched off.
    /// </summary>
    protected override void SwitchedOff() => Run.BackKey.Leave(this);

    bool Ask()
    {
        // StartedAsGame gets into this preference through the Prepare of the games page's row in
        // GameTable.
        if (Run.Prefs.GetInt(HubPages.LastPage) == HubPages.StartedAsGame) ScreenLOader.Ensure().GoTo(HubPages.Name(HubPages.Main));
        else question.Active = !question.Active;
        return true;
    }

    /// <summary>
    /// The dim box covers the page and stops touches, so nothing beneath can be pressed while the
    /// question is open.
    /// </summary>
    SceneObject Question() => new("Question")
    {
        Active = false,
        Components = { new Box(new Color(0x2B4C7E).Fade(0.55f)) { Radius = 0, StopsTouches = true } },
        Children =
        {
            new("Panel")
            {
                // Staying is made the easier choice: its picture is 440 wide against 300 and pops
                // in first.
                Components = { new Place(Anchor.Center, 980, 560), new Image("ui/panel") { Edge = 60, EdgeScale = 1.5f }, new PopIn() },
                Children =
                {
                    new("Stay") { Components = { Place.At(0.31f, 0.48f, 440, 440), new Image("ui/actions"), new Button(Stay) { Sound = "voice/yay_1" }, new PopIn { Delay = 0.1f } } },
                    new("Leave") { Components = { Place.At(0.76f, 0.5f, 300, 300), new Image("ui/leave"), new Button(Leave), new PopIn { Delay = 0.2f } } },
                },
            },
        },
    };
}
