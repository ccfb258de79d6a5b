/*
 * Checks what moves by its own rules: walkers, bodies with a set centre of mass or inertia, and
 * wheels. Walker.Move acts at once, so several tests read the figure's place straight after the
 * call without an update, while bodies and wheels need updates to show an effect. Expected places
 * follow from the sizes of the blocks and colliders, with a small tolerance where something is
 * touched.
 */
using System.Numerics;
using Playhouse.Engine.Physics;
using Playhouse.Engine.Scenes;
using Playhouse.Tests.Core;

namespace Playhouse.Tests.Physics;

public class MoverTests
{
    /// <summary>
    /// The place is the middle of the block, so its top lies half its height above that. The turn
    /// is in degrees around Z, and a positive one makes the block rise towards +X.
    /// </summary>
    static SceneObject Block(Vector3 at, Vector3 size, float turn = 0) =>
        new("Block") { Position = at, Turn = new(0, 0, turn), Components = { new BoxCollider { Size = size } } };

    /// <summary>
    /// The course along X is a step from 3 to 5 with its top at 0.25, a ramp from about 8 to 12,
    /// and a wall whose near face is at 15.5. The figure's middle stands 0.9 above whatever carries
    /// it.
    /// </summary>
    [Fact]
    public void A_walker_climbs_steps_and_ramps_and_slides_along_walls()
    {
        var walker = new Walker();
        var figure = new SceneObject("Figure")
        {
            Position = new(0, 1, 0),
            Components = { new CapsuleCollider { Height = 1.8f, Radius = 0.4f }, new Body { Motion = Motion.Kinematic }, walker },
        };
        using var run = TestRun.Of(
            Block(new(0, -0.5f, 0), new(100, 1, 20)), Block(new(4, 0, 0), new(2, 0.5f, 20)),
            Block(new(10, 0, 0), new(4, 0.2f, 20), 20), Block(new(16, 1, 0), new(1, 2, 20)), figure);
        var heights = new List<float>();
        for (var i = 0; i < 360; i++)
        {
            // The steady pull downwards keeps the walker on the ground, as Move is given the whole
            // way, falling included. Over 360 updates this asks for 18 metres along X and 3 along
            // Z.
            walker.Move(new Vector3(3, -3, 0.5f) / 60);
            run.Update();
            // The figure starts 0.1 above the ground, so the first updates don't count. Past 11.5
            // it drops off the high end of the ramp and may be in the air.
            if (i > 10) Assert.True(walker.IsGrounded || figure.Position.X > 11.5f, $"{figure.Position} hangs in the air");
            heights.Add(figure.Position.Y);
        }
        // The wall's face at 15.5 less the radius of 0.4 gives 15.1, and a small gap remains. Z
        // still reaches its full 3, which shows that the wall stops only the part of the way that
        // leads into it.
        Assert.Equal(15.09f, figure.Position.X, 0.02f);
        Assert.Equal(3, figure.Position.Z, 0.1f);
        // After 81 moves of 0.05 the figure is at about x = 4.05, on the step: 0.25 + 0.9 = 1.15.
        Assert.Equal(1.15f, heights[80], 0.03f);
        Assert.InRange(heights.Max(), 1.6f, 2);
        Assert.Equal(0.9f, heights[^1], 0.03f);
    }

    /// <summary>
    /// The capsule's middle belongs 1 above the ground. With 0.2 it starts that deep inside the
    /// floor and must neither stick there nor lose any of its way. No update runs before the move.
    /// </summary>
    [Theory]
    [InlineData(0)]
    [InlineData(0.2f)]
    public void A_walker_that_is_put_on_or_into_the_ground_walks_off(float sunk)
    {
        var figure = new SceneObject("Figure") { Components = { new CapsuleCollider(), new Body { Motion = Motion.Kinematic } } };
        figure.Position = new(0, 1 - sunk, 0);
        var walker = figure.Add(new Walker());
        using var run = TestRun.Of(Block(new(0, -0.5f, 0), new(20, 1, 20)), figure);
        walker.Move(new(1, -0.1f, 0));
        Assert.Equal(1, figure.Position.X, 0.01f);
        Assert.True(walker.IsGrounded);
    }

    /// <summary>
    /// The wall fills x from 1.5 to 2.5. While layers 0 and 7 ignore each other the walker goes
    /// through it to exactly 4.
    /// </summary>
    [Fact]
    public void A_walker_passes_ignored_layers_until_its_scene_closes()
    {
        var wall = Block(new(2, 0, 0), new(1, 9, 9));
        wall.Layer = 7;
        var figure = new SceneObject("Figure") { Components = { new CapsuleCollider(), new Body { Motion = Motion.Kinematic }, new Walker() } };
        using var run = TestRun.Of(wall, figure);
        run.Physics.Ignore(0, 7);
        figure.Get<Walker>().Move(new(4, 0, 0));
        Assert.Equal(4, figure.Position.X);

        // Both objects must be kept before the other scene is loaded, or they would go with the
        // old one. The rule set by Ignore ends with that scene, so on the way back the walker
        // stops at 2.5 + 0.5 = 3.
        wall.Keep();
        figure.Keep();
        run.Scenes.Load("Other");
        run.Update();
        figure.Get<Walker>().Move(new(-4, 0, 0));
        Assert.Equal(3, figure.Position.X, 0.02f);
    }

    /// <summary>
    /// Touched switches the figure off in the middle of Move, with part of the way still to go. The
    /// move must end without an error at the wall: its face at 1.5 less the radius of 0.5.
    /// </summary>
    [Fact]
    public void A_walker_may_be_switched_off_by_what_it_touches()
    {
        var figure = new SceneObject("Figure") { Components = { new CapsuleCollider(), new Body { Motion = Motion.Kinematic } } };
        var walker = figure.Add(new Walker { Touched = _ => figure.Active = false });
        using var run = TestRun.Of(Block(new(2, 0, 0), new(1, 9, 9)), figure);
        walker.Move(new(4, -1, 1));
        Assert.Equal(1, figure.Position.X, 0.02f);
    }

    [Fact]
    public void A_low_centre_of_mass_rights_a_body_and_inertia_sets_how_hard_it_turns()
    {
        var doll = new SceneObject("Doll")
        {
            Position = new(0, 0.5f, 0), Turn = new(0, 0, 120),
            Components = { new BallCollider(), new Body { CenterOfMass = new(0, -0.3f, 0), SpinDrag = 3 } },
        };
        var top = new Body { GravityFactor = 0, Inertia = new(1, 2, 4) };
        using var run = TestRun.Of(Block(new(0, -0.5f, 0), new(20, 1, 20)), doll, new("Top")
        {
            Position = new(0, 9, 0),
            Components = { new BoxCollider(), top },
        });
        // Equal torque on all axes divided by an inertia of 1, 2 and 4 gives spins in the ratio 4
        // : 2 : 1. Dividing by Spin.Z takes out the unit and the length of the step. The spin is
        // read before any update.
        top.AddTorque(new(4));
        Assert.True(Vector3.Distance(new(4, 2, 1), top.Spin / top.Spin.Z) < 0.01f);
        run.Updates(600);
        Assert.True(doll.Up.Y > 0.98f);
        Assert.Equal(0.5f, doll.Position.Y, 0.02f);
    }

    /// <summary>
    /// The car first settles on its wheels, then is pushed forwards and sideways at once, then
    /// brakes.
    /// </summary>
    [Fact]
    public void Wheels_carry_a_car_keep_its_track_and_stop_it()
    {
        SceneObject Mount(float x, float z) => new("Wheel") { Position = new(x, -0.2f, z), Components = { new Wheel() } };
        var car = new SceneObject("Car")
        {
            Position = new(0, 1, 0),
            Components = { new BoxCollider { Size = new(1.2f, 0.4f, 2.4f) }, new Body { Mass = 300 } },
            Children = { Mount(-0.6f, 0.9f), Mount(0.6f, 0.9f), Mount(-0.6f, -0.9f), Mount(0.6f, -0.9f) },
        };
        using var run = TestRun.Of(Block(new(0, -0.5f, 0), new(100, 1, 100)), car);
        run.Updates(60);
        Assert.InRange(car.Position.Y, 0.55f, 0.7f);
        // The wheels must roll freely along Z and grip along X. Without grip the sideways speed of
        // 2 would carry the car 2 metres off in 60 updates, but less than 0.1 is allowed, while
        // nearly all of the 8 metres ahead must be kept.
        car.Get<Body>().Velocity = new(2, 0, 8);
        run.Updates(60);
        Assert.True(car.Position is { X: < 0.1f, Z: > 7.5f });
        foreach (var mount in car.Children) mount.Get<Wheel>().Brake = 500;
        run.Updates(120);
        Assert.True(car.Get<Body>().Velocity.Length() < 0.1f);
    }
}
