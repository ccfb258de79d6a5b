using Playhouse.Engine.Physics;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Games.TapGame;
using Playhouse.Game.Games.TapReskins.Candy;
using Playhouse.Game.Kit;

namespace Playhouse.Tests.Game.TapGame;

public sealed class LevelTests
{
    [Theory]
    [InlineData(199, false, 0, 0)]
    [InlineData(200, true, 1, 20000)]
    [InlineData(400, true, 2, 40000)]
    [InlineData(401, true, 3, 40100)]
    public void When_the_time_is_over_the_score_decides_once(int score, bool wins, int stars, int shown)
    {
        using var field = new Field();
        var ends = new List<bool>();
        field.Timer.Ended += ends.Add;
        field.Hand.counterScore = field.Timer.counterScore = score;
        field.Player.Seconds(59.5);
        Assert.False(LevelCompleted.IsShown);
        field.Player.Seconds(1);
        var end = LevelCompleted.instance!;
        Assert.Equal((wins, stars, shown), (end.success, end.stars, end.score));
        Assert.Equal(stars, CandyGame.Kit.LevelManager.GetStars(1, 1));
        field.Timer.counterScore = 1000;
        field.Player.Seconds(3);
        Assert.Equal([wins], ends);
    }

    [Fact]
    public void The_third_spilled_piece_loses_the_level_and_neutral_things_cost_nothing()
    {
        using var field = new Field();
        var killer = field.Player.The<killer_csharp>();
        field.Add(new SceneObject("Neutral") { Components = { new BallCollider(), new Body() } }, 0, -4);
        field.Player.Updates(3);
        Assert.Equal(3, killer.lives);
        foreach (var left in new[] { 2, 1, 0 })
        {
            field.Add(-4, -1);
            field.Player.Updates(3);
            Assert.Equal(left, killer.lives);
        }
        Assert.False(LevelCompleted.instance!.success);
        field.Player.Seconds(1);
        Assert.Null(field.Player.Run.Scenes.Find("Container"));
    }

    [Theory]
    [InlineData(1, 1.10f, 200, 4, 1)]
    [InlineData(10, 1.10f, 350, 5, 1)]
    [InlineData(34, 0.95f, 550, 5, 1)]
    [InlineData(50, 0.90f, 600, 6, 1)]
    [InlineData(200, 0.50f, 1200, 6, 5)]
    public void Levels_get_faster_and_fuller(int number, float interval, int goal, int kinds, int neutrals)
    {
        using var field = new Field((number - 1) / 25 + 1, (number - 1) % 25 + 1);
        Assert.Equal((interval, goal, neutrals), (field.Spawner.time, field.Timer.maxLevelScore, field.Spawner.countTouchables));
        field.Spawner.createMoreObjects(60);
        field.Player.Seconds(2);
        Assert.Equal(kinds, field.Spawner.Object.Children.Select(static p => p.Name).Distinct().Count());
    }
}
