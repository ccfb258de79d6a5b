using Playhouse.Game.Frame;
using Playhouse.Game.Games.Racing.Endless;
using Playhouse.Stage.Play;
using Playhouse.Stage.Racing;

namespace Playhouse.Tests.Games.Racing;

/// <summary>The flight and the race, played on their real scenes.</summary>
public sealed class EndlessPlayTests
{
    const string Flight = "Propeller Bix", Race = "Radided Azir";

    /// <summary>The flight nearly always lasts that long, the race four times of five; three attempts keep luck out of it.</summary>
    [Theory]
    [InlineData(Flight)]
    [InlineData(Race)]
    public void A_robot_with_a_childs_delay_lives_half_a_minute(string scene)
    {
        for (var attempt = 1; attempt <= 4; attempt++)
        {
            using var player = new Player(scene, new() { Seed = attempt });
            player.Updates(3);
            var robot = new EndlessRobot(player);
            robot.Play(30);
            Assert.Empty(player.Run.Log.Errors);
            if (!robot.IsOver) return;
        }
        Assert.Fail("It crashed every time.");
    }

    /// <summary>It is the largest thing to press.</summary>
    [Theory]
    [InlineData(Flight)]
    [InlineData(Race)]
    public void The_button_that_shoots_starts_a_run_too(string scene)
    {
        using var player = new Player(scene);
        player.Seconds(1);
        player.Tap(player.Object("Shoot"));
        player.Seconds(1);
        Assert.True(player.The<TwoDEndlessPlayerControl>().Distance > 1);
    }

    /// <summary>Whoever begins has time to learn: coins come first, a short tap steers, and the hand comes back to who does nothing.</summary>
    [Theory]
    [InlineData(Flight, 10, 15)]
    [InlineData(Race, 14, 15)]
    public void Small_children_have_some_seconds_to_learn(string scene, int all, int most)
    {
        var (lasted, shown) = (new List<int>(), false);
        foreach (var habit in Enum.GetValues<Child.Habit>())
            for (var seed = 1; seed <= 2; seed++)
            {
                using var player = new Player(scene, new() { Seed = seed });
                player.Updates(3);
                player.Tap(0.5f, 0.5f);
                var (game, seconds) = (player.The<TwoDEndlessPlayerControl>(), 0);
                new Child(player, habit, seed).Begin();
                for (; seconds < most && !game.dead; seconds++)
                {
                    player.Seconds(1);
                    shown |= habit == Child.Habit.Idle && player.Run.Scenes.All<PointingHand>().Any(static hand => hand.Target != null);
                }
                lasted.Add(seconds);
            }
        Assert.True(shown);
        Assert.True(lasted.Min() >= all && lasted.Order().ElementAt(2) == most, string.Join(' ', lasted));
    }

    /// <summary>It leads the car with a finger all the time, and often keeps its lane for long; the hero also flies by short touches.</summary>
    [Theory]
    [InlineData(Flight)]
    [InlineData(Race)]
    public void Who_steers_well_sees_no_hand(string scene)
    {
        using var player = new Player(scene, new() { Seed = 3 });
        player.Updates(3);
        var (game, robot) = (player.The<TwoDEndlessPlayerControl>(), new EndlessRobot(player));
        robot.Play(10);
        for (var second = 10; second < 30 && !game.dead; second++)
        {
            robot.Play(1);
            Assert.DoesNotContain(player.Run.Scenes.All<PointingHand>(), static hand => hand.Target != null);
        }
        Assert.True(game.Distance > 50);
    }

    [Fact]
    public void The_hand_shows_who_only_taps_how_long_to_press()
    {
        using var player = new Player(Flight);
        player.Updates(3);
        player.Tap(0.5f, 0.5f);
        player.Seconds(1.2);
        Assert.False(IsShown());
        player.Tap(0.5f, 0.5f);
        player.Seconds(0.5);
        Assert.True(IsShown());
        player.Tap(0.5f, 0.5f);
        for (var i = 0; i < 20; i++)
        {
            player.Update();
            Assert.True(IsShown());
        }
        player.Press(0.5f, 0.5f);
        player.Seconds(0.6);
        Assert.False(IsShown());

        bool IsShown() => player.Run.Scenes.All<PointingHand>().Any(static hand => hand.Target != null);
    }

    /// <summary>At the end it flies at sixty units a second.</summary>
    [Theory]
    [InlineData(Flight)]
    [InlineData(Race)]
    public void Five_minutes_without_an_end_stay_even_and_the_way_is_never_empty(string scene)
    {
        using var player = new Player(scene, new() { Seed = 2 }); // no snail bubble hangs in its way
        player.Updates(3);
        var game = player.The<TwoDEndlessPlayerControl>();
        player.Tap(0.5f, 0.5f);
        game.Begin(game.Indestructabel(400));
        player.Seconds(60);
        var objects = player.Run.Scenes.Objects.Count();
        var world = game.Get<GeneratorScript>();
        for (var second = 60; second < 300; second++)
        {
            var (x, previous) = (game.Object.Position.X, 0f);
            for (var i = 0; i < 60; i++)
            {
                player.Update();
                var way = game.Object.Position.X - x;
                if (i > 0) Assert.InRange(way / previous, 0.6f, 1.6f); // a boost is the largest change
                (x, previous) = (game.Object.Position.X, way);
            }
            foreach (var at in new[] { -4f, 0, 8 })
                Assert.Contains(world.currentRooms, room => MathF.Abs(room.Position.X - x - at) <= room.Child("floor").Scale.X / 2 + 0.01f);
        }
        Assert.False(game.dead);
        Assert.InRange(game.rigid.Velocity.X, 45, 70);
        Assert.InRange(player.Run.Scenes.Objects.Count(), objects - 50, objects + 200);
        Assert.Empty(player.Run.Log.Errors);
    }
}
