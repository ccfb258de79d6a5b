/*
 * Checks the rules around a level of the tap games: how it is won or lost, what spilled pieces
 * cost, how the container is cleared, which background is shown and how difficulty grows. The
 * tests set scores, time or pieces directly in a Field and let a few frames or seconds pass. They
 * then read the result box, the stored stars and the scene objects.
 */
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Interface;
using Playhouse.Game.Games.TapGame;
using Playhouse.Game.Games.TapReskins.Candy;
using Playhouse.Game.Games.TapReskins.Fish;
using Playhouse.Game.Kit;

namespace Playhouse.Tests.Games.TapGame;

public sealed class LevelTests
{
    /// <summary>
    /// The goal of the first level is 200. Reaching it gives one star, twice the goal still gives
    /// two, and one point more gives three. A win is shown as a hundred times the score, a loss as
    /// 0.
    /// </summary>
    [Theory]
    [InlineData(199, false, 0, 0)]
    [InlineData(200, true, 1, 20000)]
    [InlineData(400, true, 2, 40000)]
    [InlineData(401, true, 3, 40100)]
    public void When_the_time_is_over_the_score_decides_once(int score, bool wins, int stars, int shown)
    {
        using var field = new Field();
        // Hand and timer each hold a score, so both are set to agree.
        field.Hand.counterScore = field.Timer.counterScore = score;
        // Half a second before the end of a minute: the next frame must not finish the level, the
        // following second must.
        field.Timer.reactionTime = 59.5f;
        field.Player.Update();
        Assert.False(LevelCompleted.IsShown);
        field.Player.Seconds(1);
        var end = LevelCompleted.instance!;
        Assert.Equal((wins, stars, shown), (end.success, end.stars, end.score));
        Assert.Equal(stars, CandyGame.Kit.LevelManager.GetStars(1, 1));
        // A later, better score and a second call to end the level must change neither the result
        // nor the stars.
        field.Timer.counterScore = 1000;
        field.Timer.YouLost();
        field.Player.Seconds(1);
        Assert.Equal((wins, stars), (end.success, CandyGame.Kit.LevelManager.GetStars(1, 1)));
        // A win moves this game on to level 2, while the other game keeps its own progress at 1.
        Assert.Equal((wins ? 2 : 1, 1), (Level.Of(CandyGame.Kit).Number, Level.Of(FishGame.Kit).Number));
    }

    [Theory]
    [InlineData("PokeSweet", 3), InlineData("PokeFluff", 3), InlineData("PokeGuppy", 2), InlineData("PokeChatter", 2), InlineData("PokeSaucer", 2)]
    public void A_spilled_neutral_costs_a_life_in_some_games(string game, int lives)
    {
        using var field = new Field(game: game);
        field.Add(field.Spawner.notTouchable!, 0, -4);
        field.Player.Updates(3);
        Assert.Equal(lives, field.Player.The<killer_csharp>().lives);
        // Exactly one of the objects lives0 to lives3 may be found, the one for the lives that are
        // left.
        Assert.Equal([lives], Enumerable.Range(0, 4).Where(count => field.Player.Run.Scenes.Find($"lives{count}") != null));
    }

    [Theory]
    [InlineData("PokeGuppy", "1 3 5")]
    [InlineData("PokeSaucer", "")]
    public void The_clear_out_takes_every_second_piece_or_all(string game, string left)
    {
        using var field = new Field(game: game);
        var container = field.Spawner.Object;
        for (var i = 0; i < 6; i++) field.Add(0, i + 0.5f).Name = $"{i}";
        field.Timer.YouLost();
        field.Player.Seconds(1);
        // The container is switched off in both cases, but the pieces that were passed over remain
        // in it: 0, 2 and 4 go, 1, 3 and 5 stay.
        Assert.Equal((false, left), (container.Active, string.Join(' ', container.Children.Select(static piece => piece.Name))));
    }

    [Theory]
    [InlineData(0, 0), InlineData(12, 2), InlineData(21, null)]
    public void A_background_can_follow_a_stored_level(int level, int? picture)
    {
        using var field = new Field();
        var image = field.Player.Object("_background").Get<Image>();
        // Emptied first, so that null in the end shows that no picture was chosen.
        image.Picture = null;
        field.Player.Run.Prefs.SetInt("LEVEL", level);
        var places = CandyGame.Skin.Art.Places;
        // Each number is the last level for its picture: 12 is above 10 and not above 20, so it
        // gets index 2, while 21 lies beyond them all.
        image.Object.Add(new changeBackground { backgroundPic = places, randomBackground = false, showThisBackgroundTillLevels = [5, 10, 20] });
        field.Player.Updates(2);
        Assert.Same(picture is { } index ? field.Player.Run.Content.Get<Texture>(places[index]) : null, image.Picture);
    }

    [Fact]
    public void The_third_spilled_piece_loses_the_level()
    {
        using var field = new Field();
        var killer = field.Player.The<killer_csharp>();
        foreach (var left in new[] { 2, 1, 0 })
        {
            field.Add(-4, -1);
            field.Player.Updates(3);
            Assert.Equal(left, killer.lives);
        }
        // The loss is recorded in the very frames in which the last life goes; the container
        // disappears later.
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
        // A group has 25 levels, so number 34 becomes group 2, level 9, and number 200 becomes
        // group 8, level 25.
        using var field = new Field((number - 1) / 25 + 1, (number - 1) % 25 + 1);
        Assert.Equal((interval, goal, neutrals), (field.Spawner.time, field.Timer.maxLevelScore, field.Spawner.countTouchables));
        // Sixty pieces are enough for every kind in play to turn up; the field was emptied before,
        // so no others are counted.
        field.Spawner.createMoreObjects(60);
        field.Player.Seconds(2);
        Assert.Equal(kinds, field.Spawner.Object.Children.Select(static p => p.Name).Distinct().Count());
    }
}
