/*
 * Builds the whole fortune wheel: stand, turning sectors, pointer, buttons and the panel for the
 * prize. Make first links a Wheel and a WheelGIfts to each other, then has Screen and Sectors fill
 * in what the two need. In play, a sector's trigger meets the pointer's tip and stores its kind in
 * Wheel.WheelSelection, which Wheel reads once it has stopped. MakeAfterRun wraps the same place
 * for the end of a run; whether there is an action to go on decides between back button and
 * countdown.
 */
using Playhouse.Engine;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Physics;
using Playhouse.Engine.Scenes;
using Playhouse.Engine.Sound;
using Playhouse.Engine.Text;
using Playhouse.Game.Frame;
using static Playhouse.Game.Games.Runner.enumWheelSelection;

namespace Playhouse.Game.Games.Runner;

/// <summary>The fortune wheel on its stage, with its buttons and the panel that shows the prize.</summary>
static class WheelPlace
{
    /// <summary>
    /// Pointed sets both the pointer's tip and the sectors' boxes, so the two keep meeting when it
    /// is changed.
    /// </summary>
    const float Height = 3.95f, Radius = 3, Pointed = 2.5f; // as the stand has them; where the pointer's tip touches the sectors

    const float SecondsToSpin = 8; // after a run

    /// <summary>Degrees of each sector, clockwise: how often it is won.</summary>
    static readonly (enumWheelSelection Kind, float Degrees, Color Color)[] sectors =
    [
        (C1000, 28, Palette.Yellow), (Magnet, 34, Palette.Blue), (C100, 40, 0xFF8FB1), (Life, 34, Palette.Green),
        (Qustion, 28, Palette.Violet), (C200, 38, Palette.Orange), (Shoue, 34, 0x6FC8F0), (C500, 34, Palette.Pink),
        (SupperPower, 24, 0xFFE08A), (C10000, 20, Palette.Red), (StreeingWheel, 32, 0x57D18A), (Bankrupt, 14, 0x4A3F6B),
    ];

    static readonly TextStyle amount = new(0.62f, Color.White) { Outline = 0.1f, OutlineColor = Palette.Ink };
    static readonly TextStyle number = new(66), seconds = new(84, Color.White) { Outline = 11, OutlineColor = Palette.Ink };

    /// <summary>
    /// Wheel plays this on the axle, its parent, when it is touched. The wheel's own turn stays as
    /// it is, and the last key at 0 brings the axle back upright.
    /// </summary>
    static readonly MotionClip swinging = new("Swinging")
    {
        Curves = { { Property.Turn, Turns.AboutZ((0, 0), (0.1f, -10), (0.3f, 7), (0.5f, -4), (0.7f, 2), (0.9f, 0)) } },
    };

    /// <summary>
    /// A full turn at even speed ends as it began, so the loop shows no seam.
    /// </summary>
    static readonly MotionClip whirling = new("Whirling") { Curves = { { Property.Spin, (0, 0), (0.9f, -360, Ease.Linear) } } };

    /// <summary>The last thing before a run's result, which comes by itself unless the wheel is touched.</summary>
    /// <param name="display">The screen of the run.</param>
    public static SceneObject MakeAfterRun(RunEnd end, SceneObject music, SceneObject display)
    {
        // The panel is made before the place because the way on calls its Back. It can get the
        // place as WheelRoot only after Make has returned it.
        var panel = new EnableDisableObjecs { isOnlyList = true, EnableObject = { music }, DisableoBjects = { display } };
        var place = Make(() =>
        {
            end.GoOn();
            panel.Back();
        });
        (place.Active, place.Position, panel.WheelRoot) = (false, PrizeTent.BehindTheRun, place);
        place.Components.Add(panel);
        return place;
    }

    /// <param name="goOn">After a run: to its result.</param>
    public static SceneObject Make(Action? goOn = null)
    {
        var baby = PrizeTent.Baby(new(-4.15f, PrizeTent.Stage, -0.6f));
        // Next has to be set before Screen is called, which chooses its buttons by it.
        var (wheel, gifts) = (new Wheel(), new WheelGIfts { Next = goOn });
        (wheel.Gift, gifts._wheel) = (gifts, wheel);
        // Coins comes five times in this list, once for each coin sector; nothing here removes the
        // repeats.
        var prize = PrizeStand.Make(baby.Get<Animator>(), wheel.WheelGifts.Select(static gift => gift.Prize.Counter));
        (prize.Position, prize.Scale) = (new(0, 3.85f, -2.5f), new(1.6f));
        gifts.Stand = prize.Get<PrizeStand>();
        // The same screen has two roles: the prize panel hides it through DisableObjects when it
        // opens and shows it through GameRootUI when it closes. With two different objects the
        // buttons would stay hidden.
        var screen = gifts.GameRootUI = Screen(wheel, gifts);
        gifts.DisableObjects = [screen];
        // Clear at first; Wheel fades it in by speed, from nothing at 5 to full at 10. It is 6
        // units wide, as the sectors are.
        wheel.Whirl = new("runner/whirl") { Size = new(2 * Radius), Tint = Color.Clear, DrawOrder = 1 };
        gifts.WheelRoot = new("Wheel Root")
        {
            Children =
            {
                Models.Take(PrizeTent.Model, "stand"),
                new("Axle")
                {
                    Position = new(0, Height, 0),
                    Components = { new ClipPlayer(swinging) { PlaysAtOnce = false } },
                    Children =
                    {
                        new("Wheel")
                        {
                            // Wheel turns the object it sits on, so sectors and hub go round with
                            // it while stand and pointer keep still.
                            Components = { wheel, new Body { Motion = Motion.Kinematic } },
                            Children = { Sectors(wheel), Models.Take(PrizeTent.Model, "hub") },
                        },
                    },
                },
                new("Whirl") { Position = new(0, Height, -0.9f), Components = { wheel.Whirl, new ClipPlayer(whirling) { Loops = true } } },
                Pointer(),
            },
        };
        // The button has no action of its own, since WheelGIfts closes on any press once its half
        // second is over.
        var tick = new PictureButton("Tick", "ui/tick", new Place(Anchor.BottomRight, 260, 260, -50, -40), new Button()) { Delay = 0.5f };
        // Baby and prize stand outside the wheel's root, so they remain in view while the panel
        // hides the wheel. "Won" starts switched off, and Wheel.UpdateGift switches it on.
        return new("Wheel Panel")
        {
            Children =
            {
                PrizeTent.Camera(new(0, 4.45f, -15), 35),
                baby, gifts.WheelRoot, screen,
                prize,
                new("Won")
                {
                    Active = false,
                    Components = { RunScreens.Sheet(112), gifts },
                    Children = { tick, PointingHand.WhenIdle(() => tick, 2) },
                },
            },
        };
    }

    static SceneObject Sectors(Wheel wheel)
    {
        var all = new SceneObject("Sectors");
        var tick = Run.Current.Content.Get<Clip>("effects/wheel_tick");
        // Starts half a sector to the left, so the first one stands upright under the pointer: -14
        // + 14 = 0. The second is turned by -(14 + 17) = -31. The widths must add up to 360, as
        // they do now, or the ring gets a gap or an overlap.
        var from = -sectors[0].Degrees / 2;
        foreach (var (kind, degrees, color) in sectors)
        {
            var half = degrees / 2;
            // The box holds the arc that the tip follows, 2.5 from the axle. For 40 degrees it is
            // 2 * 2.5 * 0.342 = 1.71 wide and 0.15 + 0.06 = 0.21 high, with its middle at 2.42, so
            // the tip is inside from one corner to the other.
            var (aside, up) = MathF.SinCos(float.DegreesToRadians(half)); // of the corners that the tip passes
            var sector = new SceneObject(kind.ToString())
            {
                Turn = new(0, 0, -(from + half)),
                Components =
                {
                    new MeshVisual(SectorForm.Make(Radius, degrees), new Material(color)),
                    new BoxCollider
                    {
                        Size = new(2 * Pointed * aside, Pointed * (1 - up) + 0.06f, 1), Offset = new(0, Pointed * (1 + up) / 2, 0), IsTrigger = true,
                    },
                    new AudioSource(), new WheelTrigger(kind, tick),
                },
            };
            // The question mark and the bankruptcy have no record, so their prize is null here.
            Fill(sector, kind, Array.Find(wheel.WheelGifts, gift => gift.selection == kind)?.Prize);
            all.Children.Add(sector);
            from += degrees;
        }
        return all;
    }

    /// <summary>The toy that can be won lies on its sector.</summary>
    /// <param name="prize">None: a question mark, or the thief.</param>
    static void Fill(SceneObject sector, enumWheelSelection kind, Prize? prize)
    {
        // Asked before the test for null, which would be true for the bankruptcy too and give it a
        // question mark.
        if (kind == Bankrupt)
        {
            Add(ModelTree.Read("runner/pickups", "thief"), 2.46f, 0.36f);
        }
        else if (prize == null)
        {
            Write("?", 1.95f, 1.7f);
        }
        else if (prize.Counter == PrizeCounter.Coins)
        {
            Add(Models.Take(PrizeTent.Model, "coin"), 1.4f, prize.Amount > 1000 ? 0.46f : 0.62f);
            // The text is the amount and not the name of the kind: C10000 gives 2000 and shows
            // that. Longer numbers are smaller: 500 keeps size 1, 1000 gets 0.76 and 2000 gets
            // 0.6.
            Write(prize.Amount.ToString(), 2.3f, prize.Amount switch { > 1000 => 0.6f, > 500 => 0.76f, _ => 1 });
        }
        else
        {
            Add(prize.Counter.Look(), 1.95f, 0.78f);
        }

        // Multiplies the scale the model already has. At -0.3 the toy is set before the sector's
        // face, which is at -0.22; a small coin comes to 1.4 - 0.31 = 1.09.
        void Add(SceneObject toy, float height, float size)
        {
            toy.Scale *= size;
            toy.Position = new(0, height - size / 2, -0.3f);
            sector.Children.Add(toy);
        }

        void Write(string text, float height, float size) =>
            sector.Children.Add(new("Text") { Position = new(0, height, -0.35f), Scale = new(size), Components = { new TextVisual(text, amount) } });
    }

    /// <summary>
    /// The offsets cancel out, so the tip is at 3.95 + 2.5 = 6.45, just Pointed above the axle. It
    /// is a child of the pointer and not of the look, so a push does not move it off the sector it
    /// has chosen. WheelTrigger finds the WheelPointer through the tip's parent.
    /// </summary>
    static SceneObject Pointer()
    {
        var look = Models.Take(PrizeTent.Model, "pointer");
        return new("Pointer")
        {
            Position = new(0, Height + Radius + 0.3f, 0),
            Components = { new WheelPointer { Look = look } },
            Children =
            {
                look,
                new("Tip")
                {
                    Tag = Tags.WheelArror, Position = new(0, Pointed - Radius - 0.3f, 0),
                    Components = { new BallCollider { Radius = 0.003f, IsTrigger = true } },
                },
            },
        };
    }

    static SceneObject Screen(Wheel wheel, WheelGIfts gifts)
    {
        // After a run the way on is what a child finds first.
        Place large = new(Anchor.BottomRight, 330, 330, -50, -40), small = new(Anchor.BottomRight, 220, 220, -40, -480);
        // Replaces the label that Wheel made for itself. This must come before the pill below
        // takes it, or UpdateText would write to a label that is not shown.
        wheel.Coins = new("0", number);
        var spin = new SceneObject("Spin")
        {
            Components =
            {
                gifts.Next == null ? large : small, new Image("runner/menu_wheel"), new Button(wheel.SpeeinWHeel) { Sound = "effects/whoosh_2" },
                new PopIn(), new ClipPlayer(RunScreens.Breathing) { Loops = true },
            },
        };
        // Wheel switches this parent off during a spin and on again afterwards, and with it all
        // that is added to it below.
        wheel.PressButton = new("Spin Buttons") { Children = { spin } };
        // Kept outside the spin buttons, because it must not come back with them after a spin;
        // only a mere tap on the wheel shows it again. The hints added last point to null while it
        // is active.
        wheel.Hand = new("Hand") { Components = { new PointingHand(() => spin) } };
        SceneObject on = gifts.Next == null
            ? new PictureButton("Back", "ui/back", Anchor.TopLeft, wheel.LoadMainmenue)
            : new PictureButton("Next", "ui/next", large, gifts.Next) { Delay = 0.3f };
        var screen = new SceneObject("Wheel Screen")
        {
            Components = { RunScreens.Sheet(110) },
            Children =
            {
                gifts.Next == null ? on : new HomeButton(),
                new Pill("Coins", "runner/coin", wheel.Coins, new(Anchor.TopLeft, 250, 104, 224, 44)),
                wheel.PressButton, wheel.Hand,
            },
        };
        // Five kinds are left, in the order of WheelGifts. Their pills run leftwards from the
        // right edge at -30, -210 and so on to -750, 180 apart and 158 wide.
        var kinds = wheel.WheelGifts.Where(static gift => gift.Prize.Counter != PrizeCounter.Coins).ToArray();
        for (var i = 0; i < kinds.Length; i++)
        {
            var count = new Label("0", number);
            var won = new Pill(kinds[i].selection + " Won", kinds[i].Prize.Counter.Icon, count, new(Anchor.TopRight, 158, 104, -30 - 180 * i, 44));
            var button = new Button { Enabled = false };
            won.Components.Add(button);
            // UpdateText finds button and number by this key, and enables the button once a piece
            // is won.
            wheel.Counters[kinds[i].selection] = (button, count);
            screen.Children.Add(won);
        }
        if (gifts.Next != null)
        {
            var clock = new CountDownWheel { TimeWait = SecondsToSpin, WheelG = gifts, txtTimer = new("", seconds) };
            // Kept in gifts so that closing a prize switches the seconds on again. In the menu it
            // stays null.
            gifts.txtTime = new("Seconds") { Components = { new Place(Anchor.BottomRight, 130, 110, -85, -385), clock.txtTimer, clock } };
            screen.Children.Add(gifts.txtTime);
            // Among the spin buttons, so nobody can go on while the wheel turns.
            wheel.PressButton.Children.Add(on);
        }
        // Who has spun it once is shown the way on after a run, and else how to spin it again.
        wheel.PressButton.Children.Add(gifts.Next == null
            ? PointingHand.WhenIdle(() => wheel.Hand.Active ? null : spin)
            : new("Way On") { Components = { new PointingHand(() => wheel.Hand.Active ? null : on) } });
        return screen;
    }
}
