/*
 * Builds the island's canvas in the constructor and keeps its buttons in groups that are switched
 * on and off as a whole. The groups made there are switched off except Walking, and Activities
 * names them as the controls of its minigames. Buttons call GameManager, BabyNavigation or the
 * gym's Playground3D. The gym's buttons depend on what its playground holds, so Exercises adds
 * them to the finished Page later.
 */
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Input;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Hub.Island;

/// <summary>What lies on the screen: a look pad under everything, and the buttons of each activity.</summary>
sealed class Controls
{
    const float HintPause = 7, StayPause = 15; // seconds
    const float Size = 170, StickSize = 330, Margin = 36, Gap = 18;
    const float SmallSize = 150, SmallGap = 10;

    public Controls(SceneObject land, GameManager manager, BabyNavigation baby)
    {
        // Arguments are evaluated in order, so Stick must come before WalkLesson, which needs its
        // knob. The hand gets no target until the baby has walked.
        Walking = Group("Walking",
            Row("Home", "ui/home", Anchor.TopLeft, 0, new(() => GoHome(manager))),
            Row("Camera", "island/camera", Anchor.TopRight, 0, new(baby.ChangeCamera) { Key = Key.C }),
            Row("Show map", "island/map", Anchor.TopRight, 1, new(manager.GoToMap) { Key = Key.M }),
            Row("Talk button", "island/talk", Anchor.TopRight, 2, new(manager.GoToRudozevMode) { Key = Key.T }),
            Row("Jump", "island/jump", Anchor.BottomRight, 0, new(baby.Jump) { Key = Key.Space }),
            Stick(out var knob),
            new WalkLesson(baby, knob).Make(),
            PointingHand.WhenIdle(() => baby.HasWalked ? Sign.InView() : null, HintPause));
        // Kept in a variable because the hint hand points at this same button; HintBack is
        // therefore meant to show together with Back.
        var back = Row("Back", "ui/back", Anchor.TopLeft, 0, new(manager.ReturnToNavigationMode));
        Back = Group("Back to the island", back);
        HintBack = Group("Hint back", PointingHand.OnMenu(() => back, StayPause));
        TidyUp = Group("Toy buttons", Row("Tidy up", "ui/replay", Anchor.TopRight, 0, new(manager.Restart)));
        Map = MapPage.Make(land, manager.ActivateMinigame);
        Back.Active = HintBack.Active = TidyUp.Active = Map.Active = false;
        Page = new("Controls")
        {
            Components = { new Canvas { Reference = new(1440, 1080) }, new LookPad() },
            Children = { Walking, Map, TidyUp, Back, HintBack },
        };
    }

    public SceneObject Page { get; }
    public SceneObject Walking { get; }
    public SceneObject Back { get; }

    /// <summary>A hand that shows the way back again and again, from where there is nothing else to find.</summary>
    public SceneObject HintBack { get; }

    public SceneObject TidyUp { get; }
    public SceneObject Map { get; }

    /// <summary>A row of exercises below, and the shows at the right.</summary>
    public SceneObject Exercises(Playground3D playground)
    {
        // The constructor has already switched the other groups off, so this one does it itself.
        // GymItems and animations must be filled by now; later additions get no button.
        var buttons = Group("Exercises");
        buttons.Active = false;
        for (var i = 0; i < playground.GymItems.Length; i++)
        {
            // Counting from the middle centres the row: with four items x runs -240, -80, 80, 240,
            // and a single one lies at 0.
            var item = playground.GymItems[i].Index;
            var x = (i - (playground.GymItems.Length - 1) / 2f) * (SmallSize + SmallGap);
            var place = new Place(Anchor.Bottom, SmallSize, SmallSize, x, -Margin);
            buttons.Children.Add(Small($"Exercise {item}", $"island/gym_{item}", place, () => playground.PlayGym(item), i));
        }
        for (var i = 0; i < playground.animations.Length; i++)
        {
            // A copy for each turn: the lambda would otherwise share i, which equals
            // animations.Length once the loop is over.
            var show = i;
            AddShow($"{i}", i, () => playground.ActivateAnim(show));
        }
        AddShow("any", playground.animations.Length, playground.ActivateAnim);
        Page.Children.Add(buttons);
        return buttons;

        void AddShow(string name, int number, Action begin)
        {
            var place = new Place(Anchor.TopRight, SmallSize, SmallSize, -Margin, Margin + number * (SmallSize + SmallGap));
            buttons.Children.Add(Small($"Show {name}", $"island/show_{name}", place, begin, number));
        }
    }

    /// <summary>The way back from a ride was at the same place: who still taps there stays on the island.</summary>
    static void GoHome(GameManager manager)
    {
        // Home lies exactly where Back did, so a second tap can land on it; it is dropped while
        // canClick is off.
        if (GameManager.canClick) manager.ReturnToNavigationMode();
    }

    static SceneObject Group(string name, params SceneObject[] items)
    {
        var group = new SceneObject(name);
        foreach (var item in items) group.Children.Add(item);
        return group;
    }

    /// <summary>One of the buttons that stand in a row from a corner.</summary>
    static PictureButton Row(string name, string picture, Anchor corner, int number, Button button)
    {
        // Offsets point inwards from the corner, with x to the right and y down: number 1 at the
        // top right gives x = -(36 + 188) = -224 and y = 36. BottomLeft has no case here.
        var (side, up) = (corner == Anchor.TopLeft ? 1 : -1, corner == Anchor.BottomRight ? -1 : 1);
        return new(name, picture, new Place(corner, Size, Size, side * (Margin + number * (Size + Gap)), up * Margin), button) { Delay = 0.06f * number };
    }

    /// <summary>
    /// With half the gap as reach, 5 units each, two neighbours meet in the middle without
    /// overlapping.
    /// </summary>
    static PictureButton Small(string name, string picture, Place place, Action pressed, int number) =>
        new(name, picture, place, new Button(pressed) { Reach = SmallGap / 2 }) { Delay = 0.04f * number };

    static SceneObject Stick(out SceneObject knob) => new("Stick")
    {
        Components =
        {
            new Place(Anchor.BottomLeft, StickSize, StickSize, Margin, -Margin),
            new Box(Color.White.Fade(0.4f)) { Radius = StickSize / 2 },
            new Stick(),
        },
        Children = { (knob = new("Knob") { Components = { new Place(Anchor.Center, 165, 165), new Image("ui/round_orange") } }) },
    };
}
