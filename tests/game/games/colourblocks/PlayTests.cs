/*
 * Plays the block game on its real scenes through a simulated player and checks the grid, the
 * board, the sounds and what is on the screen. Most tests begin with Open, which chooses a level
 * by its stored preference and waits until the board is filled. They then tap, drag or press keys
 * and let time pass before they look again. LayLine, Stack and Lose bring about positions that
 * would take long to reach by play, and Grid.Restore sets a score directly. The tests end by
 * disposing the player.
 */
using System.Numerics;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Input;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Sound;
using Playhouse.Game.Frame;
using Playhouse.Game.Games.ColourBlocks;
using Playhouse.Game.Kit;
using Playhouse.Stage.ColourBlocks;
using Playhouse.Stage.Play;
using Playhouse.Tests.Core;

namespace Playhouse.Tests.Games.ColourBlocks;

/// <summary>The game on its real scenes.</summary>
public sealed class PlayTests : InFolder
{
    static readonly LevelManager levels = ColourBlocksGame.Kit.LevelManager;

    /// <summary>
    /// Read from the board at each use, since a scene that is opened again has a new board. A grid
    /// kept in a variable would then be the old one.
    /// </summary>
    static Grid Grid => Board.main.Grid;

    [Fact]
    public void The_first_lesson_is_short_and_after_a_loss_over_at_once()
    {
        using var player = Open(1);
        var runs = new HashSet<string>();
        // Two indices with the same tens lie in one row: 23 and 25 give "row", 23 and 43 give
        // "column". Whatever is not a row is called a column here.
        Grid.RunFound += (first, last) => runs.Add(first.gridIndex / 10 == last.gridIndex / 10 ? "row" : "column");
        player.Run.Input.PressKey(Key.Left); // nobody interferes
        player.Until(static () => !Grid.isTutorialGoing, atMost: 20);
        player.Seconds(1);
        Assert.Equal((true, "Now you try !"), (player.Object("Rotate").ActiveInTree, player.Object("Pop-up").Get<Label>().Text));
        player.Seconds(7);
        // The set keeps each word once, so this asks for at least one run of either sort, however
        // many there were.
        Assert.Equal(["column", "row"], runs.Order());

        Grid.SetGameOver();
        player.Seconds(3.5);
        player.Tap(player.Object("Again"));
        player.Until(static () => Grid.state == STATE.Running);
        player.Seconds(0.5);
        // After the loss the level begins without its lesson, with the piece in the columns where
        // it comes in.
        Assert.Equal((false, "4 5 6"), (Grid.isTutorialGoing, Columns()));
        Assert.Empty(player.Run.Log.Errors);
    }

    [Fact]
    public void Each_word_of_the_first_lesson_is_heard_to_its_end_and_three_equal_blocks_are_counted()
    {
        using var player = Open(1);
        var voice = player.Object("Teacher").Get<AudioSource>();
        // The clips in the order in which they were heard, and how far the current one had come at
        // the last update.
        var (heard, last) = (new List<string>(), 0f);
        while (!heard.Contains("voice/blocks_try"))
        {
            player.Update();
            if (heard.LastOrDefault() != voice.Clip?.Name)
            {
                // The teacher has changed to a new clip, so the one before must have been within
                // 0.06 seconds of its end. With a length of 1 second, 0.97 passes and 0.9 fails.
                if (heard.Count > 0) Assert.True(player.Run.Content.Get<Clip>(heard[^1]).Length - last < 0.06f, heard[^1] + " is cut");
                heard.Add(voice.Clip!.Name);
            }
            // A clip that has stopped counts as heard to its end: infinity makes the difference
            // above negative without limit.
            last = voice.IsPlaying ? voice.Time : float.PositiveInfinity;
        }
        string[] words = ["up", "click", "left", "right", "down", "collect", "equal", "diagonal"];
        string[] count = ["number_1", "number_2", "number_3", "yay_1", "blocks_try"];
        // The whole list is compared, so a word that is left out, repeated or out of order fails
        // too.
        Assert.Equal(words.Select(static word => "blocks_" + word).Concat(count).Select(static word => "voice/" + word), heard);
    }

    [Fact]
    public void In_a_lesson_strokes_and_the_taught_button_move_nothing_but_the_way_on_hops()
    {
        using var player = Open(1);
        player.Until(() => player.Run.Scenes.Find("Rotate") != null);
        player.Updates(2);
        var before = Columns();
        player.Tap(player.Object("Rotate"));
        player.Drag(0.5f, 0.5f, 0.6f, 0.5f, 0.1);
        // The piece is where it was and the lesson goes on. The clip on "Skip" shows the player
        // the one button that works.
        Assert.Equal((true, before, true), (Grid.isTutorialGoing, Columns(), player.Object("Skip").Get<ClipPlayer>().IsPlaying));
    }

    [Theory]
    [InlineData(2, CELL_TYPE.Brick, 6)]
    [InlineData(3, CELL_TYPE.Tnt, 9)]
    [InlineData(4, CELL_TYPE.TntTimer, 9)]
    [InlineData(5, CELL_TYPE.Electric, 13)]
    [InlineData(6, CELL_TYPE.Ice, 9)]
    [InlineData(7, CELL_TYPE.RandomColor, 1)]
    public void Each_other_lesson_shows_its_block_going_off_and_comes_once(int level, CELL_TYPE kind, int least)
    {
        using var player = Open(level, seed: level);
        var (taken, has) = (0, false);
        // Counts the blocks that are taken and remembers whether the taught kind was ever among
        // them.
        Grid.Taken += item => (taken, has) = (taken + 1, has || item.cellType == kind);
        player.Seconds(1);
        Assert.Equal((STATE.Paused, true), (Grid.state, player.Run.Scenes.Find("How to") != null));
        // Both are needed: the lesson may be over a moment before its block goes off.
        player.Until(() => !Grid.isTutorialGoing && has, atMost: 25);
        Assert.InRange(taken, least, 60);

        Board.main.Init(); // whoever knows it plays at once, with the same heap and piece
        // The same level again, now running at once, without points and with its full heap of 32
        // blocks.
        Assert.Equal((STATE.Running, false, 0, 32), (Grid.state, Grid.isTutorialGoing, Grid.score, Grid.cellItems.Count));
        player.Until(static () => Grid.HasPieceInPlay, atMost: 4);
        Assert.Contains(Grid.currentCellItems, item => item!.cellType == kind);
        Assert.Empty(player.Run.Log.Errors);
    }

    [Fact]
    public void Only_the_way_on_ends_a_lesson_and_nothing_of_it_is_left()
    {
        using var player = Open(2);
        player.Until(() => player.Run.Scenes.Find("Skip") != null, atMost: 8);
        player.Seconds(0.5);
        player.Tap(0.5f, 0.5f);
        player.Key(Key.Left);
        Assert.True(Grid.isTutorialGoing);
        // During a lesson the usual buttons are not in the scene at all, so they cannot be hit by
        // mistake.
        Assert.All(["Left", "Rotate", "Back", "Pause", "Restart"], name => Assert.Null(player.Run.Scenes.Find(name)));
        player.Tap(player.Object("Skip"));
        Assert.False(Grid.isTutorialGoing);
        // Half a minute of play, looked at once a second, in which neither the pause nor the
        // explanation may come back.
        for (var i = 0; i < 30; i++)
        {
            player.Seconds(1);
            Assert.True(Grid.state != STATE.Paused && player.Run.Scenes.Find("How to") == null);
        }
    }

    [Fact]
    public void Who_leaves_a_won_lesson_goes_on_with_the_next_level()
    {
        using var player = Open(5, seed: 5);
        // In this game the lesson's own blast reaches the target, so the level counts as won
        // without a move by the player.
        player.Until(static () => !Grid.isTutorialGoing && Grid.HasReachedTarget, atMost: 25);
        player.Seconds(0.5);
        player.Tap(player.Object("Back"));
        player.Until(() => player.Scene == "LumaBrix_Entry_Page");
        player.Seconds(1);
        Assert.Equal((1, 6), levels.Current);
    }

    [Fact]
    public void A_lesson_that_is_left_is_not_offered_in_place_of_the_game_that_was_saved_before()
    {
        const string offered = "InApp_LumaBricks.ControlButtons.ButtonHome";
        // Opened without Open, because a second preference is needed: the 1 says that a saved game
        // is on offer. Leaving the lesson must set it to 0.
        using var player = new Player("LumaBrix_Game", new() { Preferences = { [LevelManager.CURRENT_LEVEL_TAG] = "3", [offered] = "1" } });
        player.Seconds(1);
        player.Tap(player.Object("Home"));
        player.Until(() => player.Scene != "LumaBrix_Game");
        Assert.Equal(0, player.Run.Prefs.GetInt(offered));
    }

    [Fact]
    public void However_its_colours_change_each_block_that_lies_is_seen_in_its_cell()
    {
        using var player = Open(8, seed: 3);
        // The pauses after the taps go through 0, 0.1, 0.2 and 0.3 seconds, so that colours change
        // at various moments of a fall. Every fifth touch adds a key.
        for (var touch = 0; touch < 200 && Grid.state != STATE.GameOver; touch++)
        {
            player.Tap(0.5f, 0.5f);
            player.Seconds(touch % 4 * 0.1);
            if (touch % 5 == 0) player.Key(Key.Up);
            if (touch % 20 == 0) player.Seconds(1);
            // Only each twentieth touch is followed by a check, after a second of rest.
            if (touch % 20 > 0 || Grid.state != STATE.Running) continue;
            var seen = Board.main.Object.Children.Where(static one => one.Find<BlockView>() != null).Select(static one => one.Position).ToList();
            // Blocks that are still on their way to a cell are left out. The others need a view
            // within 0.2 of their place.
            foreach (var item in Grid.cellItems)
                if (item.isOnTargetGridCell) Assert.Contains(seen, at => Vector3.Distance(at, Board.PlaceOf(item.gridIndex)) < 0.2f);
        }
    }

    [Fact]
    public void A_level_is_won_with_buttons_strokes_and_keys_and_the_next_one_begins()
    {
        using var player = Open(8);
        var hand = new RobotHand(player);
        Assert.True(hand.PlayUntil(static () => Grid.HasReachedTarget));
        player.Updates(3);
        Assert.Equal((STATE.Paused, true), (Grid.state, player.Run.Scenes.Find("Target reached") != null));
        // Kept to show that the tap which ends the pause does not also change the piece.
        var piece = Grid.CurrentText();
        player.Tap(0.5f, 0.5f);
        // The cheer is still there just after the tap, though the game runs again. Two seconds
        // later it is gone.
        Assert.Equal((STATE.Running, true, piece), (Grid.state, player.Run.Scenes.Find("Target reached") != null, Grid.CurrentText()));

        player.Seconds(2);
        Assert.True(player.Run.Scenes.Find("Target reached") == null);
        player.Tap(player.Object("Next level"));
        player.Seconds(4);
        Assert.Equal((true, 3), (LevelCompleted.IsShown, levels.GetStars(1, 8)));
        player.Tap(player.Object("Next"));
        player.Until(static () => !LevelCompleted.IsShown);
        // The next level begins with no points and a target of its own.
        Assert.Equal((9, 0, 900), (Grid.level, Grid.score, Grid.targetScore));
        Assert.Empty(player.Run.Log.Errors);
    }

    [Fact]
    public void The_button_beside_the_cheer_leads_on_at_once_and_friends_have_joined_on_the_way()
    {
        using var player = Open(8);
        // 400 points, half of what this level asks, bring two guests. 800 points bring the pause
        // of a target that is reached.
        Grid.Restore(STATE.Running, 400, 0, 0);
        player.Updates(3);
        Assert.Equal(2, player.Run.Scenes.All<PopIn>().Count(static one => one.Object.Name == "Guest"));
        Grid.Restore(STATE.Running, 800, 0, 0);
        player.Updates(3);
        Assert.Equal(STATE.Paused, Grid.state);
        // Tapped during the pause, without a tap that first ends the cheer.
        player.Tap(player.Object("Next level"));
        player.Seconds(4);
        Assert.True(LevelCompleted.IsShown);
    }

    [Fact]
    public void A_level_that_was_left_goes_on_where_it_was_after_a_new_start_of_the_program()
    {
        string board;
        int place, score;
        // Both players use the same data folder. The first is disposed before the second starts,
        // so the game can only come back from what was stored.
        using (var player = Open(13, data: folder))
        {
            var hand = new RobotHand(player);
            hand.PlayUntil(static () => Grid.score > 200 && Grid.HasPieceInPlay);
            player.Key(Key.Escape);
            (board, place, score) = (Text(), Place(player), Grid.score);
            player.Tap(player.Object("Change colour")); // too late
            Assert.Equal(board, Text());
            player.UntilScene("LumaBrix_Entry_Page");
            // The saved game must bring back its own level, 13 in group 1, and not the one chosen
            // here.
            levels.Choose(2, 3); // another group is looked at
        }
        using var again = new Player("LumaBrix_Entry_Page", new() { DataFolder = folder });
        again.Seconds(1);
        again.Tap(again.Object("Resume"));
        again.UntilScene("LumaBrix_Game");
        again.Updates(2);
        Assert.Equal((board, place, score, 13, (1, 13)), (Text(), Place(again), Grid.showScore, Grid.level, levels.Current));

        // After a loss it is the level's beginning that is kept, whatever key comes then.
        again.Until(static () => Grid.currentCellItems.All(static item => item == null) || Grid.HasPieceInPlay);
        Grid.SetGameOver();
        again.Key(Key.Escape);
        again.UntilScene("LumaBrix_Entry_Page");
        again.Seconds(1);
        again.Tap(again.Object("Resume"));
        again.UntilScene("LumaBrix_Game");
        again.Seconds(3);
        // The level is the same, but the score is 0 and the heap is the one it starts with.
        Assert.True(Grid is { level: 13, score: 0, state: STATE.Running, cellItems.Count: > 10 });
        Assert.Contains(Grid.currentCellItems, static item => item != null);

        // Finds the number of the shown place by comparing its picture with all nine. Single
        // throws if none of them or more than one fits.
        static int Place(Player player)
        {
            var shown = player.Object("Place").Get<Image>().Picture;
            return Enumerable.Range(0, 9).Single(number => player.Run.Content.Get<Texture>($"colourblocks/place_{number}") == shown);
        }

        // All that has to survive: the lying blocks, the piece in play and the next one.
        static string Text() => $"{Grid.CellsText()} {Grid.CurrentText()} {Grid.NextText()}";
    }

    [Fact]
    public void A_stroke_that_begins_beside_the_well_does_nothing_and_leaves_nothing_for_the_next_touch()
    {
        using var player = Open(8);
        player.Until(static () => Grid.HasPieceInPlay);
        var before = Kinds();
        player.Drag(0.04f, 0.5f, 0.5f, 0.5f); // from beside the well
        player.Updates(5);
        Assert.Equal(before, Kinds());
        player.Tap(0.5f, 0.5f);
        player.Updates(2);
        // A tap moves the kinds round by one, the last to the front: a, b, c becomes c, a, b.
        // Exactly one step shows that the stroke before it has left nothing behind.
        Assert.Equal([before[2], before[0], before[1]], Kinds());

        player.Press(0.5f, 0.5f); // too long for a tap
        player.Seconds(0.3);
        player.Release();
        player.Updates(2);
        Assert.Equal([before[2], before[0], before[1]], Kinds());
        // The long press changes nothing, but the button that would do it draws attention to
        // itself.
        Assert.True(player.Object("Change colour").Get<ClipPlayer>().IsPlaying);

        // Sorted by cell, so that the result is what is seen from left to right, whatever the
        // order in the array.
        static CELL_TYPE[] Kinds() => [.. Grid.currentCellItems.OrderBy(static item => item!.gridIndex).Select(static item => item!.cellType)];
    }

    [Fact]
    public void Each_move_has_a_sound_of_its_own_and_a_piece_that_is_stuck_too()
    {
        using var player = Open(8);
        player.Until(static () => Grid.HasPieceInPlay);
        foreach (var (button, sound) in new[] { ("Left", "bar"), ("Rotate", "turn"), ("Change colour", "colours"), ("Down", "down") })
        {
            player.Tap(player.Object(button));
            Assert.True(IsHeard(sound), button);
        }
        // As many steps as there are columns are sure to bring the piece to the wall.
        for (var i = 0; i < Grid.cols; i++) player.Tap(player.Object("Left"));
        Assert.True(IsHeard("obstacle"));
        while (Grid.currentCellItems.Any(static item => item != null)) player.Key(Key.Down);
        player.Until(() => IsHeard("drop"), atMost: 2);

        // The mixer's list may hold empty places, hence the question mark.
        bool IsHeard(string sound) => player.Run.Sound.Mixer.Voices.ToArray().Any(voice => voice?.Clip.Name == "effects/colourblocks_" + sound);
    }

    [Fact]
    public void A_finger_that_follows_a_piece_to_its_end_begins_anew_with_the_next()
    {
        using var player = Open(8);
        player.Until(static () => Grid.HasPieceInPlay);
        player.Press(0.5f, 0.5f);
        player.Seconds(0.6);
        // The finger drags the first piece down and stays on the screen while that piece ends and
        // the next one comes.
        player.Move(0.5f, 0.8f);
        while (Grid.currentCellItems.Any(static item => item != null)) Grid.ButtonDown();
        player.Until(static () => Grid.currentCellItems.All(static item => item != null));
        player.Updates(2);
        // The next piece must not take over the way that the finger made with the last one.
        Assert.Equal(0, Board.main.Pull.Y, 0.1f);
        player.Move(0.4f, 0.8f);
        player.Release();
        player.Updates(2);
        Assert.InRange(Grid.currentCellItems.Min(static item => item!.gridIndex), 1, 3); // aside, and still in the top row
    }

    [Fact]
    public void The_piece_follows_the_finger_as_far_as_it_can_go_and_stays_where_it_is_let_go()
    {
        using var player = Open(8);
        player.Until(static () => Grid.HasPieceInPlay);
        player.Press(0.5f, 0.5f);
        player.Update();
        player.Move(0.41f, 0.5f);
        player.Update();
        // The finger has moved by 0.09 of the screen's width, which is one to three cells.
        Assert.InRange(Board.main.Pull.X, -3, -1);
        player.Move(0.1f, 0.5f);
        player.Update();
        // The finger goes on to the edge, but the pull ends at -4, since the piece came in at
        // column 4 and the wall is at column 0.
        Assert.Equal(-4, Board.main.Pull.X);
        var isStuck = false;
        Grid.Stuck += () => isStuck = true;
        player.Release();
        player.Update();
        // On release the pull becomes a real move to column 0. It must not be reported as stuck,
        // although the finger went further than the piece.
        Assert.Equal((0, 0f, false), (Grid.currentCellItems.Min(static item => item!.gridIndex % Grid.cols), Board.main.Pull.X, isStuck));

        var row = Seen();
        player.Press(0.5f, 0.4f);
        player.Update();
        player.Move(0.5f, 0.6f);
        player.Updates(12);
        // The way of the finger in cells: a fifth of the screen's height divided by the height of
        // one cell. On a screen of 720 with cells of 36 this would be 144 / 36 = 4.
        var cells = 0.2f * player.Run.Screen.Height / Vector3.Distance(CellSeen(0), CellSeen(1));
        Assert.InRange(Seen() - row, cells - 0.6f, cells + 0.6f); // as far as the finger
        row = Seen();
        player.Release();
        for (var i = 0; i < 60; i++)
        {
            player.Update();
            Assert.True(Seen() > row - 0.5f); // it never springs back
        }

        // Where a row's first cell is on the screen, so that the distance between two rows gives
        // the height of a cell.
        Vector3 CellSeen(int row) => player.Run.Graphics.MainCamera!.WorldToScreen(Board.main.Object.PointToWorld(Board.At(new(0, row))));

        // The depth of the lowest block that is held. Heights grow upwards, so the sign is turned
        // and a larger number means further down.
        float Seen() =>
            -player.Run.Scenes.All<BlockView>().Where(static view => view.Get<Sprite>().DrawOrder == Layers.Held).Min(static view => view.Object.Position.Y);
    }

    [Fact]
    public void Who_goes_on_tapping_after_a_loss_sees_the_blocks_tumble_and_how_it_went()
    {
        using var player = Open(8);
        Grid.SetGameOver();
        var (tumbled, shown) = (0, 0);
        // Ends when a tap has hit the button and begun the level again, or at 600 updates if that
        // never happens.
        while (tumbled + shown < 600 && Grid.state == STATE.GameOver)
        {
            // Each round is counted as eight updates and put down to what was on the screen when
            // it began.
            if (LevelCompleted.IsShown) shown += 8; // updates
            else tumbled += 8;
            player.Tap(0.5f, 0.78f); // where the button will be
            player.Updates(4);
        }
        // The impatient player must see enough of the tumbling and of the result, but must not be
        // kept waiting.
        Assert.InRange(tumbled, 40, 70);
        Assert.InRange(shown, 30, 60);
    }

    [Fact]
    public void A_piece_can_be_taken_hold_of_in_the_gate()
    {
        using var player = Open(8);
        // The first block is in the top row, so the piece is still at the gate.
        player.Until(static () => Grid.currentCellItems[0] is { gridIndex: < Grid.cols });
        player.Seconds(0.4);
        var piece = player.Run.Scenes.All<BlockView>().First(static view => view.Item == Grid.currentCellItems[1]);
        // The finger is put on the middle block as it is seen, since its view need not yet be at
        // the place of its cell.
        var at = player.Run.Graphics.MainCamera!.WorldToScreen(piece.Object.WorldPosition);
        var (x, y) = (at.X / player.Run.Screen.Width, 1 - at.Y / player.Run.Screen.Height);
        player.Drag(x, y, x - 0.2f, y);
        // Dragged a fifth of the width to the left, the piece must have left the column where it
        // came in.
        Assert.True(Grid.currentCellItems.Min(static item => item!.gridIndex % Grid.cols) < Grid.Entrance);
    }

    [Fact]
    public void The_gate_warns_while_the_heap_below_it_is_high_and_only_then()
    {
        using var player = Open(8);
        // A heap almost as high as the well, but beside the gate, is no danger.
        Stack(column: 1, from: 1);
        player.Updates(2);
        Assert.Equal(0, Board.main.Gate.Danger);
        // Below the gate, with its top in row 4. Adding rows 2 and 3 later must raise the danger.
        var heap = Stack(column: 5, from: 4);
        player.Updates(2);
        var far = Board.main.Gate.Danger;
        heap.AddRange(Stack(column: 5, from: 2, to: 3));
        player.Updates(2);
        // heap[^2] is the block in row 2, which frightens the gate, and heap[0] the one in row 4,
        // which by now does not.
        Assert.True(far > 0 && Board.main.Gate.Danger > far && Board.main.Gate.FearOf(heap[^2]) > 0 && Board.main.Gate.FearOf(heap[0]) == 0);
        // A paused game gives no warning, even with the heap still there.
        Grid.state = STATE.Paused;
        player.Update();
        Assert.Equal(0, Board.main.Gate.Danger);
        Grid.state = STATE.Running;
        heap.ForEach(Grid.Remove);
        player.Update();
        Assert.Equal(0, Board.main.Gate.Danger);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void The_next_piece_knocks_at_a_gate_that_is_taken_unless_the_level_is_won(bool isWon)
    {
        using var player = Open(8);
        // With 800 points the target is reached, so a gate that is blocked ends the level as a
        // win.
        if (isWon) Grid.Restore(STATE.Running, 800, 0, 0);
        player.Seconds(0.5);
        player.Tap(0.5f, 0.5f); // ends the cheer
        Lose(player);
        Assert.Equal(!isWon, Board.main.IsLosing);
        player.Seconds(0.5);
        // The piece that knocks is seen upright at the gate after a loss. After a win there is
        // none.
        Assert.Equal(isWon ? 0 : 1, player.Run.Scenes.All<BlockView>().Count(static view => view.Item.gridIndex == 5 && view.Object.Turn == default));
        player.Seconds(1.3);
        Assert.Equal((true, isWon), (LevelCompleted.IsShown, LevelCompleted.OfScene.success));
        player.Seconds(2.5);
        Assert.Empty(player.Run.Scenes.All<BlockView>());
        Assert.Empty(player.Run.Log.Errors);
    }

    [Fact]
    public void Who_leaves_while_a_piece_knocks_gets_home_and_begins_the_level_anew_later()
    {
        using var player = Open(13);
        Lose(player);
        // The loss has begun, but its result is not shown yet.
        player.Seconds(0.4);
        player.Key(Key.Escape);
        player.UntilScene("LumaBrix_Entry_Page");
        player.Seconds(2);
        player.Tap(player.Object("Resume"));
        player.UntilScene("LumaBrix_Game");
        player.Seconds(2);
        // Nothing of the loss may be stored or carried over: the level begins anew and no result
        // appears.
        Assert.True(Grid is { level: 13, score: 0, state: STATE.Running } && !LevelCompleted.IsShown && !Board.main.IsLosing);
        Assert.Empty(player.Run.Log.Errors);
    }

    [Fact]
    public void When_the_level_is_over_its_buttons_rest_and_who_begins_again_finds_nothing_left_of_it()
    {
        using var player = Open(8);
        Lose(player);
        player.Seconds(0.4);
        // Neither button may act now. The result must still come within the usual time.
        player.Tap(player.Object("Restart"));
        player.Tap(player.Object("Back"));
        player.Until(static () => LevelCompleted.IsShown, atMost: 2);
        player.Seconds(0.5);
        player.Tap(player.Object("Again"));
        player.Until(static () => Grid.state == STATE.Running);
        // Whatever the old round had yet to do would show up in these 120 updates.
        for (var i = 0; i < 120; i++)
        {
            player.Update();
            Assert.False(LevelCompleted.IsShown || Board.main.IsLosing);
        }
        // One view for each lying block and six more, three for the piece in play and three for
        // the next. Any surplus would be left over from the lost game.
        Assert.Equal(Grid.cellItems.Count + 6, player.Run.Scenes.All<BlockView>().Count());
    }

    [Fact]
    public void After_a_lesson_a_hand_shows_each_button_until_it_was_tried_and_then_those_that_lead_to_a_run()
    {
        using var player = Open(1);
        Tutorial.main.SkipTutorial();
        var hint = player.Object("Button hint").Get<PointingHand>();
        // The hand goes on to the next button only after the one it shows was tapped.
        foreach (var button in new[] { "Right", "Down", "Rotate", "Change colour" })
        {
            player.Until(() => hint.Target?.Name == button, atMost: 3);
            player.Tap(hint.Target!);
        }
        var runs = 0;
        Grid.RunFound += (_, _) => runs++;
        // From here the player does just what the hand says. The limit keeps a hand that leads
        // nowhere from running on for ever.
        for (var taps = 0; taps < 200 && runs < 3; taps++)
        {
            if (hint.Target is { } shown) player.Tap(shown);
            player.Seconds(0.5);
        }
        Assert.Equal(3, runs);
    }

    [Fact]
    public void Who_has_had_time_to_try_sees_where_the_piece_makes_a_line_until_it_moves_or_the_level_was_won()
    {
        using var player = Open(1);
        Tutorial.main.SkipTutorial();
        LayLine();
        player.Seconds(1);
        // After one second there are no marks yet; after two there are.
        Assert.Equal(0, Marks());
        player.Seconds(1);
        Assert.Equal(4, Marks()); // a line of three, one of them pale
        var hint = player.Object("Button hint").Get<PointingHand>();
        Assert.Null(hint.Target);
        // The block that fits is in column 4 and belongs in column 2, so the hand asks for two
        // steps to the left and then for the way down.
        player.Until(() => hint.Target?.Name == "Left", atMost: 2);
        player.Tap(hint.Target!);
        // The marks belong to the piece's old place, so they go as soon as it moves.
        Assert.Equal(0, Marks());
        player.Until(() => hint.Target?.Name == "Left", atMost: 1);
        player.Tap(hint.Target!);
        player.Until(() => hint.Target?.Name == "Down", atMost: 1);

        // With a stored win the same position must bring no marks, even after six seconds.
        levels.KeepWin(1, 1, 3);
        LayLine();
        player.Seconds(6);
        Assert.Equal(0, Marks());

        int Marks() => player.Object("Board").Children.Count(static one => one.Name == "Mark");
    }

    [Fact]
    public void Wild_taps_do_not_send_the_hand_away_from_who_gets_no_further()
    {
        using var player = Open(1);
        Tutorial.main.SkipTutorial();
        var hint = player.Object("Button hint").Get<PointingHand>();
        for (var tap = 0; tap < 60; tap++)
        {
            // Laid again every ten taps, so that there is a line to be shown throughout.
            if (tap % 10 == 0) LayLine();
            player.Tap(0.5f, 0.5f);
            player.Seconds(0.25);
            // By now the taps have gone on for more than twelve seconds without success, and the
            // hand must still be there.
            if (tap > 50) Assert.NotNull(hint.Target);
        }
    }

    [Fact]
    public void In_later_levels_too_a_hand_shows_who_scores_nothing_the_buttons_that_it_has_not_found()
    {
        using var player = Open(20);
        Grid.ClearGrid(); // nothing to hit by chance
        var hint = player.Object("Button hint").Get<PointingHand>();
        player.Until(() => hint.Target?.Name == "Right", atMost: 25);
        player.Tap(hint.Target!);
        // Once "Right" was used, the hand goes on to a button that was not.
        player.Until(() => hint.Target is { Name: not "Right" }, atMost: 25);
        // The player finds the rest without help. After that the hand has nothing left to show for
        // twenty seconds.
        foreach (var button in new[] { "Down", "Rotate", "Change colour" }) player.Tap(player.Object(button));
        for (var second = 0; second < 20; second++)
        {
            Assert.Null(hint.Target);
            player.Seconds(1);
        }
    }

    /// <summary>It lacks one block, which the piece has.</summary>
    static void LayLine()
    {
        Grid.ClearGrid();
        // Kind 2 lies in columns 0 and 1 of row 17. The piece comes in at columns 4 to 6 with its
        // block of kind 2 on the left, so two steps left and a drop complete the line.
        Grid.InitGridCellItems("2_170_0_0:2_171_0_0");
        Grid.ReadCurrent("2_14_0_0_0:1_15_0_0_1:3_16_0_0_2");
    }

    /// <summary>Walls, which neither fall nor go.</summary>
    static List<CellItem> Stack(int column, int from, int to = Grid.rows - 1)
    {
        var before = Grid.cellItems.ToHashSet();
        // Cells that are taken are passed over. Row 4 in column 5 gives the index 45 if a row has
        // ten cells.
        for (var row = from; row <= to; row++)
            if (Grid.IsFreeCellIndexGrid(row * Grid.cols + column)) Grid.InitGridCellItems($"14_{row * Grid.cols + column}_0_0");
        // Only the walls added by this call, so a caller can remove them again without touching
        // the rest.
        return [.. Grid.cellItems.Except(before)];
    }

    /// <summary>
    /// The columns of the piece in play from left to right, as in "4 5 6". It needs a whole piece,
    /// since an empty place in the array would throw.
    /// </summary>
    static string Columns() => string.Join(' ', Grid.currentCellItems.Select(static item => item!.gridIndex % Grid.cols).Order());

    static void Lose(Player player)
    {
        player.Until(static () => Grid.HasPieceInPlay);
        // A wall in the top row at the gate, laid once the current piece is past it. The next
        // piece then finds no room, and the game is lost.
        Stack(column: 5, from: 0, to: 0);
        player.Until(static () => Grid.state == STATE.GameOver, atMost: 30);
    }

    static Player Open(int level, int seed = 1, string? data = null)
    {
        var player = new Player("LumaBrix_Game", new() { Seed = seed, DataFolder = data, Preferences = { [LevelManager.CURRENT_LEVEL_TAG] = $"{level}" } });
        // The scene needs some updates before the level is read and filled. Lessons may begin with
        // an empty heap, so a next piece is enough.
        player.Until(() => Grid.level == level && Grid.cellItems.Count + Grid.nextCellItems.Length > 0);
        player.Updates(2);
        // The caller owns the player and has to dispose it.
        return player;
    }
}
