/*
 * Plays the match-3 scenes from outside, by taps, drags and keys, and checks pages, stored
 * progress, sound and what is left on the screen. Most tests begin with Enter, which loads a scene
 * with some levels already won and returns once the field is open and the session calm. After each
 * act Reach waits for the page that should follow. Page and Session read static members of the
 * running game, so they mean something only while a player exists and its scene has been built.
 */
using Playhouse.Engine.Input;
using Playhouse.Engine.Interface;
using Playhouse.Game.Frame;
using Playhouse.Game.Games.Match3;
using Playhouse.Stage.Match3;
using Playhouse.Stage.Play;

namespace Playhouse.Tests.Games.Match3;

public sealed class SceneTests
{
    const string Fruit = "Vuved Arere", Gems = "Zeru Zozer";

    static string? Page => UIServer.main.currentPage;
    /// <summary>
    /// There may be no session until a level has begun, and the exclamation mark does not guard
    /// against that. Enter therefore reaches the field before it reads this.
    /// </summary>
    static Session Session => SessionAssistant.main.Session!;

    [Theory]
    [InlineData(Fruit, "FM_", "GM_")]
    [InlineData(Gems, "GM_", "FM_")]
    public void The_first_level_is_won_by_dragging_and_the_map_shows_it(string scene, string stem, string other)
    {
        using var player = Enter(scene);
        new RobotHand(player).Begin();
        Reach(player, "YouWin", atMost: 120);
        Assert.Equal((1, Session.score), (player.Run.Prefs.GetInt(stem + "Complete_1"), player.Run.Prefs.GetInt(stem + "Best_Score_1")));
        // Both scenes share the code but store under different prefixes, so a win in one must
        // leave no trace in the other.
        Assert.False(player.Run.Prefs.Has(other + "Complete_1"));
        Assert.Null(player.Run.Scenes.Find("Slots"));

        var ads = new Playhouse.Tests.Frame.AdPlayer();
        // The scene's own advertisement object has to go before the test's player takes its place.
        // Next then waits for Answer, and 30 seconds without one must not move the page.
        player.Run.Scenes.Find("ZelvoraVideoAds")?.RemoveNow();
        player.Run.Scenes.Place(Playhouse.Tests.Frame.AdPlayer.Make(ads));
        player.Tap(player.Object("Next"));
        player.Seconds(30);
        Assert.Equal("YouWin", Page);
        ads.Answer();
        Reach(player, "LevelSelectedPopup");
        Assert.Equal(2, LevelProfile.main!.level);

        player.Key(Key.Escape);
        Reach(player, "LevelList");
        player.Seconds(1);
        Assert.NotNull(player.Object("1").Child("Stars").Get<Image>().Picture);
        // The marker stands on the newest open level only. Level 3 is still shut, so a tap on it
        // changes nothing, while level 1 can be played again.
        Assert.Equal([false, true, false], new[] { "1", "2", "3" }.Select(name => player.Object(name).Child("Marker").Active));
        player.Tap(player.Object("3").Child("Shut"));
        Assert.Equal("LevelList", Page);
        player.Tap(player.Object("1"));
        Assert.Equal(("LevelSelectedPopup", 1), (Page, LevelProfile.main.level));
        Assert.Empty(player.Run.Log.Errors);
    }

    /// <summary>
    /// The level after the last one won is opened: 0 gives 1 and 16 gives 17. After 60 there is no
    /// further one, so 60 itself starts.
    /// </summary>
    [Theory]
    [InlineData(0, 1)]
    [InlineData(16, 17)]
    [InlineData(60, 60)]
    public void The_newest_open_level_starts_by_itself_and_the_map_stands_at_it(int won, int level)
    {
        using var player = Enter(Fruit, won);
        Assert.Equal(level, Session.Profile.level);
        Assert.InRange(player.Run.Time.Now, 0, 2);
        player.Key(Key.Escape);
        Reach(player, "LevelList");
        // It is not enough that the button exists: the map must be scrolled to where a tap reaches
        // it.
        Assert.True(player.Run.Interface.Reaches(player.Object($"{level}").Get<Button>()));
    }

    [Fact]
    public void The_best_swap_is_shown_in_the_first_levels_and_later_only_the_one_whose_chips_flash()
    {
        // The example holds both chips of a swap, hence 2. Level 2 shows it at once, level 4 shows
        // nothing until the session gives its hint after some idle seconds.
        using (Enter(Fruit, won: 1)) Assert.Equal(2, Swaps.Example(Skin.Fruit).Length);
        using var player = Enter(Fruit, won: 3);
        Assert.Empty(Swaps.Example(Skin.Fruit));
        Assert.False(Swaps.Lean(Session.field.ChipAt(Session.FindMoves()[0].fromX, Session.FindMoves()[0].fromY)!, Skin.Fruit));
        player.Until(() => Session.Hint != null, atMost: 7);
        Assert.Equal(2, Swaps.Example(Skin.Fruit).Length);
    }

    [Theory]
    [InlineData(Fruit)]
    [InlineData(Gems)]
    public void Who_waits_for_the_hand_in_the_first_level_draws_what_is_wanted_and_wins(string scene)
    {
        using var player = Enter(scene);
        var skin = scene == Fruit ? Skin.Fruit : Skin.Gems;
        while (true)
        {
            player.Until(() => Session.IsDecided || (Session.Hint != null && Swaps.Example(skin).Length > 0), atMost: 30);
            if (Session.IsDecided) break;
            var (chip, way) = Swaps.Example(skin)[0];
            var drawn = Session.field.Chips.First(one => FieldAssistant.main.ViewOf(one)?.Object == chip);
            // The swap shown must serve the target whenever some move does. If no move brings a
            // wanted colour, any swap will do.
            if (Session.FindMoves().Exists(static move => IsWanted(move.solution!.Value.id))) Assert.True(IsWanted(drawn.id));
            var (camera, screen) = (player.Run.Graphics.CameraFor(chip)!, player.Run.Screen);
            var (from, to) = (camera.WorldToScreen(chip.WorldPosition), camera.WorldToScreen(chip.WorldPosition + way));
            // Drag takes fractions of the window and counts y the other way round from
            // WorldToScreen, hence the division and the 1 minus.
            player.Drag(from.X / screen.Width, 1 - from.Y / screen.Height, to.X / screen.Width, 1 - to.Y / screen.Height);
            player.Seconds(1);
        }
        Assert.True(Session.IsTargetMet);

        static bool IsWanted(int color) => Session.countOfEachTargetCount[color] > 0;
    }

    [Fact]
    public void The_hub_can_ask_for_the_map_once_and_the_pop_up_shows_the_colours_that_will_be_wanted()
    {
        using var player = new Player(Fruit, new() { Width = 960, Height = 540 });
        // The flag must be set before the first frame, because the scene reads it while starting.
        // It opens the map instead of a level and clears the flag, so the next start is an
        // ordinary one.
        StartFlags.isStopLoadFurtMatch = true;
        player.Seconds(2);
        Assert.Equal(("LevelList", false), (Page, StartFlags.isStopLoadFurtMatch));
        player.Tap(player.Object("1"));
        Reach(player, "LevelSelectedPopup");
        var promised = player.The<GoalPreview>().Object.GetBelow<Image>().Picture;
        player.Tap(player.Object("Play"));
        Reach(player, "Field");
        // The same picture object is expected, so the pop-up must choose the colours that the
        // session will really use.
        Assert.Same(promised, player.The<ColorTargetBar>().Object.GetBelow<Image>().Picture);
    }

    [Fact]
    public void The_clock_stops_in_a_pause_and_behind_the_offer_and_giving_up_loses()
    {
        // Twelve wins lead to level 13, which is played against the clock.
        using var player = Enter(Fruit, won: 12);
        player.Tap(player.Object("Pause"));
        var left = Session.timeLeft;
        player.Seconds(3);
        Assert.Equal(("Pause", left), (Page, Session.timeLeft));
        player.Tap(player.Object("Resume"));
        Reach(player, "NoMoreTime", atMost: 60);
        player.Tap(player.Object("More"));
        Reach(player, "Field");
        // More gives 15 seconds, and the clock runs again as soon as the field is back. The
        // default wait of 20 seconds is long enough for them to run out once more.
        Assert.InRange(Session.timeLeft, 14, 15);
        Reach(player, "NoMoreTime");
        player.Tap(player.Object("Give up"));
        Reach(player, "YouLose");
        Assert.False(Skin.Fruit.IsComplete(13));
        player.Tap(player.Object("Again"));
        Reach(player, "LevelSelectedPopup");
        player.Tap(player.Object("Play"));
        Assert.Equal((13, true), (Session.Profile.level, Session.isPlaying));
        Assert.Empty(player.Run.Log.Errors);
    }

    [Fact]
    public void The_offer_of_moves_waits_for_a_panel_that_moves()
    {
        using var player = Enter(Fruit);
        Session.movesCount = 0;
        // The pause is opened just before the offer falls due, so the session begins to wait while
        // the panel is still moving. The assertion on uiAnimation makes sure that this moment was
        // really met.
        player.Seconds(0.9);
        player.Tap(player.Object("Pause"));
        player.Until(() => Session.wait);
        Assert.Equal(("Pause", true), (Page, CPanel.uiAnimation > 0));
        Reach(player, "NoMoreMoves");
        player.Tap(player.Object("More"));
        Assert.Equal(Session.ExtraMoves, Session.movesCount);
    }

    [Fact]
    public void Who_goes_home_after_a_win_gets_no_advertisement_and_no_next_level()
    {
        using var player = Enter(Fruit);
        player.Key(Key.Escape);
        Reach(player, "LevelList");
        UIServer.main.ShowPage("YouWin");
        Reach(player, "YouWin");
        player.Seconds(1);
        var ads = Playhouse.Tests.Frame.AdPlayer.In(player);
        var next = player.Object("Next");
        player.Tap(player.Object("YouWin").Child("Card/Levels"));
        // Next is tapped right after Levels, with no wait between. The page is already being left,
        // so the tap must not ask for an advertisement.
        player.Tap(next);
        Reach(player, "LevelList");
        Assert.Empty(ads.Requests);
    }

    [Fact]
    public void Leaving_while_paused_and_a_panel_moves_spoils_nothing_and_the_music_stays_off()
    {
        using var player = Enter(Fruit);
        player.Tap(player.Object("Music"));
        player.Tap(player.Object("Pause"));
        player.Run.Scenes.Load(Fruit);
        player.Updates(2);
        // The pause stops time, and the scene is loaded while it lasts. Unless the pace goes back
        // to 1, the new scene would stand still.
        Assert.Equal(1, player.Run.Time.Pace);
        Reach(player, "Field");
        Assert.Equal((1, 0), (player.Run.Prefs.GetInt("FM_Mute"), player.Run.Sound.MusicVolume));
        player.Tap(player.Object("Music"));
        player.Seconds(0.4);
        Assert.InRange(player.Run.Sound.MusicVolume, 0.3f, 0.6f); // it comes back within a second
        player.Seconds(0.7);
        Assert.Equal((1, true), (player.Run.Sound.MusicVolume, player.Run.Sound.Music.Clip!.Name.Contains("fruit_field")));
        Assert.Empty(player.Run.Log.Errors);
    }

    [Theory]
    [InlineData("ColorBomb")]
    [InlineData("SimpleBomb", "SimpleBomb")]
    [InlineData("SimpleBomb", "CrossBomb")]
    [InlineData("CrossBomb", "CrossBomb")]
    [InlineData("ColorBomb", "SimpleBomb")]
    [InlineData("ColorBomb", "CrossBomb")]
    [InlineData("ColorBomb", "ColorBomb")]
    public void The_show_of_a_blast_leaves_nothing_behind_and_may_be_left_in_the_middle(params string[] bombs)
    {
        using var player = Enter(Fruit, won: 8);
        // A third star out of reach keeps the score of a big blast from counting as a full result.
        Session.Profile.thirdStarScore = int.MaxValue;
        RobotHand.Order(player, bombs)();
        player.Until(() => Session.score > 0);
        player.Seconds(20);
        // One view for each chip shows that destroyed chips took their views with them and that
        // refilled ones got theirs.
        Assert.Equal(Session.field.Chips.Count, player.Object("Slots").AllBelow<ChipView>().Count());
        Assert.DoesNotContain(player.Object("Slots").Children, static item => item.Name is "Firework" or "Lightning" or "ScoreBubble");
        Assert.Null(Cheer.main.Get<Image>().Picture);

        // The same blast is made again and left as soon as it scores, while its effects are still
        // running. They must cope with the scene going away under them.
        var score = Session.score;
        RobotHand.Order(player, bombs)();
        player.Until(() => Session.score > score);
        player.Key(Key.Escape);
        Reach(player, "LevelList");
        Assert.Empty(player.Run.Log.Errors);
    }

    [Fact]
    public void Only_a_better_score_replaces_the_best_one()
    {
        // Skin stores through the preferences of a running player, so one is needed even without a
        // game scene.
        using var player = new Player(Stage.Workbench.Blank);
        int[] best = [.. new[] { 300, 200, 400 }.Select(static score =>
        {
            Skin.Fruit.Record(7, score);
            return Skin.Fruit.BestScore(7);
        })];
        // After 300 the 200 is ignored, and 400 replaces it. The other skin has no record and
        // reads 0.
        Assert.Equal([300, 300, 400], best);
        Assert.Equal((true, 0), (Skin.Fruit.IsComplete(7), Skin.Gems.BestScore(7)));
    }

    [Fact]
    public void The_sentence_tells_target_and_limit() => Assert.Equal(
        "You have to get 1000 score points. You have only 01:15 of time to do this.",
        TargetDescriptionDisplay.Sentence(new() { firstStarScore = 1000, limitation = Limitation.Time, duraction = 75 }));

    static Player Enter(string scene, int won = 0)
    {
        // Progress is written under the prefix of the fruit scene, so won has an effect only
        // there. With 0 the range is empty and level 1 opens.
        var progress = Enumerable.Range(1, won).ToDictionary(static level => $"FM_Complete_{level}", static _ => "1");
        var player = new Player(scene, new() { Width = 960, Height = 540, Preferences = progress });
        Reach(player, "Field");
        player.Until(Session.CanIWait);
        return player;
    }

    /// <summary>
    /// The page takes its new name while its panel is still moving, so the name alone is not
    /// enough: the animations must have ended too. The page name also serves as the message when
    /// the time runs out.
    /// </summary>
    static void Reach(Player player, string page, double atMost = 20) => player.Until(() => Page == page && CPanel.uiAnimation == 0, atMost, page);
}
