/*
 * Checks how bodies fall, rest, sleep, wake, roll and are moved by hand, and that nothing is left
 * over when bodies are removed, switched off or reused. Tests build objects with the helpers
 * below, start them with TestRun.Of and count time in updates of a sixtieth of a second. Random
 * numbers come from fixed seeds, so a run that fails can be repeated. Several tests do the same
 * thing many times with changing pauses, because what they look for shows only when a body goes
 * away in a certain state.
 */
using System.Numerics;
using Playhouse.Engine;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Physics;
using Playhouse.Engine.Scenes;
using Playhouse.Tests.Core;

namespace Playhouse.Tests.Physics;

public class PhysicsTests
{
    /// <summary>
    /// Its top lies at y = 0, so a ball or box of the usual size rests with its middle at 0.5.
    /// </summary>
    static SceneObject Floor() => new("Floor") { Position = new(0, -0.5f, 0), Components = { new BoxCollider { Size = new(60, 1, 60) } } };

    /// <summary>
    /// A body that is passed in becomes part of the new ball, so each call needs its own.
    /// </summary>
    static SceneObject Ball(Vector3 at, Body? body = null) =>
        new("Ball") { Position = at, Components = { new BallCollider(), body ?? new Body() } };

    /// <summary>
    /// Six layers of five by five boxes, with the floor as element 0, which is why the tests skip
    /// one. A new Random with the same seed in each call gives two piles exactly the same places.
    /// </summary>
    static SceneObject[] Pile()
    {
        var random = new Random(3);
        return [Floor(), .. Enumerable.Range(0, 150).Select(i => new SceneObject("Box " + i)
        {
            Position = new(i % 5 * 1.05f + random.NextSingle() * 0.1f, 0.6f + i / 25 * 1.1f, i / 5 % 5 * 1.05f),
            Components = { new BoxCollider(), new Body() },
        })];
    }

    /// <summary>
    /// Balls are taken from a pool at height 5 and must begin to fall, whatever state they were in
    /// when they went back.
    /// </summary>
    [Fact]
    public void What_a_pool_gives_out_never_hangs_in_the_air()
    {
        var pool = new Pool(Ball(default)) { Stock = 20 };
        using var run = TestRun.Of(Floor(), new("Pool") { Components = { pool } });
        var random = new Random(1);
        for (var round = 0; round < 200; round++)
        {
            SceneObject[] balls = [.. Enumerable.Range(0, 20).Select(i => pool.Take(new(i * 3 - 30, 5, 0), Quaternion.Identity))];
            // Half a second of free fall is about 1.2 metres, so a ball still above 4.9 was left
            // asleep.
            run.Updates(30);
            Assert.All(balls, static ball => Assert.True(ball.Position.Y < 4.9f));
            // A pause of 0 to 249 updates returns the balls sometimes in flight, sometimes just
            // landed and sometimes long at rest. The shorter pause after the return varies how
            // soon their bodies are needed again.
            run.Updates(random.Next(250));
            pool.ReturnAll();
            run.Updates(random.Next(5));
        }
    }

    /// <summary>The library may put a new body to rest together with the one whose place it takes.</summary>
    [Fact]
    public void What_is_thrown_keeps_its_first_speed()
    {
        using var run = TestRun.Of(Floor());
        // Both are only patterns to copy from and never enter the scene themselves.
        var (resting, thrown) = (Ball(default), Ball(default, new() { GravityFactor = 0 }));
        var random = new Random(1);
        for (var round = 0; round < 300; round++)
        {
            // Three balls are laid on the floor and removed after a varying time, some of them
            // already asleep. The thrown ball comes up to four updates later, when their places
            // have just become free.
            SceneObject[] balls = [.. Enumerable.Range(0, 3).Select(i => resting.Copy(new(i * 3, 0.5f, 0)))];
            run.Updates(random.Next(90));
            foreach (var ball in balls) ball.RemoveNow();
            run.Updates(random.Next(5));
            var flying = thrown.Copy(new(0, 3, 0));
            flying.Get<Body>().Velocity = new(0, 0, 10);
            run.Updates(12);
            // A speed of 10 for 12 updates gives 2 metres. A body that was put to rest, even for a
            // few steps, would fall short of 1.5.
            Assert.InRange(flying.Position.Z, 1.5f, 2.1f);
            flying.RemoveNow();
        }
    }

    [Fact]
    public void A_pile_comes_to_rest_the_same_way_every_time_and_then_costs_nothing()
    {
        // Both piles are made before either runs, and each then gets a run of its own, so that the
        // second can show whether anything of the first lives on.
        var piles = new[] { Pile(), Pile() };
        foreach (var pile in piles)
        {
            using var run = TestRun.Of(pile);
            run.Updates(600);
            Assert.All(pile.Skip(1), box => Assert.True(box.Find<Body>() is { Asleep: true, Velocity: { X: 0, Y: 0, Z: 0 } }));
            // Six boxes of height 1 on top of each other put the middle of the highest at 5.5.
            Assert.InRange(pile[^1].Position.Y, 5.3f, 5.6f);
            // Nothing else may stand between the two readings, as anything an assertion allocates
            // would be counted too. Only this thread is measured.
            var before = GC.GetAllocatedBytesForCurrentThread();
            run.Updates(60);
            Assert.Equal(0, GC.GetAllocatedBytesForCurrentThread() - before);

            // Taking away the floor must wake the sleeping boxes. In 30 updates they fall about
            // 1.2 metres, from 5.5 to well below 5.2.
            pile[0].RemoveNow();
            run.Updates(30);
            Assert.True(pile[^1].Position.Y < 5.2f, "the pile hangs in the air");
            run.Scenes.Load("Other");
            run.Updates(2);
        }
        // The places are compared without any tolerance, and after the fall, so both the settling
        // and the waking must have gone exactly alike.
        Assert.Equal(piles[0].Skip(1).Select(b => b.Position), piles[1].Skip(1).Select(b => b.Position));
    }

    /// <summary>
    /// A speed of 6 is 0.1 per update. If the shown place jumped from one physics step to the next
    /// instead of lying between them, the distance would vary from update to update.
    /// </summary>
    [Fact]
    public void Bodies_are_seen_between_two_steps_and_move_steadily()
    {
        var ball = Ball(Vector3.Zero, new() { GravityFactor = 0, SpinDrag = 0, Velocity = new(6, 0, 0) });
        using var run = TestRun.Of(ball);
        run.Updates(5);
        for (var i = 0; i < 60; i++)
        {
            var before = ball.Position.X;
            run.Update();
            Assert.Equal(0.1f, ball.Position.X - before, 3);
        }
    }

    /// <summary>
    /// No update runs between setting the places and asking, so the ray and the overlap must
    /// already find both objects where they were put.
    /// </summary>
    [Fact]
    public void A_place_set_by_hand_holds_for_bodies_and_questions_at_once()
    {
        var ball = Ball(new(0, 10, 0));
        var wall = new SceneObject("Wall") { Layer = 9, Components = { new BoxCollider() }, Position = new(50, 0, 0) };
        using var run = TestRun.Of(ball, wall);
        run.Updates(20);
        var (height, speed) = (ball.Position.Y, ball.Get<Body>().Velocity.Y);
        ball.Position = ball.Position with { X = 7 };
        wall.Position = new(7, -20, 0);

        // The wall's top is at -19.5 and the ray starts at -10, hence the 9.5. The same ray asked
        // for layer 8 must miss, since the wall is on layer 9.
        Assert.True(run.Physics.Raycast(new(7, -10, 0), -Vector3.UnitY, out var hit, layers: PhysicsWorld.LayerBit(9)));
        Assert.Same(wall, hit.Object);
        Assert.Equal(9.5f, hit.Distance, 3);
        Assert.Equal(Vector3.UnitY, hit.Normal);
        Assert.False(run.Physics.Raycast(new(7, -10, 0), -Vector3.UnitY, out _, layers: PhysicsWorld.LayerBit(8)));
        var found = new List<Collider>();
        Assert.Equal(1, run.Physics.OverlapBall(new(7, height, 0), 0.1f, found));

        run.Update();
        Assert.Equal(7, ball.Position.X);
        // Setting X must not take away the speed of the fall. After 20 updates the ball falls
        // about 0.05 per update, whereas one that began anew would sink less than 0.003 and miss
        // the upper limit of height - 0.01.
        Assert.InRange(ball.Position.Y, height - 0.1f - MathF.Abs(speed) / 50, height - 0.01f);
    }

    /// <summary>Moves its object to and fro by setting its place.</summary>
    sealed class Ferry(bool inSteps) : Component
    {
        /// <summary>
        /// Exactly one of the two callbacks moves the object, so the same ride can be tested from
        /// physics steps and from updates.
        /// </summary>
        protected internal override void PhysicsUpdate() { if (inSteps) Go(); }
        protected internal override void Update() { if (!inSteps) Go(); }

        /// <summary>
        /// Runs between x = 0 and x = 6. The cosine makes it start and turn without a jerk that
        /// would throw off a rider, and its highest speed is 3 * 1.5 = 4.5.
        /// </summary>
        void Go() => Object.Position = new(3 - 3 * MathF.Cos(Time.Now * 1.5f), 0, 0);
    }

    /// <summary>
    /// The ferry is moved only by setting its place, yet friction must carry the rider and the
    /// front must push the ball. That works only if the body's speed is worked out from the places
    /// it is given.
    /// </summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_kinematic_body_moved_by_hand_takes_its_rider_along_and_pushes(bool inSteps)
    {
        var rider = new SceneObject("Rider") { Position = new(0, 0.6f, 0), Components = { new BoxCollider(), new Body() } };
        var ferry = new SceneObject("Ferry")
        {
            Components = { new BoxCollider { Size = new(3, 0.2f, 3) }, new Body { Motion = Motion.Kinematic }, new Ferry(inSteps) },
        };
        var ball = Ball(new(3, 0, 0), new() { GravityFactor = 0 });
        using var run = TestRun.Of(ferry, rider, ball);
        // Four seconds take the ferry to x = 6 and nearly back again, so the rider has been
        // carried both ways. The front edge got to 7.5, which is why the ball must lie beyond 7.
        run.Updates(240);
        Assert.InRange(rider.Position.X - ferry.Position.X, -0.5f, 0.5f);
        Assert.True(ball.Position.X > 7);
    }

    /// <summary>
    /// The ramp is only 1 deep, while the disc is at z = -4 and the pill at z = 7. They meet it all
    /// the same, because depth doesn't count between a flat body and what it touches, and they must
    /// keep their own Z exactly.
    /// </summary>
    [Fact]
    public void Flat_bodies_roll_down_a_ramp_whatever_their_depth()
    {
        SceneObject[] things =
        [
            new("Disc") { Position = new(-1, 3, -4), Components = { new BallCollider(), new Body { Locked = LockedAxes.Flat } } },
            new("Pill") { Position = new(-4, 4, 7), Components = { new CapsuleCollider { Height = 1.5f, Axis = 0 }, new Body { Locked = LockedAxes.Flat } } },
        ];
        var ramp = new SceneObject("Ramp") { Turn = new(0, 0, -30), Components = { new BoxCollider { Size = new(12, 1, 1) } } };
        using var run = TestRun.Of([ramp, .. things]);
        run.Updates(110);
        // The sum is the height above the slope through the ramp's middle, measured straight up. A
        // ball touching the surface has (0.5 + 0.5) / cos 30°, about 1.15, wherever it is on the
        // ramp.
        Assert.All(things, t => Assert.InRange(t.Position.Y + t.Position.X * MathF.Tan(MathF.PI / 6), 1, 1.6f));
        Assert.True(things[0].Position.X > 1);
        Assert.Equal((-4f, 7f), (things[0].Position.Z, things[1].Position.Z));
        // Rolling towards +X turns a body the negative way around Z. Any spin around X or Y would
        // mean that it left its plane.
        Assert.True(things[0].Get<Body>().Spin is { X: 0, Y: 0, Z: < -60 });
    }

    /// <summary>
    /// Locking TurnZ besides Flat leaves a body no axis to turn around. 600 of them bounce on two
    /// large triangles, and the test is passed if nothing at all is logged.
    /// </summary>
    [Fact]
    public void Flat_bodies_that_never_turn_land_like_others()
    {
        var random = new Random(2);
        var log = new List<string>();
        var land = new SceneObject("Land")
        {
            Components = { new MeshCollider([new(-500, 0, -15), new(-500, 0, 15), new(500, 0, 15), new(500, 0, -15)], [0, 1, 2, 0, 2, 3]) },
        };
        var balls = Enumerable.Range(0, 600).Select(i => new SceneObject("Ball " + i)
        {
            Position = new(i / 2 * 1.5f - 220 + random.NextSingle() * 0.5f, 1 + i % 2 * 1.2f, random.NextSingle()),
            Turn = new(0, 0, random.Next(360)),
            Components = { new BallCollider { Bounce = 1 }, new Body { Locked = LockedAxes.Flat | LockedAxes.TurnZ } },
        });
        // Built by hand, not with TestRun.Of, to catch the log. The balls are made when the scene
        // asks for its objects, as the query runs only then.
        using var run = new Run(new() { LogOutput = log.Add, Scenes = { { "Test", 1, "Tests/Test", () => new TestScene(() => [land, .. balls]) } } });
        run.Scenes.Load("Test");
        run.Updates(150);
        Assert.Empty(log);
    }

    [Fact]
    public void Bodies_may_shrink_to_nothing_and_grow_again()
    {
        SceneObject[] things = [Ball(new(0, 2, 0)), new("Box") { Position = new(3, 2, 0), Components = { new BoxCollider(), new Body() } }];
        using var run = TestRun.Of([Floor(), .. things]);
        // Shrinking and growing take 0.4 seconds together, while the fall from 2 to 0.5 takes more
        // than 0.5. The things are therefore back at full size before they land and must rest as
        // usual.
        foreach (var thing in things) thing.ScaleTo(0, 0.2f).Then(thing.ScaleTo(1, 0.2f));
        run.Updates(120);
        Assert.All(things, thing => Assert.Equal(0.5f, thing.Position.Y, 1));
    }

    /// <summary>
    /// Two bodies with very different pasts are switched off, then new ones are made and one old
    /// one is changed and switched on again.
    /// </summary>
    [Fact]
    public void Nothing_of_a_body_that_is_gone_comes_back_in_the_next()
    {
        // Each of these settings would show in a successor: a lock on Y would keep it hanging at
        // 3, and speed, spin or a shifted centre would take it away from the point below its
        // start.
        var wild = Ball(new(0, 9, 0), new() { Velocity = new(9, 9, 9), Spin = new(500, 0, 0), Locked = LockedAxes.Y, Drag = 9, CenterOfMass = Vector3.One });
        var sleeper = Ball(new(5, 0.5f, 0));
        using var run = TestRun.Of(Floor(), wild, sleeper);
        run.Updates(200);
        wild.Position = Vector3.Zero;
        (wild.Active, sleeper.Active) = (false, false);
        run.Update();
        SceneObject[] next = [Ball(new(-5, 3, 0)).Copy(), Ball(new(-9, 3, 0)).Copy()];
        // Place and radius change while the ball is switched off, and both must count once it is
        // active again: with a radius of 1 it rests at y = 1.
        sleeper.Position = new(5, 3, 0);
        sleeper.Get<BallCollider>().Radius = 1;
        sleeper.Active = true;
        run.Updates(120);
        Assert.True(Vector3.Distance(new(-5, 0.5f, 0), next[0].Position) < 0.05f);
        Assert.True(Vector3.Distance(new(-9, 0.5f, 0), next[1].Position) < 0.05f);
        Assert.Equal(1, sleeper.Position.Y, 0.05f);
    }

    /// <summary>
    /// Each box overlaps the next by nine tenths along X. They must slide apart over two seconds
    /// without being shot away, so speed and height are checked after every update and not only at
    /// the end.
    /// </summary>
    [Fact]
    public void Overlapping_bodies_part_gently_and_ignored_layers_pass()
    {
        SceneObject[] boxes = [.. Enumerable.Range(0, 5).Select(i => new SceneObject
        {
            Position = new(i * 0.1f, 0.5f, i * 0.05f),
            Components = { new BoxCollider(), new Body() },
        })];
        var ghost = new SceneObject("Ghost") { Layer = 3, Position = new(20, 2, 0), Components = { new BallCollider(), new Body() } };
        using var run = TestRun.Of([Floor(), ghost, .. boxes]);
        // The floor is on layer 0 and the ghost on layer 3, so the ghost falls through it. The
        // boxes are on layer 0 as well and still feel each other.
        run.Physics.Ignore(0, 3);
        for (var i = 0; i < 120; i++)
        {
            run.Update();
            Assert.All(boxes, b => Assert.True(b.Get<Body>().Velocity.Length() < 5 && b.Position.Y < 0.7f));
        }
        Assert.True(boxes[4].Position.X - boxes[0].Position.X > 3);
        Assert.True(ghost.Position.Y < -5);
    }

    /// <summary>
    /// A speed that is not a number and an infinite height are set in mid-fall. Both must be passed
    /// over, without a logged error, and the ball goes on to land at 0.5.
    /// </summary>
    [Fact]
    public void Impossible_numbers_are_left_out_and_the_play_goes_on()
    {
        var ball = Ball(new(0, 3, 0));
        using var run = TestRun.Of(ball, Floor());
        run.Updates(10);
        ball.Get<Body>().Velocity = new(float.NaN, 0, 0);
        ball.Position = new(0, float.PositiveInfinity, 0);
        run.Updates(200);
        Assert.Equal(0.5f, ball.Position.Y, 1);
        Assert.Equal(0, run.Log.ErrorCount);
    }

    /// <summary>
    /// A square of two triangles, scaled to 20 by 20, is tested on the line the triangles share. A
    /// gap there would let a ray or a body through, and an edge that sticks out would make a ball
    /// hop.
    /// </summary>
    [Fact]
    public void A_floor_of_triangles_carries_bodies_and_meets_rays_on_its_seams()
    {
        Vector3[] corners = [new(-5, 0, -5), new(-5, 0, 5), new(5, 0, 5), new(5, 0, -5)];
        var floor = new SceneObject("Land") { Scale = new(2, 1, 2), Components = { new MeshCollider(corners, [0, 1, 2, 0, 2, 3]) } };
        using var run = TestRun.Of(floor);
        // The point x = z = 1 lies exactly on the diagonal from corner 0 to corner 2, which
        // belongs to both triangles.
        Assert.True(run.Physics.Raycast(new(1, 3, 1), -Vector3.UnitY, out var hit));
        Assert.Equal(3, hit.Distance, 3);

        // The tiles join a floor that is already in the scene and take over its scale: each is 2
        // wide, and they stand at x = 10, 12, 14 and so on. Height is not scaled, so their tops
        // are level with the triangles.
        floor.Children.Add(Enumerable.Range(0, 20).Select(i => new SceneObject("Tile")
        {
            Position = new(5 + i, -0.5f, 0),
            Components = { new BoxCollider() },
        }));
        var ball = Ball(new(-8, 0.5f, -8), new() { Velocity = new(7, 0, 7) });
        var other = Ball(new(12, 0.5f, 0), new() { Velocity = new(9, 0, 0) });
        run.Scenes.Place(ball);
        run.Scenes.Place(other);
        for (var i = 0; i < 120; i++)
        {
            run.Update();
            // Checked after each update, since a ball that hops on a seam is soon down again. The
            // first ball rolls along the diagonal, the other across the joints of the tiles.
            Assert.InRange(ball.Position.Y, 0.49f, 0.505f);
            Assert.InRange(other.Position.Y, 0.49f, 0.505f);
        }
        Assert.True(ball.Position.X > 2 && other.Position.X > 20);
    }
}
