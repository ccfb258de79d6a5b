/*
 * Checks where the runner's camera stands against the baby: sideways, in height and in distance. A
 * test builds its own Track, gives keys or actions, lets game time pass and then compares world
 * positions, so it needs no picture.
 */
using Playhouse.Engine.Input;
using Playhouse.Game.Games.Runner;

namespace Playhouse.Tests.Games.Runner;

public class CameraTests
{
    [Fact]
    public void It_follows_sideways_at_once_and_keeps_its_height_in_a_jump()
    {
        using var track = new Track();
        var (camera, baby) = (track.Player.Object("Main Camera"), track.Baby.Object);
        track.Player.Seconds(1);
        var height = camera.WorldPosition.Y;
        track.Player.Key(Key.Right);
        track.Player.Key(Key.Up);
        // Both keys are already down here, so lane change and jump overlap. Comparing after every
        // update catches a lag that would be gone by the end.
        for (var i = 0; i < 30; i++)
        {
            track.Player.Update();
            Assert.Equal(baby.WorldPosition.X, camera.WorldPosition.X, 0.001f);
            Assert.Equal(height, camera.WorldPosition.Y, 0.2f);
        }
    }

    [Fact]
    public void It_is_low_in_a_tunnel_and_rises_behind_it_while_the_flight_goes_on()
    {
        using var track = new Track();
        var (camera, baby) = (track.Player.Object("Main Camera"), track.Baby);
        baby.Riding.FlyAction();
        track.Player.Seconds(1);
        track.Place(TownBuilder.EndOf(Tags.Tunnel, 0), 1, 60);
        track.Place(TownBuilder.EndOf(Tags.TunnelExt, 0), 1, 90);
        track.Run(60);
        // Above is the camera's height minus the baby's, so this range means level with it or up
        // to 2.5 below.
        Assert.InRange(Above(), -2.5f, 0);
        track.Player.Until(() => Above() > 3, 3, "the end of the tunnel");
        Assert.True(baby.Riding.IsFlying);

        float Above() => camera.WorldPosition.Y - baby.Object.WorldPosition.Y;
    }

    [Fact]
    public void It_stays_farther_back_in_flight()
    {
        using var track = new Track();
        var camera = track.Player.Object("Main Camera");
        // Taken before the flight starts, as the base for the extra distance of 5.
        var before = track.Z - camera.WorldPosition.Z;
        track.Baby.Riding.FlyAction();
        track.Player.Updates(2);
        Assert.Equal(before + 5, track.Z - camera.WorldPosition.Z, 0.1f);
    }
}
