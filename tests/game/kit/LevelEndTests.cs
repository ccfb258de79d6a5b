/*
 * Ends levels of small games and checks what follows: the next level, stored stars, sounds,
 * records, and breaks for advertisements. A test starts SmallGames in a scene, lets End show the
 * result and one second pass, then taps buttons or waits, and reads the outcome from the game's
 * LevelManager, from LevelCompleted and from the requests noted by Ads. Times count from the call
 * of End, so its second must be added to later waits. Tests that need a certain level choose it
 * before End.
 */
using Playhouse.Engine.Input;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;
using Playhouse.Game.Kit;
using Playhouse.Stage.Kit;
using static Playhouse.Tests.Kit.SmallGames;

namespace Playhouse.Tests.Kit;

public sealed class LevelEndTests
{
    [Fact]
    public void A_level_end_takes_one_wish_and_waits_for_the_advertisement()
    {
        using var games = new SmallGames(Candy.GameScene);
        var player = games.Player;
        // Must be set before the wish, because Ads otherwise answers at once and there would be no
        // waiting time in which to try a second wish.
        games.Ads.AnswersAtOnce = false;
        games.End(Candy, success: true, stars: 1, score: 10);
        player.Tap(player.Object("Next"));
        // This second wish comes while the first waits. If it were taken, the level would still be
        // (1, 1) at the end, or a second request would be noted.
        player.Tap(player.Object("Reload"));
        player.Seconds(2);
        Assert.True(LevelCompleted.IsShown);
        // The back key must not leave the scene during the wait either; the check of the scene
        // after the answer proves it.
        player.Key(Key.Escape);
        games.Ads.Answer();
        player.Until(static () => !LevelCompleted.IsShown);
        Assert.Equal(Candy.GameScene, player.Scene);
        Assert.Equal((1, 2), Candy.LevelManager.Current);
        Assert.Equal(["ordinary"], games.Ads.Requests);
    }

    [Fact]
    public void After_the_last_level_comes_the_party_but_again_means_again()
    {
        using var games = new SmallGames(Candy.GameScene);
        // Candy has groups of two and three levels and a third that is only coming soon, so (2, 3)
        // is the last level that can be played.
        Candy.LevelManager.Choose(2, 3);
        games.End(Candy, success: true, stars: 3, score: 10);
        games.Tap("Reload", Candy.GameScene);
        Assert.Equal((2, 3), Candy.LevelManager.Current);
        games.End(Candy, success: true, stars: 3, score: 10);
        games.Tap("Next", Candy.FinishScene);
        games.Tap("Next", Candy.EntryScene);
    }

    [Fact]
    public void A_lost_level_stores_nothing_and_is_played_again()
    {
        using var games = new SmallGames(Candy.GameScene);
        // Three stars and 500 points are handed in on purpose: a lost level must drop both, and
        // level 1 stays the last one unlocked.
        games.End(Candy, success: false, stars: 3, score: 500);
        Assert.Equal((0, 0, 1), (Candy.LevelManager.GetStars(1, 1), LevelCompleted.instance!.score, Candy.LevelManager.GetLastUnlockedLevelInGroup(1)));
        games.Tap("Again", Candy.GameScene);
        Assert.Equal((1, 1), Candy.LevelManager.Current);
    }

    /// <summary>
    /// Each row gives the level that ends, its outcome, the level that must follow and the number
    /// of advertisements by then. A loss at (1, 2) still leads to (1, 4), a loss at (2, 3) repeats
    /// the level, and a win at (1, 25) leads into group 2.
    /// </summary>
    [Theory]
    [InlineData(1, 1, true, 1, 4, 0)] // the lessons two and three are left out
    [InlineData(1, 2, false, 1, 4, 0)]
    [InlineData(1, 4, true, 1, 5, 1)]
    [InlineData(1, 25, true, 2, 1, 1)]
    [InlineData(2, 3, false, 2, 3, 1)]
    public void Boxes_begin_at_once_and_go_on_by_themselves(int group, int level, bool success, int nextGroup, int nextLevel, int breaks)
    {
        using var games = new SmallGames("Page_Games");
        // With this flag the entry scene passes straight on to the game scene. It has to be
        // cleared on the way, or a later visit to the entry page would be skipped too.
        StartFlags.isLoadAutoEntryPage = true;
        games.Player.Run.Scenes.Load(Boxes.EntryScene);
        games.Player.UntilScene(Boxes.GameScene);
        Assert.False(StartFlags.isLoadAutoEntryPage);

        Boxes.LevelManager.Choose(group, level);
        games.End(Boxes, success, stars: 1, score: 10);
        // End has used one second, so this looks at 6.4 s and the next wait at 7.1 s; the level
        // end must close by itself between the two, without a tap.
        games.Player.Seconds(5.4);
        Assert.True(LevelCompleted.IsShown);
        games.Player.Seconds(0.7);
        Assert.False(LevelCompleted.IsShown);
        Assert.Equal((nextGroup, nextLevel), Boxes.LevelManager.Current);
        Assert.Equal(breaks, games.Ads.Requests.Count);
        if (success) Assert.True(Boxes.LevelManager.GetLastUnlockedLevelInGroup(nextGroup) >= nextLevel);
    }

    /// <summary>
    /// The keys are split at the bars and compared in order, with repeats dropped. A win with score
    /// 0 brings no record sound, and a loss ignores its three stars and its score.
    /// </summary>
    [Theory]
    [InlineData(true, 3, 10, "|Star 1|Star 2|Star 3|New Record")]
    [InlineData(true, 1, 0, "|Star 1")]
    [InlineData(false, 3, 10, "Game Over")]
    public void The_result_chooses_the_sounds(bool success, int stars, int score, string keys)
    {
        using var games = new SmallGames(Candy.GameScene);
        games.End(Candy, success, stars, score);
        var heard = games.Player.The<AudioController>().SoundsFor(LevelCompleted.OfScene);
        Assert.Equal(keys.Split('|'), heard.Select(static sound => sound.key).Distinct());
    }

    [Fact]
    public void The_score_counts_up_and_only_a_higher_one_is_a_record()
    {
        using var games = new SmallGames(Candy.GameScene);
        foreach (var (score, isRecord) in new[] { (900, true), (900, false), (901, true) })
        {
            games.End(Candy, success: true, stars: 1, score);
            // The count takes three seconds and End has waited one, so a third is reached: 900 / 3
            // = 300. The further 2.1 s carry it past its end, where the full score must stand.
            Assert.InRange(games.Player.The<Celebration>().scoreUpdate, 290, 310);
            games.Player.Seconds(2.1);
            Assert.Equal((score, isRecord), (games.Player.The<Celebration>().scoreUpdate, games.Shows("Record")));
            games.Tap("Reload", Candy.GameScene);
        }
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Icons_of_other_games_come_with_the_level_end_and_only_the_box_game_keeps_them(bool isBoxes)
    {
        var game = isBoxes ? Boxes : Candy;
        using var games = new SmallGames(game.GameScene);
        var spot = new Spot();
        games.Player.Run.Scenes.Place(new("App Spot Android") { Active = false, Components = { spot } });
        games.End(game, success: true);
        Assert.True(spot.IsOn);
        // Player.Tap is used instead of games.Tap, which would let another 1.2 s pass before the
        // icons are looked at.
        games.Player.Tap(games.Player.Object("Next"));
        Assert.Equal((isBoxes, isBoxes), (spot.IsOn, game.LevelManager.IsReturnedFromGame()));
    }

    [Fact]
    public void A_game_may_leave_the_change_of_level_to_its_editor_and_the_progress_alone()
    {
        var game = ExampleGame.Editor;
        using var games = new SmallGames(game.GameScene, other: game);
        games.End(game, success: true, stars: 3);
        games.Tap("Next");
        // The editor counts as opened once it has left the zero position. Level and stars must
        // stay as they were, although the level was won with three stars.
        Assert.NotEqual(default, games.Player.Object("Level Editor").Position);
        Assert.Equal((false, (1, 1), 0), (LevelCompleted.IsShown, game.LevelManager.Current, game.LevelManager.GetStars(1, 1)));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_level_end_stands_aside_for_the_last_show_of_its_game_and_takes_wishes_there(bool isWide)
    {
        var game = new KitGame("Show")
        {
            Groups = [new()], Play = Empty, Title = "boxtap/title", Theme = new("boxes"), LastShow = new("Vessel", MostSeconds: 9),
        };
        using var games = new SmallGames(game.GameScene, other: game, isWide: isWide);
        games.Player.Run.Screen.Orientation = isWide ? Orientation.Landscape : Orientation.Portrait;
        // The object has the name given in LastShow, so the level end finds something to show and
        // moves its stand aside.
        games.Player.Run.Scenes.Place(new("Vessel"));
        games.End(game, success: true, stars: 1);
        var stand = games.Player.Object("Stand");
        Assert.True(stand.Position.Length() > 400);
        games.Tap("Next", game.GameScene);

        // The scene was loaded anew by Next and has no Vessel, so the stand must be back in the
        // middle at full size. The level is still (1, 2), as the loss moves nothing.
        games.End(game, success: false); // nothing is left to show
        stand = games.Player.Object("Stand");
        Assert.Equal((0, 1), (stand.Position.Length(), stand.Scale.X));
        Assert.Equal((1, 2), game.LevelManager.Current);
    }

    sealed class Spot : Component;
}
