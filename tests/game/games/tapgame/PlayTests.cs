using Playhouse.Engine.Physics;
using Playhouse.Engine.Scenes;
using Playhouse.Engine.Sound;
using Playhouse.Game.Frame;
using Playhouse.Game.Games.TapGame;

namespace Playhouse.Tests.Games.TapGame;

public sealed class PlayTests
{
    [Theory]
    [InlineData("PokeSweet", 1), InlineData("PokeFluff", 10), InlineData("PokeGuppy", 15), InlineData("PokeChatter", 19), InlineData("PokeSaucer", 20)]
    [InlineData("PokeCrate", 12), InlineData("PokeCrate", 20)]
    public void Who_looks_for_neighbours_wins(string game, int level) => Assert.True(Robot.Wins(game, level, seed: level));

    [Theory]
    [InlineData("PokeSweet"), InlineData("PokeCrate")]
    public void The_last_level_can_be_won_by_a_quick_player(string game) =>
        Assert.Contains(Enumerable.Range(1, 16), seed => Robot.Wins(game, 200, seed, pause: 0.8));

    [Theory]
    [InlineData("PokeSweet", 50), InlineData("PokeCrate", 75)]
    public void Who_taps_anywhere_does_not(string game, int level) => Assert.False(Robot.Wins(game, level, seed: 1, isClever: false));

    [Theory]
    [InlineData("PokeSweet"), InlineData("PokeSaucer")]
    public void A_child_that_taps_wildly_wins_the_first_level_more_often_than_not(string game) =>
        Assert.InRange(Enumerable.Range(1, 5).Count(seed => Robot.ChildWins(game, seed)), 3, 5);

    [Fact]
    public void Who_scores_nothing_in_the_first_level_is_shown_a_group()
    {
        using var field = new Field();
        field.Player.Seconds(7);
        var hand = field.Player.The<GroupHint>().Get<PointingHand>();
        Assert.Null(hand.Target);
        field.Add(-1, 2);
        foreach (var x in new[] { 0, 1, 2 }) field.Add(x, 3, kind: 1);
        field.Player.Updates(2);
        Assert.Equal(1, hand.Target!.Position.X);
        field.Player.Tap(hand.Target);
        field.Player.Seconds(1);
        Assert.Null(hand.Target);
    }

    [Theory]
    [InlineData("PokeSweet", 1), InlineData("PokeCrate", 2)]
    public void What_pays_is_awake_a_tenth_of_a_second_after_it_has_come_together(string game, int group)
    {
        using var field = new Field(group, game: game);
        SceneObject[] pieces = [field.Add(-1, 3), field.Add(0, 3), field.Add(1.4f, 3), field.Add(0, 1.5f, kind: 1)];
        field.Player.Seconds(0.1);
        Assert.Equal([false, false, false, false], Awake());
        pieces[2].WorldPosition = new(1, 3, 0);
        field.Player.Seconds(0.1);
        Assert.Equal([false, true, false, false], Awake());

        IEnumerable<bool> Awake() => pieces.Select(static piece => piece.Child("Look/Halo").Active);
    }

    [Theory]
    [InlineData(0, 4)] // in the middle of a lone piece
    [InlineData(0.3f, 1)] // on its rim
    [InlineData(0.55f, 1)] // between two
    [InlineData(-1.2f, 5)] // far from all
    public void A_finger_that_misses_means_the_nearest_that_pays(float x, int left)
    {
        using var field = new Field();
        field.Add(0, 3);
        foreach (var place in new[] { 1.1f, 2.0f, 2.9f }) field.Add(place, 3, kind: 1);
        field.Add(1.1f, 3.9f, kind: 1);
        field.Player.Seconds(0.1);
        var finger = new SceneObject("Finger") { Position = new(x, 3, 0) };
        field.Player.Run.Scenes.Place(finger);
        field.Player.Tap(finger);
        field.Player.Seconds(0.3);
        Assert.Equal(left, field.Pieces);
    }

    [Fact]
    public void Who_loses_a_star_is_shown_a_group_at_once_on_any_level()
    {
        using var field = new Field(level: 9);
        var lone = field.Add(-1, 2);
        foreach (var x in new[] { 0, 1, 2 }) field.Add(x, 3, kind: 1);
        field.Hand.counterScore = field.Timer.counterScore = 210;
        field.Player.Seconds(8);
        var hand = field.Player.The<GroupHint>().Get<PointingHand>();
        Assert.Null(hand.Target);
        field.Player.Tap(lone);
        field.Player.Updates(2);
        Assert.Equal(1, hand.Target!.Position.X);
    }

    [Fact]
    public void The_other_layout_replaces_the_one_in_play()
    {
        using var player = Field.Play("PokeCrate", 2, 1);
        player.Seconds(2);
        player.The<LoadAssetManager>().InitLandscape();
        player.Seconds(2);
        Assert.Null(player.Run.Scenes.FindAny("Portrait"));
        Assert.Equal("Landscape", player.Object("Container").Parent!.Name);
        Assert.Single(player.Run.Scenes.AllAny<winlost_csharp>());
        Assert.Empty(player.Run.Log.Errors);
    }

    [Fact]
    public void Who_passes_by_is_heard_only_while_seen_and_comes_again()
    {
        using var field = new Field();
        field.Timer.Enabled = false;
        var passer = field.Player.The<animObject>();
        foreach (var isSeen in new[] { true, false, true })
        {
            field.Player.Until(() => passer.monsterIsVisible == isSeen);
            Assert.Equal(isSeen, passer.Get<AudioSource>().IsPlaying);
        }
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

    [Theory]
    [InlineData("PokeSweet"), InlineData("PokeFluff"), InlineData("PokeSaucer")]
    public void A_full_vessel_holds_all_and_comes_to_rest(string game)
    {
        using var field = new Field(game: game);
        field.Player.Run.Physics.Gravity = new(0, -9.81f, 0);
        field.Spawner.createMoreObjects(30);
        field.Player.Seconds(12);
        Assert.Equal(30, field.Pieces);
        Assert.All(field.Spawner.Object.Children, static piece => Assert.True(piece.Get<Body>().Asleep));
    }
}
