/*
 * Plays the dot-connecting game through its scenes, with the rules of a single drawing checked
 * directly in one test. The chosen world and figure are static, so a test sets them first, then
 * calls Enter, which loads the game scene and passes the explaining page if it comes. Draw then
 * moves the pointer over the dots as one stroke. Results are read from the game manager, from
 * DataManager or from the stored preferences.
 */
using System.Numerics;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Input;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;
using Playhouse.Game.Games.Puzzles.ConnectDots;
using Playhouse.Stage.Play;
using Playhouse.Tests.Core;
using World = Playhouse.Game.Games.Puzzles.ConnectDots.World;

namespace Playhouse.Tests.Games.Puzzles;

public sealed class ConnectDotsTests : InFolder
{
    /// <summary>
    /// The beginning of an untouched record: only the first figure is open, and none has stars.
    /// Tests compare just this beginning, since the record goes on.
    /// </summary>
    const string Fresh = """{"ID":1,"levelsData":[{"ID":1,"isLocked":false,"starsNumber":0},{"ID":2,"isLocked":true,"starsNumber":0},""";

    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    public void A_robot_draws_every_figure_of_a_world_and_ends_at_its_list(int world)
    {
        using var player = new Player("CD_Main");
        player.Update();
        World.selectedWorld = World.All[world - 1];
        World.selectedLevel = 1;
        for (var level = 1; level <= 16; level++)
        {
            var game = Enter(player);
            // The loop never sets the level itself, so this also proves that Next moved on by
            // exactly one.
            Assert.Equal((world, level), (World.selectedWorld.ID, World.selectedLevel));
            // Counts strokes and not lines, since a line may have to be drawn more than once.
            Assert.InRange(game.currentShape.Figure.Lines.Sum(static line => line.Times), 3, 30);
            Draw(player, game.currentShape.Figure.Path);
            player.Until(() => game.winDialog.Buttons.ActiveInTree, atMost: 4);
            Assert.Equal(3, DataManager.instance[World.selectedWorld].FindLevelDataById(level)!.starsNumber);
            player.Seconds(0.4);
            player.Tap(player.Object("Next"));
            player.Seconds(0.5);
        }
        // After figure 16 Next has no figure to go to and returns to the list of levels.
        Assert.Equal("CD_Levels", player.Scene);
        Assert.Empty(player.Run.Log.Errors);
    }

    [Fact]
    public void The_path_goes_on_where_the_finger_was_lifted_and_other_dots_change_nothing()
    {
        using var player = new Player("CD_Main");
        player.Update();
        (World.selectedWorld, World.selectedLevel) = (World.All[0], 4); // the house: 0 to 3 are its walls, 4 is its top
        var game = Enter(player);
        Draw(player, 3, 0, 1);
        player.Seconds(0.5);
        Assert.False(player.Object("DraggingElement").Get<Sprite>().Enabled);
        // The path stands at dot 1. The finger begins at 4 and crosses 3 and 0, none of which can
        // continue from there, so the counter stays at the three dots passed: 3, 0 and 1.
        Draw(player, 4, 3, 0, 1);
        Assert.Equal(3, game.currentShape.counter);
        // The dot where the path began is marked, and the second stroke must not move that mark.
        Assert.Equal("S", game.currentShape.Dots[3].Object.Child("title").Get<TextVisual>().Text);
        Draw(player, 1, 2, 4, 3);
        Assert.False(game.IsStuck);
        // The lines so far are 3-0, 0-1, 1-2, 2-4 and 4-3. Only 3-2 is missing, and a single dot
        // is enough to draw it.
        Draw(player, 2); // a tap ends it as well
        Assert.True(game.winDialog.IsOn);
        player.Seconds(1);
        Assert.False(player.Object("DraggingElement").Get<Sprite>().Enabled);
    }

    [Fact]
    public void A_path_that_cannot_go_on_is_begun_anew()
    {
        using var player = new Player("CD_Main");
        player.Update();
        (World.selectedWorld, World.selectedLevel) = (World.All[0], 4);
        var game = Enter(player);
        // Going once round the walls uses both lines at dot 0 while the top is still undrawn, so
        // there is no way on.
        Draw(player, 0, 1, 2, 3, 0);
        Assert.True(game.IsStuck);
        player.Tap(player.Object("Again"));
        Assert.Equal((false, 0, ""), (game.IsStuck, game.currentShape.counter, game.currentShape.Dots[0].Object.Child("title").Get<TextVisual>().Text));
        Draw(player, game.currentShape.Figure.Path);
        Assert.True(game.winDialog.IsOn);
    }

    [Fact]
    public void Who_was_stuck_is_shown_a_peg_from_which_the_figure_can_be_drawn()
    {
        using var player = new Player("CD_Main");
        // Dots 2 and 3 have three lines each and the others two, so a path through every line must
        // begin at one of those two.
        player.Update();
        (World.selectedWorld, World.selectedLevel) = (World.All[0], 4); // the house cannot be drawn from its top
        var game = Enter(player);
        // Nothing is shown at first. Help comes after five idle seconds, or at once after being
        // stuck, and disappears as soon as the figure is begun.
        Assert.Null(game.PegToShow);
        player.Seconds(5);
        Assert.Equal(Peg(0), game.PegToShow); // who hesitates, too
        Draw(player, game.currentShape.Figure.Path[0]);
        Assert.Null(game.PegToShow);
        player.Seconds(5);
        var shown = new HashSet<SceneObject?>(); // who gets no further sees by turns where the path may go
        for (var i = 0; i < 8; i++)
        {
            shown.Add(game.PegToShow);
            player.Seconds(1);
        }
        // From dot 3, where the path begins, lines lead to 0, 2 and 4. Eight looks, one second
        // apart, give each of them its turn, and the set drops the repeats.
        Assert.Equal([.. new[] { 0, 2, 4 }.Select(dot => game.currentShape.Dots[dot].Object)], shown);
        player.Tap(player.Object("Again"));
        // The triangle at the top closes at 4 with the walls undrawn. After Again the right first
        // dot is shown without any waiting.
        Draw(player, 4, 3, 2, 4);
        Assert.True(game.IsStuck);
        player.Tap(player.Object("Again"));
        Assert.Equal(Peg(0), game.PegToShow);
        Draw(player, game.currentShape.Figure.Path);
        Assert.True(game.winDialog.IsOn);

        game = Enter(player); // only until it has been drawn once
        player.Seconds(5);
        Assert.Null(game.PegToShow);

        // Takes a position on the solution path, not the number of a dot.
        SceneObject Peg(int onPath) => game.currentShape.Dots[game.currentShape.Figure.Path[onPath]].Object;
    }

    /// <summary>It taps beside the buttons, too.</summary>
    [Theory]
    [InlineData(Child.Habit.Taps)]
    [InlineData(Child.Habit.Late)]
    public void A_child_that_only_taps_draws_its_first_figure_and_goes_on_to_the_second(Child.Habit habit)
    {
        // Several seeds make the child tap in different places, so that success does not hang on
        // one lucky order.
        for (var seed = 1; seed <= 3; seed++)
        {
            using var player = new Player("CD_Main", new() { Width = 960, Height = 540 });
            player.Seconds(0.5);
            new Child(player, habit, seed).Begin();
            player.Until(static () => DataManager.instance[World.All[0]].levelsData[0].starsNumber > 0, atMost: 60, "a figure");
            // Any level other than 1 shows that the child got past the dialog of the first win.
            player.Until(static () => World.selectedLevel != 1, atMost: 60, "the second figure or another page");
        }
    }

    [Fact]
    public void A_line_that_comes_twice_changes_its_colour_with_each_run()
    {
        // Two dots joined by one line that has to be drawn twice: there and back completes it, and
        // a third run is refused because nothing is left of it.
        var figure = new Figure("", [new(0, 0), new(2, 0)], [new(0, 1, 2)], []);
        var drawing = new Drawing(figure);
        drawing.Begin(0);
        Assert.True(drawing.GoTo(1, out var line));
        Assert.False(drawing.IsComplete);
        Assert.True(drawing.GoTo(0, out line));
        // The values are worked out from left to right, so completeness and runs are read before
        // the refused step is tried.
        Assert.Equal((true, 2, false), (drawing.IsComplete, drawing.Runs(line), drawing.GoTo(1, out _)));
    }

    [Fact]
    public void A_slower_drawing_takes_stars_away()
    {
        using var player = new Player("CD_Main");
        player.Update();
        // The times are tried in one run on the same figure, and each expected number is lower
        // than the one before. So the latest drawing replaces the stars even when it is worse.
        foreach (var (seconds, stars) in new[] { (9.5, 3), (18.5, 2), (21.5, 1) })
        {
            (World.selectedWorld, World.selectedLevel) = (World.All[0], 1);
            var game = Enter(player);
            // The last half second is left for entering and drawing, which also take time.
            player.Seconds(seconds - 0.5);
            Draw(player, game.currentShape.Figure.Path);
            Assert.Equal(stars, DataManager.instance[World.All[0]].FindLevelDataById(1)!.starsNumber);
        }
    }

    /// <summary>
    /// Each number is the last open figure of a world, in order. "16 2" opens all of world 1 and
    /// two figures of world 2, so the first locked one is the third there, and Play opens the
    /// second. When nothing is locked, Play opens the last figure of the last world.
    /// </summary>
    [Theory]
    [InlineData("", 1, 1)]
    [InlineData("5", 1, 5)]
    [InlineData("16 2", 2, 2)]
    [InlineData("16 16 16", 3, 16)]
    public void Play_goes_on_before_the_first_locked_figure(string open, int world, int level)
    {
        using var player = new Player("CD_Main");
        player.Update();
        foreach (var (i, count) in open.Split(' ', StringSplitOptions.RemoveEmptyEntries).Select(int.Parse).Index())
            for (var one = 1; one < count; one++) DataManager.instance.Finish(World.All[i], one, 1);
        player.Seconds(0.5);
        player.Tap(player.Object("Play"));
        player.Seconds(1);
        Assert.Equal((world, level), (World.selectedWorld!.ID, World.selectedLevel));
    }

    [Fact]
    public void Progress_survives_a_restart_a_damaged_record_begins_anew_and_a_reset_is_for_good()
    {
        // Both runs use the same folder, and the first is closed before the second begins, so what
        // the second finds comes from the disk.
        using (var player = new Player("CD_Worlds", new() { DataFolder = folder }))
        {
            player.Update();
            Assert.StartsWith(Fresh, Stored(player));
            Assert.Equal("1,2,3", player.Run.Prefs.GetText("CONNECT_DOTS_KEYS"));
            DataManager.instance.Finish(World.All[0], 1, 2);
            DataManager.instance.Finish(World.All[1], 1, 3);
            // Two kinds of damage: a record whose only level is null, and one in which even the
            // first figure is locked. Neither could be played, so both must be replaced by fresh
            // ones, while world 1 keeps its two stars.
            player.Set("CONNECT_DOTS_2", """{"ID":2,"levelsData":[null]}""");
            player.Set("CONNECT_DOTS_3", player.Run.Prefs.GetText("CONNECT_DOTS_3").Replace("false", "true"));
        }
        using (var player = new Player("CD_Settings", new() { DataFolder = folder }))
        {
            player.Seconds(0.5);
            Assert.Equal((2, false), (DataManager.instance[World.All[0]].levelsData[0].starsNumber, DataManager.instance[World.All[0]].levelsData[1].isLocked));
            Assert.True(DataManager.instance[World.All[1]].levelsData[1].isLocked);
            Assert.False(DataManager.instance[World.All[2]].levelsData[0].isLocked);

            player.Tap(player.Object("Reset"));
            player.Seconds(0.5);
            player.Tap(player.Object("NoButton"));
            Assert.Contains("\"starsNumber\":2", Stored(player));
            player.Seconds(0.5);
            player.Tap(player.Object("Reset"));
            player.Seconds(0.5);
            player.Tap(player.Object("YesButton"));
            Assert.StartsWith(Fresh, Stored(player));
            // Saving again after the reset would bring the old stars back if some copy of them had
            // been kept in memory.
            DataManager.instance.Finish(World.All[1], 1, 1);
            Assert.StartsWith(Fresh, Stored(player));
            Assert.Empty(player.Run.Log.Errors);
        }
    }

    [Fact]
    public void The_pages_lead_into_a_figure_and_back_and_each_world_is_explained_once()
    {
        using var player = new Player("CD_Main", new() { Width = 960, Height = 540 });
        player.Seconds(0.5);
        // The first figure of a world leads to the explaining page and not straight into the game.
        // A tap anywhere passes it.
        foreach (var (button, scene) in new[] { ("Worlds", "CD_Worlds"), ("world-2", "CD_Levels"), ("Level-1", "CD_HowToPlay") })
        {
            player.Tap(player.Object(button));
            player.UntilScene(scene);
            player.Seconds(0.7);
        }
        player.Tap(0.5f, 0.5f);
        player.Seconds(1);
        Assert.Equal("CD_Game", player.Scene);
        // The way back from the game goes to the levels and skips the explaining page.
        foreach (var scene in new[] { "CD_Levels", "CD_Worlds", "CD_Main", "Page_Games" })
        {
            player.Key(Key.Escape);
            player.UntilScene(scene);
            player.Seconds(1);
        }
        // The canvas lives on between the scenes of this game, so it has to be removed when the
        // player returns to the list of games.
        Assert.Null(player.Run.Scenes.FindAny("GeneralCanvas"));
        Assert.Equal(1, player.Run.Sound.EffectsVolume);
        Assert.Empty(player.Run.Log.Errors);
    }

    /// <summary>
    /// The hand points first at the world and then at the figure. After three finished figures it
    /// is Level-4, and after all sixteen the whole world is passed over for the next one.
    /// </summary>
    [Theory]
    [InlineData(0, "world-1", "Level-1")]
    [InlineData(3, "world-1", "Level-4")]
    [InlineData(16, "world-2", "Level-1")]
    public void A_hand_shows_the_way_to_the_next_figure(int done, string world, string level)
    {
        using var player = new Player("CD_Worlds");
        player.Update();
        for (var figure = 1; figure <= done; figure++) DataManager.instance.Finish(World.All[0], figure, 2);
        foreach (var next in new[] { world, level })
        {
            // The hand comes only after some idle time, so the wait is repeated on the second
            // page.
            player.Seconds(5);
            var hand = player.The<PointingHand>();
            Assert.Equal(player.Object(next), hand.Target);
            player.Tap(hand.Target!);
            player.Seconds(1);
        }
        Assert.Empty(player.Run.Log.Errors);
    }

    [Fact]
    public void A_world_without_figures_says_so()
    {
        using var player = new Player("CD_Worlds");
        // A world made here, with no figures, takes the place of a real one before the page that
        // lists its levels is loaded.
        World.selectedWorld = new(1, []);
        player.Run.Scenes.Load("CD_Levels");
        player.Seconds(0.5);
        Assert.True(player.Object("Caption").Active);
        Assert.Null(player.Run.Scenes.FindAny("Level-1"));
        Assert.Empty(player.Run.Log.Errors);
    }

    [Fact]
    public void The_sliders_set_how_loud_music_and_effects_are_as_long_as_the_player_stays()
    {
        using var player = new Player("CD_Settings", new() { Width = 960, Height = 540 });
        player.Seconds(0.5);
        var sliders = player.Run.Scenes.All<Slider>();
        // Music begins at 0.55 and effects at full volume, in this order.
        Assert.Equal([0.55f, 1f], sliders.Select(static slider => slider.Value));
        foreach (var slider in sliders)
        {
            var at = player.Run.Interface.PlaceOf(slider.Object);
            // The drag stays at the height of the slider and ends at a fifth of the window's
            // width, far enough left to bring the value to 0.
            player.Drag(at.X / 960, 1 - at.Y / 540, 0.2f, 1 - at.Y / 540);
        }
        player.Run.Scenes.Load("CD_Main");
        player.Seconds(0.5);
        // Read in another scene, so the values must outlive the page where they were set.
        Assert.Equal([0f, 0f], GeneralCanvas.instance.audioSources.Select(static source => source.Volume));
        Assert.Equal(0, player.Run.Sound.EffectsVolume);
    }

    [Fact]
    public void Leaving_the_program_is_asked_first_by_the_button_and_where_a_scene_wants_it_by_the_key()
    {
        using var player = new Player("CD_Settings", new() { Width = 960, Height = 540 });
        player.Seconds(0.5);
        var dialog = player.Run.Scenes.GetAny("ExitConfirmDialog");
        player.Tap(player.Object("Exit"));
        player.Seconds(0.5);
        Assert.True(dialog.Active);
        player.Tap(player.Object("NoButton"));
        player.Seconds(0.5);
        Assert.False(dialog.Active);
        // In this scene the key does not open the dialog by itself, so the test switches that on.
        // The first press then opens it and the second closes it, and the scene stays in both
        // cases.
        player.Object("Exit").Get<EscapeEvent>().Enabled = true;
        foreach (var isAsked in new[] { true, false })
        {
            player.Key(Key.Escape);
            player.Seconds(0.5);
            Assert.Equal((isAsked, "CD_Settings"), (dialog.Active, player.Scene));
        }
    }

    static string Stored(Player player) => player.Run.Prefs.GetText("CONNECT_DOTS_1");

    /// <summary>Opens the chosen figure, past the page that explains its world.</summary>
    internal static ConnectGameManager Enter(Player player)
    {
        player.Run.Scenes.Load("CD_Game");
        player.Updates(4);
        // The explaining page comes only when its world has not been explained yet, so the tap
        // depends on the scene that was really reached.
        if (player.Scene == "CD_HowToPlay")
        {
            player.Tap(0.5f, 0.5f);
            player.Updates(3);
        }
        player.Updates(20);
        return player.The<ConnectGameManager>();
    }

    /// <summary>Draws one stroke over some dots, as a finger does.</summary>
    internal static void Draw(Player player, params int[] dots)
    {
        var game = player.The<ConnectGameManager>();
        // The places are worked out before the pointer goes down, from where the dots stand at
        // that moment. At least one dot is needed, and with just one the stroke is a tap.
        var places = dots.Select(dot => player.InWindow(game.currentShape.Dots[dot].Object.WorldPosition)).ToArray();
        player.Run.Input.Press(Controls.Mouse, places[0]);
        player.Updates(2);
        for (var i = 1; i < places.Length; i++)
            for (var step = 1; step <= 6; step++)
            {
                player.Run.Input.Move(Controls.Mouse, Vector2.Lerp(places[i - 1], places[i], step / 6f));
                player.Update();
            }
        player.Release();
        player.Updates(2);
    }
}
