/*
 * Builds one template object for each entry in the list of pillows and draws their movements in
 * code. Enemy hangs a model with an Animator under a root that carries the trigger box, the body
 * and PB_Enemy. Two state machines, with and without wings, are built once and shared, while each
 * pillow gets its own Animator. PB_Enemy enters the states by name, so the names there and here
 * must agree.
 */
using System.Numerics;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Physics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Racing.Bounce;

/// <summary>All kinds of pillows, in the order in which the waves count them.</summary>
static class EnemyTemplates
{
    /// <summary>Degrees off the viewer, towards the baby.</summary>
    public const float Facing = 42;

    static readonly StateMachine walks = Moves(), flies = Moves(wings: true);

    /// <summary>
    /// A kind put in the middle would shift the numbers of those after it. The flapping pillow is
    /// listed twice, to come 0.25 or 1.35 above the spawner.
    /// </summary>
    public static SceneObject[] Make() =>
    [
        Enemy("square", PB_Enemy.Regular),
        Enemy("heart", PB_Enemy.Regular),
        Enemy("flapping", PB_Enemy.Flapping, height: 0.25f, moves: flies),
        Enemy("potted", PB_Enemy.Helmet),
        Enemy("pincushion", PB_Enemy.Spiked),
        Enemy("king", PB_Enemy.Regular, points: 2),
        Enemy("flapping", PB_Enemy.Flapping, height: 1.35f, moves: flies),
    ];

    static SceneObject Enemy(string model, string type, int points = 1, float height = 0, StateMachine? moves = null)
    {
        var figure = ModelTree.Read("bounce/" + model);
        var anim = new Animator(moves ?? walks);
        // PB_Enemy turns the figure through this Animator's object; the root with its box is not
        // turned along.
        figure.Components.Add(anim);
        figure.Turn = new(0, Facing, 0);
        return new(model)
        {
            Tag = "Enemy",
            Components =
            {
                new BoxCollider { Size = new(0.62f, 0.78f, 1), Offset = new(0, 0.44f, 0), IsTrigger = true },
                new Body { Motion = Motion.Kinematic, Locked = LockedAxes.Flat },
                new PB_Enemy(anim) { _type = type, _killPoint = points, _spawnHeight = height },
            },
            Children = { figure },
        };
    }

    /// <summary>
    /// Only Puff has a transition, into Walk; the others last until PB_Enemy enters another state.
    /// The scales act on Body, inside the figure, so the trigger box on the root keeps its size
    /// while a pillow swells or shrinks.
    /// </summary>
    static StateMachine Moves(bool wings = false) => new()
    {
        States =
        {
            new("Walk", Walk(wings)),
            new("Puff", Sizes("Puff", (0, new Vector3(0.05f)), (0.16f, new Vector3(1.2f, 1.1f, 1.2f)), (0.3f, Vector3.One))) { Loops = false },
            new("PuffDeath", Sizes("PuffDeath", (0, Vector3.One), (0.1f, new Vector3(1.2f)), (0.25f, new Vector3(0.01f)))) { Loops = false },
            new("Hit", Sizes("Hit", (0, new Vector3(1.35f, 0.45f, 1.35f)), (0.14f, new Vector3(0.85f, 1.25f, 0.85f)), (0.3f, Vector3.One))) { Loops = false },
            new("Hit2", Sizes("Hit2", (0, new Vector3(0.5f, 1.3f, 1.2f)), (0.14f, new Vector3(1.25f, 0.85f, 1)), (0.3f, Vector3.One))) { Loops = false },
            new("Stunned", new MotionClip("Stunned")
            {
                Curves =
                {
                    { Property.Spin.On("Body"), (0, -9), (0.25f, 9), (0.5f, -9) },
                    {
                        Property.Scale.On("Body"), (0, new Vector3(1.05f, 0.92f, 1)), (0.25f, new Vector3(0.97f, 1.03f, 1)),
                        (0.5f, new Vector3(1.05f, 0.92f, 1))
                    },
                },
            }),
        },
        Transitions = { new("Puff", "Walk") { Fade = 0.1f } },
    };

    static MotionClip Walk(bool wings)
    {
        // A cycle takes 0.4 seconds. The body rises twice, at 0.1 and 0.3, while the feet swing
        // against each other by 38 degrees. Each curve ends on its first value, so that the loop
        // shows no jerk.
        const float half = 0.2f, step = 2 * half; // seconds
        var clip = new MotionClip("Walk")
        {
            Curves =
            {
                { Property.Y.On("Body"), (0, 0), (half / 2, 0.07f), (half, 0), (half * 1.5f, 0.07f), (step, 0) },
                { Property.Spin.On("Body"), (0, -5), (half, 5), (step, -5) },
                { Property.Turn.On("Body/FootL"), (0, new Vector3(38, 0, 0)), (half, new Vector3(-38, 0, 0)), (step, new Vector3(38, 0, 0)) },
                { Property.Turn.On("Body/FootR"), (0, new Vector3(-38, 0, 0)), (half, new Vector3(38, 0, 0)), (step, new Vector3(-38, 0, 0)) },
            },
        };
        if (!wings) return clip;
        // The wings beat twice in a cycle, with keys at 0, 0.1, 0.2, 0.3 and 0.4 seconds, and the
        // right one mirrors the left.
        clip.Curves.Add(Property.Spin.On("Body/WingL"), (0, -32), (half / 2, 34), (half, -32), (half * 1.5f, 34), (step, -32));
        clip.Curves.Add(Property.Spin.On("Body/WingR"), (0, 32), (half / 2, -34), (half, 32), (half * 1.5f, -34), (step, 32));
        return clip;
    }

    static MotionClip Sizes(string name, params CurveKey[] keys) => new(name) { Curves = { { Property.Scale.On("Body"), keys } } };
}
