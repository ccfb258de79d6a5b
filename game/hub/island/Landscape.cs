using System.Numerics;
using Playhouse.Engine;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Physics;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Hub.Island;

/// <summary>The ground of the island with all that stands on it, the sea, and what moves on it and above.</summary>
static class Landscape
{
    public const float PierEnd = -71;

    const float Edge = 57, WallHeight = 30, WallThickness = 4; // where the baby has to turn round
    const int Walls = 48;
    const float PierWidth = 4.6f, PierStart = -56;
    const float SeaLevel = -0.45f, SeaWidth = 1600;

    /// <summary>What the baby walks round, by the beginnings of its names: the width of its foot.</summary>
    static readonly (string Name, float Width)[] obstacles =
    [
        ("Tree", 1.2f), ("Palm", 1.1f), ("Lamp", 0.7f), ("Castle", 3), ("Bench", 2), ("Cottage", 4.2f), ("Fountain", 6.2f), ("Sunshade", 0.6f),
        ("Stall", 3.6f), ("Balloons", 1.2f), ("Hedge", 2), ("Microphone", 0.9f), ("Board", 3),
    ];

    static readonly MotionClip rocking = new("rocking")
    {
        Curves =
        {
            { Property.Y, (0, SeaLevel), (1.6f, SeaLevel + 0.25f, Ease.InOutSine), (3.2f, SeaLevel, Ease.InOutSine) },
            { Property.Spin, (0, -4), (1.6f, 4, Ease.InOutSine), (3.2f, -4, Ease.InOutSine) },
        },
    };

    /// <summary>The land as objects. Its empty ones tell where attractions stand, and their scale how much room they have.</summary>
    public static SceneObject Land()
    {
        var land = ModelTree.Read("island/land");
        foreach (var item in land.Children)
            foreach (var (name, width) in obstacles)
                if (item.Name == name)
                    item.Components.Add(new CapsuleCollider { Radius = width / 2, Height = 5 + width, Offset = new(0, 2, 0), Friction = 0 });
        var ground = land.Child("Ground")!.Get<MeshVisual>()!;
        ground.Materials = [new() { Paint = Surfaces.Ground, Texture = Run.Current.Content.Get<Texture>("island/ground") }];
        ground.CastsShadow = false;
        return land;
    }

    public static SceneObject Borders()
    {
        var borders = new SceneObject("Borders")
        {
            Components = { new BoxCollider { Size = new(4 * Edge, 4, 4 * Edge), Offset = new(0, -2, 0) } },
        };
        var width = MathF.Tau * (Edge + WallThickness) / Walls;
        for (var i = 0; i < Walls; i++)
        {
            var angle = (i + 0.5f) * 360 / Walls;
            var (sin, cos) = MathF.SinCos(float.DegreesToRadians(angle));
            var place = new Vector3(sin, 0, cos) * (Edge + WallThickness / 2);
            if (place.Z < 0 && MathF.Abs(place.X) < width) continue; // the pier begins here
            borders.Children.Add(Wall(place, angle, width));
        }
        foreach (var side in (ReadOnlySpan<float>)[-1, 1])
        {
            borders.Children.Add(Wall(new(side * (PierWidth / 2 + WallThickness / 2), 0, (PierStart + PierEnd) / 2), 90, PierStart - PierEnd));
            borders.Children.Add(Wall(new(side * (PierWidth / 2 + width / 2), 0, PierStart - WallThickness), 0, width));
        }
        borders.Children.Add(Wall(new(0, 0, PierEnd - WallThickness / 2), 0, PierWidth + 2 * WallThickness));
        return borders;
    }

    public static SceneObject Sea() => new("Sea")
    {
        Position = new(0, SeaLevel, 0),
        Components = { new MeshVisual(Toy.Floor(SeaWidth, SeaWidth), new Material { Paint = Surfaces.Water }) { CastsShadow = false } },
    };

    /// <summary>Boats and clouds go round the island.</summary>
    /// <param name="land">Has one of each; they leave it.</param>
    public static SceneObject Passers(SceneObject land)
    {
        var passers = new SceneObject("Passers");
        for (var i = 0; i < 3; i++)
        {
            var boat = land.Child("Boat " + i)!;
            boat.Position = new(0, SeaLevel, 78 + 7 * i);
            boat.Components.Add(new ClipPlayer(rocking) { Loops = true });
            passers.Children.Add(Round(boat, 100 + 115 * i));
        }
        var cloud = land.Child("Cloud")!;
        var look = cloud.Get<MeshVisual>()!;
        for (var i = 0; i < 9; i++)
        {
            var copy = new SceneObject("Cloud " + i)
            {
                Position = new(0, 34 + i * 5 % 17, 150 + i * 7 % 30), Scale = new(3 + i * 7 % 4 * 0.6f),
                Components = { new MeshVisual(look.Mesh!, look.Materials) { CastsShadow = false } },
            };
            passers.Children.Add(Round(copy, i * 40 + i % 3 * 9, slow: true));
        }
        cloud.Active = false;
        return passers;
    }

    static SceneObject Round(SceneObject item, float angle, bool slow = false) => new("Round")
    {
        Turn = new(0, angle, 0), Components = { new Circling { Speed = slow ? 0.7f : 2.2f } }, Children = { item },
    };

    static SceneObject Wall(Vector3 at, float turn, float width) => new("Wall")
    {
        Position = at, Turn = new(0, turn, 0), Components = { new BoxCollider { Size = new(width, WallHeight, WallThickness), Friction = 0 } },
    };
}
