/*
 * Plays through the powers, karts, vehicles and rockets of a run and checks how long they last,
 * which hits they take and what they leave behind. Each test opens its own Track, often with
 * stored values such as "CurrentCar 2", and begins something through track.Baby or the buttons.
 * Put and Place lay things in a lane at a distance ahead, and Run carries the baby on to them,
 * while Seconds and Updates let time pass. Mount and Mounts turn a Ride into the call that begins
 * it. Stock and coins are read from the static ShopData and MyCharacter.
 */
using Playhouse.Engine.Input;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Physics;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Games.Runner;

namespace Playhouse.Tests.Games.Runner;

public class PowerTests
{
    /// <summary>
    /// A null with a type, so that ShieldAction(Nothing) means the version for a collider and not
    /// the one that takes a number, as in ShieldAction(3f).
    /// </summary>
    static Collider? Nothing => null;

    [Theory]
    [InlineData(1, 6)]
    [InlineData(4, 9)]
    public void A_magnet_lasts_longer_with_each_level_and_brings_the_coins_ahead(int level, float seconds)
    {
        using var track = new Track($"MagnetLevel {level}");
        var coins = new PickUps().Coins(10);
        // The coins lie in lane 3 and the baby stays in lane 1, so it gets all ten only if the
        // magnet brings them.
        track.Place(coins, 3, 20);
        track.Baby.Powers.MagnetAction(Nothing);
        track.Player.Seconds(2);
        Assert.Equal((10, true), (MyCharacter.Coins, track.Baby.Powers.MagnetObj.ActiveInTree));
        // Together with the 2 seconds above this ends 0.1 before the time is up, and the next wait
        // ends 0.1 after it: 5.9 and 6.1 seconds at level 1.
        track.Player.Seconds(seconds - 2.1);
        Assert.True(track.Baby.Powers.isMagnetStarted);
        track.Player.Seconds(0.2);
        Assert.False(track.Baby.Powers.isMagnetStarted || track.Baby.Powers.MagnetObj.ActiveInTree);
    }

    [Fact]
    public void A_kart_with_two_shields_ends_at_the_third_hit_and_then_the_baby_runs_on()
    {
        using var track = new Track("CurrentCar 2", "KartShield 2");
        track.Baby.Karting.KartAction(null);
        for (var hit = 1; hit <= 3; hit++)
        {
            // Checked before each hit, so the kart must have outlived the first two; the third is
            // taken in the last round and judged after the loop.
            Assert.True(track.Baby.Riding.Ride == Ride.Kart);
            track.Put(1, 15);
            track.Run(20);
        }
        track.Player.Seconds(0.6);
        Assert.Equal((false, false), (track.Baby.Riding.Ride == Ride.Kart, track.Baby.isGameOver));
        Assert.False(track.Baby.Karting.kartObject[2].Active);
        // The same hit without a kart ends the run, which shows that no shield is left over from
        // the ride.
        track.Put(1, 15);
        track.Run(20);
        Assert.True(track.Baby.isGameOver);
    }

    [Fact]
    public void What_a_kart_has_run_down_stays_away_until_it_is_passed_whatever_is_laid_ahead()
    {
        using var track = new Track("CurrentCar 2", "KartShield 2");
        track.Baby.Karting.KartAction(null);
        var thing = track.Put(1, 15, length: 8);
        // Moves the box away from the object's own position, so the hit comes while the object
        // itself still lies ahead and the first MendPassed must leave it hidden.
        thing.Get<BoxCollider>().Offset += new System.Numerics.Vector3(0, 0, -4);
        track.Player.Until(() => !thing.Active, 3, "the hit");
        track.Baby.Contacts.MendPassed();
        Assert.False(thing.Active);
        track.Run(10);
        track.Baby.Contacts.MendPassed();
        Assert.True(thing.Active);
    }

    [Fact]
    public void A_new_kart_is_not_taken_away_by_the_end_of_the_old_one()
    {
        using var track = new Track();
        var baby = track.Baby;
        baby.Karting.KartAction(null);
        baby.Karting.StopKart(null);
        track.Player.Seconds(0.3);
        baby.Karting.StopKart(null); // hit once more while it leaves
        // The condition itself does the boarding: KartAction is tried again until it returns true,
        // which is the earliest moment at which a new kart can be had.
        track.Player.Until(() => baby.Karting.KartAction(null), 1, "the next kart");
        // Long enough for anything still pending from the two StopKart calls to show itself by
        // ending the new ride.
        track.Player.Seconds(1);
        Assert.True(baby.Riding.Ride == Ride.Kart);
    }

    [Fact]
    public void The_first_kart_has_no_shield_whatever_is_stored()
    {
        // With kart 0 the stored 5 and 3 must both be read as 0.
        using var track = new Track("CurrentCar 0", "KartShield 5", "KartJump 3");
        Assert.Equal((0, 0), (track.Baby.Karting.KartShield, track.Baby.Karting.KartJumpHight));
    }

    /// <summary>
    /// The text lists the powers that begin on that ride. They are pressed in the order springs,
    /// kart, rocket on the same track, so each meets what the one before has begun; on foot the
    /// kart has to end the springs.
    /// </summary>
    [Theory]
    [InlineData(Ride.None, "springs kart rocket")]
    [InlineData(Ride.Kart, "rocket")]
    [InlineData(Ride.Motorcycle, "")]
    [InlineData(Ride.JumperBall, "")]
    [InlineData(Ride.JetPack, "")]
    [InlineData(null, "springs kart rocket")]
    public void A_press_takes_a_power_from_stock_and_begins_what_the_ride_allows(Ride? ride, string begins)
    {
        using var track = new Track("JumpShoueInHand 1", "KartInHand 1", "JetInHand 1", "MagnetInHjand 1", "SupperPowerInHand 1");
        var (baby, buttons) = (track.Baby, track.Player.The<POwerUpButtons>());
        Mount(baby, ride);
        Press("springs", buttons.StartJumpBall, () => ShopData.JumpShoueInHand, () => baby.Powers.isJumpBallStart);
        Press("kart", buttons.StartKart, () => ShopData.KartInHand, () => baby is { Riding.Ride: Ride.Kart, Powers.isJumpBallStart: false });
        Press("rocket", buttons.StartJet, () => ShopData.JetInHand, () => baby.Riding.IsFlying);
        buttons.StartMagnet();
        buttons.StartShiledAction();
        Assert.Equal((0, 0, true, true), (ShopData.MagnetInHjand, ShopData.SupperPowerInHand, baby.Powers.isMagnetStarted, baby.Powers.isShiledStarted));

        // The stock must fall to 0 even where the ride lets nothing begin, and then the ride must
        // be the same as before the press. The name stands on both sides of the comparison only to
        // appear in a failure.
        void Press(string power, Action button, Func<int> stock, Func<bool> isOn)
        {
            var before = baby.Riding.Ride;
            button();
            track.Player.Updates(2);
            Assert.Equal((power, 0), (power, stock()));
            if (begins.Contains(power)) Assert.True(isOn(), power);
            else Assert.Equal((power, before), (power, baby.Riding.Ride));
        }
    }

    [Fact]
    public void Whatever_is_boarded_after_whatever_else_the_baby_runs_on_its_own_feet_in_the_end()
    {
        // One track serves all 25 pairs, so whatever a ride leaves behind also disturbs the pairs
        // after it.
        using var track = new Track("CurrentCar 1", "KartShield 3");
        var baby = track.Baby;
        Ride?[] rides = [Ride.Kart, Ride.Motorcycle, Ride.JumperBall, Ride.JetPack, null];
        foreach (var (first, second) in rides.SelectMany(first => rides.Select(second => (first, second))))
        {
            Assert.True(Mounts(baby, first));
            track.Player.Updates(20);
            // In flight everything but the motorcycle can begin, even another rocket. On any other
            // ride nothing can, except a rocket from a kart: kart then rocket is true, motorcycle
            // then rocket false.
            var begins = first == null ? second != Ride.Motorcycle : (first, second) == (Ride.Kart, null);
            Assert.Equal((first, second, begins), (first, second, Mounts(baby, second)));
            track.Player.Updates(20);
            // A kart is left by hand here; the other rides are waited for until they end by
            // themselves.
            if (baby.Riding.Ride == Ride.Kart) baby.Karting.GetOut();
            track.Player.Until(() => baby.Riding is { Ride: Ride.None, IsFlying: false }, 12, "the end of the ride");
            track.Player.Updates(2);
            SceneObject[] seen = [baby.Riding.Missile, baby.Riding.Motor_Bike, baby.Riding.JummperBall, baby.Riding.Jet_Pack, .. baby.Karting.kartObject];
            Assert.DoesNotContain(seen, static ride => ride.Active);
            // The figure must hang below BabyRoot again and the chase must be back in sight,
            // whichever ride had changed them.
            Assert.Equal((baby.Running.BabyRoot, true), (baby.Am.Object.Parent, baby.Chase.SubObject.Active));
        }
    }

    [Fact]
    public void After_a_crash_nothing_is_taken_from_stock()
    {
        using var track = new Track("MagnetInHjand 1", "KartInHand 1");
        // The crash has to come first: the buttons are pressed only when the run is over, and the
        // stock of one each must stay.
        track.Put(1, 10);
        track.Run(20);
        track.Player.The<POwerUpButtons>().StartMagnet();
        track.Player.The<POwerUpButtons>().StartKart();
        Assert.Equal((true, 1, 1), (track.Baby.isGameOver, ShopData.MagnetInHjand, ShopData.KartInHand));
    }

    [Theory]
    [InlineData(Ride.Motorcycle)]
    [InlineData(Ride.JumperBall)]
    [InlineData(Ride.JetPack)]
    public void A_vehicle_takes_one_hit_and_leaves_others_on_the_street(Ride ride)
    {
        using var track = new Track();
        Mount(track.Baby, ride);
        // Another motorcycle lies in the baby's lane. Running 12 passes it at 8, and it must
        // neither replace the ride nor be taken away.
        var other = track.Place(new PickUps().Motorcycle.Copy(), 1, 8);
        track.Run(12);
        Assert.Equal((ride, true), (track.Baby.Riding.Ride, other.Active));
        track.Put(1, 15);
        track.Run(25);
        Assert.Equal((Ride.None, false), (track.Baby.Riding.Ride, track.Baby.isGameOver));
    }

    [Fact]
    public void A_flight_ends_a_kart_ride_and_lands_on_a_free_street()
    {
        using var track = new Track("CurrentCar 1", "KartShield 9");
        track.Baby.Karting.KartAction(null);
        track.Baby.Riding.FlyAction();
        track.Player.Seconds(3);
        Assert.True(track.Baby.Riding.IsFlying && track.Baby.Object.WorldPosition.Y > 8);
        track.Level.ObstacleSettings(10);
        // The 3 seconds above and these 9 make 12, well past the end of the flight, so the baby
        // must be back at street height.
        track.Player.Seconds(9);
        Assert.Equal((false, false), (track.Baby.Riding.IsFlying, track.Baby.isGameOver));
        Assert.InRange(track.Baby.Object.WorldPosition.Y, 1.5f, 1.7f);
        Assert.Equal(track.Baby.Running.BabyRoot, track.Baby.Am.Object.Parent);
    }

    [Fact]
    public void A_power_that_is_taken_again_lasts_its_whole_time_anew_and_its_ring_only_drops_back()
    {
        using var track = new Track();
        var (powers, screen) = (track.Baby.Powers, track.Baby.GS);
        Take();
        track.Player.Seconds(3);
        Take();
        track.Player.Updates(2);
        Image[] rings = [screen.SuperPowerTimer, screen.MagnetTimer, screen.SpringShoueTimer, screen.JetTimer];
        // The time already run stays in the reckoning: a shield of 5 seconds taken again after 3
        // stands at 3 / 8 = 0.375 and climbs from there. The rocket's ring begins again at 0.
        float[] again = [3f / (3 + 5), 3f / (3 + 6), 3f / (3 + 12), 0];
        Assert.All(rings, (ring, i) => Assert.Equal(again[i], ring.Filled, 0.02f));
        var fullest = new float[rings.Length];
        // Thirteen seconds outlast the longest power, the springs with 12, so each ring has shown
        // its highest value by then.
        for (var i = 0; i < 13 * 60; i++)
        {
            track.Player.Update();
            for (var ring = 0; ring < rings.Length; ring++) fullest[ring] = Math.Max(fullest[ring], rings[ring].Filled);
        }
        float[] full = [1, 1, 1, (9.6f - 3) / 9.6f]; // the second rocket still burns when the first ends the flight
        Assert.All(fullest, (part, i) => Assert.Equal(full[i], part, 0.02f));

        void Take()
        {
            powers.ShieldAction(Nothing);
            powers.MagnetAction(Nothing);
            powers.JumpBallStart(Nothing);
            track.Baby.Riding.FlyAction();
        }
    }

    [Fact]
    public void A_shield_that_is_taken_after_a_revival_lasts_its_time_without_a_ring()
    {
        using var track = new Track();
        var (powers, screen) = (track.Baby.Powers, track.Baby.GS);
        powers.ShieldAction(3f);
        track.Player.Seconds(1);
        powers.ShieldAction(Nothing);
        // The second shield lasts 5 seconds from its own start: 4.8 are watched here and 0.3 more
        // end it. Had the end of the first one counted, it would have stopped after about 2.
        for (var i = 0; i < 4.8 * 60; i++)
        {
            track.Player.Update();
            Assert.Equal((true, 0, 1), (powers.isShiledStarted, screen.SuperPowerTimer.Filled, screen.SupperPowerImage.Tint.A));
        }
        track.Player.Seconds(0.3);
        Assert.False(powers.isShiledStarted || powers.Shield.Active);
    }

    [Fact]
    public void A_second_rocket_makes_no_flight_longer()
    {
        using var track = new Track();
        track.Baby.Riding.FlyAction();
        track.Player.Seconds(5);
        track.Baby.Riding.FlyAction();
        // Makes 9.4 seconds since the first rocket, still in flight; 0.4 more make 9.8, and the
        // flight must be over although the second rocket began only at 5.
        track.Player.Seconds(4.4);
        Assert.True(track.Baby.Riding.IsFlying);
        track.Player.Seconds(0.4);
        Assert.Equal((false, true, false), (track.Baby.Riding.IsFlying, track.Baby.Chase.SubObject.Active, track.Baby.Riding.Missile.Active));
    }

    [Fact]
    public void A_shield_breaks_what_it_meets_and_protects_no_longer_then()
    {
        using var track = new Track("SupperPowerInHand 2");
        var buttons = track.Player.The<POwerUpButtons>();
        buttons.StartShiledAction();
        var thing = track.Put(1, 12);
        // Removed means gone for good, while a thing that a kart has hit is only hidden and can
        // come back.
        track.Player.Until(() => thing.Removed, 3, "the hit");
        buttons.StartShiledAction(); // before the old one has lost its effect
        buttons.StartShiledAction();
        // Two pressed shields came from stock and the third press found none, so the stock ends at
        // 0 and not below it.
        Assert.Equal(0, ShopData.SupperPowerInHand);
        track.Put(1, 15);
        track.Run(20);
        Assert.False(track.Baby.isGameOver);
        track.Put(1, 12);
        track.Run(16);
        Assert.True(track.Baby.isGameOver);
    }

    [Fact]
    public void A_power_from_a_button_goes_on_when_the_buttons_are_hidden()
    {
        using var track = new Track("MagnetInHjand 1");
        track.Player.The<POwerUpButtons>().StartMagnet();
        track.Player.Updates(2);
        // The buttons' display is switched off while the magnet runs, so its end after 6 seconds
        // must not hang on anything that stops with the display.
        track.Player.Object("Display").Active = false;
        track.Player.Seconds(6.2);
        Assert.False(track.Baby.Powers.isMagnetStarted);
    }

    [Fact]
    public void Coins_climb_a_scale_and_the_thief_takes_only_those_of_the_run()
    {
        using var track = new Track("CoinsInHand 100");
        var pickUps = new PickUps();
        track.Place(pickUps.Coins(6), 1, 5);
        track.Run(22);
        // The first coin sounds at pitch 1 and each further one 0.125 higher, so six coins end at
        // 1.625. The stored 100 grow by the same six.
        Assert.Equal((6, 106, 1 + 5 * 0.125f), (MyCharacter.Coins, ShopData.CoinsInHand, track.Baby.Collecting.coinPItch));
        track.Place(pickUps.Thief.Copy(), 1, 8);
        track.Run(12);
        // The count of the run falls to 0, but the stored coins keep the 6 that were collected.
        Assert.Equal((0, 106), (MyCharacter.Coins, ShopData.CoinsInHand));
    }

    [Fact]
    public void A_revived_baby_runs_on_through_what_had_stopped_it()
    {
        using var track = new Track();
        track.Put(1, 10);
        track.Run(20);
        track.Player.Seconds(2);
        track.Baby.Review();
        // Nothing takes the obstacle away in between, so the baby has to get past the very thing
        // that stopped it.
        track.Run(30);
        Assert.Equal((false, true), (track.Baby.isGameOver, track.Baby.Am.Object.ActiveInTree));
        Assert.True(track.Player.The<SmoothFollow>().Dog.Active);
    }

    [Fact]
    public void A_new_run_from_the_pause_runs()
    {
        using var track = new Track();
        track.Player.Key(Key.Escape);
        Assert.Equal(0, track.Player.Run.Time.Pace);
        track.Player.The<GUIScript>().RestartGame();
        // Were the pace still 0 after the restart, the metres would not grow in this time.
        track.Player.Seconds(8);
        Assert.True(MyCharacter.MetersRun > 3);
    }

    /// <param name="ride">None at all is a rocket.</param>
    static void Mount(MyCharacter baby, Ride? ride) => Assert.True(Mounts(baby, ride));

    /// <summary>
    /// Returns whether the ride began, so a refusal can be tested too. Ride.None falls to the last
    /// case, boards nothing and counts as done.
    /// </summary>
    static bool Mounts(MyCharacter baby, Ride? ride) => ride switch
    {
        Ride.Kart => baby.Karting.KartAction(null),
        Ride.Motorcycle => baby.Riding.StartMotorCyle(null),
        Ride.JumperBall => baby.Riding.Start_jump_Ball(null),
        Ride.JetPack => baby.Riding.Start_Jet_Pack(null),
        null => baby.Riding.FlyAction(),
        _ => true,
    };
}
