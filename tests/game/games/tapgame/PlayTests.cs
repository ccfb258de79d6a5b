using Playhouse.Engine.Physics;
using Playhouse.Game.Games.TapGame;
using Playhouse.Stage.Play;

namespace Playhouse.Tests.Game.TapGame;

public sealed class PlayTests
{
    [Theory]
    [InlineData(1, true, 2, 2)]
    [InlineData(20, true, 2, 2)]
    [InlineData(200, true, 1, 3)]
    [InlineData(50, false, 0, 0)]
    public void Who_looks_wins_and_who_taps_anywhere_does_not(int level, bool isClever, int atLeast, int atMost)
    {
        var wins = Enumerable.Range(1, Math.Max(2, atMost)).AsParallel().Count(seed => Robot.Wins(level, seed, isClever));
        Assert.InRange(wins, atLeast, atMost);
    }

    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    public void Two_seconds_after_the_start_something_is_worth_a_tap(int seed)
    {
        using var player = new Player("PokeSweet_InApp_Game", new() { Seed = seed });
        player.Seconds(2);
        player.Tap(player.The<Hint>().Best()!);
        player.Seconds(0.1);
        Assert.InRange(player.The<clickdetecting_csharp>().counterScore, 30, 500);
    }

    [Fact]
    public void Without_a_tap_the_last_level_ends_by_spilling()
    {
        using var field = new Field(8, 25);
        field.Player.Run.Physics.Gravity = new(0, -9.81f, 0);
        field.Spawner.readyToInstantiate = field.Spawner.Enabled = true;
        field.Player.Until(() => !field.Timer.detecting, 60);
        Assert.InRange(field.Timer.reactionTime, 20, 50);
    }

    [Fact]
    public void A_full_jar_comes_to_rest()
    {
        using var field = new Field();
        field.Player.Run.Physics.Gravity = new(0, -9.81f, 0);
        field.Spawner.createMoreObjects(30);
        field.Player.Seconds(12);
        Assert.Equal(30, field.Pieces);
        Assert.All(field.Spawner.Object.Children, static piece => Assert.True(piece.Get<Body>()!.Asleep));
    }
}
