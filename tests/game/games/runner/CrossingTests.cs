/*
 * Checks the street crossing game in its two scenes, "RudIveva" and "Pemmo Cross": controls,
 * pointing hands, levels, coins, hits, bombs and traffic. A test opens a scene in a Player, lets
 * three updates or some seconds pass so that the scene is set up, and then plays by input or calls
 * the game directly. Tests of levels and traffic park the baby first, so that no hit ends the
 * game. Waits just short of and just beyond a delay pin down when something happens.
 */
using System.Numerics;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Input;
using Playhouse.Game.Frame;
using Playhouse.Game.Games.Runner;
using Playhouse.Game.Games.Runner.Crossing;
using Playhouse.Stage.Play;
using Playhouse.Stage.Runner;
using Playhouse.Tests.Frame;

namespace Playhouse.Tests.Games.Runner;

public sealed class CrossingTests
{
    /// <summary>Five games of six go that far; four attempts keep luck out of it.</summary>
    [Theory]
    [InlineData("RudIveva", false)]
    [InlineData("Pemmo Cross", false)]
    [InlineData("Pemmo Cross", true)]
    public void A_careful_robot_reaches_level_5_by_keys_alone_and_by_mouse_alone(string scene, bool byMouse)
    {
        for (var attempt = 1; attempt <= 4; attempt++)
        {
            // The attempt number is the seed, so the four games do not all start from the same
            // one. If one game in six fails, four failures in a row come about once in 1296.
            using var player = new Player(scene, new() { Seed = attempt });
            player.Updates(3);
            var robot = new CrossingRobot(player, byMouse);
            robot.Reach(5, atMost: 300);
            // Checked before the result, so a lost attempt must be free of errors too.
            Assert.Empty(player.Run.Log.Errors);
            if (robot is { IsOver: false, Game.Round: { Level: 5, ItemsToPick: 5 } }) return;
        }
        Assert.Fail("It was hit every time.");
    }

    [Theory]
    [InlineData(1920, 1080)]
    [InlineData(800, 600)]
    public void The_baby_walks_while_the_mouse_holds_the_stick(int width, int height)
    {
        using var player = new Player("Pemmo Cross", new() { Width = width, Height = height });
        player.Updates(3);
        var baby = player.The<RudIvevaer>().Object;
        var start = baby.WorldPosition;
        // Press takes fractions of the picture, and the stick's place scales with the width alone.
        // Its 236 of 1920 above the lower edge are 236 of 1080 at full size, so y is 0.78; at 800
        // by 600 they are 98 of 600, so y is 0.84.
        player.Press(168f / 1920, 1 - 236f / 1920 * width / height); // the stick, upwards
        player.Seconds(0.5);
        player.Release();
        var there = baby.WorldPosition;
        // Up on the stick is forward along Z; the limit on X rules out a slanting walk.
        Assert.True(there.Z > start.Z + 0.7f && MathF.Abs(there.X - start.X) < 1.5f, $"{there}");
        player.Seconds(0.5);
        Assert.True(Vector3.Distance(baby.WorldPosition, there) < 0.5f);
    }

    [Fact]
    public void The_baby_stands_when_a_finger_on_the_field_is_taken_away()
    {
        using var player = new Player("Pemmo Cross", new() { Width = 1920, Height = 1080 });
        player.Updates(3);
        var baby = player.The<RudIvevaer>().Object;
        player.Press(0.9f, 0.8f);
        player.Seconds(0.5);
        // The touch is cancelled and not released, and the baby must stop for that as well.
        player.Run.Input.Cancel(Controls.Mouse);
        player.Updates(3);
        var there = baby.WorldPosition;
        player.Seconds(0.5);
        // X above 1 proves that the baby had walked at all; without it, a baby that never moved
        // would pass.
        Assert.True(there.X > 1 && Vector3.Distance(baby.WorldPosition, there) < 0.1f, $"{there} {baby.WorldPosition}");
    }

    [Theory]
    [InlineData(Child.Habit.Taps)]
    [InlineData(Child.Habit.Late)]
    public void A_child_that_taps_where_the_hand_shows_fetches_its_first_toy(Child.Habit habit)
    {
        using var player = new Player("Pemmo Cross", new() { Width = 1920, Height = 1080 });
        player.Updates(3);
        new Child(player, habit).Begin();
        // Score rises when a toy is fetched, so the child has to follow the hand the whole way.
        player.Until(() => player.The<PemmoCrossCrossGame>().Round.Score > 0, what: "a toy");
    }

    [Fact]
    public void The_way_to_the_toys_is_shown_until_two_levels_are_won()
    {
        using var player = new Player("Pemmo Cross");
        player.Updates(3);
        var game = player.The<PemmoCrossCrossGame>();
        Assert.True(game.IsLesson);
        // NextPick wins a level without any walking. The second win ends the lesson.
        game.NextPick();
        Assert.True(game.IsLesson);
        game.NextPick();
        Assert.False(game.IsLesson);
        // A fresh load of the scene shows that the end of the lesson outlives the game object.
        player.Run.Scenes.Load("Pemmo Cross");
        player.Updates(3);
        Assert.False(player.The<PemmoCrossCrossGame>().IsLesson);
    }

    [Fact]
    public void In_a_pause_the_hand_shows_the_way_on_and_nothing_else()
    {
        using var player = new Player("Pemmo Cross");
        player.Seconds(2);
        Assert.NotEqual("Resume", Shown());
        player.Tap(player.Object("Pause"));
        player.Seconds(1);
        // One second into the pause no hand has a target. Five seconds into it the hand must point
        // at Resume.
        Assert.Null(Shown());
        player.Seconds(4);
        Assert.Equal("Resume", Shown());

        // SingleOrDefault throws when two hands have a target, so this also checks that no more
        // than one points at a time. Null means that none does.
        string? Shown() => player.Run.Scenes.All<PointingHand>().SingleOrDefault(static hand => hand.Target != null)?.Target!.Name;
    }

    [Fact]
    public void Once_the_baby_is_hit_no_hand_points_at_the_stick()
    {
        using var player = new Player("Pemmo Cross", new() { Preferences = { ["CrossingLearnt"] = "1" } });
        // The hand must have shown at the stick once, or its absence after the hit would prove
        // nothing.
        player.Until(IsStickShown, atMost: 7);
        player.The<RudIvevaer>().Hit(default);
        for (var second = 0; second < 12; second++)
        {
            Assert.False(IsStickShown());
            player.Seconds(1);
        }

        bool IsStickShown() => player.Run.Scenes.All<PointingHand>().Any(static hand => hand.Target?.Name == "Joystick");
    }

    [Fact]
    public void Levels_ask_for_more_items_then_for_more_bombs_and_denser_traffic()
    {
        using var player = new Player("RudIveva");
        player.Updates(3);
        var (game, cars) = (player.The<CrossGame>(), player.The<CarManager>());
        Park(player);
        // The spawn times of level 1, kept to compare with those of later levels.
        var (least, most) = cars.MinMaxInstanceTime;
        for (var level = 1; level <= 16; level++)
        {
            // Items grow by one a level up to 10, and bombs follow from level 11 on. Level 9 has 9
            // items and 1 bomb, level 12 has 10 and 3, level 14 has 10 and 5, and level 16 stays
            // at 5 bombs.
            Assert.Equal((level, Math.Min(level, 10), Math.Clamp(level - 9, 1, 5)), (game.Round.Level, game.Round.ItemsToPick, game.Round.MaxBombsToInstance));
            Assert.Equal(game.Round.ItemsToPick, player.Run.Scenes.All<PickPoint>().Count());
            if (level <= 10) Assert.Equal((least, most), (cars.MinMaxInstanceTime.From, cars.MinMaxInstanceTime.To));
            // The list is copied because the loop switches off the points it walks over.
            foreach (var point in player.Run.Scenes.All<PickPoint>().ToList())
            {
                // The way back must stay shut until the last item is picked, so this is checked
                // before each pick.
                Assert.False(game.ReturnPoint.Active);
                point.Object.Active = false;
                game.PickItem();
            }
            Assert.True(game.ReturnPoint.Active);
            // The parked baby cannot walk to the return point, so its part is done by hand.
            game.ReturnPoint.Active = false;
            game.NextPick();
        }
        Assert.True(cars.MinMaxInstanceTime.To < most);

        cars.MinMaxInstanceTime = (1, 2);
        // Ten steps of -0.1 would take the times from 1 and 2 down to 0 and 1. They must stop at
        // 0.25 and 1.2 instead, so that traffic cannot become endlessly dense.
        for (var i = 0; i < 10; i++) cars.AddSpawnTime(-0.1f);
        Assert.Equal(0.25f, cars.MinMaxInstanceTime.From, 3);
        Assert.Equal(1.2f, cars.MinMaxInstanceTime.To, 3);
    }

    [Fact]
    public void The_streets_lie_in_another_place_after_two_levels_and_in_every_new_game()
    {
        using var player = new Player("Pemmo Cross");
        player.Updates(3);
        Park(player);
        var game = player.The<PemmoCrossCrossGame>();
        List<string> seen = [Town()];
        for (var level = 2; level <= 6; level++)
        {
            game.NextPick();
            // Gives the new streets time to take the place of the old ones before the town is
            // read.
            player.Seconds(1.2);
            seen.Add(Town());
        }
        game.Restart();
        // Restart does not replace the game at once. Waiting until the old one is removed makes
        // sure that the next look sees the new one.
        player.Until(() => game.Removed);
        player.Updates(3);
        seen.Add(Town());
        // Levels 1 and 2, 3 and 4, and 5 and 6 share a place each; the seventh entry is the new
        // game.
        Assert.Equal(["town", "town", "town with lanterns", "town with lanterns", "snow", "snow", "beach"], seen);

        string Town()
        {
            var town = player.Run.Scenes.All<Journey>().Single().Town;
            return town.Name + (town.Children.Any(static part => part.Name == "Lantern") ? " with lanterns" : "");
        }
    }

    [Fact]
    public void Coins_are_paid_at_once_and_two_hits_end_a_game_once_three_seconds_later()
    {
        using var player = new Player("RudIveva", new() { Preferences = { ["CoinsInHand"] = "7" } });
        player.Updates(3);
        var game = player.The<CrossGame>();
        for (var level = 1; level < 5; level++)
        {
            // Levels 1 to 4 ask for 1, 2, 3 and 4 items, and three more follow in level 5: 13 in
            // all. At 10 coins an item that is 130; the four levels won bring 100, and with the 7
            // at the start that makes 237.
            for (var i = 0; i < level; i++) game.PickItem();
            game.NextPick();
        }
        for (var i = 0; i < 3; i++) game.PickItem();
        // The points are cleared away so that the flung baby cannot earn more and change the sum.
        game.ReturnPoint.Active = false;
        foreach (var point in player.Run.Scenes.All<PickPoint>().ToList()) point.Object.Active = false;
        var baby = player.The<RudIvevaer>();
        baby.Hit(Vector3.UnitX);
        // A second hit in the same moment must neither end the game twice nor pay twice.
        baby.Hit(-Vector3.UnitX);
        player.Seconds(2.9);
        Assert.Equal((237, false), (ShopData.CoinsInHand, player.Run.Time.Stands));
        Assert.True(baby.Object.WorldPosition.Y > 20);
        player.Seconds(0.3);
        Assert.Equal((237, 0f), (ShopData.CoinsInHand, player.Run.Time.Pace));
        player.Seconds(1);
        var ads = new AdPlayer();
        // The scene's ad player gives way to one whose answer the test controls.
        player.Run.Scenes.Find("ZelvoraVideoAds")?.RemoveNow();
        player.Run.Scenes.Place(AdPlayer.Make(ads));
        player.Tap(player.Object("Restart"));
        player.Seconds(20);
        // Single throws unless exactly one ad was asked for. Time must stand for as long as no
        // answer comes, even after 20 seconds.
        Assert.Equal(("instant", 0f), (ads.Requests.Single(), player.Run.Time.Pace));
        ads.Answer();
        player.Seconds(0.5);
        // The new game starts from score 0 at full pace, while the coins stay.
        Assert.Equal((0, 1f, 237), (player.The<CrossGame>().Round.Score, player.Run.Time.Pace, ShopData.CoinsInHand));
    }

    [Fact]
    public void Whoever_waits_on_the_road_is_hit_bursts_and_comes_back_laughing()
    {
        using var player = new Player("Pemmo Cross", new()
        {
            Seed = 3, Width = 1280, Height = 720, Preferences = { ["VuverivUdaved_LastPage"] = "2", ["CoinsInHand"] = "7" },
        });
        player.Updates(3);
        var (baby, cars, panel) = (player.The<RudIvevaer>(), player.The<CarManager>(), player.Run.Scenes.GetAny("Game over"));
        // Puts the baby on the road, where it waits until a car comes.
        baby.Object.WorldPosition = new(0, 0, -4.25f);
        player.Until(() => baby.Hitted, atMost: 60);
        var there = player.Run.Scenes.All<Car>().Count();
        Assert.Equal((false, true), (baby.Object.Active, cars.Accident));
        player.Seconds(4.9);
        Assert.Equal((false, false), (panel.Active, player.Run.Time.Stands));
        // After the accident no more cars may come in, so their number can fall but not rise.
        Assert.True(player.Run.Scenes.All<Car>().Count() <= there);
        // The panel must open between 4.9 and 5.1 seconds after the hit, and time stops with it.
        player.Seconds(0.2);
        Assert.Equal((true, 0f, 7), (panel.Active, player.Run.Time.Pace, ShopData.CoinsInHand));
        player.Seconds(1);
        player.Tap(player.Object("Main menu"));
        player.UntilScene("Page_Dancing");
        // Leaving the stopped game must set the pace back to 1, or the next scene would stand
        // still.
        Assert.Equal(1, player.Run.Time.Pace);
        Assert.Empty(player.Run.Log.Errors);
    }

    [Fact]
    public void Leaving_the_field_ends_the_game_at_once()
    {
        using var player = new Player("RudIveva");
        player.Updates(3);
        player.The<CrossGame>().PickItem();
        // Level 1 asks for one item, so this pick has opened the way back. It is shut again so
        // that the walk cannot win the level.
        player.The<CrossGame>().ReturnPoint.Active = false;
        player.The<CarManager>().Enabled = false; // neither cars nor bombs
        player.Run.Input.PressKey(Key.Down); // the fence holds
        player.Seconds(5);
        player.Run.Input.ReleaseAll();
        Assert.Equal(1, player.Run.Time.Pace);
        // Unlike the lower side, the right side can be walked out of. That ends the game, which
        // shows as pace 0.
        player.Run.Input.PressKey(Key.Right);
        player.Until(() => player.Run.Time.Pace == 0, atMost: 4);
        player.Run.Input.ReleaseAll();
        // The one item picked has paid its 10 coins, although the level was never won.
        Assert.Equal(10, ShopData.CoinsInHand);
        Assert.Null(player.Run.Scenes.Find("Joystick"));
        player.Key(Key.Escape);
        player.Until(() => player.Scene != "RudIveva");
        Assert.Equal(1, player.Run.Time.Pace);
        Assert.Empty(player.Run.Log.Errors);
    }

    [Fact]
    public void A_bomb_scatters_cars_which_leave_three_seconds_later()
    {
        using var player = new Player("RudIveva");
        player.Updates(3);
        Park(player);
        player.Until(() => player.Run.Scenes.All<Car>().Any(HasJustComeIn), atMost: 20);
        var target = player.Run.Scenes.All<Car>().First(HasJustComeIn);
        target.Get<ViewWatcher>().Vanished = null; // it may fly out of the picture sooner
        var bomb = player.The<CarManager>().Bombs[0];
        // Three ahead in the direction of travel: a car with negative speed gets the bomb at X -
        // 3.
        bomb.WorldPosition = target.Object.WorldPosition + new Vector3(3 * MathF.Sign(target.Speed), 0.6f, 0); // in its way
        bomb.Active = true;
        player.Until(() => !bomb.Active, atMost: 1);
        Assert.True(target.Collided && target.IsAffectedByExplosion);
        player.Seconds(2.8);
        // 2.8 seconds after the blast the wreck must still be there, and at 3.2 it must be gone.
        Assert.True(target is { Object.Active: true, IsAffectedByExplosion: true });
        player.Seconds(0.4);
        Assert.False(target is { Object.Active: true, IsAffectedByExplosion: true }); // it may have been sent out again

        // A position and a speed of opposite sign mean that the car drives towards the middle: X
        // -10 with speed 5 gives -50. Such a car still has most of its way before it.
        static bool HasJustComeIn(Car car) => MathF.Abs(car.Object.WorldPosition.X) is > 9 and < 11 && car.Object.WorldPosition.X * car.Speed < 0;
    }

    [Fact]
    public void No_car_comes_in_where_another_stands()
    {
        const float within = 3, entrance = 16;
        using var player = new Player("RudIveva");
        player.Updates(3);
        Park(player);
        var manager = player.The<CarManager>();
        // Takes one car from the stock for each place where cars come in.
        var standing = manager.InstanceHolder.Children.Take(manager.InstancePoints.Length).ToList();
        for (var update = 0; update < 300; update++)
        {
            foreach (var (car, point) in standing.Zip(manager.InstancePoints))
            {
                // Set back in every update, so that the cars cannot drive off. They stand 13 from
                // the middle, 3 inside the entrance at 16, on the side of their entry point.
                car.WorldPosition = point with { X = MathF.CopySign(entrance - within, point.X) };
                car.Active = true;
            }
            player.Update();
        }
        // Any car that came in during the 300 updates would raise this number.
        Assert.Equal(standing.Count, player.Run.Scenes.All<Car>().Count());
    }

    /// <summary>Nobody is there to be hit: traffic alone.</summary>
    [Theory]
    [InlineData("RudIveva")]
    [InlineData("Pemmo Cross")]
    public void Traffic_flows_on_for_five_minutes(string scene)
    {
        const int minutes = 5, longestJam = 25; // seconds
        using var player = new Player(scene);
        player.Updates(3);
        Park(player);
        var standsSince = new Dictionary<Car, int>();
        var (passed, wrecks) = (0, 0);
        var before = new HashSet<Car>();
        for (var second = 0; second < 60 * minutes; second++)
        {
            player.Seconds(1);
            var now = player.Run.Scenes.All<Car>().ToHashSet();
            // Counts cars that were not there a second ago. A car that left and was sent out again
            // counts once more.
            passed += now.Except(before).Count();
            before = now;
            // Cars are used again, so one that has gone must lose its old time, or its next crash
            // would seem to have begun long ago. The list is needed because keys are removed on
            // the way.
            foreach (var gone in standsSince.Keys.Except(now).ToList()) standsSince.Remove(gone);
            foreach (var car in now)
            {
                if (!car.Collided) standsSince.Remove(car);
                else if (standsSince.TryAdd(car, second)) wrecks++;
                else
                    Assert.True(second - standsSince[car] < longestJam,
                        $"{car.Object.Name} lies at {car.Object.WorldPosition} since second {standsSince[car]}");
            }
            Assert.True(now.Count < 30, $"second {second}: no car is left in stock");
        }
        Assert.True(passed > 60, $"only {passed} cars came");
        Assert.True(wrecks > 5, $"only {wrecks} crashes");
        Assert.Empty(player.Run.Log.Errors);
    }

    /// <summary>
    /// Takes the baby out of play, so that cars and bombs have nobody to hit.
    /// </summary>
    static void Park(Player player) => player.The<RudIvevaer>().Object.Active = false;
}
