/*
 * Plays the space shooter in its real scenes, from the menu through the levels to the result and
 * back to the hub. Most tests start with Open, which gives a fixed seed and picture size and skips
 * the lesson, then fetch the ship and the GameControllerSCN from the running scene, act through
 * touches or direct calls, and let time pass before they check. Results travel between scenes in
 * SaveStats.Instance, and records and the seen lesson are kept in the preferences.
 */
using System.Numerics;
using Playhouse.Engine.Physics;
using Playhouse.Game.Frame;
using Playhouse.Game.Games.Arcade.Shooter;
using Playhouse.Stage.Arcade;
using Playhouse.Tests.Core;
using Playhouse.Tests.Frame;
using Player = Playhouse.Stage.Play.Player;
using Ship = Playhouse.Game.Games.Arcade.Shooter.Player;

namespace Playhouse.Tests.Games.Arcade;

public sealed class ShooterTests : InFolder
{
    /// <summary>It wins nearly always; some attempts keep luck out of it.</summary>
    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    [InlineData(2)]
    public void A_robot_with_one_finger_completes_every_level(int level)
    {
        for (var attempt = 1; attempt <= 6; attempt++)
        {
            // The attempt serves as the seed, so every attempt runs differently and yet can be
            // repeated. The first win ends the test.
            using var player = Open(level, attempt);
            var won = new ShooterRobot(player).Finish(500);
            Assert.Empty(player.Run.Log.Errors);
            if (!won) continue;
            Assert.True(SaveStats.Instance.Score > 0);
            player.Seconds(2);
            // The last level, number 2, has none after it, so its result offers no way on.
            Assert.Equal(level < 2, player.Run.Scenes.Find("Next level") != null);
            return;
        }
        Assert.Fail("It lost every time.");
    }

    [Fact]
    public void A_short_tap_moves_the_ship_and_a_long_one_fires()
    {
        using var player = Open();
        var ship = player.The<Ship>();
        player.Press(0.3f, 0.3f);
        player.Updates(5);
        player.Release();
        player.Updates(2);
        Assert.Empty(player.Run.Scenes.All<SpaceShooterBullet>());
        player.Seconds(4);
        var there = ship.Object.WorldPosition;
        // A touch at the upper left leads to negative X and positive Z: on the screen y grows
        // downwards, on the field Z grows upwards.
        Assert.True(there is { X: < -2.5f, Z: > 1.4f }, $"{there}");
        player.Press(0.7f, 0.7f);
        player.Seconds(0.5);
        Assert.NotEmpty(player.Run.Scenes.All<SpaceShooterBullet>());
        player.Release();
        player.Seconds(1);
        // The long touch was at another place, but it only fired; the ship must not have set out
        // for it.
        Assert.True(Vector3.Distance(ship.Object.WorldPosition, there) < 0.5f);

        player.The<GameControllerSCN>().DestroyAll(Asteroid.Name); // or the ship might run into one
        player.Tap(player.Object("Pause"));
        player.Seconds(0.5);
        Assert.Equal(0, player.Run.Time.Pace);
        player.Tap(player.Object("Resume"));
        // Follows the button without a pause and must be ignored. The same tap half a second
        // later, below, does send the ship there.
        player.Tap(0.7f, 0.3f);
        player.Seconds(0.5);
        Assert.Equal(1, player.Run.Time.Pace);
        Assert.True(Vector3.Distance(ship.Target, there) < 0.5f, "The tap on the button, or the one right after it, sent the ship away.");
        player.Tap(0.7f, 0.3f);
        Assert.True(ship.Target is { X: > 2.5f, Z: > 1.4f }, $"{ship.Target}");
    }

    /// <summary>Physics would put to rest what is as slow as they are.</summary>
    [Fact]
    public void Sweets_that_nobody_touches_drift_on()
    {
        using var player = Open();
        // Long enough for a body that is put to rest to show up with a speed of 0, below the
        // range.
        player.Seconds(40);
        Assert.All(player.Run.Scenes.All<Asteroid>(), sweet => Assert.InRange(sweet.Get<Body>().Velocity.Length(), 0.19f, 0.46f));
    }

    [Theory]
    [InlineData(1280, 720)]
    [InlineData(600, 1000)]
    [InlineData(2560, 1080)]
    public void The_hand_leaves_out_what_drifts_below_the_buttons_until_it_comes_back_on_the_other_side(int width, int height)
    {
        // Wide, upright and very wide pictures place the buttons over different parts of the
        // field.
        using var player = new Player(Levels.First.Scene, new() { Seed = 1, Width = width, Height = height, Preferences = { [Lesson.Seen] = "1" } });
        player.Updates(3);
        // OnScreen reads the panes of the buttons, so they need their places first.
        player.Run.Interface.ArrangeAll();
        var game = player.The<GameControllerSCN>();
        foreach (var button in (string[])["Home", "Pause"])
        {
            game.DestroyAll(Asteroid.Name);
            var place = Playfield.OnPlane(game.Camera, OnScreen(button));
            var sweet = game.AsteroidKinds[0].Take(place);
            // Sends the sweet straight up the field. It leaves at the upper edge and returns at
            // the lower one, so at the end Z is negative and X is unchanged.
            sweet.Get<Body>().Velocity = Vector3.UnitZ * Levels.First.AsteroidMaxVelocity;
            Assert.False(game.Field.IsFree(place));
            // IsFree must not turn true on the way up to the edge, or the sweet would be found
            // there with a positive Z.
            player.Until(() => game.Field.IsFree(sweet.WorldPosition), 12, "the sweet");
            Assert.True(sweet.WorldPosition.Z < 0 && MathF.Abs(sweet.WorldPosition.X - place.X) < 0.1f, $"{place} {sweet.WorldPosition}");
        }

        Vector2 OnScreen(string button)
        {
            var pane = player.Object(button).Get<Playhouse.Engine.Interface.Element>().Pane;
            var at = Vector2.Transform(pane.Size / 2, pane.ToPicture);
            // The pane's picture and the camera count Y from opposite ends: in a height of 720 a
            // centre at 40 becomes 680.
            return at with { Y = player.Run.Screen.Height - at.Y };
        }
    }

    [Fact]
    public void A_short_tap_on_a_sweet_sends_the_ship_there_and_the_hand_shows_the_long_one()
    {
        using var player = Open();
        var (ship, game) = (player.The<Ship>(), player.The<GameControllerSCN>());
        player.Until(() => !ship.Invunerable, what: "the end of the shield");
        // Clears the field, so that the tap can meet only the sweet that is put there next.
        game.DestroyAll(Asteroid.Name);
        var sweet = game.AsteroidKinds[0].Take(new(4, 0, 0));
        player.Updates(2);
        player.Tap(sweet);
        Assert.Equal(sweet, game.Hint);
        Assert.True(player.Object("Puff").Active);
        player.Seconds(0.4);
        // The puff lives for less than 0.4 seconds; after that the tap must have left no bullet,
        // only a new target.
        Assert.Null(player.Run.Scenes.Find("Puff"));
        Assert.Empty(player.Run.Scenes.All<SpaceShooterBullet>());
        Assert.True(Vector3.Distance(ship.Target, sweet.WorldPosition) < 0.1f, $"{ship.Target}");
    }

    /// <summary>Neither points nor moves come of looking on; how to fly is shown once something was hit.</summary>
    [Fact]
    public void The_lesson_leaves_the_ship_to_the_child()
    {
        using var player = Open(withLesson: true);
        var (ship, game, lesson) = (player.The<Ship>(), player.The<GameControllerSCN>(), player.The<Lesson>());
        // Taken before the lesson begins and compared without tolerance at the end, so the
        // slightest move or turn by the lesson would fail.
        var (place, ahead) = (ship.Object.WorldPosition, ship.ShipModel.Forward);
        player.Until(() => lesson.IsShowing, 2, "the long touch");
        player.Until(() => !lesson.IsShowing, 4, "the end of the long touch");
        Assert.Empty(player.Run.Scenes.All<SpaceShooterBullet>());
        // The second part of the lesson waits for points; without them only the long touch is
        // shown.
        game.AddPoints(100);
        player.Until(() => lesson.IsShowing, 1, "the short tap");
        // The preference changes to 1 only when the second part is over, which marks the end of
        // the lesson.
        player.Until(() => player.Run.Prefs.GetInt(Lesson.Seen) == 1, 6, "the end of the lesson");
        Assert.Equal((place, ahead), (ship.Object.WorldPosition, ship.ShipModel.Forward));
    }

    /// <summary>Also when it brought a record, as every first one does.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Only_a_won_level_has_confetti(bool complete)
    {
        using var player = new Player(MainMenu.SceneName);
        // The result scene reads what is kept here, so this must come before it is loaded.
        SaveStats.Instance.Keep(250, Levels.First.Scene, complete, number: 1);
        player.Run.Scenes.Load(GameOver.SceneName);
        player.Seconds(0.5);
        Assert.Equal((complete, !complete), (player.The<GameOver>().LevelComplete.Active, player.The<GameOver>().Lost.Active));
        Assert.Equal(complete, player.Run.Scenes.Find<Confetti>() != null);
    }

    /// <summary>
    /// A touch that has rested for 5 seconds counts as a palm, and the tap beside it steers the
    /// ship. After 1.5 seconds it is still a finger that fires, and the tap does not end that.
    /// </summary>
    [Theory]
    [InlineData(5, false)]
    [InlineData(1.5, true)]
    public void A_palm_does_not_hold_the_ship_but_a_patient_finger_fires_on_after_a_stray_touch(double rests, bool fires)
    {
        using var player = Open();
        player.RestPalm(0.97f, 0.95f);
        player.Seconds(rests);
        player.The<GameControllerSCN>().DestroyAll(Asteroid.Name); // or the ship might run into one
        player.Tap(0.3f, 0.3f);
        player.Seconds(3);
        Assert.Equal(fires, player.The<Ship>().Shooting);
        if (!fires) Assert.True(player.The<Ship>().Object.WorldPosition is { X: < -2, Z: > 1 });
    }

    [Fact]
    public void The_ship_turns_to_the_mouse_and_fetches_what_a_finger_is_lifted_from()
    {
        using var player = Open();
        var (ship, game) = (player.The<Ship>(), player.The<GameControllerSCN>());
        player.Updates(3);
        // The pointer moves without a press, and the ship only turns: a forward X above 0.98 is
        // almost exactly to the right.
        player.Move(0.9f, 0.5f);
        player.Seconds(0.8);
        Assert.True(ship.ShipModel.Forward.X > 0.98f);
        game.Drop(new(-5, 0, 0));
        player.Updates(2);
        var pickup = player.The<Pickup>();
        var at = player.Run.Graphics.MainCamera!.WorldToScreen(pickup.Object.WorldPosition);
        // Press takes fractions of the picture, so the pixel position is divided by the width.
        player.Press(at.X / player.Run.Screen.Width, 0.5f);
        player.Seconds(0.5);
        Assert.True(ship.Shooting);
        player.Release();
        player.Updates(2);
        Assert.True(pickup.PickedUp);
        // The ship has not set out for the pickup; lifting the finger was enough to take it.
        Assert.Equal(Vector3.Zero, ship.Target);
    }

    [Fact]
    public void A_lost_ship_comes_back_plain_while_lives_are_left_and_takes_the_pickups_along()
    {
        using var player = Open(level: 2);
        var (ship, game) = (player.The<Ship>(), player.The<GameControllerSCN>());
        player.Updates(3);
        // Counts the lives left after each hit, down to -1: at 0 the ship still comes back, and
        // only the next hit ends the game.
        for (var lives = Levels.Hard.Lives - 1; lives >= -1; lives--)
        {
            player.Until(() => !ship.Invunerable, what: "the end of the shield");
            game.DestroyAll(Asteroid.Name);
            ship.UpgradeWeapon();
            game.AddScoreMultiplier(3);
            // Gives the ship a better weapon, a multiplier and a pickup on the field, so that the
            // hit has something to take away.
            game.Drop(new(5, 0, 3));
            // The enemy waits far below the plane of the field, where it is in nobody's way; only
            // its bullet starts just above the ship and flies down at it.
            game.EnemyKinds[0].Take(new(0, -15, 5)).Get<Enemy>().Bullet.Fire(new(0, 0, 1.4f), -Vector3.UnitZ);
            player.Until(() => ship.Lives == lives, 2, "the hit");
            player.Updates(3);
            Assert.Equal((0, 1, false), (player.Run.Scenes.All<Pickup>().Count, game.Score.Multiplier, ship.InControl));
            if (lives < 0) break;
            player.Seconds(1.1);
            // About a second later the ship is back in control with its first weapon and a new
            // shield, which the next round has to wait out.
            Assert.Equal((0, true, true), (ship.CurrentBullet, ship.InControl, ship.Invunerable));
        }
        game.GameOver(levelComplete: true); // too late: the first result counts
        player.UntilScene(GameOver.SceneName);
        Assert.False(SaveStats.Instance.LevelComplete);
        Assert.Empty(player.Run.Log.Errors);
    }

    [Fact]
    public void A_record_is_kept_and_the_way_on_leads_past_an_advertisement()
    {
        var key = Levels.First.Scene + "highscore";
        // Both players use the same folder, so the second one finds what the first has stored; the
        // first is closed before that.
        using (var player = new Player(MainMenu.SceneName, new() { DataFolder = folder }))
        {
            player.Seconds(1);
            SaveStats.Instance.Keep(4200, Levels.First.Scene, complete: true, number: 1);
            player.Run.Scenes.Load(GameOver.SceneName);
            player.Seconds(1.5);
            var ads = new AdPlayer();
            // Takes away the advertisements that may already be there, so that each request
            // reaches the ones that are counted here.
            player.Run.Scenes.Find("ZelvoraVideoAds")?.RemoveNow();
            player.Run.Scenes.Place(AdPlayer.Make(ads));
            player.Tap(player.Object("Next level"));
            player.Seconds(3);
            // Three seconds later the result is still on the screen, because the request has not
            // been answered.
            Assert.Equal(("ordinary", GameOver.SceneName), (ads.Requests.Single(), player.Scene));
            ads.Answer();
            player.UntilScene(Levels.Medium.Scene);
            Assert.Empty(player.Run.Log.Errors);
        }
        using (var again = new Player(GameOver.SceneName, new() { DataFolder = folder }))
        {
            Assert.Equal(4200, again.Run.Prefs.GetInt(key));
            again.Seconds(1);
            Assert.Equal(4200, again.Run.Prefs.GetInt(key)); // 0 points are no record
            // A stored number below zero must read as no record.
            again.Set(key, "-7");
            Assert.Equal(0, GameControllerSCN.HighScore(Levels.First.Scene));
        }
    }

    [Theory]
    [InlineData(1, true)]
    [InlineData(2, false)]
    public void Who_leaves_a_lost_level_in_its_last_moment_comes_home_and_not_to_the_result(int level, bool byKey)
    {
        using var player = Open(level);
        var ads = AdPlayer.In(player);
        player.Updates(3);
        player.The<GameControllerSCN>().GameOver(levelComplete: false);
        // Just before the result scene would come. Leaving now has to win over that change, even
        // while the advertisement keeps the player waiting for 30 seconds.
        player.Seconds(1.95);
        if (byKey) player.Key(Playhouse.Engine.Input.Key.Escape);
        else player.Tap(player.Object("Home"));
        player.Seconds(30);
        Assert.Equal(Levels.All[level].Scene, player.Scene);
        // The flag covers later requests; the one that is already waiting still needs Answer.
        ads.AnswersAtOnce = true;
        ads.Answer();
        player.Until(() => player.Scene != Levels.All[level].Scene);
        Assert.NotNull(HubPages.Current);
    }

    [Fact]
    public void Switched_off_music_stays_off_until_the_player_has_left()
    {
        using var player = new Player(MainMenu.SceneName);
        player.Seconds(3);
        Assert.NotNull(player.Run.Sound.Music.Clip);
        player.Tap(player.Object("Music"));
        player.Seconds(0.2);
        Assert.Equal(0, player.Run.Sound.MusicVolume);
        player.Tap(player.Object("Level 1"));
        player.UntilScene(Levels.First.Scene);
        player.Seconds(1);
        // The choice made in the menu must survive the change to the level. Once the hub is
        // reached, the volume is back at 1 and the controller of the game's sound is gone.
        Assert.Equal(0, player.Run.Sound.MusicVolume);
        player.Tap(player.Object("Home"));
        player.Until(() => HubPages.Current != null);
        player.Seconds(1);
        Assert.Equal((null, 1), (player.Run.Scenes.FindAny<SoundSpaceShooterController>(), player.Run.Sound.MusicVolume));
    }

    [Fact]
    public void What_is_swept_away_is_no_longer_waited_for()
    {
        using var player = Open();
        player.Seconds(8);
        var game = player.The<GameControllerSCN>();
        var sweet = player.Run.Scenes.All<Asteroid>()[0].Get<Body>();
        var before = sweet.Velocity;
        // The blast is centred one unit to the left of the sweet, so it must push it to the right.
        game.Explosion(sweet.Object.WorldPosition - Vector3.UnitX, 3, 20);
        Assert.True(sweet.Velocity.X > before.X + 1);
        // Without an enemy the zero in the enemy counter would prove nothing.
        game.EnemyKinds[0].Take(new(0, -15, 5));
        game.DestroyAll(Asteroid.Name);
        game.DestroyAll(Enemy.Name);
        Assert.Equal((0, 0), (game.Waves.AsteroidCounter, game.Waves.EnemyCounter));
    }

    /// <summary>
    /// The seed is fixed unless a test gives another, so a run can be repeated. The lesson is
    /// marked as seen by default, as its hand would otherwise come into play.
    /// </summary>
    static Player Open(int level = 0, int seed = 1, bool withLesson = false) =>
        new(Levels.All[level].Scene, new() { Seed = seed, Width = 1280, Height = 720, Preferences = { [Lesson.Seen] = withLesson ? "0" : "1" } });
}
