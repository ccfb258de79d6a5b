/*
 * Plays the places where prizes are won: the wheel, the gift after a run and the egg. The wheel
 * and the egg are opened as scenes of their own in a Player, while the gift is shown at the end of
 * a run on a Track. What was won is read from the static ShopData, and Shown works out from the
 * wheel's shape which sector the pointer is on, as a check on WheelSelection.
 */
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Input;
using Playhouse.Game.Games.Runner;
using Playhouse.Stage.Play;
using static Playhouse.Game.Games.Runner.enumWheelSelection;

namespace Playhouse.Tests.Games.Runner;

public class PrizeTests
{
    [Fact]
    public void The_wheel_gives_the_sector_at_which_it_stops()
    {
        using var player = new Player("fortuneWheel");
        var wheel = player.The<Wheel>();
        player.Seconds(0.5);
        // Neither a tap nor a stroke to the side may set the wheel off; the stroke along the
        // screen's height below does.
        player.Tap(0.5f, 0.5f);
        player.Drag(0.4f, 0.5f, 0.6f, 0.5f);
        Assert.False(wheel.isStartRotating);
        player.Drag(0.5f, 0.5f, 0.5f, 0.6f);
        Assert.True(wheel.isStartRotating);
        // The back key must not break off a spin: the wheel still turns 4 seconds later and stops
        // within 2 more.
        player.Key(Key.Escape);
        player.Seconds(4);
        Assert.True(wheel.isStartRotating);
        player.Until(() => !wheel.isStartRotating, 2, "the end of the spin");

        Assert.Equal(Shown(wheel), Wheel.WheelSelection.ToString());

        // A touch closes the prize, but not at once, and then the wheel rests for a moment.
        player.Tap(0.5f, 0.5f);
        Assert.False(wheel.Object.ActiveInTree);
        player.Seconds(0.6);
        player.Tap(0.5f, 0.5f);
        Assert.True(wheel.Object.ActiveInTree);
        // Comes right after the prize was closed, so the wheel must not turn yet.
        player.Drag(0.5f, 0.4f, 0.5f, 0.6f);
        Assert.False(wheel.isStartRotating);
        player.Seconds(0.5);
        player.Key(Key.Escape);
        player.UntilScene("MainMenue");
    }

    [Fact]
    public void Wherever_the_wheel_stops_it_gives_what_its_pointer_shows()
    {
        using var player = new Player("fortuneWheel");
        var wheel = player.The<Wheel>();
        for (var angle = 1; angle < 360; angle += 2)
        {
            // Turned by hand without a spin, as the selection has to follow the angle alone. The
            // angle is part of both sides below so that a failure names it.
            wheel.Object.Turn = new(0, 0, -angle);
            player.Seconds(0.1);
            Assert.Equal((angle, Shown(wheel)), (angle, Wheel.WheelSelection.ToString()));
        }
    }

    [Fact]
    public void The_thief_takes_what_this_wheel_gave_and_no_more()
    {
        using var player = new Player("fortuneWheel", new() { Preferences = new() { ["CoinsInHand"] = "30", ["MagnetInHjand"] = "2" } });
        // Each row holds what is owned after that spin and builds on the row before. Bankrupt
        // leads back to the 30 coins, 2 magnets and 9 lives from before the first spin, and a
        // second one in a row changes nothing.
        var wheel = player.The<Wheel>();
        (enumWheelSelection, int, int, int)[] spins =
        [
            (Bankrupt, 30, 2, 9), (C1000, 1030, 2, 9), (Magnet, 1030, 3, 9), (Life, 1030, 3, 10), (C10000, 3030, 3, 10),
            (Bankrupt, 30, 2, 9), (Bankrupt, 30, 2, 9),
        ];
        foreach (var (kind, coins, magnets, lives) in spins)
        {
            Wheel.WheelSelection = kind;
            wheel.UpdateGift();
            Assert.Equal((coins, magnets, lives), (ShopData.CoinsInHand, ShopData.MagnetInHjand, ShopData.KeyInHand));
            // The button works only while a magnet won here is there, that is above the 2 brought
            // along.
            Assert.Equal(magnets > 2, wheel.Counters[Magnet].Button.Enabled);
        }
        Assert.Equal(("0", "0"), (wheel.Coins.Text, wheel.Counters[Life].Number.Text));
        for (var i = 0; i < 50; i++) Assert.True(wheel.Qustion().Amount > 0);
    }

    [Fact]
    public void A_gift_can_be_raised_up_to_five_times()
    {
        using var track = new Track("CoinsInHand 0", "MagnetInHjand 0");
        var player = track.Player;
        track.Baby.GiftCount = 1;
        track.Baby.End.Show(EndScreen.Gift);
        player.Seconds(1);
        player.Tap(0.5f, 0.7f);
        player.Seconds(0.6);
        var gift = player.The<GiftManager>();
        Assert.True(gift.TVal > 0);
        var (first, owned) = (gift.TVal, Owned());
        for (var raised = 1; raised <= 5; raised++)
        {
            if (raised > 3) gift.SpawnedTime = raised;
            gift.DoubleUPBUttonClick();
            // Each raise shows one more share of the first value and adds half of what is then
            // shown. A first value of 4 shows 8, 12, 16, 20, 24 and adds 4, 6, 8, 10, 12.
            owned += first * (raised + 1) / 2;
            Assert.Equal((first * (raised + 1), owned), (gift.TVal, Owned()));
            player.Seconds(5.5);
        }
        Assert.False(gift.DoubleUPButon.Object.Active);

        // On to the wheel, and by itself to the result.
        player.Tap(player.Object("Next"));
        player.Until(() => player.Run.Scenes.Find("Game Over") != null, 8, "the result");

        // A sum over coins and all kinds of pieces, so the test need not know which kind the gift
        // was.
        static int Owned() =>
            ShopData.CoinsInHand + ShopData.MagnetInHjand + ShopData.KartInHand + ShopData.SupperPowerInHand + ShopData.JetInHand + ShopData.JumpShoueInHand;
    }

    [Fact]
    public void The_back_key_leads_from_the_gift_to_the_wheel_and_a_button_there_to_the_result()
    {
        using var track = new Track();
        var player = track.Player;
        track.Baby.End.Show(EndScreen.Gift);
        player.Seconds(0.5);
        player.Key(Key.Escape);
        Assert.Equal(EndScreen.Wheel, track.Baby.End.Shown);
        player.Seconds(1);
        player.Tap(player.Object("Next"));
        Assert.Equal(EndScreen.GameOver, track.Baby.End.Shown);
    }

    [Fact]
    public void An_egg_hatches_once_and_the_way_back_is_the_menu()
    {
        using var player = new Player("EggMainmenue");
        player.Seconds(0.5);
        for (var taps = 0; taps < 4; taps++) player.Tap(0.5f, 0.6f);
        player.Seconds(1.5);
        var coins = ShopData.CoinsInHand;
        var pieces = ShopData.MagnetInHjand + ShopData.KartInHand + ShopData.SupperPowerInHand + ShopData.JetInHand + ShopData.JumpShoueInHand;
        // The egg holds either coins or pieces, so one of the two ranges has to fit.
        Assert.True(coins is >= 1200 and <= 3200 || pieces is >= 4 and <= 9);
        player.Tap(player.Object("Back"));
        player.UntilScene("MainMenue");
    }

    /// <summary>The sector whose form lies under the pointer.</summary>
    static string Shown(Wheel wheel) => wheel.Object.Child("Sectors").Children.Single(sector =>
    {
        // The corner's X over its Y is the sine of half the sector's angle: 0.5 gives 30 degrees
        // to either side. IEEERemainder brings the summed turns to between -180 and 180, so 350
        // counts as -10. Single fails if no sector or more than one matches.
        var corner = sector.Get<MeshVisual>().Mesh!.Most;
        return MathF.Abs(MathF.IEEERemainder(sector.Turn.Z + wheel.Object.Turn.Z, 360)) < float.RadiansToDegrees(MathF.Asin(corner.X / corner.Y));
    }).Name;
}
