/*
 * Exercises small helpers that scenes and games share, from the loading spinner to the pointing
 * hand and the side bars. Each test opens a run with House.Open, has the helper placed there, and
 * then moves time on with Play or Update before it looks at the effect. Some results are read from
 * static members, others from the component or from the object that it steers.
 */
using System.Numerics;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Input;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Tests.Frame;

public sealed class HelperTests
{
    [Fact]
    public void The_spinner_stays_some_frames_and_keeps_banners_away()
    {
        using var run = House.Open();
        var spinner = new loadingActivityIndicator();
        run.Scenes.Place(new("Loading Indicator") { Components = { spinner } });
        run.Scenes.LoadInBackground("Pairs");
        // Loading in the background is enough to keep banners away: they are held back after 0.1
        // seconds and allowed again after 0.3.
        run.Play(0.1);
        Assert.True(loadingActivityIndicator.dontShowBannerLoading);
        run.Play(0.2);
        Assert.False(loadingActivityIndicator.dontShowBannerLoading);

        spinner.Begin(spinner.loadingTimer(2));
        run.Play(1.9);
        Assert.True(loadingActivityIndicator.dontShowBannerLoading);
        spinner.timeOut = true;
        // After timeOut is set, ObjectActive must stay false for three updates and turn true in
        // the fourth.
        for (var frame = 1; frame <= 4; frame++)
        {
            run.Update();
            Assert.Equal(frame == 4, spinner.ObjectActive);
        }
        run.Play(0.3);
        Assert.False(loadingActivityIndicator.dontShowBannerLoading);
    }

    [Fact]
    public void A_way_to_a_scene_that_is_missing_turns_no_other_scene()
    {
        using var run = House.Open("Pairs");
        var way = new GameNavagationScript { sceneOriatation = Orientation.Landscape };
        run.Scenes.Place(new("Way on") { Components = { way } });
        // The failed way must not leave its Landscape behind for the next scene: 2048, loaded
        // without it, still has to come up in Portrait.
        way.LoadScene("No such scene");
        run.Play(0.5);
        run.Scenes.Load("2048");
        run.Play(0.5);
        Assert.Equal(Orientation.Portrait, run.Screen.Orientation);
    }

    [Fact]
    public void The_pointing_hand_waits_until_nobody_has_touched_anything_for_a_while()
    {
        var goal = new SceneObject("Goal");
        using var run = House.Open("Pairs", goal);
        run.Scenes.Place(PointingHand.WhenIdle(() => goal, patience: 4));
        var hand = run.Scenes.Get<PointingHand>();
        run.Play(3);
        run.Input.Press(Controls.Mouse, run.Screen.At(0.5f, 0.5f));
        // A held press counts as touching for as long as it lasts. These 6 seconds exceed the
        // patience of 4, yet the hand must wait until 4 seconds after the release: no target at
        // 3.9, a target at 4.2.
        run.Play(6);
        run.Input.Release(Controls.Mouse);
        run.Play(3.9);
        Assert.Null(hand.Target);
        run.Play(0.3);
        Assert.Equal(goal, hand.Target);
        run.Input.Press(Controls.Mouse, run.Screen.At(0.5f, 0.5f));
        run.Update();
        Assert.Null(hand.Target);
    }

    [Fact]
    public void The_hand_takes_a_thing_along_for_the_eye_alone_and_a_stroke_of_the_child_ends_that()
    {
        var thing = new SceneObject("Thing") { Position = Vector3.UnitY };
        using var run = House.Open("Pairs", thing);
        // Without a stroke the eye sees the thing carried to x = 4; with one it must never see it
        // leave x = 0. Either way no hand may be left at the end.
        Assert.Equal((4, 0), Farthest(strokes: false));
        Assert.Equal((0, 0), Farthest(strokes: true));

        (int Seen, int Left) Farthest(bool strokes)
        {
            PointingHand.Take(Vector3.Zero, plainly: false, (thing, new(4, 0, 0)));
            run.Update();
            // Each call adds a new Eye, so the distance seen in the first round does not count in
            // the second.
            var eye = thing.Add(new Eye()); // looks after all others
            if (strokes) run.Input.Press(Controls.Mouse, run.Screen.At(0.2f, 0.5f));
            for (var i = 0; i < 180; i++)
            {
                // The press alone is no stroke; the move across the screen in the eleventh round
                // makes it one.
                if (strokes && i == 10) run.Input.Move(Controls.Mouse, run.Screen.At(0.8f, 0.5f));
                run.Update();
                // Once an update is over the thing must be back in its place, so that game code
                // never meets the shifted position.
                Assert.Equal(Vector3.UnitY, thing.Position);
            }
            run.Input.Release(Controls.Mouse);
            run.Update();
            return ((int)MathF.Round(eye.Farthest), run.Scenes.All<PointingHand>().Count(static hand => hand.Object.Name == "Pointing hand"));
        }
    }

    sealed class Eye : Component
    {
        public float Farthest { get; private set; }

        /// <summary>
        /// Reads the position within the update, the only time at which the shift can be seen.
        /// </summary>
        protected internal override void LateUpdate() => Farthest = Math.Max(Farthest, Object.Position.X);
    }

    [Fact]
    public void The_debug_list_keeps_the_newest_lines_below()
    {
        using var run = House.Open();
        // Written while no list is in the scene, which must do no harm, and none of these lines
        // may show up later.
        for (var i = 0; i < 1000; i++) DebugStreamer.Write("old");
        run.Scenes.Place(new("Debug") { Components = { new DebugStreamer { showLineMovement = true, numberOfLines = 3 } } });
        run.Play(0.1);
        for (var i = 1; i <= 4; i++) DebugStreamer.Write("line " + i);
        run.Play(0.1);
        Assert.Equal("line 2\t\\\nline 3\t|\nline 4\t/", run.Scenes.Get<DebugStreamer>().displayText);
    }

    [Fact]
    public void Side_bars_show_in_listed_scenes_while_the_picture_is_wide()
    {
        // Level 1 is Page_Games, the second scene that House adds; Island has index 6 and is not
        // listed.
        var bars = new SceneObject("Bars") { Components = { new SidePlanesUI { ActivatesOnLevel = [1] } }, Children = { new("Left"), new("Right") } };
        using var run = House.Open("Page_Games", bars);
        run.Play(0.1);
        // A listed scene is not enough: the bars stay away while the picture is upright.
        Assert.False(bars.Children[0].Active);
        run.Screen.Orientation = Orientation.Landscape;
        run.Play(0.1);
        Assert.True(bars.Children[0].Active && bars.Children[1].Active);
        run.Scenes.Load("Island");
        run.Play(0.1);
        Assert.False(bars.Children[0].Active || bars.Children[1].Active);
    }

    [Fact]
    public void A_call_silences_the_game_and_unknown_permissions_are_not_asked_for()
    {
        using var run = House.Open("Page_Games", new SceneObject("Bridge") { Components = { new ZVCallStateBridge() } });
        // State "2" has to pause the sound and "0" to let it go on.
        run.Scenes.Get("Bridge").Send("OnCallStateChange", "2");
        Assert.True(run.Sound.Paused);
        run.Scenes.Get("Bridge").Send("OnCallStateChange", "0");
        Assert.False(run.Sound.Paused);
        Assert.True(ZVPermission.askPermission("RECORD_AUDIO") && !ZVPermission.askPermission("CAMERA"));
    }

    /// <summary>
    /// Draws nothing and claims to be everywhere, since the test needs only a visual that can be
    /// switched on and off.
    /// </summary>
    sealed class Leaf : Visual
    {
        protected internal override Sphere Bounds => Sphere.Everywhere;
        protected internal override void Draw(View view, int part) { }
    }

    [Fact]
    public void Leaves_face_the_camera_and_vanish_behind_it()
    {
        using var run = House.Open("Page_Games", new SceneObject("Camera") { Position = new(0, 5, -10), Components = { new Camera() } });
        var tree = new SceneObject("Tree") { Position = new(10, 0, 0), Components = { new Leaf(), new BillboardLaub() } };
        run.Scenes.Place(tree);
        run.Play(0.1);
        // The camera lies to the left of the tree and 5 higher. The tree must turn towards it in X
        // but stay upright, hence Y = 0.
        Assert.True(tree.Get<Leaf>().Enabled && tree.Forward.Y == 0 && tree.Forward.X < 0);
        // Z = -20 is behind the camera at -10, so the leaves must be switched off.
        tree.Position = new(0, 0, -20);
        run.Play(0.1);
        Assert.False(tree.Get<Leaf>().Enabled);
    }
}
