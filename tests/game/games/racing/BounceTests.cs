/*
 * Plays the Bix Bounce scene through simulated taps and keys and checks what the game controller,
 * the hero and the buttons then hold. Most tests open the scene with Open, act, let simulated
 * seconds pass and compare the state; waiting is part of each rule, since the game changes only as
 * the player is stepped. Preferences given to Open stand for earlier games and so decide which
 * costumes are unlocked. The last test needs no scene: it reads wave text and steps through the
 * order directly.
 */
using Playhouse.Engine.Animation;
using Playhouse.Engine.Input;
using Playhouse.Game.Games.Racing.Bounce;
using Playhouse.Stage.Play;
using Playhouse.Stage.Racing;
using Playhouse.Tests.Frame;

namespace Playhouse.Tests.Games.Racing;

public sealed class BounceTests
{
    /// <summary>
    /// Null opens the game without stored preferences, as on a first visit. The half second lets
    /// the scene settle before the first touch. The caller disposes the player.
    /// </summary>
    static Player Open(Dictionary<string, string>? stored = null)
    {
        var player = new Player("Bix Bounce", new() { Width = 960, Height = 540, Preferences = stored ?? [] });
        player.Seconds(0.5);
        return player;
    }

    /// <summary>
    /// Takes the state of the first animator found in the hero's tree, and throws if there is none.
    /// </summary>
    static string Movement(PB_Player hero) => hero.Object.Tree().Select(static part => part.Find<Animator>()).OfType<Animator>().First().State;

    [Theory]
    [InlineData(0.15, 60)]
    [InlineData(0.3, 30)]
    public void A_robot_with_a_childs_delay_lives_on(double lateness, double seconds)
    {
        using var player = Open();
        player.Tap(player.Object("Jump"));
        var robot = new BounceRobot(player, lateness);
        robot.Play(seconds);
        Assert.Equal("Game", robot.Game._mode);
        // The score must grow with the time survived: more than 10 points after 60 seconds, more
        // than 5 after 30.
        Assert.True(robot.Game._score > seconds / 6, $"only {robot.Game._score} points");
        Assert.Empty(player.Run.Log.Errors);
    }

    /// <summary>The pillow's sign dresses the baby as soon as there is something to choose from.</summary>
    [Theory]
    [InlineData("Hero", 0, "Game", 0)]
    [InlineData("Swing", 0, "StartScreen", 0)]
    [InlineData("Hero", 20, "Game", 2)]
    [InlineData("Swing", 20, "StartScreen", 0)]
    public void On_the_title_page_a_touch_of_anything_but_the_pillow_starts(string touched, int record, string mode, int costume)
    {
        // The record decides what can be worn. With 20 stored, touching the hero starts in costume
        // 2, while touching the sign stays on the title page and comes round to costume 0; with 0
        // stored the sign changes nothing.
        using var player = Open(new() { ["PBHighScore"] = $"{record}" });
        player.Tap(player.Object(touched));
        var game = player.The<PB_GameController>();
        Assert.Equal((mode, costume), (game._mode, game._currentPlayer));
    }

    /// <summary>They touch anywhere and at any time, and still beat a pillow or two.</summary>
    [Theory]
    [InlineData(Child.Habit.Taps)]
    [InlineData(Child.Habit.Wild)]
    [InlineData(Child.Habit.Holds)]
    public void Small_children_win_their_first_points(Child.Habit habit)
    {
        for (var seed = 1; seed <= 3; seed++)
        {
            using var player = Open();
            var game = player.The<PB_GameController>();
            new Child(player, habit, seed).Begin();
            player.Until(() => game._mode == "Game", atMost: 4);
            player.Seconds(13);
            Assert.Equal("Game", game._mode);
            // Stops at the first point or at the end of the game, whichever comes first. A game
            // that ends without a point therefore fails on the range below, not on the time limit.
            player.Until(() => game._mode != "Game" || game._score > 0, atMost: 20);
            Assert.InRange(game._score, 1, 99);
        }
    }

    /// <summary>
    /// Each row gives the kind of enemy, what the hero does, and the points won and hits taken. A
    /// plain jump on a helmet gives neither: 0 and 0.
    /// </summary>
    [Theory]
    [InlineData(PB_Enemy.Regular, "stand", 0, 1)]
    [InlineData(PB_Enemy.Regular, "jump", 1, 0)]
    [InlineData(PB_Enemy.Regular, "dive", 1, 0)]
    [InlineData(PB_Enemy.Regular, "swing", 1, 0)]
    [InlineData(PB_Enemy.Flapping, "jump", 0, 1)]
    [InlineData(PB_Enemy.Flapping, "dive", 1, 0)]
    [InlineData(PB_Enemy.Flapping, "swing", 1, 0)]
    [InlineData(PB_Enemy.Helmet, "jump", 0, 0)]
    [InlineData(PB_Enemy.Helmet, "dive", 1, 0)] // off with the helmet, and down on it again
    [InlineData(PB_Enemy.Helmet, "swing", 0, 1)]
    [InlineData(PB_Enemy.Spiked, "dive", 0, 1)]
    public void What_beats_whom(string type, string how, int points, int hits)
    {
        using var player = Open();
        player.Tap(player.Object("Jump"));
        player.Until(() => player.Run.Scenes.Find<PB_Enemy>() != null);
        var (enemy, hero) = (player.The<PB_Enemy>(), player.The<PB_Player>());
        player.Seconds(0.1);
        // Overwrites the kind the wave chose, so that the first enemy to appear can serve every
        // row.
        enemy._type = type;

        // Shrinks as the enemy comes nearer, and turns negative once it has passed the hero.
        float Gap() => enemy.Object.Position.X - hero.Object.Position.X;
        // A swing reaches less far than a jump, so it has to start later: at 1.15 units instead of
        // 1.7. The row that stands waits for 1.7 too, and then does nothing.
        player.Until(() => Gap() < (how == "swing" ? 1.15f : 1.7f));
        if (how != "stand") player.Tap(player.Object(how == "swing" ? "Swing" : "Jump"));
        if (how == "dive")
        {
            // The dive is a second press of the jump button while in the air, given when the enemy
            // is almost below.
            player.Until(() => Gap() < 0.5f);
            player.Tap(player.Object("Jump"));
        }
        // Long enough for the meeting to be over, so that points and hits are both counted.
        player.Seconds(1.1);
        Assert.Equal((points, hits), (player.The<PB_GameController>()._score, hero.tryagain));
        Assert.Empty(player.Run.Log.Errors);
    }

    /// <summary>The fourth hit ends it; the record is stored, shown, and wins the next costume.</summary>
    [Fact]
    public void From_the_first_game_to_the_next_costume()
    {
        // One point below the first costume: 9 leaves nothing to choose, 10 unlocks costume 1.
        using var player = Open(new() { ["PBHighScore"] = "9", ["PBTotalScore"] = "70000" });
        var (game, hero, ads) = (player.The<PB_GameController>(), player.The<PB_Player>(), new AdPlayer());
        // The scene's own advertisement object has to go first, so that the requests reach the one
        // that counts them and answers when told to.
        player.Run.Scenes.Find("ZelvoraVideoAds")?.RemoveNow();
        player.Run.Scenes.Place(AdPlayer.Make(ads));
        player.Key(Key.Left);
        Assert.Equal(0, game._currentPlayer);
        player.Key(Key.Space);
        // The first game starts at once, without asking for an advertisement.
        Assert.Equal(("Game", 0), (game._mode, ads.Requests.Count));
        // Beats the stored 9. Nobody plays from here on, so the enemies end the game by
        // themselves.
        game.AddPoint(10);
        player.Until(() => game._mode == "GameOver", atMost: 40);
        // The record becomes the score of 10, but the total rises by just 1, from 70000 to 70001.
        Assert.Equal((10, 70001), (player.Run.Prefs.GetInt("PBHighScore"), player.Run.Prefs.GetInt("PBTotalScore")));
        player.Until(() => game._mode == "NewRecord", atMost: 2);
        player.Key(Key.Space); // too soon
        Assert.Equal("NewRecord", game._mode);
        player.Seconds(2);
        player.Key(Key.Space);
        Assert.Equal(("StartScreen", 1, 1), (game._mode, game._unlockLevel, game._currentPlayer));

        player.Seconds(1.1);
        player.Key(Key.Space);
        player.Key(Key.Space);
        // Two presses make one request, and the title page stays until the advertisement has been
        // answered.
        Assert.Equal(("StartScreen", 1), (game._mode, ads.Requests.Count));
        ads.Answer();
        player.Seconds(0.2);
        // The hits of the last game are forgotten, and the hero runs instead of staying down.
        Assert.Equal(("Game", 0, "Run"), (game._mode, hero.tryagain, Movement(hero)));
        Assert.Empty(player.Run.Log.Errors);
    }

    /// <summary>It was hit in the air and came down dazed: the jump button must still work.</summary>
    [Fact]
    public void A_dazed_landing_is_a_landing()
    {
        using var player = Open();
        player.Key(Key.Space);
        var hero = player.The<PB_Player>().Object;
        player.Seconds(0.2);
        player.Key(Key.Space);
        player.Seconds(0.3);
        // Called directly, 0.3 seconds into the jump, so that the hit falls in the air without an
        // enemy having to be there.
        hero.Get<PB_Player>().Death();
        player.Seconds(0.7);
        // Measured after the landing, so the half unit below can only come from a new jump.
        var ground = hero.Position.Y;
        player.Key(Key.Space);
        player.Seconds(0.15);
        Assert.True(hero.Position.Y > ground + 0.5f);
    }

    [Fact]
    public void Hands_that_rest_on_both_halves_of_the_picture_show_no_frames()
    {
        using var player = Open();
        var buttons = player.The<PB_Controller>();
        player.Press(0.3f, 0.5f);
        player.Run.Input.PressKey(Key.Space);
        player.Seconds(0.5);
        Assert.Equal((true, true), (buttons._b1Down, buttons._b2Down));
        player.Seconds(8);
        // The finger on the picture held b2 and the key holds b1. Nobody let go, yet after 8.5
        // seconds b2 counts as released, so the frame counter stays off.
        Assert.Equal((true, false, false), (buttons._b1Down, buttons._b2Down, player.The<FramesPerSecond>()._enabled));
    }

    [Fact]
    public void A_button_is_let_go_wherever_the_finger_went_and_both_held_show_the_frames()
    {
        using var player = Open();
        var buttons = player.The<PB_Controller>();
        player.Press(0.085f, 0.863f);
        player.Run.Input.PressKey(Key.Space);
        // The limit lies between 4.9 and 5.2 seconds of holding both, hence one check on either
        // side of it.
        player.Seconds(4.9);
        Assert.False(player.The<FramesPerSecond>()._enabled);
        player.Seconds(0.3);
        Assert.True(player.The<FramesPerSecond>()._enabled);
        // The finger leaves the button before it is lifted. b2 must still be let go, while the key
        // keeps b1 down.
        player.Move(0.5f, 0.5f);
        player.Release();
        player.Updates(2);
        Assert.Equal((true, false), (buttons._b1Down, buttons._b2Down));
    }

    [Fact]
    public void Waves_come_in_order_and_then_at_random()
    {
        var complaints = new List<string>();
        // The comment line is skipped silently. Two lines draw a complaint: "bad" names kind 9
        // where there are 3 kinds, and "worse" has no fields. That leaves a, b and c.
        var waves = PB_SpawnerWave.Read("# comment\na, 1, 0: 1 .\nb, 1, 1: 2\nbad, 1, 1: 9\nworse\nc, 2, 1: 3\n", kinds: 3, complaints.Add);
        Assert.Equal((3, 2), (waves.Length, complaints.Count));
        var order = new WaveOrder(waves, new(1)) { _minRandomWave = 2 };
        // b comes twice. c does not: the pass that b took counts for it too. From then on only c can be chosen.
        Assert.Equal([1, 0, null, 2, null, 2, null, 3, null, 3, null, 3], Enumerable.Range(0, 12).Select(_ => order.Next()));
        Assert.True(order._randomWave);
        order.Restart();
        Assert.Equal(1, order.Next());
        // Starts at index 2, which is c, and goes back to index 1, which is b, so the 1 of wave a
        // does not come up.
        var round = new WaveOrder(waves, new(1)) { _startWave = 2, _repeatToWave = 1 };
        Assert.Equal([3, null, 3, null, 2, null, 2, null, 3, null, 2], Enumerable.Range(0, 11).Select(_ => round.Next()));

        // Text without a usable line still yields something to play: kind 1 comes 4 times in 28
        // steps.
        var spare = new WaveOrder(PB_SpawnerWave.Read("nonsense", kinds: 3, complaints.Add), new(1)) { _minRandomWave = 9 };
        Assert.Equal(4, Enumerable.Range(0, 28).Count(_ => spare.Next() == 1));
    }
}
