/*
 * Steers the baby by strokes and keys and checks the lane, height or slide that comes of it. Each
 * test opens its own Track, sends input through track.Player and lets the game go on by updates or
 * seconds before it reads the state from track.Baby. The baby starts in Left1, so one stroke leads
 * to Left or Rigt1, and two to the right lead to Right.
 */
using Playhouse.Engine.Input;
using Playhouse.Game.Games.Runner;

namespace Playhouse.Tests.Games.Runner;

public class MoveTests
{
    [Theory]
    [InlineData(0.3f, 0.5f, enumposition.Left)]
    [InlineData(0.7f, 0.52f, enumposition.Rigt1)]
    [InlineData(0.65f, 0.75f, enumposition.Left1)] // slanted: the stroke is wasted
    public void A_stroke_changes_one_lane_however_long_it_is(float x, float y, enumposition lane)
    {
        using var track = new Track();
        track.Player.Drag(0.5f, 0.5f, x, y, 0.4);
        Assert.Equal(lane, track.Baby.Running.CurrentPosition);
    }

    [Fact]
    public void A_finger_that_rests_on_the_screen_leaves_the_strokes_to_the_others()
    {
        using var track = new Track();
        var (input, screen) = (track.Player.Run.Input, track.Player.Run.Screen);
        // Finger 1 goes down first and is not lifted, so both strokes of finger 2 have to count
        // beside it: Left1 to Rigt1 to Right.
        input.Press(1, screen.At(0.1f, 0.9f));
        track.Player.Updates(2);
        foreach (var _ in new[] { 1, 2 })
        {
            input.Press(2, screen.At(0.5f, 0.5f));
            track.Player.Updates(2);
            input.Move(2, screen.At(0.7f, 0.5f));
            track.Player.Updates(2);
            input.Release(2);
            track.Player.Updates(2);
        }
        Assert.Equal(enumposition.Right, track.Baby.Running.CurrentPosition);
    }

    [Fact]
    public void A_key_moves_the_baby_within_two_updates_whenever_it_comes()
    {
        using var track = new Track();
        // Physics steps and updates fall together in every sixth update.
        for (var i = 0; i < 6; i++)
        {
            var (key, side) = i % 2 == 0 ? (Key.Right, 1) : (Key.Left, -1);
            var before = track.Baby.Object.WorldPosition.X;
            track.Player.Run.Input.PressKey(key);
            track.Player.Updates(2);
            Assert.True((track.Baby.Object.WorldPosition.X - before) * side > 0.2f, $"update {i}");
            track.Player.Run.Input.ReleaseKey(key);
            // With the 2 updates above, a round takes 61, one more than ten sixes, so the six
            // rounds press their key at six different places of the cycle.
            track.Player.Updates(59);
        }
    }

    [Fact]
    public void A_jump_that_is_wanted_in_the_air_comes_after_landing()
    {
        using var track = new Track();
        track.Player.Key(Key.Up);
        track.Player.Seconds(0.4);
        // Pressed while the first jump still lasts. No key follows, so a height above 3 after the
        // landing can come only of this press.
        track.Player.Key(Key.Up);
        track.Player.Until(() => track.Baby.Running.CH.IsGrounded, 1);
        track.Player.Seconds(0.3);
        Assert.True(track.Baby.Object.WorldPosition.Y > 3);
    }

    [Fact]
    public void A_stroke_down_in_the_air_drops_the_baby_into_a_slide()
    {
        using var track = new Track();
        track.Player.Key(Key.Up);
        track.Player.Seconds(0.3);
        track.Player.Key(Key.Down);
        track.Player.Seconds(0.2);
        Assert.Equal((true, true), (track.Baby.Running.isSlidingDown, track.Baby.Running.CH.IsGrounded));
        track.Player.Seconds(1);
        Assert.False(track.Baby.Running.isSlidingDown);
    }

    [Theory]
    [InlineData(0, 0, 2.58f)]
    [InlineData(3, 3, 3.0f)]
    [InlineData(3, 7, 0)]
    public void A_kart_jumps_as_high_as_its_level_says(int kart, int level, float height)
    {
        using var track = new Track($"CurrentCar {kart}", $"KartJump {level}");
        track.Baby.Karting.KartAction(null);
        var (from, most) = (track.Baby.Object.WorldPosition.Y, 0f);
        track.Player.Run.Input.PressKey(Key.Up);
        for (var i = 0; i < 60; i++)
        {
            track.Player.Update();
            most = MathF.Max(most, track.Baby.Object.WorldPosition.Y - from);
        }
        // The greatest rise is counted from 0, so where 0 is expected the baby may rise by 0.2 at
        // most.
        Assert.InRange(most, height - 0.2f, height + 0.2f);
    }
}
