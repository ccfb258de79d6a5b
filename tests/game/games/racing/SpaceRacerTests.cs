using Playhouse.Engine.Input;
using Playhouse.Game.Games.Racing.SpaceRacer;
using Playhouse.Stage.Play;
using Playhouse.Stage.Racing;

namespace Playhouse.Tests.Games.Racing;

public sealed class SpaceRacerTests
{
    /// <summary>The robot fails once in thirty flights; three attempts keep luck out of it.</summary>
    [Fact]
    public void A_robot_flies_for_five_minutes_through_every_section()
    {
        for (var seed = 1; seed <= 3; seed++)
        {
            using var player = Start(seed);
            var (robot, track, seen) = (new SpaceRobot(player), player.The<LevelXManager>(), new HashSet<string>());
            for (var i = 0; i < 100 && !robot.IsOver; i++)
            {
                robot.Fly(3);
                seen.Add(track.Section.Object.Name);
            }
            Assert.Empty(player.Run.Log.Errors);
            if (robot.IsOver) continue;
            Assert.Equal(track.Object.Children.Count - 1, seen.Count);
            return;
        }
        Assert.Fail("It hit something every time.");
    }

    static Player Start(int seed = 1)
    {
        var player = new Player("Zuved Aravu", new() { Seed = seed, Width = 1280, Height = 720 });
        player.Seconds(1);
        player.Key(Key.Return);
        player.Until(() => player.Run.Scenes.Find<PlayerControl>() != null);
        return player;
    }
}
