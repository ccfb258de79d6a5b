/*
 * Checks the ring game, in which lollipops are shot from below onto a turning ring and must not
 * touch each other. Some tests examine the numbers that a level derives from its index, the others
 * play the Rotator scene through a simulated player. Playing puts a level into the preferences and
 * passes the menu with Start; Win then shoots by itself, predicting the ring's motion and asking
 * HasRoom whether the landing place leaves space for the rest. Shots are taps low on the screen,
 * and results are read from the RotatorGameManager and from two stored numbers.
 */
using System.Numerics;
using Playhouse.Engine.Graphics;
using Playhouse.Game.Games.Puzzles.Rotator;
using Playhouse.Stage.Play;

namespace Playhouse.Tests.Games.Puzzles;

public sealed class RotatorTests
{
    /// <summary>
    /// Played holds the level to play now and Reached the furthest one. They part when the player
    /// goes back: after a win on level 2 and a step back, the level is 1 while Reached stays 3.
    /// </summary>
    const string Played = "RotatorLEVEL_PLAYED", Reached = "RotatorLEVEL";

    [Theory]
    [InlineData(1, 3, 0, 1, 9, RingEase.Linear, LoopKind.Incremental)]
    [InlineData(4, 6, 5, 1, 11, RingEase.InOutSine, LoopKind.Incremental)]
    [InlineData(5, 13, 7, 1, 8, RingEase.InQuad, LoopKind.Incremental)]
    [InlineData(10, 8, 12, 1, 11, RingEase.InOutCubic, LoopKind.Incremental)]
    [InlineData(12, 10, 10, 0.7f, 10, RingEase.OutQuart, LoopKind.Incremental)]
    [InlineData(23, 11, 9, 0.7f, 6, RingEase.InBack, LoopKind.Incremental)]
    [InlineData(36, 14, 6, 0.8f, 10, RingEase.Unset, LoopKind.Incremental)]
    [InlineData(600, 8, 12, 0.9f, 10, RingEase.OutBounce, LoopKind.Incremental)]
    [InlineData(602, 10, 10, 0.8f, 12, RingEase.Flash, LoopKind.Yoyo)]
    public void A_level_follows_from_its_number(int number, int toShoot, int onRing, float ratio, float seconds, RingEase ease, LoopKind loop)
    {
        Level level = new(number);
        Assert.Equal((toShoot, onRing, seconds, ease, loop),
            (level.numberDotsToCreate, level.numberDotsOnCircle, level.rotateDelay, level.rotateEase, level.rotateLoopType));
        // Compared apart from the tuple because the ratio is a computed fraction and needs a
        // tolerance, while the other values must match exactly.
        Assert.Equal(ratio, level.sizeRayonRation, 0.001);
    }

    [Theory]
    [InlineData(Child.Habit.Taps)]
    [InlineData(Child.Habit.Late)]
    public void A_small_child_wins_the_first_five_levels(Child.Habit habit)
    {
        for (var seed = 1; seed <= 3; seed++)
        {
            using var player = new Player("Rotator", new() { Seed = seed, Width = 960 });
            new Child(player, habit, seed).Begin();
            player.Until(() => player.Run.Prefs.GetInt(Reached) > 5, atMost: 125, what: "level 6");
        }
    }

    [Fact]
    public void Every_ring_has_room_for_all_its_lollipops()
    {
        using var player = Playing(1);
        var levels = player.The<RotatorLevelManager>();
        // Starts at 2 because level 1 has nothing on its ring, and the division by
        // numberDotsOnCircle below would have no meaning.
        Assert.All(Enumerable.Range(2, Level.maxLevel - 1), number =>
        {
            var level = levels.GetLevel(number);
            // The angle between two neighbours that just touch: a chord of one width on a circle
            // of radius r spans 2 * asin(width / 2 / r).
            var apart = float.RadiansToDegrees(2 * MathF.Asin(DotManager.Width / 2 / (level.sizeRayonRation * RotatorGameManager.LargestRing)));
            // A gap that holds n steps has n - 1 places between its two ends. With 8 on the ring
            // each gap is 45 degrees; if neighbours need 10 degrees, 4 steps fit, so 3 places in
            // each gap and 24 in all.
            var room = level.numberDotsOnCircle * ((int)(360f / level.numberDotsOnCircle / apart) - 1);
            Assert.True(room >= level.numberDotsToCreate, $"Level {number} has room for {room} of {level.numberDotsToCreate}.");
        });
    }

    [Theory]
    [InlineData(24, 25)]
    [InlineData(29, 30)]
    [InlineData(449, 450)]
    [InlineData(602, 603)]
    [InlineData(Level.maxLevel, Level.maxLevel)]
    public void A_careful_player_wins_and_the_next_level_comes(int level, int next)
    {
        using var player = Playing(level);
        Win(player);
        // Win returns while success is still true, so waiting for false together with canShoot
        // makes sure that the next level is the one being read. After the last level that is the
        // same level again.
        player.Until(() => player.The<RotatorGameManager>() is { canShoot: true, success: false }, atMost: 5);
        Assert.Equal((next, next, next), (player.The<RotatorGameManager>().Level, player.Run.Prefs.GetInt(Played), player.Run.Prefs.GetInt(Reached)));
        Assert.Empty(player.Run.Log.Errors);
    }

    [Fact]
    public void The_next_level_comes_under_a_clear_sky_when_a_turn_ends_while_the_ring_rejoices()
    {
        using var player = Playing(1);
        var game = player.The<RotatorGameManager>();
        player.Until(() => game.CircleBorder.Turn.Z < 0);
        // Level 1 turns for 9 seconds and needs 3 shots. Waiting 8.1 seconds and then shooting
        // three times, 0.3 seconds apart, puts the win close to the end of the turn.
        player.Seconds(new Level(1).rotateDelay - 0.9);
        for (var shot = 0; shot < 3; shot++)
        {
            player.Tap(0.5f, 0.8f);
            player.Seconds(0.3);
        }
        Assert.Equal((true, 2), (game.success, player.Run.Prefs.GetInt(Reached)));
        player.Until(() => game is { Level: 2, canShoot: true }, atMost: 3);
        player.Seconds(1);
        Assert.Equal(player.The<Scenery>().Garden.Sky, Camera.GetMain().Background);
    }

    [Fact]
    public void Who_chooses_the_level_before_right_after_a_win_gets_it()
    {
        using var player = Playing(2);
        Win(player);
        player.Seconds(0.25);
        // Pressed after the win on level 2 but before the next level comes. The step back counts
        // from 2 and gives 1, and the 3 seconds that follow show that the pending advance does not
        // override it.
        player.Tap(player.Object("Previous level"));
        player.Seconds(3);
        Assert.Equal((1, true, 3), (player.The<RotatorGameManager>().Level, player.The<RotatorGameManager>().canShoot, player.Run.Prefs.GetInt(Reached)));
    }

    [Fact]
    public void Who_chooses_the_level_before_gets_it_also_when_a_shot_misses_at_that_moment()
    {
        using var player = Playing(3);
        player.Tap(player.Object("Previous level"));
        // Called directly, with no time passing after the tap, so that the restart of level 3 and
        // the change to level 2 compete.
        player.The<RotatorGameManager>().GameOver();
        player.Seconds(3);
        Assert.Equal((2, true), (player.The<RotatorGameManager>().Level, player.The<RotatorGameManager>().canShoot));
    }

    [Fact]
    public void A_ring_that_rests_turns_after_its_sticks_have_swollen()
    {
        using var player = new Player("Resting Ring", new() { Preferences = new() { [Played] = "4" } });
        player.Seconds(1);
        Start(player);
        var game = player.The<RotatorGameManager>();
        var passes = 0;
        var (before, rested, widest) = (game.CircleBorder.Turn, 0, 0f);
        player.Until(() =>
        {
            var rests = game.CircleBorder.Turn == before;
            before = game.CircleBorder.Turn;
            widest = MathF.Max(widest, game.OnRing[0].line.Scale.Y);
            if (rests) rested++;
            else if (rested > 60) passes++;
            if (!rests) rested = 0;
            return passes == 2;
        }, atMost: 30, what: "two rests");
        Assert.InRange(widest, 17, 18);
        Assert.Equal(RotatorConstant.LINE_WIDHT, game.OnRing[0].line.Scale.Y, 0.1);
    }

    [Fact]
    public void A_shot_into_another_one_stops_everything_and_the_same_level_begins_again()
    {
        using var player = Playing(123);
        var game = player.The<RotatorGameManager>();
        var (waiting, sitting) = (game.Dots.Count, game.OnRing.Count);
        // Shoots whenever the game allows it, without aiming, until a shot hits another lollipop.
        player.Until(() => game.isGameOver || Shoot(player, game), atMost: 30);
        var (turn, shot) = (game.CircleBorder.Turn, game.Dots.Count);
        // Twenty updates without any change show that both the ring and the waiting lollipops have
        // stopped.
        player.Updates(20);
        Assert.Equal((turn, shot, false), (game.CircleBorder.Turn, game.Dots.Count, game.success));
        player.Until(() => game.canShoot, atMost: 1.5);
        Assert.Equal((123, waiting, sitting), (game.Level, game.Dots.Count, game.OnRing.Count));
        Assert.Equal(123, player.Run.Prefs.GetInt(Reached));

        static bool Shoot(Player player, RotatorGameManager game)
        {
            if (game.canShoot) player.Tap(0.5f, 0.8f);
            return game.isGameOver;
        }
    }

    /// <summary>Whoever taps without looking: all that touch end the attempt, at the moment in which they touch.</summary>
    [Fact]
    public void No_lollipop_ever_lies_over_another_and_one_sits_below_when_the_ring_begins()
    {
        using var player = Playing(60);
        var game = player.The<RotatorGameManager>();
        for (var (attempt, misses) = (game.Attempt, 0); misses < 12;)
        {
            if (game.Attempt != attempt)
            {
                attempt = game.Attempt;
                // Checked once for each new attempt, before its first tap: some lollipop of the
                // fresh ring must be near the vertical line x = 0.
                Assert.True(game.OnRing.Min(static dot => MathF.Abs(dot.Now.X)) < 0.5f);
            }
            player.Tap(0.5f, 0.8f);
            player.Until(() => game.canShoot || game.isGameOver, atMost: 1);
            if (game.isGameOver) misses++;
            // Looks at flying, waiting and sitting lollipops alike, as long as they can touch, and
            // the loops compare each pair once. The factor 0.9 allows a small overlap at the
            // moment of contact.
            var seen = player.Run.Scenes.All<DotManager>().Where(static dot => dot.CanTouch).Select(static dot => dot.Now).ToList();
            for (var i = 0; i < seen.Count; i++)
                for (var k = 0; k < i; k++) Assert.True(Vector2.Distance(seen[i], seen[k]) > 0.9f * DotManager.Size);
            player.Until(() => game.canShoot, atMost: 4);
        }
        Assert.InRange(DotManager.Width / DotManager.Size, 0.9f, 1.1f);
    }

    [Fact]
    public void Taps_on_the_menu_and_near_the_buttons_shoot_nothing()
    {
        using var player = new Player("Rotator");
        player.Seconds(1);
        player.Tap(0.5f, 0.85f);
        // The same point shoots once the menu is gone, as the end of the test shows, so here it is
        // the menu that holds the shot back.
        Assert.Empty(player.The<RotatorGameManager>().Dots);
        Start(player);
        foreach (var (x, y) in (ReadOnlySpan<(float, float)>)[(0.5f, 0.05f), (0.95f, 0.5f)]) player.Tap(x, y);
        Assert.Equal(3, player.The<RotatorGameManager>().Dots.Count);
        player.Tap(0.5f, 0.85f);
        Assert.Equal(2, player.The<RotatorGameManager>().Dots.Count);
    }

    static Player Playing(int level)
    {
        Player player = new("Rotator", new() { Preferences = new() { [Played] = $"{level}", [Reached] = $"{level}" } });
        player.Seconds(1);
        Start(player);
        return player;
    }

    internal static void Start(Player player)
    {
        player.Tap(0.5f, 0.44f);
        player.Until(() => player.Run.Scenes.Find<IntroMenu>() == null, atMost: 3);
    }

    /// <summary>Plays carefully: waits while the ring rushes or is about to, and until a place with room on both sides is about to pass below.</summary>
    internal static void Win(Player player)
    {
        const float Rush = 3, Jolt = 0.5f; // degrees an update
        const int Ahead = 20; // updates
        var game = player.The<RotatorGameManager>();
        var (before, earlier) = (0f, 0f);
        player.Until(() =>
        {
            var turn = game.CircleBorder.Turn.Z;
            // The remainder takes the short way round, so a step from 359 to 1 degree is 2 and not
            // -358. On the first pass before is 0, and a ring already at 40 degrees seems to rush,
            // which only delays the first shot.
            var speed = MathF.IEEERemainder(turn - before, 360);
            var gain = speed - earlier;
            (before, earlier) = (turn, speed);
            // The wait ends only here, once no shot is possible and the game reports success.
            // While a shot flies it yields false and the ring is still tracked.
            if (!game.canShoot || game.Dots.Count == 0) return game.success;
            // Where the shot will meet the ring, measured in the ring's own frame. It reckons with
            // 7 updates of flight: at a steady gain the ring moves 7 * speed plus (1 + 2 + ... +
            // 7) = 28 times the gain. With turn 30, speed 1 and gain 0 the result is -90 - 37 =
            // -127.
            var landing = -90 - (turn + 7 * speed + 28 * gain);
            // The second test looks 20 updates ahead: speed 1 with gain 0.15 would reach 4, above
            // the limit of 3, so it waits although the ring is still slow.
            var rushes = MathF.Abs(speed) > Rush || MathF.Abs(speed + Ahead * gain) > Rush || MathF.Abs(gain) > Jolt;
            if (!rushes && HasRoom(game, landing)) player.Tap(0.5f, 0.8f);
            return false;
        }, atMost: 120, what: "the last landing");
    }

    /// <summary>Whether a lollipop fits on the ring at an angle and leaves room for all that wait behind it.</summary>
    static bool HasRoom(RotatorGameManager game, float angle)
    {
        const float Spare = 2.5f; // degrees
        var apart = float.RadiansToDegrees(DotManager.Width / game.positionTouchBorder) + Spare;
        // In C# the remainder keeps its sign, so 360 is added before the second one: -127 becomes
        // 233. The gaps below need all angles sorted within 0 to 360.
        var taken = game.OnRing.Select(static dot => Angle(dot.Object.Position)).Append(angle).Select(static at => (at % 360 + 360) % 360).Order().ToList();
        // The last gap closes the circle: angles 10, 100 and 250 give 90, 150 and 120.
        var gaps = taken.Select((at, i) => i + 1 < taken.Count ? taken[i + 1] - at : taken[0] + 360 - at).ToList();
        // The first test keeps the new one off both neighbours and makes each term of the sum at
        // least 0. The sum counts the places left, which must do for all that wait except the one
        // now shot.
        return gaps.Min() > apart && gaps.Sum(gap => (int)(gap / apart) - 1) >= game.Dots.Count - 1;

        static float Angle(Vector3 at) => float.RadiansToDegrees(MathF.Atan2(at.Y, at.X));
    }
}
