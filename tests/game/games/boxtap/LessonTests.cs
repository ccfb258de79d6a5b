using Playhouse.Game.Frame;
using Playhouse.Game.Games.BoxTap;
using Playhouse.Game.Kit;
using Playhouse.Stage.Play;

namespace Playhouse.Tests.Game.BoxTap;

public sealed class LessonTests
{
    const float Pause = 1.2f;

    [Theory]
    [InlineData(1), InlineData(2), InlineData(3), InlineData(4), InlineData(5), InlineData(6)]
    [InlineData(7), InlineData(8), InlineData(9), InlineData(10), InlineData(11), InlineData(12)]
    public void Who_does_what_the_hand_shows_wins(int level)
    {
        using var player = Levels.Play(1, level);
        while (!LevelCompleted.IsShown)
        {
            player.Seconds(Pause);
            if (!LevelCompleted.IsShown) Follow(player);
        }
        Assert.True(LevelCompleted.instance!.success, $"after {player.Run.Time.Now} s");
        Assert.Equal(0, player.Run.Log.ErrorCount);
    }

    static void Follow(Player player)
    {
        if (Array.Find(PowerUp.All, power => player.Run.Scenes.Find(power.Hand) is not null) is { } power) player.Tap(player.Object(power.Button));
        else if (player.Run.Scenes.All<PointingHand>().Find(static hand => hand.Target != null) is { } hand) player.Tap(hand.Target!);
    }

    [Fact]
    public void The_hand_waits_as_long_in_a_later_level_as_in_the_first()
    {
        using var player = Levels.Play(1, 13);
        player.Seconds(12);
        player.Run.Scenes.Load("PokeCrate_InApp_Game");
        player.Seconds(7);
        Assert.Null(player.The<Guide>().Best);
        player.Seconds(2);
        Assert.NotNull(player.The<Guide>().Best);
    }
}
