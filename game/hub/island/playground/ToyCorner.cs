using System.Collections.Immutable;
using System.Numerics;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Physics;
using Playhouse.Engine.Scenes;
using Playhouse.Engine.Sound;

namespace Playhouse.Game.Hub.Island;

/// <summary>A sandpit with a dozen toys to knock about.</summary>
static class ToyCorner
{
    const float Mass = 0.11f; // so light that a small push lifts them against the strong pull
    const float Spring = 1.6f; // the fence throws toys back, for all pushes go towards the same corner
    const float Size = 1.22f, Spread = 1.12f; // of the toys and of the room between them
    const float Width = 10.6f, Depth = 8.4f, WallHeight = 14, Floor = 0.1f;

    /// <summary>Where each toy stands, how it is turned, and what it sounds like.</summary>
    static readonly ImmutableArray<(float X, float Y, float Z, float Turn, string Sound)> toys =
    [
        (-1.3f, 0.56f, 1.0f, 8, "pop_2"), (0.1f, 0.56f, 1.1f, -6, "pop_3"), (-0.6f, 1.68f, 1.05f, 12, "pop_4"), (2.6f, 0.63f, 1.4f, 0, "ball"),
        (-2.2f, 0.53f, -1.3f, 25, "duck"), (1.4f, 0.55f, -0.6f, -55, "horn"), (-3.6f, 0.61f, 0.4f, 0, "spring"), (3.9f, 0.7f, 0.3f, -10, "rocket"),
        (-0.4f, 0.57f, -1.9f, 70, "train"), (-3.3f, 0.68f, 2.3f, 18, "giggle_toy"), (3.4f, 0.68f, 2.6f, -18, "squeak_1"), (2.9f, 0.5f, -1.8f, 0, "drum"),
    ];

    /// <param name="eye">Looks at it.</param>
    public static SceneObject Make(out SceneObject eye)
    {
        var corner = new SceneObject("Toy corner");
        eye = IslandScene.Watch(corner, new(0, 7.4f, -11.5f), down: 29, view: 42, most: 8);
        var bodies = new List<Body>();
        for (var i = 0; i < toys.Length; i++)
        {
            var toy = Toy(i);
            var body = new Body { Mass = Mass, Locked = LockedAxes.Turns, Fast = true, SpinDrag = 0.6f, CenterOfMass = Vector3.Zero, Inertia = new(0.012f) };
            toy.Components.Add(new HullCollider(Playthings.Model, toy.Name) { Bounce = 0.35f });
            toy.Components.Add(body);
            toy.Components.Add(new AudioSource("effects/" + toys[i].Sound));
            bodies.Add(body);
            corner.Children.Add(toy);
        }
        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
        {
            corner.Children.Add(Wall(new(side * (Width / 2 + 1), 0, 0), new(2, WallHeight, Depth + 4), Spring));
            corner.Children.Add(Wall(new(0, 0, side * (Depth / 2 + 1)), new(Width + 4, WallHeight, 2), Spring));
        }
        corner.Children.Add(Wall(new(0, Floor - 1 - WallHeight / 2, 0), new(Width + 4, 2, Depth + 4)));
        corner.Components.Add(new Test());
        corner.Components.Add(new ToyBox(bodies, eye));
        corner.Components.Add(new ActivateForce { R = bodies, Cam = eye.Get<Camera>() });
        return corner;
    }

    /// <summary>The same toys while nobody plays with them.</summary>
    public static SceneObject Resting()
    {
        var pile = new SceneObject("Toys at rest");
        for (var i = 0; i < toys.Length; i++) pile.Children.Add(Toy(i));
        return pile;
    }

    static SceneObject Toy(int number)
    {
        var (x, y, z, turn, _) = toys[number];
        var toy = Playthings.Take($"Toy {number}");
        (toy.Position, toy.Turn, toy.Scale) = (new(x * Spread, y * Size + Floor, z * Spread), new(0, turn, 0), new(Size));
        return toy;
    }

    static SceneObject Wall(Vector3 at, Vector3 size, float bounce = 0) => new("Fence")
    {
        Position = at with { Y = at.Y + WallHeight / 2 }, Layer = Layers.Clear, Components = { new BoxCollider { Size = size, Bounce = bounce } },
    };
}
