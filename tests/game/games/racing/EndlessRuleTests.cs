/*
 * Checks single rules of the flight and the race by arranging the situation each rule is about.
 * Start opens a scene and begins a run; Put and Meet then take an obstacle or a car from the
 * game's own pools and set it near the hero, and Crash uses them to end the run. Where a rule
 * needs a long run, the game is begun again with a shield that outlasts the test. Records are read
 * back from the player's preferences, so each test has a player of its own.
 */
using System.Numerics;
using Playhouse.Engine.Input;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Physics;
using Playhouse.Engine.Scenes;
using Playhouse.Engine.Sound;
using Playhouse.Game.Games.Racing.Endless;
using Playhouse.Stage.Play;
using Playhouse.Tests.Frame;
using Record = Playhouse.Game.Games.Racing.Endless.Record;

namespace Playhouse.Tests.Games.Racing;

public sealed class EndlessRuleTests
{
    const string Flight = "Propeller Bix", Race = "Radided Azir";

    /// <summary>
    /// The three updates let the scene begin before it is touched. The player is handed over
    /// undisposed, which is why the tests put it into a using variable of their own.
    /// </summary>
    static (Player Player, TwoDEndlessPlayerControl Game) Start(string scene, PlaySettings? settings = null)
    {
        var player = new Player(scene, settings);
        player.Updates(3);
        var game = player.The<TwoDEndlessPlayerControl>();
        player.Tap(game.Object); // at its own height, where the car stays
        return (player, game);
    }

    /// <summary>
    /// Clears the way, then takes one item from each pool at the given place, keeps the first whose
    /// name fits and returns the rest. An unknown name leaves the list empty, and the last line
    /// throws.
    /// </summary>
    static SceneObject Put(TwoDEndlessPlayerControl game, string name, Vector3 at)
    {
        var world = game.Get<GeneratorScript>();
        // Goes through a copy, because removing an item while walking the live collection would
        // break the loop.
        foreach (var item in world.Placed.ToList()) world.RemoveObject(item);
        var taken = new List<SceneObject>();
        foreach (var pool in world.availableObjects)
        {
            var item = pool.Take(at);
            if (item.Name == name + "(Clone)" && taken.Count == 0) taken.Add(item);
            else Pool.Return(item);
        }
        return taken[0];
    }

    /// <summary>
    /// In the flight a thundercloud is put one unit ahead, in the race a standing car 1.5 units
    /// ahead. Either must end the run within two seconds.
    /// </summary>
    static void Crash(Player player, TwoDEndlessPlayerControl game)
    {
        var cloud = game.TopDownRacer ? null : Put(game, "Bolt cloud", game.Object.Position + new Vector3(1, 0, 0));
        if (game.TopDownRacer) Meet(player, game, new(1.5f, 0, 0));
        player.Until(() => game.dead, atMost: 2, what: "the crash");
        // The cloud must be heard. In the race there is no cloud, and null differs from false, so
        // the check passes.
        Assert.NotEqual(false, cloud?.Find<AudioSource>()!.IsPlaying);
    }

    /// <summary>A car that stands beside the player or before it.</summary>
    static SceneObject Meet(Player player, TwoDEndlessPlayerControl game, Vector3 away, int kind = 0)
    {
        // Positions are added up in the road's own coordinates and then turned into world ones, so
        // the distance holds however the road is turned.
        var road = game.Object.Parent!;
        var car = game.Get<ParallaxObjectsgenerator>().ObjectsToSpawn[kind].Take(road.PointToWorld(game.Object.Position + away), road.WorldRotation);
        // Without its control the car does not drive off, and the player meets it where it was
        // put.
        car.Get<enemycarcontrol>().Enabled = false;
        return car;
    }

    [Theory]
    [InlineData(Flight, "flyrecord")]
    [InlineData(Race, "racerecord")]
    public void A_crash_keeps_the_record_goes_on_with_a_shield_and_begins_anew_when_no_time_is_left(string scene, string record)
    {
        var (player, game) = Start(scene);
        using var _ = player;
        player.Seconds(2);
        Crash(player, game);
        // Gives the game a few updates to store the record after the crash.
        player.Updates(3);
        var metres = (int)game.Distance;
        Assert.Equal((metres, metres), (player.Run.Prefs.GetInt(record), player.Run.Prefs.GetInt("DistanceReach")));
        Assert.Equal(game.Object.Position.X, player.Run.Prefs.GetFloat(record + "X"), 1);
        player.Seconds(1.5);
        Assert.Equal("Continue 3", player.Object("Words").Get<Label>().Text);

        player.Tap(player.Object("Again"));
        // Going on does not start the run by itself: the hero is alive and shielded, but waits for
        // the next tap.
        Assert.Equal((false, false, true, 1), (game.dead, game.GameStarted, game.indestructable, player.The<RunResult>().usedContinues));
        player.Seconds(1);
        player.Tap(0.5f, 0.5f);
        Assert.True(game is { GameStarted: true, indestructable: true });
        player.Seconds(2.1);
        Assert.False(game.indestructable);
        Assert.Null(player.Run.Scenes.Find("Shield(Clone)"));
        // The distance goes on from the crash instead of from zero. Without the shield the hero
        // may already have crashed again, which is allowed here.
        Assert.True(game.dead || game.Distance > metres + 3);

        if (!game.dead) Crash(player, game);
        // Long enough for the countdown to run out, after which the same button offers a new run.
        player.Seconds(6);
        Assert.Equal("Retry", player.Object("Words").Get<Label>().Text);
        player.Tap(player.Object("Again"));
        // The scene is loaded anew, so the old game object is of no use and the new one is looked
        // up. It may be missing for a while, and null does not match the pattern.
        player.Until(() => player.Run.Scenes.Find<TwoDEndlessPlayerControl>() is { dead: false }, atMost: 5);
        player.Seconds(0.5);
        Assert.Equal(1, player.Run.Time.Pace);
        // The sign in the new run stands where the stored record was reached.
        Assert.Equal((int)player.Run.Prefs.GetFloat(record + "X"), (int)player.Object("Record(Clone)").Position.X);
        Assert.Empty(player.Run.Log.Errors);
    }

    [Fact]
    public void The_farthest_run_and_its_place_are_kept_for_each_game()
    {
        using var player = new Player("Blank");
        var (flight, race) = (Record.Of(topDownRacer: false), Record.Of(topDownRacer: true));
        Assert.Null(flight.Place);
        // 70 comes after 90 and must replace neither the number nor the place; the place carries
        // the metres as X to show which offer was kept.
        foreach (var metres in (int[])[40, 90, 70]) flight.Offer(metres, new(metres, 1, 2));
        race.Offer(60, new(60, 3, 4));
        Assert.Equal((90, 60), (player.Run.Prefs.GetInt("flyrecord"), player.Run.Prefs.GetInt("racerecord")));
        Assert.Equal((new Vector3(90, 1, 2), new Vector3(60, 3, 4)), (flight.Place, race.Place));
    }

    [Fact]
    public void Time_stands_still_during_an_advertisement_and_the_next_run_begins_after_it()
    {
        var (player, game) = Start(Flight);
        using var _ = player;
        Crash(player, game);
        // Lets the countdown run out, so that the button begins a new run instead of going on with
        // this one.
        player.Seconds(6);
        player.Run.Scenes.FindAny("ZelvoraVideoAds")?.RemoveNow();
        var adverts = new AdPlayer();
        player.Run.Scenes.Place(AdPlayer.Make(adverts));
        player.Tap(player.Object("Again"));
        player.Seconds(20);
        // After twenty seconds without an answer time still stands, and the game is the same
        // object, so nothing has been loaded behind the advertisement.
        Assert.Equal((0, true), (player.Run.Time.Pace, game == player.The<TwoDEndlessPlayerControl>()));
        adverts.Answer(true);
        player.Seconds(1);
        player.Tap(0.5f, 0.5f);
        player.Seconds(1);
        Assert.Equal((1, true), (player.Run.Time.Pace, player.The<TwoDEndlessPlayerControl>() is { GameStarted: true, Distance: > 2 }));
    }

    [Fact]
    public void The_hero_rises_while_a_finger_holds_and_runs_on_the_floor()
    {
        var (player, game) = Start(Flight);
        using var _ = player;
        var height = game.Object.Position.Y;
        player.Press(0.6f, 0.6f);
        player.Seconds(0.5);
        Assert.InRange(game.Object.Position.Y - height, 1.4f, 1.9f);
        player.Release();
        // The shield keeps the run from ending while the hero falls and runs on the floor.
        game.Begin(game.Indestructabel(10));
        player.Seconds(2.5);
        Assert.True(game is { grounded: true, dead: false });
        Assert.InRange(game.rigid.Velocity.X, 2.9f, 4.6f);
    }

    [Fact]
    public void A_beam_takes_a_swarm_apart_one_by_one_and_runs_dry()
    {
        var (player, game) = Start(Flight);
        using var _ = player;
        var swarm = Put(game, "Birds", game.Object.Position + new Vector3(4.5f, 0, 0)).Get<LaserScript>();
        game.Begin(game.Indestructabel(20));
        player.Run.Input.PressKey(Key.Space);
        player.Seconds(0.6);
        // After 0.6 seconds at least one bee must be gone and at least one left: the beam does not
        // take the whole swarm at once.
        Assert.InRange(swarm.Bees.Count(static bee => bee.Active), 1, swarm.Bees.Count - 1);
        player.Seconds(2);
        Assert.False(game.Get<HeroBabyShoot>().LaserOn);
        player.Seconds(1);
        Assert.InRange(game.Get<HeroBabyShoot>().CurrentLaserEnergy, 15, 40); // comes back although the key is still held
        // A swarm goes back to its pool with bees missing. Whatever swarm is taken out next must
        // be complete again.
        Pool.Return(swarm.Object);
        Assert.All(game.Get<GeneratorScript>().availableObjects.Select(static pool => pool.Take(new(0, 50, 0))).Where(static item => item.Tag == Tags.Birds),
            static item => Assert.All(item.Get<LaserScript>().Bees, static bee => Assert.True(bee.Active)));
    }

    [Fact]
    public void Speed_grows_by_one_after_each_hundred_metres_and_slow_downs_come_only_then()
    {
        var (player, game) = Start(Flight);
        using var _ = player;
        game.Begin(game.Indestructabel(500));
        // The last pool is the one that must not be chosen during the first hundred metres.
        var (world, last) = (game.Get<GeneratorScript>(), game.Get<GeneratorScript>().availableObjects.Count - 1);
        // The cast drops the fraction, so the loop runs until 101 metres are reached.
        while ((int)game.Distance <= 100)
        {
            Assert.Equal(0, game.DistanceStep);
            Assert.NotEqual(last, world.randomIndex);
            player.Update();
        }
        // One more update lets the game notice the distance. The step is then 1, and the next one
        // is due at 200.
        player.Update();
        Assert.Equal((1, 200), (game.DistanceStep, game.LastDistanceStepValue));
        player.Seconds(150);
        Assert.InRange(world.SlowDownSpawned, 1, 3);
    }

    [Fact]
    public void Cars_come_towards_the_player_above_and_go_along_below()
    {
        var (player, game) = Start(Race);
        using var _ = player;
        game.Begin(game.Indestructabel(500));
        for (var second = 0; second < 60; second++)
        {
            player.Seconds(1);
            foreach (var car in player.Run.Scenes.All<enemycarcontrol>())
            {
                if (car.Get<Body>().Velocity == default) continue; // has just been put on the road
                // Cars in the upper lanes drive against the player, so their speed along X is
                // negative; the others have a positive one or none.
                Assert.Equal(car.oposite, car.Get<Body>().Velocity.X < 0);
                Assert.InRange(car.Object.Position.Y, car.oposite ? 0.85f : -2.05f, car.oposite ? 3.05f : 0.05f);
                // Angles above 180 are turned into negative ones: 350 becomes -10 and passes as a
                // slight tilt.
                var tilt = car.Object.Turn.Z > 180 ? car.Object.Turn.Z - 360 : car.Object.Turn.Z;
                Assert.InRange(tilt, -11, 11);
            }
        }
    }

    [Fact]
    public void A_police_car_wakes_up_when_passed_closely_calls_once_and_forgets_it_when_it_comes_again()
    {
        var (player, game) = Start(Race);
        using var _ = player;
        const int police = 8;
        // 1.5 units ahead and 1.3 to the side: near enough to wake the car in passing, but without
        // a crash.
        var car = Meet(player, game, new(1.5f, 1.3f, 0), police);
        var control = car.Get<PoliceControl>();
        player.Updates(3);
        Assert.False(control.SireneOn);
        player.Seconds(0.8);
        Assert.True(control.SireneOn && control.SireneLights!.Active);
        Assert.True(player.The<PoliceRadio>().PoliceRadioAudio.IsPlaying);
        Assert.Equal(2, control.scrollcontol.speedmultiplier);
        Pool.Return(car);
        // Far ahead and well to the side, so a siren that is on now could only be left over from
        // the last time.
        car = Meet(player, game, new(8, 3, 0), police);
        player.Updates(3);
        Assert.False(car.Get<PoliceControl>().SireneOn);
    }

    [Fact]
    public void Coins_lie_on_the_road_too()
    {
        var (player, game) = Start(Race);
        using var _ = player;
        player.Seconds(4);
        Assert.InRange(game.coins, 3u, 5u);
        // The number on the screen must agree with the count, not just lie in the same range.
        Assert.Equal($"{game.coins}", player.Object("During a run").Child("Coins/Number").Get<Label>().Text);
    }

    [Fact]
    public void A_near_miss_pays()
    {
        var (player, game) = Start(Race);
        using var _ = player;
        // The sideways 1.3 units let the player pass closely without touching the car.
        Meet(player, game, new(1.5f, 1.3f, 0));
        player.Seconds(1.2);
        Assert.False(game.dead);
        Assert.InRange(player.The<nearbycheck>().totalpoints, 20, 400);
    }
}
