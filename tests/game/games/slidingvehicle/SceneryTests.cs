/*
 * Checks what livens up the places of the sliding-vehicle game: ambient sounds, things that vanish
 * and return, flashing lights and wandering twinkles. Each test starts in a blank scene, places
 * small objects with the components in question and lets simulated time pass. Where a component
 * waits for a random time, its least and greatest wait are set equal, so that the test knows when
 * to look.
 */
using Playhouse.Engine.Scenes;
using Playhouse.Engine.Sound;
using Playhouse.Game.Games.SlidingVehicle;
using Playhouse.Game.Kit;
using Playhouse.Stage.Play;

namespace Playhouse.Tests.Games.SlidingVehicle;

public sealed class SceneryTests
{
    [Fact]
    public void Sounds_of_the_place_follow_the_players_switch()
    {
        using var player = new Player("Blank");
        AudioSource air = new("effects/wind_loop") { PlayOnStart = true, Loop = true }, call = new("effects/owl") { PlayOnStart = true };
        player.Run.Scenes.Place(new("Air") { Components = { air, new ActivateMusic() } });
        player.Run.Scenes.Place(new("Owl") { Components = { call, new ActivateAudioRandomly { minSeconds = 3, maxSeconds = 3 } } });
        player.Seconds(0.2);
        Assert.True(air.Enabled && call.Enabled);
        KitSounds.Effects.IsOn = false;
        // The wind obeys the switch almost at once. The owl looks at it only when its 3 seconds
        // are over, so it is checked after 3.2 more.
        player.Seconds(0.1);
        Assert.False(air.Enabled);
        player.Seconds(3.2);
        Assert.False(call.Enabled);
        KitSounds.Effects.IsOn = true;
        player.Seconds(3.2);
        Assert.True(air.Enabled && call.Enabled);
    }

    [Fact]
    public void What_switches_itself_off_comes_back_after_a_while_also_when_the_place_was_left()
    {
        using var player = new Player("Blank");
        SceneObject ball = new("Ball"), thing = new("Thing") { Components = { new SnowBall(ball) }, Children = { ball } };
        ball.Active = false;
        // The enabler sits on a neighbour, because a component on the thing itself would be
        // switched off with it.
        DelayedEnabler enabler = new(thing) { minRandomDelay = 2, maxRandomDelay = 2 };
        SceneObject place = new("Place") { Children = { thing, new("Back") { Components = { enabler } } } };
        player.Run.Scenes.Place(place);
        for (var round = 0; round < 3; round++)
        {
            player.Seconds(1);
            Assert.False(thing.Active);
            if (round == 1)
            {
                // Leaves the place in the middle of the wait. The 2.2 seconds after the return are
                // longer than a whole wait, so it may also begin anew.
                place.Active = false;
                player.Update();
                place.Active = true;
            }
            player.Seconds(2.2);
            Assert.True(thing.Active);
            thing.Send(nameof(SnowBall.SnowBallStart));
            Assert.True(ball.Active);
            // Stopping switches the thing off again, which the start of the next round relies on.
            thing.Send(nameof(SnowBall.SnowBallStop));
            player.Update();
        }
    }

    [Fact]
    public void Lights_shine_in_turn_and_twinkles_wander()
    {
        using var player = new Player("Blank");
        SceneObject red = new("Red"), blue = new("Blue");
        player.Run.Scenes.Place(new("Ambulance") { Components = { new AmbulanceLight(red, blue) }, Children = { red, blue } });
        ShinyThingManager first = new(new("Star")), second = new(new("Other"));
        player.Run.Scenes.Place(new("Stars") { Components = { first } });
        player.Run.Scenes.Place(new("More stars") { Components = { second } });
        player.Update();
        // A scene keeps one set of twinkles: the second manager removes its own object.
        Assert.Null(player.Run.Scenes.Find("More stars"));
        var stars = first.Object.Children.ToList();
        Assert.InRange(stars.Count, 23, 28);
        Assert.All(stars, static star => Assert.Equal("Star", star.Name));
        var (before, colours) = (stars.Select(static star => star.Position).ToList(), new List<bool>());
        for (var turn = 0; turn < 4; turn++)
        {
            Assert.NotEqual(red.Active, blue.Active);
            colours.Add(red.Active);
            // Longer than one light's turn and shorter than two, so each look finds the other
            // light on.
            player.Seconds(0.6);
        }
        Assert.Equal([true, false, true, false], colours);
        player.Seconds(8);
        // Each star is compared with its own earlier place, so a single one that stayed would be
        // found.
        Assert.DoesNotContain(stars, star => star.Position == before[stars.IndexOf(star)]);
    }
}
