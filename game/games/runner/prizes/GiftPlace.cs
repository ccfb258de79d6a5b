/*
 * Builds the panel for the end of a run, with the stage, the gift box, the prize stand and the
 * buttons. Switching it on runs EnableDisableObjecs, which shows the music object, hides the run's
 * screen and, if the character has no gift, replaces the box with a consolation in coins.
 * Otherwise the box waits for the Tap trigger; the Opening clip then calls GiftManager.BoxOPen,
 * which gives and shows a prize and offers to raise it. Next, On and the back button lead to
 * RunEnd.GoOn.
 */
using System.Numerics;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.Runner;

/// <summary>The stage with the gift box that is opened after a run.</summary>
static class GiftPlace
{
    const float BoxSize = 2.3f;

    /// <summary>It can hardly wait; then the lid flies off.</summary>
    static readonly StateMachine opening = new()
    {
        States =
        {
            new("Waiting", new MotionClip("Waiting")
            {
                Curves =
                {
                    { Property.Y, (0, 0), (0.16f, 0.34f, Ease.OutQuad), (0.32f, 0, Ease.InQuad), (1.5f, 0) },
                    {
                        Property.Scale, (0, new Vector3(1)), (0.16f, new Vector3(0.94f, 1.1f, 0.94f)), (0.34f, new Vector3(1.1f, 0.86f, 1.1f)),
                        (0.5f, new Vector3(0.97f, 1.04f, 0.97f)), (0.65f, new Vector3(1)), (1.5f, new Vector3(1))
                    },
                    { Property.Spin, (0, 0), (0.8f, 0), (0.9f, 4), (1, -4), (1.1f, 4), (1.2f, 0), (1.5f, 0) },
                },
            }),
            new("Opening", new MotionClip("Opening")
            {
                Curves =
                {
                    {
                        Property.Scale, (0, new Vector3(1)), (0.16f, new Vector3(1.14f, 0.78f, 1.14f)), (0.3f, new Vector3(0.9f, 1.16f, 0.9f)),
                        (0.46f, new Vector3(1.04f, 0.96f, 1.04f)), (0.6f, new Vector3(1))
                    },
                    {
                        Property.Position.On("gift/Lid"), (0, new Vector3(0, 0.8f, 0)), (0.2f, new Vector3(0, 0.78f, 0)),
                        (0.5f, new Vector3(0.75f, 2.1f, 0.3f), Ease.OutQuad), (0.95f, new Vector3(1.02f, 0.42f, 0.55f), Ease.InQuad)
                    },
                    { Property.Spin.On("gift/Lid"), (0, 0), (0.2f, 0), (0.95f, -428) },
                },
                Events = { { 0.34f, nameof(GiftManager.BoxOPen) } },
            })
            { Loops = false },
        },
        Transitions = { new("Waiting", "Opening", If.Triggered("Tap")) { Fade = 0.05f } },
    };

    /// <param name="end">Knows what comes afterwards.</param>
    /// <param name="display">The screen of the run.</param>
    public static SceneObject Make(RunEnd end, SceneObject music, SceneObject display)
    {
        var (baby, prize) = PrizeTent.BabyWithPrize(GiftManager.Counters);
        var stand = prize.Get<PrizeStand>();
        var look = GiftBox.Make();
        // Offered starts with the coin picture, and BoxOPen replaces it with the icon of the drawn
        // counter; the same Image sits on the raise button below.
        var gift = new GiftManager
        {
            Stand = stand, rs = GiftBox.Paper(look),
            LoadSound = new("effects/spawn"), TapSound = new("effects/unlock"),
            ButtonSound = new("effects/star_1"), ParticleSound = new("effects/star_sparkle"),
            Offered = new("runner/coin"), nextButton = PrizeTent.WayOn("Next", end.GoOn), TapToStart = PrizeTent.TapHint(), partical = PrizeStand.Stars(),
        };
        var party = PrizeTent.Party();
        gift.EnableObjectAfterAnimatioon.Add(party);
        var glow = PrizeStand.Rays();
        glow.Position = new(0, PrizeTent.Stage + 1.5f, 2);
        // The glow belongs to the shut box; once that is open, the prize stand's own rays take
        // over.
        gift.DisableOPenBox.Add(glow);
        (gift.partical.Active, gift.partical.Position) = (false, new(0, 3.6f, -2));
        var raise = new SceneObject("Raise")
        {
            Active = false,
            Components =
            {
                new Place(Anchor.Center, 300, 300, 500, -150), new Image("ui/round_violet"), new Button(gift.DoubleUPBUttonClick),
                new PopIn(), new ClipPlayer(),
            },
            Children =
            {
                new("Prize") { Components = { Place.Fill(52), gift.Offered } },
                new("More") { Components = { new Place(Anchor.TopRight, 120, 120, 22, -18), new Image("runner/more") } },
            },
        };
        // The click handler belongs to gift, so the button can be made only after it and is handed
        // over here, before BoxOPen needs it.
        gift.DoubleUPButon = raise.Get<Button>();
        // The outer object holds the size and the place on the stage, since the clips write Y and
        // Scale of the inner Gift Box around 0 and 1. A hop of 0.34 is thus about 0.78 high on the
        // stage.
        var box = new SceneObject("Gift Place")
        {
            Position = new(0, PrizeTent.Stage, 0), Scale = new(BoxSize),
            Children = { new("Gift Box") { Components = { new Animator(opening), gift }, Children = { look } } },
        };
        // The panel hides the prize before it decides on a consolation, and Stand.Show brings it
        // back if there is one. The stand is shared with gift, so it serves both outcomes.
        var panel = new EnableDisableObjecs
        {
            Stand = stand, giftbox = box, BackButton = PrizeTent.WayOn("On", end.GoOn),
            EnableObject = [music], DisableoBjects = [display, prize],
        };
        // Inactive while it is built, because switching it on may pay out the consolation at once.
        return new("Gift Panel")
        {
            Active = false,
            Position = PrizeTent.BehindTheRun,
            Components = { panel, new BackButton { SendMessage = { new(end.Object, nameof(RunEnd.GoOn)) } } },
            Children =
            {
                PrizeTent.Camera(down: 3),
                baby, glow, box, prize, gift.partical,
                new("Gift Screen")
                {
                    Components = { RunScreens.Sheet(110) },
                    Children = { gift.nextButton, panel.BackButton, new HomeButton(), raise, gift.TapToStart, party },
                },
            },
        };
    }
}
