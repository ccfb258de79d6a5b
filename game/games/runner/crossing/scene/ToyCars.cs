/*
 * Builds one inactive car for each kind, with collider, body, crash sound and rules of its own.
 * The physics sit on the outer object; below it "Look" holds the animator and "Shape" the model,
 * so the rocking never moves the collider. The animator rocks gently while driving and harder
 * while the "Accident" switch is on.
 */
using System.Numerics;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Physics;
using Playhouse.Engine.Scenes;
using Playhouse.Engine.Sound;

namespace Playhouse.Game.Games.Runner.Crossing;

/// <summary>The cars that drive here.</summary>
static class ToyCars
{
    /// <summary>
    /// Size scales only the model. Length and Width are for the collider: a width of 1.4 gives a
    /// radius of 0.7 and a lift of 0.7, so the lying capsule just touches the ground level of the
    /// car.
    /// </summary>
    const float Size = 0.66f, Length = 2.4f, Width = 1.4f;

    /// <summary>
    /// "Accident" is a switch that stays on, not a single signal: the car rocks hard until it is
    /// turned off, then goes back to "Drive".
    /// </summary>
    static readonly StateMachine moves = new()
    {
        States = { new("Drive", Rocking("Drive", 0.3f, 0.03f, 0)), new("Accident", Rocking("Accident", 0.22f, 0.1f, 5)) },
        Transitions = { new("Drive", "Accident", If.On("Accident")), new("Accident", "Drive", If.Off("Accident")) },
    };

    /// <param name="kinds">Forms of the model of all toy cars.</param>
    /// <param name="make">The car's own rules.</param>
    public static SceneObject[] Make(string[] kinds, LockedAxes locked, float facing, Func<Car> make) => [.. kinds.Select(kind => new SceneObject(kind)
    {
        Tag = Car.Name,
        Active = false,
        Components =
        {
            new CapsuleCollider { Axis = 2, Radius = Width / 2, Height = Length, Offset = new(0, Width / 2, 0), Friction = 0.1f, Bounce = 0.3f },
            new Body { Locked = locked, CenterOfMass = new(0, 0.15f, 0), Drag = 0.35f, SpinDrag = 0.9f },
            new AudioSource("effects/crash_soft") { Volume = 0.5f },
            new ViewWatcher(),
            make(),
        },
        Children =
        {
            new("Look")
            {
                // Turns only what is seen; the collider and the body keep the direction of the
                // outer object.
                Turn = new(0, facing, 0),
                Components = { new Animator(moves) },
                Children = { new("Shape") { Children = { Shape(kind) } } },
            },
        },
    })];

    /// <summary>
    /// The returned model is put under an object named "Shape", the name to which the rocking
    /// curves are bound. Its own scale stays free for Size, since the curves write to the parent.
    /// </summary>
    static SceneObject Shape(string kind)
    {
        var car = Models.Take("runner/cars", kind);
        car.Scale = new(Size);
        foreach (var part in car.Tree())
            if (part.Find<MeshVisual>() is { } look) look.FarFrom = float.MaxValue; // its rough form only throws the shadow
        return car;
    }

    /// <summary>
    /// One squash and one sway that end as they began, so they repeat without a jump. Driving with
    /// a stretch of 0.03 gives 1.015 wide and 0.97 high at 0.15 s. In an accident the lean goes
    /// from -5 to 5 degrees in 0.11 s and back in as long.
    /// </summary>
    static MotionClip Rocking(string name, float seconds, float stretch, float lean) => new(name)
    {
        Curves =
        {
            {
                Property.Scale.On("Shape"),
                (0, Vector3.One),
                (seconds / 2, new Vector3(1 + stretch / 2, 1 - stretch, 1 + stretch / 2)),
                (seconds, Vector3.One)
            },
            { Property.Turn.On("Shape"), (0, new Vector3(0, 0, -lean)), (seconds / 2, new Vector3(0, 0, lean)), (seconds, new Vector3(0, 0, -lean)) },
        },
    };
}
