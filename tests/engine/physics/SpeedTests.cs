/*
 * Checks that fast things are neither let through thin walls nor missed by thin triggers, and that
 * catching them costs no speed, bounce or count. An update lasts a sixtieth of a second, so a
 * speed of 45 is 0.75 metres per update against walls 0.1 thick. Whether something slips through
 * depends on where in its step it meets the wall, so tests send many things with slightly shifted
 * or random starts. A Counter on the wall or gate tells how often each was noticed, and places and
 * speeds at the end tell the rest.
 */
using System.Numerics;
using Playhouse.Engine.Physics;
using Playhouse.Engine.Scenes;
using Playhouse.Tests.Core;

namespace Playhouse.Tests.Physics;

/// <summary>What goes further in one step than walls and triggers are thick.</summary>
public class SpeedTests
{
    /// <summary>
    /// Dynamic things are carried by the speed of their body, the other two by a Runner that sets
    /// their place. The last has no body at all and is itself a trigger.
    /// </summary>
    public enum Mover { Dynamic, Kinematic, TriggerWithoutBody }

    sealed class Counter : Component
    {
        public int Entered, Left, Contacts;

        protected internal override void TriggerEntered(Collider other) => Entered++;
        protected internal override void TriggerLeft(Collider other) => Left++;
        protected internal override void ContactBegan(Contact contact) => Contacts++;
    }

    sealed class Runner(Vector3 speed) : Component
    {
        /// <summary>
        /// Adds to the place of the last update, so the way is a row of jumps, and no speed is
        /// given to a body.
        /// </summary>
        protected internal override void Update() => Object.Position += speed * Time.Delta;
    }

    /// <summary>
    /// Without gravity the way is a straight line, so the time of a hit and the speed after it can
    /// be worked out by hand.
    /// </summary>
    static Body Flying(Vector3 velocity, bool fast = false) => new() { GravityFactor = 0, Velocity = velocity, Fast = fast };

    /// <summary>
    /// Covers full, half and no bounce, bodies marked fast and others, flat ones, and a speed of 8,
    /// where one update is only a little more than the wall is thick.
    /// </summary>
    [Theory]
    [InlineData(45, 1, true, LockedAxes.None)]
    [InlineData(45, 1, false, LockedAxes.None)]
    [InlineData(45, 0.5f, true, LockedAxes.Flat)]
    [InlineData(200, 0, false, LockedAxes.None)]
    [InlineData(8, 1, true, LockedAxes.None)]
    public void No_shot_passes_a_thin_wall_and_each_keeps_its_bounce(float speed, float bounce, bool fast, LockedAxes locked)
    {
        var heard = new Counter();
        var wall = new SceneObject("Wall") { Components = { new BoxCollider { Size = new(0.1f, 400, 4), Bounce = bounce }, heard } };
        SceneObject[] shots = [.. Enumerable.Range(0, 100).Select(i => new SceneObject("Shot")
        {
            Position = new(-1 - i * speed / 5000, i * 2 - 100, 0),
            Components =
            {
                i % 2 == 0 ? new BallCollider { Radius = 0.15f, Bounce = bounce } : new BoxCollider { Size = new(0.3f), Bounce = bounce },
                new Body { GravityFactor = 0, Velocity = new(speed, 0, 0), Fast = fast, Locked = locked | LockedAxes.Turns },
            },
        })];
        using var run = TestRun.Of([wall, .. shots]);
        run.Updates(20);
        Assert.All(shots, shot => Assert.True(shot.Position.X < 0));
        Assert.All(shots, shot => Assert.Equal(-speed * bounce, shot.Get<Body>().Velocity.X, 0.5f));
        // One contact for each shot: stopping at the wall or bouncing off must not be told twice.
        Assert.Equal(shots.Length, heard.Contacts);
    }

    /// <summary>
    /// Balls are dropped on the rims of rings made of beads. The 24 beads are about 0.12 apart and
    /// 0.06 thick, which leaves gaps far too small for a ball 0.24 wide, so each ball has to
    /// bounce.
    /// </summary>
    [Fact]
    public void No_ball_passes_through_the_rim_of_a_ring_of_small_spheres()
    {
        const float ring = 0.45f;
        var random = new Random(1);
        var balls = new List<SceneObject>();
        var rings = new List<SceneObject>();
        for (var i = 0; i < 222; i++)
        {
            // The rings are 40 apart, so no ball can reach another ring.
            var middle = new Vector3(i * 40, 0, 0);
            rings.Add(new("Ring") { Position = middle, Children = { Enumerable.Range(0, 24).Select(n => Bead(Rim(n / 24f))) } });
            // The start is 1 to 2 metres above a random point of the rim. At a speed of 12 the
            // ball goes 0.2 per update, and 20 updates are 4 metres, enough for all of them to
            // have hit.
            var start = middle + Rim(random.NextSingle()) + new Vector3(0, 1 + random.NextSingle(), 0);
            balls.Add(new("Ball")
            {
                Position = start,
                Components = { new BallCollider { Radius = 0.12f, Bounce = 0.6f }, Flying(new(0, -12, 0), fast: true) },
            });
        }
        using var run = TestRun.Of([.. rings, .. balls]);
        run.Updates(20);
        Assert.All(balls, ball => Assert.True(ball.Get<Body>().Velocity.Y > 0));

        // The turn is a part of the full circle from 0 to 1: a quarter gives the point (0, 0,
        // 0.45).
        static Vector3 Rim(float turn) => new Vector3(MathF.Cos(turn * MathF.Tau), 0, MathF.Sin(turn * MathF.Tau)) * ring;
        static SceneObject Bead(Vector3 at) => new("Bead") { Position = at, Components = { new BallCollider { Radius = 0.03f, Bounce = 0.6f } } };
    }

    [Fact]
    public void Two_shots_meet_head_on()
    {
        SceneObject Shot(float x) => new("Shot")
        {
            Position = new(x, 0, 0),
            Components = { new BallCollider { Radius = 0.1f, Bounce = 1 }, Flying(new(-x * 9, 0, 0)) },
        };
        var (left, right) = (Shot(-5), Shot(5));
        using var run = TestRun.Of(left, right);
        run.Updates(20);
        // Two equal balls with full bounce swap their speeds, so the left one must fly back to the
        // left.
        Assert.Equal(-45, left.Get<Body>().Velocity.X, 1f);
        Assert.Equal(45, right.Get<Body>().Velocity.X, 1f);
    }

    /// <summary>
    /// Thirty things bounce about in a closed room, where they also push each other into the walls
    /// while these throw them back.
    /// </summary>
    [Theory]
    [InlineData(true, 45)]
    [InlineData(false, 120)]
    public void A_crowd_pushes_nobody_through_a_thin_wall(bool boxes, float speed)
    {
        const float room = 8, bounce = 0.9f;
        var random = new Random(1);
        SceneObject[] crowd = [.. Enumerable.Range(0, 30).Select(Make)];
        // One wall, 4 metres from the middle, is turned by 0, 90, 180 and 270 degrees. The extra
        // 0.1 in length, as much as a wall is thick, closes the corners.
        var walls = Enumerable.Range(0, 4).Select(side => new SceneObject("Wall")
        {
            Turn = new(0, 0, side * 90),
            Components = { new BoxCollider { Size = new(0.1f, room + 0.1f, 2), Offset = new(room / 2, 0, 0), Bounce = bounce } },
        });
        using var run = TestRun.Of([.. walls, .. crowd]);
        run.Updates(180);
        // The larger of the two distances from the middle must stay within 4, the middle line of
        // the walls, in whatever direction a thing got out.
        Assert.All(crowd, static one => Assert.InRange(MathF.Max(MathF.Abs(one.Position.X), MathF.Abs(one.Position.Y)), 0, room / 2));

        SceneObject Make(int i)
        {
            var (sin, cos) = MathF.SinCos(random.NextSingle() * MathF.Tau);
            // Little bounce is lost and no friction slows anything, so the crowd stays fast for a
            // long time.
            Collider form = boxes ? new BoxCollider { Size = new(0.4f) } : new BallCollider { Radius = 0.2f };
            (form.Bounce, form.Friction) = (bounce, 0);
            var body = new Body { GravityFactor = 0, Locked = LockedAxes.Flat, Velocity = new Vector3(cos, sin, 0) * speed };
            // A grid of 6 by 5 with 1 metre between neighbours, so nothing overlaps at the start.
            // Number 29 is at (2.5, 2).
            return new() { Position = new(i % 6 - 2.5f, i / 6 - 2, 0), Components = { form, body } };
        }
    }

    /// <summary>
    /// What catches fast bodies early must not take speed from one that only rolls along, nor give
    /// height to one that bounces.
    /// </summary>
    [Fact]
    public void A_fast_ball_rolls_over_seams_without_losing_way_and_never_bounces_higher()
    {
        var tiles = Enumerable.Range(0, 80).Select(i => new SceneObject("Tile")
        {
            Position = new(i, -0.5f, 0),
            Components = { new BoxCollider { Friction = 0 } },
        });
        var roller = new SceneObject("Roller")
        {
            Position = new(0, 0.25f, 0),
            Components = { new BallCollider { Radius = 0.25f, Friction = 0 }, new Body { Fast = true, Velocity = new(30, 0, 0) } },
        };
        var pad = new SceneObject("Pad") { Position = new(-20, -0.5f, 0), Components = { new BoxCollider { Size = new(20, 1, 20), Bounce = 1 } } };
        var hopper = new SceneObject("Hopper") { Position = new(-20, 5, 0), Components = { new BallCollider { Bounce = 1 }, new Body { Fast = true } } };
        using var run = TestRun.Of([roller, pad, hopper, .. tiles]);
        run.Updates(120);
        // 120 updates at 30 are 60 metres across as many seams. Nothing has friction here, so any
        // loss comes from catching on an edge.
        Assert.Equal(60, roller.Position.X, 1f);
        var highest = 0f;
        for (var i = 0; i < 1200; i++)
        {
            run.Update();
            // Only the last 199 updates count, after many bounces. One bounce from this height
            // takes about 115 updates, so they contain at least one highest point. Below 4 the
            // hopper has lost its bounce, above 5.2 it has gained some.
            if (i > 1000) highest = MathF.Max(highest, hopper.Position.Y);
        }
        Assert.InRange(highest, 4, 5.2f);
    }

    /// <summary>
    /// At 24, the slowest, a thing moves 0.4 per update, while thing and gate together are only 0.3
    /// thick. It can therefore be in front of the gate in one update and behind it in the next.
    /// </summary>
    [Theory]
    [InlineData(Mover.Dynamic, 24)]
    [InlineData(Mover.Dynamic, 200)]
    [InlineData(Mover.Kinematic, 45)]
    [InlineData(Mover.Kinematic, 200)]
    [InlineData(Mover.TriggerWithoutBody, 45)]
    [InlineData(Mover.TriggerWithoutBody, 200)]
    public void A_thin_gate_notices_everyone_once(Mover mover, float speed)
    {
        var heard = new Counter();
        var gate = new SceneObject("Gate") { Components = { new BoxCollider { Size = new(0.1f, 200, 4), IsTrigger = true }, heard } };
        using var run = TestRun.Of([gate, .. Enumerable.Range(0, 50).Select(Make)]);
        run.Updates(30);
        // Both numbers must be exact: fewer means that some were missed, more that one passage was
        // told twice.
        Assert.Equal((50, 50), (heard.Entered, heard.Left));

        SceneObject Make(int i)
        {
            var form = new BallCollider { Radius = 0.1f, IsTrigger = mover == Mover.TriggerWithoutBody };
            // The 50 starts are spread over about speed / 50, a little more than one update, so
            // the gate is met at every part of a step. Even the last at speed 24 starts at about
            // -8.5 and is through after 30 updates, which are 12 metres.
            var made = new SceneObject { Position = new(-8 - i * speed / 2500, i - 25, 0), Components = { form } };
            made.Add<Component>(mover == Mover.Dynamic ? Flying(new(speed, 0, 0)) : new Runner(new(speed, 0, 0)));
            if (mover == Mover.Kinematic) made.Add(new Body { Motion = Motion.Kinematic });
            return made;
        }
    }

    /// <summary>
    /// Setting a place is a jump and not a flight: the ball goes from one side of the gate to the
    /// other without having been in it. The wall stands in the gate all the time, but neither has a
    /// body, so this isn't reported either.
    /// </summary>
    [Fact]
    public void What_is_set_to_a_far_place_passes_nothing_and_a_wall_is_no_news_to_a_trigger_without_a_body()
    {
        var heard = new Counter();
        var ball = new SceneObject("Ball") { Position = new(-5, 0, 0), Components = { new BallCollider(), Flying(Vector3.Zero) } };
        using var run = TestRun.Of(
            ball, new("Gate") { Components = { new BoxCollider { IsTrigger = true }, heard } }, new("Wall") { Components = { new BoxCollider() } });
        run.Updates(5);
        // Goes there and back twice, with one update on the far side and five on the near one, so
        // a late report would still be counted.
        for (var i = 0; i < 2; i++)
        {
            ball.Position = new(5, 0, 0);
            run.Update();
            ball.Position = new(-5, 0, 0);
            run.Updates(5);
        }
        Assert.Equal(0, heard.Entered);
    }
}
