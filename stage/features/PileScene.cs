/*
 * Drops blocks and balls into a fenced square and lets the physics engine do the rest. The bodies
 * start in layers above the floor and fall from there. Toss, which sits on the floor object, turns
 * each new touch into a ray from the camera and sets off a blast where the ray hits.
 */
using System.Numerics;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Input;
using Playhouse.Engine.Physics;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Stage.Features;

/// <summary>A hundred and fifty toy blocks fall into a heap. A tap tosses them up.</summary>
sealed class PileScene : Scene
{
    const int Blocks = 150;
    const float Wall = 3.2f;

    static readonly Color[] colors = [Palette.Blue, Palette.Green, Palette.Violet, Palette.Orange, Palette.Pink, Palette.Yellow];

    /// <summary>
    /// The floor's collider is 1 thick and lowered by half of that, so its top lies at y = 0, level
    /// with the visible floor.
    /// </summary>
    public override IEnumerable<SceneObject> Objects() =>
    [
        new("Camera") { Position = new(0, 11, -24), Turn = new(20, 0, 0), Components = { new Camera { FieldOfView = 38, Background = Palette.Sky } } },
        new("Light") { Components = { new SceneLight() } },
        new("Floor")
        {
            Components =
            {
                new MeshVisual(Toy.Floor(80, 80), new Material(Palette.Floor)),
                new BoxCollider { Size = new(80, 1, 80), Offset = new(0, -0.5f, 0) },
                new Toss(),
            },
        },
        Fence(new(-Wall, 0.3f, 0), new(0.3f, 0.6f, 2 * Wall)),
        Fence(new(Wall, 0.3f, 0), new(0.3f, 0.6f, 2 * Wall)),
        Fence(new(0, 0.3f, Wall), new(2 * Wall, 0.6f, 0.3f)),
        Fence(new(0, 0.3f, -Wall), new(2 * Wall, 0.6f, 0.3f)),
        .. Enumerable.Range(0, Blocks).Select(Block),
    ];

    /// <summary>
    /// Gives the mesh and the collider the same size, so that blocks stop where the fence is seen.
    /// It has no Body.
    /// </summary>
    static SceneObject Fence(Vector3 at, Vector3 size) => new("Fence")
    {
        Position = at,
        Components = { new MeshVisual(Toy.Box(size), new Material(0xFFF3DC)), new BoxCollider { Size = size } },
    };

    static SceneObject Block(int number)
    {
        // Every fifth one is a ball, 30 in all.
        var isBall = number % 5 == 0;
        // Layers of 5 by 5, six of them, 1.4 apart. Number 37 stands at x = 0 + 2 * 0.03 = 0.06, y
        // = 1 + 1.4 = 2.4 and z = 0. The small shift in x keeps the layers from standing exactly
        // on one another.
        var block = new SceneObject("Block")
        {
            Position = new(number % 5 - 2 + number % 7 * 0.03f, 1 + number / 25 * 1.4f, number / 5 % 5 - 2),
            Turn = new(0, number * 37, number * 11),
            Scale = new(0.8f),
            Components = { new MeshVisual(isBall ? Toy.Ball() : Toy.Box(), new Material(colors[number % colors.Length])), new Body() },
        };
        block.Components.Add(isBall ? new BallCollider { Bounce = 0.8f } : new BoxCollider());
        return block;
    }

    /// <summary>Throws up what lies around the place that a finger taps.</summary>
    sealed class Toss : Component
    {
        const float Reach = 2.5f, Strength = 9, Lift = 2;

        protected override void Update()
        {
            foreach (var finger in Run.Input.Fingers)
            {
                // Only the update in which a finger lands counts, so holding it does not blast
                // again. Without a main camera there is no ray, and the touch is passed over.
                if (finger.Phase != FingerPhase.Began || Camera.Main is not { } camera) continue;
                var ray = camera.RayAt(finger.Position);
                // A ray that hits nothing has no effect.
                if (Run.Physics.Raycast(ray.Start, ray.Direction, out var hit)) Run.Physics.Blast(hit.Point, Reach, Strength, Lift);
            }
        }
    }
}
