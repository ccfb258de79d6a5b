/*
 * Checks the tap games in play, from whole levels to single taps. Robots with fixed seeds play
 * levels to the end to show that these can be won by skill and seldom by luck. The other tests use
 * an empty Field with pieces placed by hand, or the untouched scene from Field.Play, to check
 * hints, halos, finger accuracy, starting heaps, layouts, camera, sound and the resting of pieces.
 * Time passes just as far as a test moves it on, so waits are part of what is checked.
 */
using System.Numerics;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Physics;
using Playhouse.Engine.Scenes;
using Playhouse.Engine.Sound;
using Playhouse.Game.Frame;
using Playhouse.Game.Games.TapGame;
using Playhouse.Game.Games.TapReskins.Candy;

namespace Playhouse.Tests.Games.TapGame;

public sealed class PlayTests
{
    [Theory]
    [InlineData("PokeSweet", 1), InlineData("PokeFluff", 10), InlineData("PokeGuppy", 15), InlineData("PokeChatter", 19), InlineData("PokeSaucer", 20)]
    [InlineData("PokeCrate", 12), InlineData("PokeCrate", 20)]
    public void Who_looks_for_neighbours_wins(string game, int level) => Assert.True(Robot.Wins(game, level, seed: level));

    /// <summary>
    /// The pause falls from 1.5 to 0.8 seconds. One win among sixteen seeds is enough, as the test
    /// asks whether the level can be won, not how often.
    /// </summary>
    [Theory]
    [InlineData("PokeSweet"), InlineData("PokeCrate")]
    public void The_last_level_can_be_won_by_a_quick_player(string game) =>
        Assert.Contains(Enumerable.Range(1, 16), seed => Robot.Wins(game, 200, seed, pause: 0.8));

    [Theory]
    [InlineData("PokeSweet", 50), InlineData("PokeSweet", 120), InlineData("PokeCrate", 75)]
    public void Who_taps_anywhere_needs_much_luck(string game, int level) => // as when a tap hits a super stone
        Assert.InRange(Enumerable.Range(1, 5).Count(seed => Robot.Wins(game, level, seed, isClever: false)), 0, 2);

    /// <summary>
    /// The lower bound keeps the first level winnable without any skill: at least two of the six
    /// seeds must win.
    /// </summary>
    [Theory]
    [InlineData("PokeSweet"), InlineData("PokeSaucer")]
    public void Even_a_child_that_taps_wildly_wins_the_first_level_now_and_then(string game) =>
        Assert.InRange(Enumerable.Range(1, 6).Count(seed => Robot.ChildWins(game, seed)), 2, 6);

    [Fact]
    public void Who_scores_nothing_in_the_first_level_is_shown_a_group()
    {
        using var field = new Field();
        field.Player.Seconds(7);
        var hand = field.Player.The<GroupHint>().Get<PointingHand>();
        // The score is still 0, but an empty field has no group to point at.
        Assert.Null(hand.Target);
        // A lone piece of another kind, which the hand must pass over.
        field.Add(-1, 2);
        foreach (var x in new[] { 0, 1, 2 }) field.Add(x, 3, kind: 1);
        field.Player.Seconds(0.3);
        // The hand points to the middle of the row, where two pieces touch the tapped one. A tap
        // at an end would touch one and pay nothing.
        Assert.Equal(1, hand.Target!.Position.X);
        field.Player.Tap(hand.Target);
        // The tap scored, so the hint has done its work and must go.
        field.Player.Seconds(1);
        Assert.Null(hand.Target);
    }

    [Fact]
    public void One_group_that_pays_shines_until_it_is_gone()
    {
        using var field = new Field();
        SceneObject[] pieces = [field.Add(-1, 3), field.Add(0, 3), field.Add(1, 3), field.Add(0, 1.5f, kind: 1)];
        field.Player.Seconds(0.3);
        Assert.Equal([true, true, true, false], pieces.Select(static piece => piece.Child("Look/Halo").Active));
        // Two equal pieces are left. A pair pays nothing, so its halos must go out.
        pieces[0].RemoveNow();
        field.Player.Seconds(0.3);
        Assert.DoesNotContain(pieces[1..], static piece => piece.Child("Look/Halo").Active);
    }

    [Theory]
    [InlineData(0, 4)] // in the middle of a lone piece
    [InlineData(0.3f, 4)] // on its rim
    [InlineData(0.55f, 5)] // between two
    [InlineData(0.65f, 1)] // a little beside one that pays
    [InlineData(-1.2f, 5)] // far from all
    public void A_finger_means_what_lies_under_it(float x, int left)
    {
        using var field = new Field();
        field.Add(0, 3);
        // With the piece above the first, these four form one chain with gaps of 0.9. A finger at
        // 0.65 is 0.45 from its nearest piece and bursts all four, leaving the lone one. At 0.55
        // it is equally far from both sides and hits nothing.
        foreach (var place in new[] { 1.1f, 2.0f, 2.9f }) field.Add(place, 3, kind: 1);
        field.Add(1.1f, 3.9f, kind: 1);
        field.Player.Seconds(0.1);
        // An empty object gives the tap a place of its own, so that it does not aim at the centre
        // of a piece.
        var finger = new SceneObject("Finger") { Position = new(x, 3, 0) };
        field.Player.Run.Scenes.Place(finger);
        field.Player.Tap(finger);
        field.Player.Seconds(0.3);
        Assert.Equal(left, field.Pieces);
    }

    [Theory]
    [InlineData(3, 0, true), InlineData(3, 1, false), InlineData(4, 0, false)]
    public void Only_first_levels_show_a_move_and_only_until_they_are_won(int level, int stars, bool shows)
    {
        using var player = Field.Play("PokeSweet", 1, 1);
        CandyGame.Kit.LevelManager.SetStars(1, level, stars);
        CandyGame.Kit.LevelManager.Choose(1, level);
        // The scene is loaded again because the first load was for level 1 with no stars; the new
        // choice takes effect here.
        player.Run.Scenes.Load("PokeSweet_InApp_Game");
        player.Seconds(1);
        Assert.Equal(shows, player.Run.Scenes.Find<GroupHint>() != null);
    }

    [Fact]
    public void Each_game_begins_a_level_with_a_heap_of_its_own_of_kinds_that_fall()
    {
        string[] games = ["PokeSweet", "PokeFluff", "PokeGuppy", "PokeChatter", "PokeSaucer"];
        var heaps = games.Select(static game =>
        {
            using var player = Field.Play(game, 1, 9);
            player.Update();
            string[] kinds = [.. player.The<instantiate_csharp>().Object.Children.Select(static piece => piece.Name)];
            Assert.Equal(4, kinds.Distinct().Count());
            // Each name is replaced by the index at which it first appears, so "a b a c" becomes
            // "0 1 0 3". Heaps of differently named pieces can thus be compared by pattern alone.
            return string.Join(' ', kinds.Select(kind => Array.IndexOf(kinds, kind)));
        });
        Assert.Equal(games.Length, heaps.Distinct().Count());
    }

    [Fact]
    public void A_sleeper_has_room_and_no_tap_wakes_it()
    {
        using var player = Field.Play("PokeSweet", 2, 3);
        player.Seconds(0.5);
        // Kept as an array, so that a piece which left the container would still be checked after
        // the tap.
        SceneObject[] toys = [.. player.Object("Container").Children];
        // Pieces that overlap a solid body are pushed out at speed, so slow ones after half a
        // second show that the heap was laid around the sleeper.
        Assert.All(toys, static toy => Assert.True(toy.Get<Body>().Velocity.Length() < 1, "it was pushed out of the sleeper"));
        player.Tap(player.Object("Sleeper"));
        player.Seconds(0.3);
        Assert.All(toys, static toy => Assert.True(toy.ActiveInTree));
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
        // A second timer left over from the old layout would count and end the level as well.
        Assert.Single(player.Run.Scenes.AllAny<winlost_csharp>());
        // Needed here because a bare player, unlike a Field, is disposed without a look at the
        // log.
        Assert.Empty(player.Run.Log.Errors);
    }

    [Fact]
    public void A_higher_window_shows_what_towers_above_the_vessel()
    {
        using var field = new Field(wide: true);
        var (screen, eye) = (field.Player.Run.Screen, field.Hand.Get<Camera>());
        var top = new Vector3(Vessel.Middle + 3, Vessel.Rim + 1.5f, 0);
        // Taken as a share of the screen width, so that it can be compared after the window has
        // changed its size.
        var usual = eye.WorldToScreen(top) / screen.Width;
        // Screen heights count upwards, so a value above the height lies beyond the upper edge.
        Assert.True(eye.WorldToScreen(top).Y > screen.Height);
        screen.Resize(800, 600);
        field.Player.Update();
        Assert.Equal(600, screen.Height);
        Assert.InRange(eye.WorldToScreen(top).Y, 0, 600);
        // The sideways share stays the same: the added height shows more above instead of changing
        // the width of the view.
        Assert.Equal(usual.X, eye.WorldToScreen(top).X / screen.Width, 0.001f);
    }

    [Fact]
    public void Who_passes_by_is_heard_only_while_seen_and_comes_again()
    {
        using var field = new Field();
        // Otherwise the level could end while the test waits for the passer to come back.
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
        using var player = Field.Play("PokeSweet", 8, 25);
        player.Until(() => !player.The<winlost_csharp>().detecting, 60);
        // Ending by half a minute shows that the pieces ran over before time was up.
        Assert.InRange(player.The<winlost_csharp>().reactionTime, 5, 30);
    }

    [Theory]
    [InlineData("PokeSweet"), InlineData("PokeFluff"), InlineData("PokeSaucer")]
    public void A_full_vessel_holds_all_and_comes_to_rest(string game)
    {
        using var field = new Field(game: game);
        // A Field takes gravity away; here the pieces have to fall and settle.
        field.Player.Run.Physics.Gravity = new(0, -9.81f, 0);
        field.Spawner.createMoreObjects(30);
        field.Player.Seconds(12);
        // All thirty are still there, so none rolled over the rim.
        Assert.Equal(30, field.Pieces);
        Assert.All(field.Spawner.Object.Children, static piece => Assert.True(piece.Get<Body>().Asleep));
    }
}
