/*
 * Checks what happens when the runner touches things: a crash, a stumble that brings the police,
 * or nothing. A test places things on a Track by lane and distance ahead, runs up to them, presses
 * keys and reads isGameOver, isPoliceIsNear and the lane. The baby starts in lane 1, Left1, and
 * the tests count on it. A stumble while the police are near ends the run, so the time between two
 * touches decides many results.
 */
using Playhouse.Engine.Input;
using Playhouse.Engine.Physics;
using Playhouse.Game.Games.Runner;

namespace Playhouse.Tests.Games.Runner;

public class ContactTests
{
    [Theory]
    [InlineData(14)]
    [InlineData(24)]
    [InlineData(36)]
    public void A_head_on_crash_ends_the_run_at_any_speed_and_in_every_lane(float speed)
    {
        for (var lane = 0; lane < 4; lane++)
        {
            using var track = new Track();
            // Turns the lane number, 0 to 3 from left to right, into the baby's position. The same
            // number goes to Put, so baby and obstacle share a lane.
            var stands = new[] { enumposition.Left, enumposition.Left1, enumposition.Rigt1, enumposition.Right }[lane];
            track.Baby.Running.CurrentPosition = stands;
            track.Baby.Running.RunningSpeed = track.Baby.Running.CurrentSpeed = speed;
            track.Put(lane, 30 + 0.17f * lane); // a step may end just before it, or far within
            track.Run(34);
            Assert.Equal((true, stands), (track.Baby.isGameOver, track.Baby.Running.CurrentPosition));
        }
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Cans_on_a_line_make_one_stumble_who_does_not_slide(bool slides)
    {
        using var track = new Track();
        track.Place(new RoadThings("normal", new()).Cans[0], 1, 30);
        // The slide starts 6 before the cans at 30. Both cases run 36 in all, so the key is their
        // one difference.
        track.Run(24);
        if (slides) track.Player.Key(Key.Down);
        track.Run(12);
        Assert.Equal((false, !slides), (track.Baby.isGameOver, track.Baby.Chase.isPoliceIsNear));
    }

    [Theory]
    [InlineData(0)]
    [InlineData(2)]
    public void Whoever_runs_past_a_thing_in_the_next_lane_does_not_touch_it(int lane)
    {
        using var track = new Track();
        // Lanes 0 and 2 border on the baby's lane 1. The thing reaches from 20 to 32, and a run of
        // 50 passes its whole length.
        track.Put(lane, 20, length: 12);
        track.Run(50);
        Assert.False(track.Baby.isGameOver || track.Baby.Chase.isPoliceIsNear);
    }

    [Fact]
    public void A_brush_from_the_side_throws_one_lane_back_and_a_second_one_soon_after_ends_the_run()
    {
        using var track = new Track();
        track.Put(2, 12, length: 60);
        // After 20 the baby is beside the thing, which reaches from 12 to 72. The key therefore
        // leads into its side and not into its front.
        track.Run(20);
        track.Player.Key(Key.Right);
        track.Run(5);
        Assert.Equal((enumposition.Left1, true, false), (track.Baby.Running.CurrentPosition, track.Baby.Chase.isPoliceIsNear, track.Baby.isGameOver));
        // By now 31 are run, so the thing still lies alongside and the police are still near. This
        // second brush must end the run.
        track.Run(6);
        track.Player.Key(Key.Right);
        track.Run(5);
        Assert.True(track.Baby.isGameOver);
    }

    [Fact]
    public void Between_two_things_the_second_brush_ends_the_run_at_once()
    {
        using var track = new Track();
        track.Put(0, 12, length: 60);
        track.Put(2, 12, length: 60);
        track.Run(20);
        track.Player.Key(Key.Right);
        track.Player.Updates(6);
        // The first brush has already thrown the baby back to the middle, but the run goes on. The
        // next key then leads at once into the thing on the other side.
        Assert.Equal((enumposition.Left1, false), (track.Baby.Running.CurrentPosition, track.Baby.isGameOver));
        track.Player.Key(Key.Left);
        track.Player.Updates(9);
        Assert.True(track.Baby.isGameOver);
    }

    [Fact]
    public void Two_brushes_far_apart_are_two_stumbles()
    {
        using var track = new Track();
        track.Put(2, 12, length: 150);
        for (var i = 0; i < 2; i++)
        {
            track.Run(i == 0 ? 20 : 2);
            track.Player.Key(Key.Right);
            // After this wait the police must have gone again, so the second brush counts as a
            // first one. The length of 150 is there to keep the thing alongside for both.
            track.Player.Seconds(5.4);
            Assert.False(track.Baby.isGameOver || track.Baby.Chase.isPoliceIsNear);
        }
    }

    [Fact]
    public void The_edge_of_the_street_is_a_stumble_too()
    {
        using var track = new Track();
        track.Player.Key(Key.Left);
        track.Player.Key(Key.Left);
        // The first key reaches the outermost lane. The second meets the edge, which leaves the
        // lane as it is and brings the police.
        Assert.Equal((enumposition.Left, true), (track.Baby.Running.CurrentPosition, track.Baby.Chase.isPoliceIsNear));
        track.Player.Seconds(1);
        track.Player.Key(Key.Left);
        Assert.True(track.Baby.isGameOver);
    }

    [Fact]
    public void No_shield_holds_at_the_edge()
    {
        using var track = new Track();
        track.Baby.Running.CurrentPosition = enumposition.Left;
        track.Baby.Powers.ShieldAction(null);
        // With the police already near, one touch of the edge is enough to end the run, shield or
        // not.
        track.Baby.Chase.Approach();
        track.Player.Key(Key.Left);
        Assert.True(track.Baby.isGameOver);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void The_kerb_is_felt_in_the_air_too_but_a_kart_is_too_fast_for_the_police(bool drives)
    {
        using var track = new Track();
        if (drives) track.Baby.Karting.KartAction(null);
        else track.Baby.Riding.FlyAction();
        track.Player.Seconds(1);
        // The first key reaches the outer lane, the other two meet the edge. In flight that is a
        // stumble and then the end; in a kart neither counts.
        for (var i = 0; i < 3; i++) track.Player.Key(Key.Left);
        Assert.Equal((enumposition.Left, !drives), (track.Baby.Running.CurrentPosition, track.Baby.isGameOver));
    }

    [Theory]
    [InlineData(14, 1.35f)]
    [InlineData(24, 1.35f)]
    public void A_jump_clears_a_hurdle_and_a_slide_passes_under_a_bar(float speed, float height)
    {
        using var track = new Track();
        track.Baby.Running.RunningSpeed = track.Baby.Running.CurrentSpeed = speed;
        track.Put(1, 20, height);
        // The jump starts 0.3 seconds of running before the hurdle: at speed 14 after 15.8, at
        // speed 24 after 12.8. A fixed distance would not suit both speeds.
        track.Run(20 - speed * 0.3f);
        track.Player.Key(Key.Up);
        track.Run(speed);
        Assert.False(track.Baby.isGameOver || track.Baby.Chase.isPoliceIsNear);

        // The bar begins at 1.25 above the road, which leaves the gap for the slide.
        track.Put(1, 16, height: 4, from: 1.25f);
        track.Run(16 - speed * 0.3f);
        track.Player.Key(Key.Down);
        track.Run(speed * 0.8f);
        Assert.False(track.Baby.isGameOver || track.Baby.Chase.isPoliceIsNear);
    }

    [Fact]
    public void A_bin_in_the_way_brings_the_police_once_and_a_ball_is_only_fun()
    {
        using var track = new Track();
        track.Put(1, 12, tag: Tags.Ball);
        track.Run(18);
        Assert.False(track.Baby.Chase.isPoliceIsNear);
        track.Put(1, 8, tag: Tags.TrashCan);
        // The bin was placed 8 ahead of where the baby then stood, so 16 lead well past it. One
        // bin must bring the police but not end the run.
        track.Run(16);
        Assert.Equal((true, false), (track.Baby.Chase.isPoliceIsNear, track.Baby.isGameOver));
    }

    [Fact]
    public void A_manhole_that_was_hit_is_whole_when_it_is_used_again()
    {
        using var track = new Track();
        var manhole = track.Put(1, 12, tag: Tags.Manhole);
        track.Run(18);
        Assert.False(manhole.Get<Collider>().Enabled);
        // The hit switched the collider off. Giving the manhole back must switch it on, or the
        // next use would have one that nobody can touch.
        OBjectPooling.GiveBack(manhole);
        Assert.True(manhole.Get<Collider>().Enabled);
    }

    [Fact]
    public void A_policeman_who_runs_into_something_is_flung_away_and_the_baby_is_safe()
    {
        using var track = new Track();
        track.Player.Key(Key.Left);
        track.Player.Key(Key.Left);
        track.Player.Seconds(0.5);
        Assert.True(track.Baby.Chase.isPoliceIsNear);
        // A negative distance puts the thing behind the baby, in the outer lane it now runs in,
        // where the pursuer comes along.
        track.Put(0, -3);
        track.Run(6);
        Assert.Equal((false, false), (track.Baby.Chase.isPoliceIsNear, track.Baby.isGameOver));
    }
}
