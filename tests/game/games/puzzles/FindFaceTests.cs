/*
 * Plays the coin-picking puzzle through a scripted player that taps, waits in game time and reads
 * the state of the game's control object. A test usually opens levels with Reached, starts the
 * scene, lets Begin wait until the first deal is running, and then alternates Pick with a wait of
 * ToNextDeal, because a pick ends the deal and a new one follows by itself. Progress lives in
 * preferences named "findface" plus a level number, which the game both reads at the start and
 * writes as levels are won. The last tests check the size of table cells and the reading of level
 * lines directly, without playing.
 */
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;
using Playhouse.Game.Games.Puzzles.FindFace;
using Playhouse.Stage.Play;
using Playhouse.Tests.Core;
using Playhouse.Tests.Frame;

namespace Playhouse.Tests.Games.Puzzles;

public sealed class FindFaceTests : InFolder
{
    /// <summary>
    /// Seconds to wait after a pick until the next coins are dealt. A shorter wait would let the
    /// next tap fall between two deals, where picks do not count.
    /// </summary>
    const double ToNextDeal = 3.1;

    [Fact]
    public void A_hand_picks_the_first_coin_for_a_child_that_waits_and_only_shows_the_next_ones_until_it_has_found_one_by_itself()
    {
        using var player = new Player("FindFace");
        var game = Begin(player, level: 1);
        player.Until(() => game.matches == 1, atMost: 8, "the hand's pick");
        player.Seconds(12);
        // Twelve seconds after its own pick the hand has still made no second one: one match,
        // stage 2, and a running deal in which it merely points at the right coin.
        Assert.Equal((1, 2, true, false), (game.matches, game.Stage, game.gamestartet, game.hand.Object.Active));
        Assert.Equal(game.coins[game.randomchoose].Object, Shown(player));
        Pick(player, isRight: true); // a copy
        player.Seconds(ToNextDeal);
        // The hint is gone with the new deal and has to be earned by waiting again; it is back
        // within the next six seconds.
        Assert.Null(Shown(player));
        player.Seconds(6);
        Assert.Equal(game.coins[game.randomchoose].Object, Shown(player));
        Pick(player, isRight: false);
        player.Seconds(ToNextDeal + 1);
        Assert.Equal(game.coins[game.randomchoose].Object, Shown(player));
        Pick(player, isRight: true);
        player.Seconds(ToNextDeal);
        Pick(player, isRight: true); // before any hand
        player.Seconds(ToNextDeal + 20);
        // The hand's pick and three right picks by the child make four matches, which carry the
        // game through levels 1 and 2. The 20 seconds after that would be long enough for a hint,
        // but none may come once the child has found coins by itself.
        Assert.Equal((3, null), (game.Level, Shown(player)));
        Assert.Empty(player.Run.Log.Errors);
    }

    [Theory]
    [InlineData(1, 20, 1.2)]
    [InlineData(1, 192, 0.4)]
    public void A_robot_wins_level_after_level(int first, int count, double delay)
    {
        using var player = new Player("FindFace", Reached(first));
        var game = Begin(player, first);
        for (var level = first; level < first + count; level++)
        {
            Assert.Equal(level, game.Level);
            // The number of picks is read once, before the first tap. The last pick of a level
            // makes Line that of the next level, so reading it in the loop condition would mix the
            // two.
            for (var picks = game.Line.levelmatches; picks > 0; picks--)
            {
                player.Seconds(delay);
                Pick(player, isRight: true);
                Assert.False(game.gamestartet);
                player.Seconds(ToNextDeal);
            }
        }
        // Starting at 1, 20 levels lead to level 21. 192 levels would lead to 193, which is past
        // the last level, so the game stays at the last one.
        var last = Math.Min(first + count, game.LastLevel);
        Assert.Equal(last, game.Level);
        Assert.True(player.Run.Prefs.Has("findface" + last));

        // After the last level the list comes, and the game can be entered again.
        Assert.Equal(first + count <= game.LastLevel, game.gamestartet);
        player.Run.Scenes.Load("FindFace");
        // The reload has to find the level from the saved preferences, as nothing else is handed
        // to the new scene.
        Begin(player, last);
        Assert.Empty(player.Run.Log.Errors);
    }

    [Fact]
    public void Only_right_picks_count_and_a_time_out_takes_the_stage_but_not_the_picks()
    {
        using var player = new Player("FindFace", Reached(3));
        var game = Begin(player, 3);
        List<string> stages = [];
        foreach (var isRight in new[] { true, false, true })
        {
            stages.Add(Stage(player));
            var clock = game.currentgametime;
            Pick(player, isRight);
            player.Seconds(ToNextDeal);
            // Though 3.1 seconds pass, the level's clock may advance by 0.3 at most: it stands
            // still between a pick and the next deal.
            Assert.InRange(game.currentgametime - clock, 0, 0.3);
        }
        // Right, wrong, right gives stages 1, 2, 2 and 3: the wrong pick in the middle repeats
        // stage 2.
        Assert.Equal(["Stage: 1", "Stage: 2", "Stage: 2", "Stage: 3"], stages.Append(Stage(player)));

        player.Until(() => !game.gamestartet, game.Line.timelimit + 1, "the end of the time");
        player.Seconds(ToNextDeal);
        // After the time-out the stage is back at 1, but the two matches remain, so a single right
        // pick completes the three that level 3 needs.
        Assert.Equal(("Stage: 1", 3, 2), (Stage(player), game.Level, game.matches));
        Pick(player, isRight: true);
        player.Seconds(ToNextDeal);
        Assert.Equal(4, game.Level);
    }

    [Fact]
    public void No_hand_shows_the_coin_after_the_first_level_however_often_the_pick_is_wrong()
    {
        using var player = new Player("FindFace", Reached(15)); // its coins fade
        var game = Begin(player, 15);
        for (var pick = 0; pick < 4; pick++)
        {
            Pick(player, isRight: false);
            player.Seconds(0.6);
            // Looked at soon after the wrong pick, while the answer could still be given away:
            // every coin has to be fully opaque, so that no fading of the others marks the right
            // one.
            Assert.All(game.coins, static coin => Assert.Equal(1, coin.Coin.Get<MeshVisual>().Tint.A, 0.01));
            player.Seconds(ToNextDeal - 0.6);
            Assert.DoesNotContain(player.Run.Scenes.All<PointingHand>(), static hand => hand.Target != null);
        }
    }

    [Fact]
    public void In_later_levels_no_hand_points_at_coins()
    {
        using var player = new Player("FindFace", Reached(15));
        Begin(player, 15);
        // 25 seconds is far longer than the hint takes in level 1, and a look each second also
        // catches a hand that comes and goes.
        for (var second = 0; second < 25; second++)
        {
            player.Seconds(1);
            Assert.Null(Shown(player));
        }
    }

    [Fact]
    public void Nothing_of_a_level_that_was_left_goes_on_and_a_pause_gives_no_second_pick()
    {
        using var player = new Player("FindFace", Reached(5));
        var game = Begin(player, 5);
        Pick(player, isRight: false);
        player.Tap(player.Object("Pause"));
        player.Seconds(5);
        // Five seconds would be enough for the next deal, but the pause holds it back and keeps
        // the coins hidden.
        Assert.False(game.coins[0].Coin.Active);
        player.Tap(player.Object("Play"));
        Pick(player, isRight: true);
        // The wrong pick before the pause has already ended this deal, so a right one after it
        // must not count. The next deal then comes as usual.
        Assert.Equal(0, game.matches);
        player.Seconds(ToNextDeal);
        Assert.True(game.gamestartet);

        Pick(player, isRight: true);
        player.Tap(player.Object("Pause"));
        player.Seconds(0.5);
        player.Tap(player.Object("Levels"));
        player.Seconds(5);
        // The wait outlasts the deal that was pending when the level was left, which must not
        // start behind the list. Pace has to be 1 again, or the stop from the pause would go on.
        Assert.Equal((false, true, 1f), (game.gamestartet, game.LevelSelection.List.Active, player.Run.Time.Pace));
        player.Tap(player.Object("Level 7"));
        player.Seconds(0.5);
        // Levels 2 to 5 are open here, so a tap on 7 leaves the list standing, while one on 2
        // starts that level.
        Assert.True(game.LevelSelection.List.Active);
        player.Tap(player.Object("Level 2"));
        player.Seconds(0.5);
        Assert.Equal((2, true), (game.Level, game.gamestartet));
    }

    [Theory]
    [InlineData("", 1)]
    [InlineData("2 3", 3)]
    [InlineData("2 4", 2)]
    public void The_game_begins_at_the_highest_level_without_a_gap_before_it(string open, int level)
    {
        var settings = new PlaySettings();
        // Each number opens one level. With "2 4" the missing 3 ends the search, so the game
        // begins at 2 although 4 is open.
        foreach (var number in open.Split(' ', StringSplitOptions.RemoveEmptyEntries)) settings.Preferences["findface" + number] = "1";
        using var player = new Player("FindFace", settings);
        Begin(player, level);
    }

    [Fact]
    public void The_hub_may_ask_for_the_list_once()
    {
        using var player = new Player("FindFace", new() { Preferences = { ["StartGDirectly"] = "1" } });
        player.Seconds(7);
        var list = player.The<LevelselectionBuild>();
        Assert.Equal((true, false), (list.List.Active, list.Play.Active));
        Assert.Equal(192, player.Run.Scenes.AllAny<Playhouse.Game.Kit.LevelButton>().Count);
        // The request must be used up when it is met, or each later visit would open the list too.
        Assert.False(player.Run.Prefs.GetInt("StartGDirectly") == 1);
    }

    [Fact]
    public void An_advertisement_may_take_half_a_minute_and_nothing_is_pressed_behind_it()
    {
        using var player = new Player("FindFace");
        var ads = new AdPlayer();
        player.Run.Scenes.Place(AdPlayer.Make(ads));
        player.Seconds(30);
        var game = player.The<RotatingCoinsControl>();
        // The advertisement has not answered yet, so the game still waits after 30 seconds. It
        // then starts between 0.4 and 0.6 seconds after the answer.
        Assert.False(game.gamestartet);
        ads.Answer();
        player.Seconds(0.4);
        Assert.False(game.gamestartet);
        player.Seconds(0.2);
        Assert.True(game.gamestartet);

        game.StartLevel(2);
        player.Tap(player.Object("Pause"));
        ads.Answer();
        player.Seconds(2);
        // The tap on Pause came while the second advertisement was unanswered, so it must have had
        // no effect: the level runs and is not paused.
        Assert.Equal((true, false), (game.gamestartet, game.gamepaused));
    }

    [Fact]
    public void A_file_in_the_data_folder_adds_levels_after_the_last_one()
    {
        Directory.CreateDirectory(Path.Combine(folder, "Resources"));
        // The middle line is broken on purpose. It is logged as the one error expected below and
        // takes no level number, so the third line becomes level 194 with its limit of 60.
        File.WriteAllText(Path.Combine(folder, "Resources", "findface.txt"), "6000,50,1,0,0,0\n6000,x\n6000,60,1,0,0,0\n");
        var settings = new PlaySettings { DataFolder = folder };
        for (var open = 2; open <= 193; open++) settings.Preferences["findface" + open] = "1";
        using (var player = new Player("FindFace", settings))
        {
            var game = Begin(player, 193);
            Pick(player, isRight: true);
            player.Seconds(ToNextDeal);
            Assert.Equal((194, 60f), (game.Level, game.Line.timelimit));
            game.Exit();
            Assert.Equal((11, 1), (game.LevelSelection.currentpage, player.Run.Log.ErrorCount));
        }
    }

    [Theory]
    [InlineData("Coins Textures")]
    [InlineData("Coins Forms")]
    [InlineData("Coins Flat")]
    public void Coins_may_show_other_things_and_be_flat(string scene)
    {
        using var player = new Player(scene, Reached(5));
        var game = Begin(player, 5);
        Pick(player, isRight: true);
        player.Seconds(ToNextDeal);
        Pick(player, isRight: false);
        Assert.Equal((1, false), (game.matches, game.gamestartet));
        Assert.Empty(player.Run.Log.Errors);
    }

    [Theory]
    [InlineData(false, false, false, false, 3, 2)]
    [InlineData(false, false, false, true, 2, 3)]
    [InlineData(true, true, false, false, 3, 3)]
    [InlineData(true, true, true, false, 2, 2)]
    public void Cells_take_their_size_from_the_board(bool quadratic, bool usewidth, bool useheigth, bool landscape, float width, float height)
    {
        // The board is 12 by 8 and a plain cell 3 by 2, a quarter of each side; landscape swaps
        // these to 2 by 3. A quadratic cell takes 3 from the width, or 2 from the height when
        // useheigth is set as well. Cell needs no coinscontrol, so null will do.
        var table = new CreateUITable(new())
        {
            Size = new(12, 8), coinscontrol = null!, quadratic = quadratic, usewidth = usewidth, useheigth = useheigth, landscape = landscape,
        };
        Assert.Equal(new(width, height), table.Cell);
    }

    [Fact]
    public void Lines_that_are_no_levels_are_left_out()
    {
        // Reading needs a running player even without a game, since rejected lines are counted in
        // its log.
        using var player = new Player(Playhouse.Stage.Workbench.Blank);
        // Blanks around numbers are dropped, a seventh field is kept as text and an eighth is
        // ignored. "hello", the line with three fields and the one with "x" are the three errors;
        // a line of zeros is valid.
        var levels = LevelFile.Read("0,0,0,0,0,0\n 6000 , 90.5,3,1,0,1,cat\nhello\n1,2,3\n6000,x,3,0,0,0\n12000,60,4,7,1,0,7,8\n", "test");
        Assert.Equal([new(0, 0, 0, 0, 0, 0), new(6000, 90.5f, 3, 1, 0, 1, "cat"), new(12000, 60, 4, 7, 1, 0, "7")], levels);
        Assert.Equal(3, player.Run.Log.ErrorCount);
        Assert.Equal(2, levels[2].duration, 4);
    }

    /// <summary>
    /// Opens levels 2 up to the given one without a gap, since a gap would make the game begin
    /// earlier. Level 1 needs no entry, so Reached(1) sets none.
    /// </summary>
    static PlaySettings Reached(int level)
    {
        var settings = new PlaySettings();
        for (var open = 2; open <= level; open++) settings.Preferences["findface" + open] = "1";
        return settings;
    }

    /// <summary>
    /// Requires a freshly loaded scene. It fails at once if the game starts at another level or is
    /// not yet dealing, so that a test never goes on from a wrong state.
    /// </summary>
    static RotatingCoinsControl Begin(Player player, int level)
    {
        player.Seconds(0.5);
        var game = player.The<RotatingCoinsControl>();
        Assert.Equal((level, true), (game.Level, game.gamestartet));
        return game;
    }

    internal static void Pick(Player player, bool isRight)
    {
        var game = player.The<RotatingCoinsControl>();
        // The comparison reads as (id equals randomchoose) equals isRight: true finds the coin
        // with the chosen id, false the first coin with another id.
        player.Tap(game.coins.Find(coin => coin.id == game.randomchoose == isRight)!.Object);
    }

    /// <summary>
    /// The object a hand points at, or null if no hand has a target; a hand without a target counts
    /// as no hint.
    /// </summary>
    static SceneObject? Shown(Player player) => player.Run.Scenes.All<PointingHand>().Find(static hand => hand.Target != null)?.Target;

    static string Stage(Player player) => player.Object("Stage").Get<Label>().Text;
}
