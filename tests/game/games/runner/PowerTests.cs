using Playhouse.Engine.Input;
using Playhouse.Engine.Physics;
using Playhouse.Game.Games.Runner;

namespace Playhouse.Tests.Games.Runner;

public class PowerTests
{
    static Collider? Nothing => null;

    [Theory]
    [InlineData(1, 6)]
    [InlineData(4, 9)]
    public void A_magnet_lasts_longer_with_each_level_and_brings_the_coins_ahead(int level, float seconds)
    {
        using var track = new Track($"MagnetLevel {level}");
        var coins = new PickUps().Coins(10);
        track.Place(coins, 3, 20);
        track.Baby.Begin(track.Baby.MagnetAction(Nothing));
        track.Player.Seconds(2);
        Assert.Equal(10, MyCharacter.Coins);
        track.Player.Seconds(seconds - 2.1);
        Assert.True(track.Baby.isMagnetStarted);
        track.Player.Seconds(0.2);
        Assert.False(track.Baby.isMagnetStarted);
    }

    [Fact]
    public void A_kart_with_two_shields_ends_at_the_third_hit_and_then_the_baby_runs_on()
    {
        using var track = new Track("CurrentCar 2", "KartShield 2");
        track.Baby.KartAction(null, null);
        for (var hit = 1; hit <= 3; hit++)
        {
            Assert.True(track.Baby.isInkart);
            track.Put(1, 15);
            track.Run(20);
        }
        track.Player.Seconds(0.6);
        Assert.Equal((false, false), (track.Baby.isInkart, track.Baby.isGameOver));
        Assert.False(track.Baby.kartObject[2].Active);
        track.Put(1, 15);
        track.Run(20);
        Assert.True(track.Baby.isGameOver);
    }

    [Fact]
    public void The_first_kart_has_no_shield_whatever_is_stored()
    {
        using var track = new Track("CurrentCar 0", "KartShield 5", "KartJump 3");
        Assert.Equal((0, 0), (track.Baby.KartShield, track.Baby.KartJumpHight));
    }

    [Fact]
    public void Rides_exclude_each_other_and_take_one_hit()
    {
        using var track = new Track();
        var baby = track.Baby;
        baby.Begin(baby.JumpBallStart(Nothing));
        baby.Begin(baby.StartMotorCyle(Nothing));
        baby.Begin(baby.FlyAction());
        baby.Begin(baby.Start_Jet_Pack(Nothing));
        baby.Begin(baby.Start_jump_Ball(Nothing));
        baby.KartAction(null, null);
        track.Player.Updates(2);
        Assert.Equal((true, false, false, false, false, false),
            (baby.isInMOterCycle, baby.isFlying, baby.isInJetPack, baby.isInJumperBall, baby.isInkart, baby.isJumpBallStart));
        track.Put(1, 15);
        track.Run(25);
        Assert.Equal((false, false), (baby.isInMOterCycle, baby.isGameOver));
    }

    [Fact]
    public void A_flight_ends_a_kart_ride_and_lands_on_a_free_street()
    {
        using var track = new Track("CurrentCar 1", "KartShield 9");
        track.Baby.KartAction(null, null);
        track.Baby.Begin(track.Baby.FlyAction());
        track.Player.Seconds(3);
        Assert.True(track.Baby.isFlying && track.Baby.Object.WorldPosition.Y > 8);
        track.Level.ObstacleSettings(10);
        track.Player.Seconds(9);
        Assert.Equal((false, false), (track.Baby.isFlying, track.Baby.isGameOver));
        Assert.InRange(track.Baby.Object.WorldPosition.Y, 1.5f, 1.7f);
        Assert.Equal(track.Baby.BabyRoot, track.Baby.Am.Object.Parent);
    }

    [Fact]
    public void A_shield_breaks_what_it_meets_and_protects_no_longer_then()
    {
        using var track = new Track("SupperPowerInHand 1");
        track.Player.The<POwerUpButtons>().StartShiledAction();
        track.Player.The<POwerUpButtons>().StartShiledAction();
        Assert.Equal(0, ShopData.SupperPowerInHand);
        var thing = track.Put(1, 12);
        track.Run(16);
        Assert.True(thing.Removed);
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
        track.Player.Object("Display").Active = false;
        track.Player.Seconds(6.2);
        Assert.False(track.Baby.isMagnetStarted);
    }

    [Fact]
    public void Coins_climb_a_scale_and_the_thief_takes_only_those_of_the_run()
    {
        using var track = new Track("CoinsInHand 100");
        var pickUps = new PickUps();
        track.Place(pickUps.Coins(6), 1, 5);
        track.Run(22);
        Assert.Equal((6, 106, 1 + 5 * 0.125f), (MyCharacter.Coins, ShopData.CoinsInHand, track.Baby.coinPItch));
        track.Place(pickUps.Thief.Copy(), 1, 8);
        track.Run(12);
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
        track.Run(30);
        Assert.Equal((false, true), (track.Baby.isGameOver, track.Baby.Am.Object.ActiveInTree));
        Assert.True(track.Player.The<SmoothFollow>().Dog.Active);
    }

    [Fact]
    public void A_new_run_from_the_pause_runs()
    {
        using var track = new Track();
        track.Player.Key(Key.Escape);
        Assert.Equal(0, track.Player.Run.Time.Scale);
        track.Player.The<GUIScript>().RestartGame();
        track.Player.Seconds(8);
        Assert.True(MyCharacter.MetersRun > 3);
    }
}
