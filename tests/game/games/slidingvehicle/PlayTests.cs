/*
 * Plays the sliding-vehicle game as a person would, with drags, taps, keys and buttons, and checks
 * what the board, the hints, the pointing hands and the results make of it. Most tests open a
 * visit to a level, often replace its vehicles with a few chosen ones, and then compare the start
 * cells of the blocks, in the order in which they were put. Distances in drags are counted in
 * cells, positive to the right or up. Moves, remaining hints and the stored results are shared by
 * the whole game, so the order of steps within a test matters.
 */
using System.Numerics;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Input;
using Playhouse.Engine.Interface;
using Playhouse.Game.Frame;
using Playhouse.Game.Games.SlidingVehicle;
using Playhouse.Game.Kit;
using Playhouse.Stage.Play;
using Playhouse.Stage.SlidingVehicle;

namespace Playhouse.Tests.Games.SlidingVehicle;

public sealed class PlayTests
{
    /// <summary>
    /// It covers cells 12 and 13, at the left end of the exit row, with four cells between it and
    /// the exit.
    /// </summary>
    static readonly BT main = new(true, 12, 2);

    [Fact]
    public void The_exit_goes_round_the_screen_and_a_vehicle_stays_under_the_finger_on_all_four_sides()
    {
        using var visit = new Visit();
        var middle = new Vector3();
        for (var level = 2; level <= 5; level++)
        {
            visit.Loader.LoadLevel(level);
            visit.Player.Seconds(0.2);
            // Both points are taken on the screen, so the difference shows where the exit is seen,
            // however the board is turned. The longer axis decides, and Y grows downwards.
            var way = RobotHand.OnScreen(Exit.Instance.Object.Position) - RobotHand.OnScreen(middle);
            var side = MathF.Abs(way.X) > MathF.Abs(way.Y) ? way.X > 0 ? "right" : "left" : way.Y > 0 ? "below" : "above";
            // The index is the level less one: level 2 expects "below" and level 5 is back at
            // "right".
            Assert.Equal(new[] { "right", "below", "left", "above", "right" }[level - 1], side);

            var block = visit.Grid.blocks[0];
            // Nothing else may stand in the way, or the vehicle would stop before it reached the
            // finger.
            visit.Grid.blocks.RemoveRange(1, visit.Grid.blocks.Count - 1);
            var (from, to) = (block.Object.Position, block.Object.Position + new Vector3(0.7f, 0, 0));
            visit.Player.Press(RobotHand.OnScreen(from).X, RobotHand.OnScreen(from).Y);
            visit.Player.Updates(2);
            visit.Player.Move(RobotHand.OnScreen(to).X, RobotHand.OnScreen(to).Y);
            visit.Player.Updates(3);
            Assert.Equal((level, true), (level, Vector3.Distance(to, block.Object.Position) < 0.05f));
            visit.Player.Release();
            visit.Player.Updates(2);
            // Once let go, the vehicle must stand exactly in the middle of its cells, no longer
            // under the finger.
            Assert.Equal(0, Vector3.Distance(visit.Grid.MiddleOf(block.Data), block.Object.Position), 0.001f);
        }
    }

    [Fact]
    public void A_vehicle_stops_at_its_neighbour_hoots_and_snaps_and_only_real_moves_count()
    {
        using var visit = new Visit();
        visit.Put(main, new(false, 3, 2), new(false, 27, 2), new(true, 30, 2));
        // The vehicle at 3 and 9 goes down to 15 and 21, where the one at 27 stops it. Two cells
        // instead of five still make one move.
        visit.Drag(1, -5);
        Assert.Equal([12, 15, 27, 30], visit.Cells);
        Assert.Equal((1, STATE.Running), (visit.Grid.moves.Count, visit.Grid.state));

        visit.Robot.Drag(visit.Grid.blocks[0], 3);
        visit.Player.Seconds(0.24);
        // The main vehicle has run into the one at 15. Its horn is seen shortly after the bump and
        // is gone 0.3 seconds later.
        Assert.True(visit.Grid.blocks[0].cv!.hornEffect!.Active);
        visit.Player.Seconds(0.3);
        Assert.False(visit.Grid.blocks[0].cv!.hornEffect!.Active);
        visit.Drag(2, -1);
        // From 30 it gets one cell on to 31 and 32, because 33 is taken. The drag before it led
        // off the board and changed nothing.
        visit.Drag(3, 5);
        Assert.Equal([13, 15, 27, 31], visit.Cells);
        visit.Drag(0, -3);

        var moves = visit.Grid.moves.Count;
        // Less than half a cell snaps back and must not count as a move.
        visit.Drag(0, 0.3f);
        visit.Drag(0, -0.4f);
        Assert.Equal((12, moves), (visit.Cells[0], visit.Grid.moves.Count));
    }

    [Fact]
    public void A_vehicle_follows_a_finger_between_two_pictures_too_a_cancelled_one_lets_go_and_a_second_one_does_nothing()
    {
        using var visit = new Visit();
        visit.Put(main, new(false, 3, 2));
        var (input, block) = (visit.Player.Run.Input, visit.Grid.blocks[0]);
        // Input is given directly here, to have numbered fingers, so the place has to be turned
        // into the screen's own coordinates first.
        Vector2 At(Vector3 place) => visit.Player.Run.Screen.At(RobotHand.OnScreen(place).X, RobotHand.OnScreen(place).Y);
        input.Press(1, At(block.Object.Position));
        visit.Player.Updates(2);
        input.Press(2, At(visit.Grid.blocks[1].Object.Position));
        var start = block.Object.Position;
        // The limit of 1.3 lets the step to 1.2 through despite rounding.
        for (var way = 0.2f; way < 1.3f; way += 0.2f)
        {
            input.Move(1, At(start + new Vector3(way, 0, 0)));
            visit.Player.Updates(3); // a slow machine shows one of three
            Assert.InRange(block.Object.Position.X - start.X, way - 0.05f, way + 0.05f);
        }
        Assert.Equal((true, false), (block.wasTouch, visit.Grid.blocks[1].wasTouch));
        input.Cancel(1);
        visit.Player.Updates(3);
        // The cancelled finger had drawn the vehicle 1.2 units. A cell is 2 units wide, so that is
        // more than half of one and it snaps on to 13.
        Assert.Equal((false, 13), (block.wasTouch, visit.Cells[0]));
        input.Release(2);
        visit.Drag(0, -1);
        Assert.Equal(12, visit.Cells[0]);
    }

    [Fact]
    public void Undo_takes_back_whole_moves_and_single_hints_and_gives_no_hint_back()
    {
        using var visit = new Visit();
        visit.Put(main, new(false, 3, 3), new(true, 0, 2));
        var start = visit.Cells;
        // There is nothing to take back yet, so the key must do nothing.
        visit.Player.Key(Key.Left);
        visit.Drag(1, -3);
        visit.Drag(2, 2);
        // The long vehicle now stands at 21 to 33, below the exit row, and a hint is no use when
        // the way is free.
        Assert.False(visit.Player.Object("Hint").Get<Button>().Usable);
        visit.Press("Undo");
        visit.Press("Undo");
        Assert.Equal(start, visit.Cells);

        visit.Drag(2, 1);
        visit.Press("Hint");
        visit.Player.Key(Key.Right);
        // Two of the 20 hints are used, one by the button and one by the key. Each moved the
        // vehicle a single cell, from 3 to 9 to 15.
        Assert.Equal((18, 15), (SolverButton.Instance.limitSolverCounter, visit.Cells[1]));
        // There are as many vehicles as moves to undo here: one drag and two hints.
        foreach (var _ in start) visit.Player.Key(Key.Left);
        Assert.Equal(start, visit.Cells);
        Assert.Equal((0, 18), (visit.Grid.moves.Count, SolverButton.Instance.limitSolverCounter));
    }

    [Fact]
    public void A_hint_is_spent_even_where_there_is_no_way_and_none_while_a_vehicle_is_held()
    {
        using var visit = new Visit();
        // A vehicle on 15 to 17 can only slide along the exit row and so cannot clear it.
        visit.Put(main, new(true, 15, 3));
        visit.Press("Hint");
        Assert.Equal((19, 0), (SolverButton.Instance.limitSolverCounter, visit.Grid.moves.Count));

        visit.Put(main, new(false, 3, 3));
        visit.Grid.blocks[1].SetInputSelection();
        SolverButton.Instance.Action();
        // Putting new vehicles has filled up the hints again, and the one asked for while a
        // vehicle is held costs nothing.
        Assert.Equal(20, SolverButton.Instance.limitSolverCounter);
        visit.Player.Seconds(0.2);
        // Three hints take the vehicle from 3 to 21. The way is then free, so the fourth press is
        // not charged and 17 remain.
        for (var i = 0; i < 4; i++) visit.Press("Hint");
        Assert.Equal((17, 21), (SolverButton.Instance.limitSolverCounter, visit.Cells[1]));
    }

    [Fact]
    public void The_hand_plays_the_first_level_once_and_then_it_is_the_players_turn()
    {
        using var visit = new Visit(level: 1);
        Assert.True(Hand.IsHandEnabled());
        // During the lesson the player's drags and hints have no effect.
        visit.Drag(0, 1);
        visit.Drag(1, -3);
        visit.Press("Hint");
        Assert.Equal([12, 3], visit.Cells);
        Assert.True(Hand.IsHandEnabled());
        visit.Player.Until(() => visit.Grid.state == STATE.Finished, atMost: 7, "the end of the lesson");
        visit.Player.Seconds(2);
        // The lesson's own win gives no stars, and the level begins again for the player.
        Assert.Equal((false, STATE.Init, 0), (Hand.IsHandEnabled(), visit.Grid.state, VehicleGame.Kit.LevelManager.GetStars(1, 1)));
        Assert.Equal([12, 3], visit.Cells);
        visit.Win();
        Assert.Equal(3, VehicleGame.Kit.LevelManager.GetStars(1, 1));
    }

    [Fact]
    public void Who_only_taps_a_vehicle_is_shown_the_way_that_it_can_go()
    {
        using var visit = new Visit();
        visit.Put(main, new(false, 3, 2));
        visit.Drag(0, 0);
        // Four free cells of 2 units each make 8. The other vehicle has four below it, which is -8
        // because up is positive.
        Assert.Equal(8, visit.Grid.blocks[0].FindFreeWay().X, 3);
        Assert.Equal(-8, visit.Grid.blocks[1].FindFreeWay().Y, 3);
        Assert.Single(Hands());

        // Who does nothing is shown the free way out, too, and never by two hands.
        visit.Put(main, new(false, 3, 2));
        // Counts the samples in which a hand was seen. They are a quarter of a second apart, so 10
        // to 60 of them mean 2.5 to 15 of the 25 seconds.
        var seen = 0;
        for (var i = 0; i < 100; i++)
        {
            visit.Player.Seconds(0.25);
            Assert.InRange(Hands().Count(), 0, 1);
            seen += Hands().Count(static hand => hand.Object.Name == "Pointing hand");
        }
        Assert.InRange(seen, 10, 60);

        IEnumerable<PointingHand> Hands() => visit.Player.Run.Scenes.All<PointingHand>().Where(static hand => hand.Target != null);
    }

    [Theory]
    [InlineData(1, 3, 5)]
    [InlineData(2, 1, 2)]
    public void Who_does_nothing_is_shown_again_and_again_that_vehicles_are_drawn(int group, int level, int least)
    {
        using var visit = new Visit(group, level);
        var (shown, wasThere) = (0, false);
        for (var i = 0; i < 100; i++)
        {
            visit.Player.Seconds(0.3);
            var isThere = visit.Player.Run.Scenes.All<PointingHand>().Any(static hand => hand.Target != null && hand.Reach != default);
            // Only the moment of appearing counts, so a hand that stays over several samples is
            // one showing. A hand without a reach merely points and is left out.
            shown += isThere && !wasThere ? 1 : 0;
            wasThere = isThere;
        }
        Assert.InRange(shown, least, 2 * least);
    }

    [Fact]
    public void Who_copies_the_hand_wins_the_first_levels()
    {
        using var visit = new Visit();
        for (var level = 1; level <= 5; level++)
        {
            visit.Loader.LoadLevel(level);
            for (var moves = 0; moves < 12 && visit.Grid.state != STATE.Finished; moves++)
            {
                var (block, way) = SolverButton.Instance.FindMove()!.Value;
                // A move lies along one axis, so the sum is its signed length. Divided by the cell
                // width it gives cells: (0, -6) becomes -3.
                visit.Drag(visit.Grid.blocks.IndexOf(block), (way.X + way.Y) / visit.Grid.cellWidth);
            }
            Assert.Equal((level, STATE.Finished), (level, visit.Grid.state));
        }
    }

    [Fact]
    public void Whoever_begins_anew_before_the_hand_does_keeps_what_was_moved_since()
    {
        using var visit = new Visit(level: 1);
        visit.Player.Until(() => !Hand.IsHandEnabled(), atMost: 7, "the end of the lesson");
        visit.Press("Restart");
        visit.Drag(1, -3);
        // Time enough for the restart that follows the lesson by itself. It must not undo the drag
        // made after the player's own restart.
        visit.Player.Seconds(2);
        Assert.Equal([12, 21], visit.Cells);
    }

    [Theory]
    [InlineData(1, 1280, 720)]
    [InlineData(2, 540, 960)]
    public void A_win_counts_at_once_and_leads_past_the_surprise_to_the_next_level(int group, int width, int height)
    {
        using var visit = new Visit(group, 2, width, height);
        var levels = VehicleGame.Kit.LevelManager;
        visit.Win();
        // The next level is current and the stars are stored before the winner's page is shown, so
        // leaving now loses nothing.
        Assert.Equal(((group, 3), 3, false), (levels.Current, levels.GetStars(group, 2), LevelCompleted.IsShown));
        Assert.True(BestResult.Read((group, 2)).Exists);
        var box = MagicBoxSurprises.Instance;
        visit.Player.Until(() => box.isOpened, atMost: 4, "the open box");
        visit.Player.Seconds(1.5);

        var surprise = box.CurrentSurprise!;
        // A sideways drag turns the box, a tap changes the dance and an upward drag lifts the box.
        visit.Player.Drag(0.6f, 0.5f, 0.4f, 0.5f);
        var turn = box.Object.Turn.Y;
        Assert.NotInRange(turn, -5, 5);
        var dance = surprise.Get<Playhouse.Engine.Animation.ClipPlayer>().Playing;
        visit.Player.Tap(0.5f, 0.5f);
        Assert.NotEqual(dance, surprise.Get<Playhouse.Engine.Animation.ClipPlayer>().Playing);
        visit.Player.Drag(0.5f, 0.7f, 0.5f, 0.3f);
        var height0 = box.Object.Position.Y;
        visit.Player.Seconds(1);
        // The height was read right after the drag, so the box must go on rising by itself.
        Assert.True(box.Object.Position.Y > height0);
        Assert.True(visit.Player.Object("Restart").ActiveInTree && visit.Player.Object("Now").ActiveInTree);
        Assert.Equal(turn, box.Object.Turn.Y);

        visit.Press("Level Completed Button");
        visit.Player.Seconds(3);
        visit.Press("Next");
        visit.Player.Seconds(1);
        Assert.Equal((3, false, STATE.Init), (visit.Loader.Place.Level, box.isOpened, visit.Grid.state));
        // The surprise is kept but hidden, and the box has come down again.
        Assert.Equal((surprise, false, height0 > box.Object.Position.Y), (box.CurrentSurprise, surprise.Active, true));
        Assert.Equal(20, SolverButton.Instance.limitSolverCounter);
    }

    [Fact]
    public void Playing_a_won_level_again_keeps_its_place_and_only_a_better_result()
    {
        using var visit = new Visit();
        var levels = VehicleGame.Kit.LevelManager;
        visit.Win();
        var best = BestResult.Read((1, 2));
        visit.Press("Restart");
        Assert.Equal(((1, 2), best), (levels.Current, visit.Grid.Best));
        // Six tenths of a cell snap on to the next one. There and back makes two needless moves,
        // and with the 40 seconds a worse result.
        visit.Drag(0, 0.6f);
        visit.Drag(0, -0.6f);
        visit.Player.Seconds(40);
        visit.Win();
        // More than 30 seconds would be worth two stars, but the three from the first win stay.
        Assert.Equal(((1, 3), best, 3), (levels.Current, BestResult.Read((1, 2)), levels.GetStars(1, 2)));
        Assert.False(LevelCompleted.OfScene.hasNewRecord);
    }

    [Fact]
    public void The_ground_answers_a_touch_and_each_place_has_its_own_tune()
    {
        using var visit = new Visit(3);
        visit.Put(main, new(false, 3, 2));
        var (drops, at) = (visit.Player.Run.Scenes.Get<GroundTouch>().Get<Particles>(), RobotHand.OnScreen(new(3, -3, 0)));
        visit.Player.Tap(at.X, at.Y);
        Assert.InRange(drops.Count, 5, 12);
        // The same player goes on through the change of scene, so only its clip has to be read
        // again later.
        var music = visit.Player.Run.Sound.Music;
        Assert.Contains(music.Clip!.Name, Seasons.Instance.All[2].Music);
        visit.Press("Back");
        visit.Player.UntilScene("InApp_Level_Manager");
        visit.Player.Seconds(1);
        Assert.Equal(VehicleGame.Kit.MenuMusic, music.Clip!.Name);
    }

    [Fact]
    public void The_party_after_the_last_level_leads_to_the_baby()
    {
        using var player = new Player(VehicleGame.Kit.FinishScene);
        player.Seconds(1);
        // A tap is enough to leave the party.
        player.Tap(0.5f, 0.2f);
        player.UntilScene("Page_Main");
    }

    [Fact]
    public void A_window_that_is_turned_while_playing_keeps_the_layout_of_the_picture()
    {
        using var visit = new Visit();
        var screen = visit.Player.Run.Screen;
        // The upright window shows a picture of 16 to 9, as 600 * 9 / 16 is 337.5, rounded to 338.
        // A window of 4 to 3 is filled whole.
        foreach (var (width, height, seen) in new[] { (600, 1000, (600, 338)), (800, 600, (800, 600)) })
        {
            screen.Resize(width, height);
            visit.Player.Seconds(0.1);
            Assert.Equal(seen, (screen.Width, screen.Height));
        }
    }

    /// <summary>
    /// Exactly 30 seconds still earn three stars and 30.01 earn two, though the points stay at
    /// 6860. Hints cost stars as well, and 100 points each: two of them turn 8510 into 8310. A
    /// result of 0 moves in 0 seconds is worth as much as 1 in 1.
    /// </summary>
    [Theory]
    [InlineData(10, 20, 0, 3, 8510)]
    [InlineData(10, 20, 2, 2, 8310)]
    [InlineData(1, 1, 0, 3, 60890)]
    [InlineData(5, 3.5f, 0, 3, 60010)]
    [InlineData(12, 45.5f, 1, 2, 5280)]
    [InlineData(1000, 1000, 0, 1, 3570)]
    [InlineData(100, 100, 20, 1, 1670)]
    [InlineData(0, 0, 0, 3, 60890)]
    [InlineData(10, 30, 0, 3, 6860)]
    [InlineData(10, 30.01f, 0, 2, 6860)]
    [InlineData(10, 60.01f, 0, 1, 5220)]
    public void A_result_is_worth_its_stars_and_points(int moves, float seconds, int hints, int stars, int score) =>
        Assert.Equal((stars, score), (Rating.Stars(seconds, hints), Rating.Score(new(moves, seconds), hints)));
}
