/*
 * Plays the card-matching game through a scripted player, from the menu of sizes to the praise
 * after a win, and also checks records, touch handling, the sound switch and the choice of even
 * board sizes. Begin taps a size in the menu and waits until the cards can be turned, and Clear
 * then wins that board by tapping partners one after the other. Begin therefore needs the menu to
 * be showing, and Clear a board that has started. A won board deals itself anew after a few
 * seconds unless it is left, and several tests time their waits around that.
 */
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Input;
using Playhouse.Engine.Interface;
using Playhouse.Game.Frame;
using Playhouse.Game.Frame.Touching;
using Playhouse.Game.Games.Puzzles.ZelvoraInAppMemory;
using Playhouse.Stage.Play;
using Playhouse.Tests.Core;
using static Playhouse.Game.Games.Puzzles.ZelvoraInAppMemory.ButtonAnswer;
using PairsGame = Playhouse.Game.Games.Puzzles.ZelvoraInAppMemory.Game;

namespace Playhouse.Tests.Games.Puzzles;

public sealed class PairsTests : InFolder
{
    [Theory]
    [InlineData(2, 3, 1920, 1080)]
    [InlineData(3, 4, 600, 1000)]
    [InlineData(4, 4, 800, 600)]
    [InlineData(4, 5, 1920, 1080)]
    [InlineData(5, 6, 600, 1000)]
    public void A_robot_clears_every_size_is_praised_and_gets_a_new_board(int rows, int cols, int width, int height)
    {
        using var player = new Player("Pairs", new() { Width = width, Height = height });
        Assert.Equal(width > height, player.Run.Screen.Width > player.Run.Screen.Height);
        var board = Begin(player, $"{rows}x{cols}");
        Assert.Equal(("Time: 0.0 / Best: ?", "Tries: 0 / Best: ?"), (Text(player, "Time"), Text(player, "Tries")));
        Clear(player, board);
        // Both are taken right after the win, because the board is dealt anew 3.5 seconds later
        // and its counters start over. A board of 5 by 6 has 15 pairs.
        var (time, pairs) = (board.time, rows * cols / 2);

        player.Seconds(2.4);
        Assert.Equal("Good job !", player.Object("Praise").Get<TextVisual>().Text);
        // Clear never turns a wrong pair, so the tries equal the pairs, which is also the best
        // possible record.
        Assert.Equal($"Tries: {pairs} / Best: {pairs}", Text(player, "Tries"));
        Assert.Equal(time, player.Run.Prefs.GetFloat($"InApp_Memory_time_{rows}x{cols}"));

        player.Seconds(1.1);
        // The count of children shows that the old cards are gone and one full set lies there, not
        // two.
        Assert.Equal((ZelvoraMemory.State.None, 0, rows * cols), (board.state, board.tries, board.answersRoot.Children.Count));
        Assert.Empty(player.Run.Log.Errors);
    }

    [Fact]
    public void A_third_card_begins_a_new_try_while_two_are_open_and_turning_cards_take_no_tap()
    {
        using var player = new Player("Pairs");
        var board = Begin(player, "2x3");
        // One card from each of the three pairs, so that no two of them can match.
        var cards = board.buttonAnswers.DistinctBy(static card => card.pairIndex).ToList();
        player.Tap(cards[0].Object);
        player.Tap(cards[0].Object);
        // The second tap hits the same card while it turns. It neither closes the card nor counts
        // as its own partner, so no try is complete.
        Assert.Equal(0, board.tries);
        player.Tap(cards[1].Object);
        player.Tap(cards[2].Object);
        Assert.Equal([Status.Opened, Status.Opened, Status.Opened], cards.Select(static card => card.status));

        player.Until(() => cards[0].status == Status.Closed, atMost: 0.7);
        // The card counts as closed as soon as it starts to turn back, yet is still moving. This
        // tap must be ignored, and the angles below prove it: 0, 0 and 180 degrees, with only the
        // third card open.
        player.Tap(cards[0].Object);
        player.Seconds(1);
        Assert.Equal([Status.Closed, Status.Closed, Status.Opened], cards.Select(static card => card.status));
        Assert.Equal([0f, 0f, 180f], cards.Select(static card => card.Object.Turn.Y));
        Assert.Equal(1, board.tries);
    }

    [Fact]
    public void Records_stay_apart_are_beaten_one_by_one_and_survive_a_restart()
    {
        // For 2x3 the old 2 tries beat the 3 that Clear needs and must stay, while the slow 99.5
        // seconds must be replaced. The -7 for 3x4 is no possible record, so the 6 tries just
        // played take its place.
        Dictionary<string, string> before = new() { ["InApp_Memory_tries_2x3"] = "2", ["InApp_Memory_time_2x3"] = "99.5", ["InApp_Memory_tries_3x4"] = "-7" };
        using (var player = new Player("Pairs", new() { DataFolder = folder, Preferences = before }))
            foreach (var size in new[] { "2x3", "3x4" })
            {
                Clear(player, Begin(player, size));
                // Escape goes back to the menu, where Begin can tap the next size.
                player.Key(Key.Escape);
            }

        // No preferences are given this time, so the records can come from nowhere but the data
        // folder.
        using (new Player("Pairs", new() { DataFolder = folder }))
        {
            Assert.Equal((2, 6, null), (new Records(2, 3).Tries, new Records(3, 4).Tries, new Records(4, 4).Tries));
            Assert.InRange(new Records(2, 3).Time!.Value, 0.1f, 2);
        }
    }

    [Fact]
    public void After_the_second_win_the_hand_shows_the_way_to_the_next_size()
    {
        using var player = new Player("Pairs");
        var board = Begin(player, "2x3");
        Clear(player, board);
        player.Seconds(3);
        Assert.DoesNotContain("Title", Shown());
        // The second win needs a new deal of the same size, which the board makes by itself.
        player.Until(() => board.state == ZelvoraMemory.State.Started, atMost: 5);
        Clear(player, board);
        player.Seconds(3);
        Assert.Contains("Title", Shown());
        player.Tap(player.Object("Title"));
        player.Seconds(6);
        // Once in the menu, the hand moves on from the title to the next larger size, and no other
        // hand points anywhere.
        Assert.Equal(["Size 3x4"], Shown());

        string[] Shown() => [.. player.Run.Scenes.All<PointingHand>().Where(static hand => hand.Target != null).Select(static hand => hand.Target!.Name)];
    }

    [Theory]
    [InlineData(Key.Escape)]
    [InlineData(Key.Return)]
    [InlineData(Key.None)]
    public void The_way_back_goes_step_by_step_and_a_left_board_does_not_deal_over_the_next(Key key)
    {
        using var player = new Player("Pairs");
        var board = Begin(player, "2x3");
        Clear(player, board);
        // Key.None stands for no key at all: the way back is then a tap on the title.
        if (key == Key.None) player.Tap(player.Object("Title"));
        else player.Key(key);
        Assert.Equal(PairsGame.State.MENU, player.The<PairsGame>().state);

        Begin(player, "2x3");
        var card = board.buttonAnswers[0];
        player.Tap(card.Object);
        // Four seconds outlast the new deal that the first win had set going. If leaving did not
        // cancel it, the opened card would be removed or replaced here.
        player.Seconds(4);
        Assert.Equal((false, Status.Opened), (card.Removed, card.status));

        player.Key(Key.Escape);
        player.Key(key == Key.None ? Key.Escape : key);
        player.UntilScene("Page_Games");
    }

    [Fact]
    public void A_press_that_slides_off_or_is_taken_away_turns_no_card_and_another_finger_does_not_end_it()
    {
        using var player = new Player("Pairs");
        var card = Begin(player, "2x3").buttonAnswers[0];
        var (input, at, beside) = (player.Run.Input, player.InWindow(card.Object.WorldPosition), player.Run.Screen.At(0.5f, 0.95f));

        // Three presses that must not turn the card: finger 1 slides off before it lets go; finger
        // 1 is cancelled and finger 2, pressed elsewhere, slides on; finger 2 comes and goes while
        // finger 1 still rests. In the last case the press is still alive, so the release by
        // finger 1 then opens the card.
        Do(() => input.Press(1, at), () => input.Move(1, beside), () => input.Release(1));
        Do(() => input.Press(1, at), () => input.Cancel(1), () => input.Press(2, beside), () => input.Move(2, at), () => input.Release(2));
        Do(() => input.Press(1, at), () => input.Press(2, beside), () => input.Release(2));
        Assert.Equal(Status.Closed, card.status);
        Do(() => input.Release(1));
        Assert.Equal(Status.Opened, card.status);

        void Do(params Action[] steps)
        {
            foreach (var step in steps)
            {
                // An update after each step puts every touch event in a frame of its own.
                step();
                player.Update();
            }
        }
    }

    [Fact]
    public void The_sound_switch_of_a_new_scene_starts_from_the_real_state_of_its_own_game()
    {
        using var player = new Player("Pairs");
        player.Seconds(1);
        Assert.NotNull(player.Run.Sound.Music.Clip);
        Assert.NotNull(AudioController.Instance.FindAudioClipByName("inapp_memory_flip"));
        player.Tap(player.Object("Sound"));
        player.Run.Scenes.Load("Sliding Puzzle");
        player.Seconds(1);
        // Music was switched off in the pairs game alone, so another game still plays at full
        // volume. Back in the first game it is off again.
        Assert.Equal(1, player.Run.Sound.MusicVolume);
        player.Run.Scenes.Load("Pairs");
        player.Seconds(1);
        Assert.Equal(0, player.Run.Sound.MusicVolume);

        // One tap has to bring the music back. A switch that took itself for on after loading
        // would need two.
        player.Tap(player.Object("Sound"));
        player.Update();
        Assert.Equal(1, player.Run.Sound.MusicVolume);
    }

    [Fact]
    public void An_odd_size_becomes_one_of_its_four_even_neighbours()
    {
        var random = new Random(1);
        // Nine cards cannot form pairs, so one side grows or shrinks by one. The fixed seed makes
        // the 60 draws repeatable, and they reach all four results.
        Assert.Equal([(2, 3), (3, 2), (3, 4), (4, 3)], Enumerable.Range(0, 60).Select(_ => Deal.Even(3, 3, random)).Distinct().Order());
    }

    internal static ZelvoraMemory Begin(Player player, string size)
    {
        player.Seconds(0.8);
        player.Tap(player.Object("Size " + size));
        var board = player.The<ZelvoraMemory>();
        player.Until(() => board.state == ZelvoraMemory.State.Started, atMost: 3.2);
        return board;
    }

    /// <summary>
    /// Sorting by pairIndex puts partners next to each other, so every two taps make a match. It
    /// does not wait for cards to turn, and the board must be finished with the last tap.
    /// </summary>
    internal static void Clear(Player player, ZelvoraMemory board)
    {
        foreach (var card in board.buttonAnswers.OrderBy(static card => card.pairIndex)) player.Tap(card.Object);
        Assert.Equal(ZelvoraMemory.State.Finished, board.state);
    }

    static string Text(Player player, string plate) => player.Object(plate).GetBelow<Label>().Text;
}
