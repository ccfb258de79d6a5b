using System.Numerics;
using Playhouse.Engine;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Physics;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Hub.Island;

/// <summary>The ground of the island with all that stands on it, the sea, and what moves on it and above.</summary>
static class Landscape
{
    const float Edge = 57, WallHeight = 30, WallThickness = 4; // where the baby has to turn round
    const int Walls = 48;
    const float PierWidth = 4.6f, PierStart = -56, PierEnd = -71;
    const float SeaLevel = -0.45f, SeaWidth = 1600;

    /// <summary>Units from which on the coarse models are shown.</summary>
    public const float FarFrom = 46;

    /// <summary>What the baby walks round, and how wide it is.</summary>
    static readonly (string Name, float Width)[] obstacles =
    [
        ("Tree", 1.2f), ("Palm", 1.1f), ("Lamp", 0.7f), ("Castle", 3), ("Bench", 2), ("Cottage", 5), ("Fountain", 6.2f), ("Sunshade", 0.6f),
        ("Stall", 3.6f), ("Balloons", 1.2f), ("Hedge", 2.7f), ("Flowers", 1.5f), ("Microphone", 0.9f), ("Board", 3),
    ];

    /// <summary>The land as objects. Its empty ones tell where attractions stand, and their scale how much room they have.</summary>
    public static SceneObject Land()
    {
        var (land, far) = (ModelTree.Read("island/land"), ModelTree.Read("island/land_far"));
        for (var i = 0; i < land.Children.Count; i++)
        {
            var item = land.Children[i];
            var look = item.Find<MeshVisual>();
            if (look != null) (look.Far, look.FarFrom) = (far.Children[i].Get<MeshVisual>().Mesh, FarFrom);
            var width = Array.Find(obstacles, o => o.Name == item.Name).Width;
            if (width == 0) continue;
            item.Components.Add(new CapsuleCollider { Radius = width / 2, Height = 5 + width, Offset = new(0, 2, 0), Friction = 0 });
            item.Components.Add(new MakesWay());
            item.Layer = Layers.Clear;
        }
        var ground = land.Child("Ground").Get<MeshVisual>();
        ground.Materials = [new() { Paint = Surfaces.Ground, Texture = Run.Current.Content.Get<Texture>("island/ground") }];
        ground.CastsShadow = false;
        land.Child("Fountain").Children.Add(new("Water") { Position = new(0, 2.9f, 0), Components = { Water() } });
        return land;
    }

    static Particles Water() => new()
    {
        Rate = 80, Most = 130, Warm = true, Source = Source.Cone, SourceSize = new(0.15f), Opening = 19, Speed = (4.6f, 5.6f), Gravity = new(0, -9, 0),
        Size = (0.32f, 0.55f), Life = (1.15f, 1.35f),
        Colors = [0xD6F3FF, Color.White, 0xAEE6FA], ColorOverLife = [Color.White, Color.White, Color.White.Fade(0.3f)],
    };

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

    /// <summary>Boats, clouds, gulls and a balloon go round the island.</summary>
    /// <param name="land">Has one of each; they leave it.</param>
    public static SceneObject Passers(SceneObject land)
    {
        // Remainders scatter them, the same way on every visit.
        var passers = new Passers(land);
        for (var i = 0; i < 3; i++) passers.AddBoat(i, new(0, SeaLevel, 78 + 7 * i), 100 + 115 * i, 2.2f);
        for (var i = 0; i < 9; i++) passers.AddCloud(new(0, 34 + i * 5 % 17, 150 + i * 7 % 30), i * 40 + i % 3 * 9, 0.7f, 3 + i * 7 % 4 * 0.6f);
        for (var i = 0; i < 4; i++) passers.AddGull(new(0, 11 + 2 * i, 24 + 9 * i), 70 * i, 17 - 2 * i);
        passers.AddBalloon(new(0, 21, 27), 20, -2.4f);
        return passers;
    }

    static SceneObject Wall(Vector3 at, float turn, float width) => new("Wall")
    {
        Position = at, Turn = new(0, turn, 0), Layer = Layers.Clear,
        Components = { new BoxCollider { Size = new(width, WallHeight, WallThickness), Friction = 0 } },
    };
}
