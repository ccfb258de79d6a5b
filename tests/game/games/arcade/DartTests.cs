/*
 * Plays the dart game through a scripted Player and checks wheel, targets, lives, helping hand,
 * input and the stretched cloth. Darts get onto the wheel in two ways: by real taps and keys,
 * where flight time and the turning wheel count, or through Land, which sets down a dart at the
 * end of its flight and so tests only the landing. Results are read from DWGGameController and
 * from the objects in the scene, mostly after a wait, since speeds, traces and levels change over
 * time.
 */
using System.Numerics;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Input;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;
using Playhouse.Game.Games.Arcade.DartWheelGame;
using Playhouse.Stage.Arcade;
using Playhouse.Stage.Play;

namespace Playhouse.Tests.Games.Arcade;

public sealed class DartTests
{
    /// <summary>
    /// The record is stored under the name of the scene with HighScore behind it.
    /// </summary>
    const string Play = "Rore Zazid Play", Record = Play + "HighScore";

    [Fact]
    public void On_level_7_only_those_who_throw_ahead_hit_and_the_robot_does()
    {
        using var player = new Player(Play);
        player.Seconds(1.2);
        var (robot, game) = (new DartRobot(player), player.The<DWGGameController>());
        robot.Reach(7, atMost: 110);
        player.Seconds(2);
        // The speed grows by 5 with each level and changes its sign each time, as the test of the
        // wheel shows with 5, -10, 15 and -20; level 7 therefore turns at 35.
        Assert.Equal((7, 35f), (game.CurrentLevel, MathF.Round(game.WheelCurrentSpeed)));

        var score = game.Score;
        // Goal gives a place as parts of the screen, from 0 to 1. With nothing ahead it is where
        // the target is now, and by the time the dart arrives the target has moved on, so the
        // score must stay as it is.
        var there = robot.Goal(ahead: 0)!.Value;
        player.Tap(there.X, there.Y);
        player.Seconds(1.1);
        Assert.Equal(score, game.Score);
        robot.Reach(8, atMost: 20);
        Assert.Equal(8, game.CurrentLevel);
        Assert.Empty(player.Run.Log.Errors);
    }

    [Fact]
    public void The_wheel_turns_back_smoothly_and_faster_with_each_level_and_takes_darts_along()
    {
        using var player = new Player(Play);
        player.Seconds(2);
        var game = player.The<DWGGameController>();
        Assert.Equal(5, game.WheelCurrentSpeed, 0.1f);
        player.Tap(0.5f, 0.395f); // between the clown's hat and the targets
        player.Seconds(1);
        var dart = player.Object("Stuck dart(Clone)");
        // Both are read at the same moment, because the turn since then has to explain the whole
        // way the dart has moved.
        var (before, turned) = (dart.WorldPosition, game.Wheel.Turn.Z);
        player.Seconds(1);
        Assert.Equal((0, 2), (game.Score, Traces()));
        // Turns the old place about the Z axis through the origin, the middle of the wheel, by the
        // degrees turned meanwhile. If the dart is stuck to the wheel, it must now be there.
        var by = Quaternion.CreateFromAxisAngle(Vector3.UnitZ, float.DegreesToRadians(game.Wheel.Turn.Z - turned));
        Assert.True(Vector3.Distance(Vector3.Transform(before, by), dart.WorldPosition) < 0.01f);
        player.Seconds(1);
        Assert.Equal(0, Traces());

        foreach (var speed in new[] { -10, 15, -20 })
        {
            var was = game.WheelCurrentSpeed;
            game.LevelUp();
            player.Updates(2);
            // From 5 to -10 a jump would make a difference of 15, so less than 7 after two updates
            // proves a gradual change.
            Assert.True(MathF.Abs(game.WheelCurrentSpeed - was) < 7);
            player.Seconds(2);
            Assert.Equal(speed, game.WheelCurrentSpeed, 0.1f);
        }

        // The stuck dart and its splash count one each, so a fresh throw leaves two and a tidied
        // wheel none.
        int Traces() => player.Run.Scenes.AllTagged(DWGGameController.StuckDart).Concat(player.Run.Scenes.AllTagged(DWGGameController.Splash)).Count();
    }

    [Fact]
    public void The_smallest_ring_counts_and_a_target_that_is_hit_stays_shut_until_the_level_is_over()
    {
        using var player = new Player(Play);
        player.Seconds(0.1);
        var game = player.The<DWGGameController>();
        var targets = player.Run.Scenes.All<DWGTarget>();
        var points = 0;
        for (var i = 0; i < targets.Count; i++)
        {
            // Goes through the three rings by their distance from the middle of the target: 0.1
            // pays 300, 0.4 pays 200 and 0.7 pays 100.
            var (aside, worth) = new[] { (0.1f, 300), (0.4f, 200), (0.7f, 100) }[i % 3];
            Land(player, targets[i].Object.WorldPosition + new Vector3(aside, 0, 0));
            // The sum grows inside the comparison: 300, 500, 600, then 900. The target must be
            // shut as soon as it is hit.
            Assert.Equal((points += worth, false), (game.Score, targets[i].IsOpen));
            Assert.EndsWith($"\n{worth}", player.Run.Scenes.All<TextVisual>()[^1].Text);
            // A second dart in the middle of the shut target pays nothing. After the last target
            // this also shows that the level does not change at once.
            Land(player, targets[i].Object.WorldPosition);
            Assert.Equal((points, 1), (game.Score, game.CurrentLevel));
        }
        // The darts are cleared first, and the new level with its open targets comes only later,
        // within about a second of the last hit.
        player.Seconds(0.6);
        Assert.Empty(player.Run.Scenes.AllTagged(DWGGameController.StuckDart));
        player.Seconds(0.5);
        Assert.Equal((2, targets.Count), (game.CurrentLevel, targets.Count(static target => target.IsOpen)));
        Assert.Empty(player.Run.Log.Errors);
    }

    [Fact]
    public void The_hand_goes_with_a_hit_and_comes_back_with_a_miss_until_the_game_is_over()
    {
        using var player = new Player(Play);
        player.Seconds(0.1);
        Assert.True(IsHelped());
        Land(player, player.Run.Scenes.All<DWGTarget>()[0].Object.WorldPosition);
        Assert.False(IsHelped());
        Land(player, new(0, 1.75f, 0)); // the bare wheel
        Assert.True(IsHelped());
        player.The<DWGGameController>().ChangeLives(-3);
        Assert.False(IsHelped());

        bool IsHelped() => player.The<PointingHand>().Target != null;
    }

    [Fact]
    public void Custard_on_the_clown_or_beside_the_wheel_costs_lives_until_none_is_left()
    {
        // The score is raised to exactly the old record, so the check at the end covers the case
        // where both are equal.
        using var player = new Player(Play, new() { Preferences = { [Record] = "100" } });
        player.Seconds(0.1);
        var game = player.The<DWGGameController>();
        game.ChangeScore(100);
        var face = player.Object("face");
        Land(player, Vector3.Zero);
        Assert.False(face.Active);
        player.Seconds(1.1);
        Assert.True(player.Object("Falling dart(Clone)").WorldPosition.Y < -3);
        Assert.True(face.Active);
        Assert.Equal("Goal", player.The<PointingHand>().Target!.Name);
        Land(player, new(0, 1.75f, 0)); // the bare wheel costs nothing
        // Beside the wheel. With the clown before it, this is the second life lost, and the bare
        // wheel in between took none.
        Land(player, new(6, 2, 0));
        Assert.Equal("1", Lives(player));
        Land(player, new(0, -1, 0));
        player.Seconds(0.8);
        // The page may not be there after 0.8 seconds but must be after 2, which leaves the last
        // custard time to be seen.
        Assert.Null(player.Run.Scenes.Find("Game over"));
        player.Seconds(1.2);
        Assert.NotNull(player.Run.Scenes.Find("Game over"));
        Assert.Equal(100, player.Run.Prefs.GetInt(Record));
        Assert.Equal(0, game.WheelCurrentSpeed, 0.1f);
        Assert.Empty(player.Run.Log.Errors);
    }

    [Fact]
    public void Keys_aim_and_throw_one_dart_a_second()
    {
        using var player = new Player(Play);
        player.Seconds(1.2);
        var sight = player.The<DWGGameController>().Crosshair;
        player.Run.Input.PressKey(Key.Right);
        player.Seconds(4);
        player.Run.Input.ReleaseAll();
        player.Updates(2);
        Assert.True(sight.Active);
        var camera = player.Run.Graphics.MainCamera!;
        // Size is half the height of the picture, so size times aspect is its right edge; four
        // seconds of holding the key must end there and not beyond.
        Assert.Equal(camera.Size * camera.Aspect, sight.Position.X, 0.01f);
        player.Key(Key.Space);
        // A different key right after the first one: the wait between darts holds for all keys
        // together, so only one dart is in the air.
        player.Key(Key.LeftCtrl);
        Assert.Equal((1, false), (player.Run.Scenes.All<DWGDart>().Count, sight.Active));
        player.Seconds(1);
        player.Tap(player.Object("Pause")); // throws nothing
        player.Updates(2);
        Assert.Empty(player.Run.Scenes.All<DWGDart>());
        player.Seconds(1);
        player.Key(Key.Space); // ends the pause, and throws nothing either
        player.Updates(2);
        Assert.Equal((false, 0), (player.Run.Time.Stands, player.Run.Scenes.All<DWGDart>().Count));
        // The key goes down before the pause and up within it. Neither that release nor the press
        // that ends the pause may become a throw.
        player.Run.Input.PressKey(Key.Space);
        player.Updates(2);
        player.Key(Key.Escape);
        player.Run.Input.ReleaseAll(); // within the pause
        player.Seconds(1);
        player.Key(Key.Space);
        player.Updates(2);
        Assert.Equal((false, 0), (player.Run.Time.Stands, player.Run.Scenes.All<DWGDart>().Count));
    }

    [Fact]
    public void A_finger_hits_what_it_touches_and_sees_the_sight_meanwhile_but_the_mouse_has_its_own_pointer()
    {
        using var player = new Player(Play);
        player.Seconds(1.2);
        var game = player.The<DWGGameController>();
        // Press wants pixels, while Goal gives parts of the screen.
        var at = new DartRobot(player).Goal(ahead: 0.5f)!.Value * new Vector2(player.Run.Screen.Width, player.Run.Screen.Height);
        // The same number has to be given on release, as it tells one finger from another.
        player.Run.Input.Press(7, at);
        player.Updates(3);
        Assert.True(game.Crosshair.Active);
        player.Run.Input.Release(7);
        player.Updates(2);
        Assert.False(game.Crosshair.Active);
        player.Seconds(1);
        Assert.Equal(300, game.Score);
        player.Move(0.5f, 0.3f);
        player.Updates(2);
        Assert.False(game.Crosshair.Active);
    }

    [Fact]
    public void A_cloth_fills_the_picture_within_its_limits()
    {
        using var player = new Player(Play, new() { Width = 1280, Height = 720 });
        var cloth = new SceneObject("Cloth") { Position = new(1, 2, 3), Components = { new Sprite("darts/bulb") { Size = new(8) }, new DWGStretchToScreen() } };
        player.Run.Scenes.Place(cloth);
        player.Updates(2);
        // The cloth moves to the middle but keeps its depth. With a size of 8 it becomes 9.6 wide,
        // where the limit of 1.2 holds it, and 8.9 high.
        Assert.Equal((new Vector3(0, 0, 3), 1.2f, 8.9f / 8), (cloth.Position, cloth.Scale.X, cloth.Scale.Y));
    }

    static string Lives(Player player) => player.Object("Lives").Child("Number").Get<Label>().Text;

    /// <summary>A dart whose flight is over.</summary>
    static void Land(Player player, Vector3 place)
    {
        var dart = player.The<DWGGameController>().Darts[0].Copy(place with { Z = 0 });
        // Stopping the clip ends the flight at once, and the landing is worked out in the updates
        // that follow.
        dart.Get<ClipPlayer>().Stop();
        player.Updates(3);
        // The variable still holds a reference; a removed object only compares equal to null
        // through its own operator, so Assert.Null would not do here.
        Assert.True(dart == null);
    }
}
