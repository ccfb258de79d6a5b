using System.Numerics;
using Playhouse.Engine;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.Racing.Karts;

/// <summary>The land round a course with all that stands on it, the sea, and what moves there and above.</summary>
static class Surroundings
{
    /// <summary>The object below which all stands.</summary>
    public const string Shores = "Shores";

    public const float SeaLevel = 0.3f;

    const float SeaWidth = 1600, ChartWidth = 440;

    /// <summary>Distance from which the rough forms are shown.</summary>
    const float FarFrom = 75;

    /// <summary>Red and white stones beside a road reach into each other where it bends: every second one lies higher, so that they do not flicker.</summary>
    const float KerbStep = 0.02f;

    static readonly MotionClip turning = new("turning") { Curves = { { Property.Spin, (0, 0), (9, 360) } } };

    /// <summary>Their shadows would hardly be seen.</summary>
    static readonly string[] flat = ["Ground", "Edge", "Lantern", "Flowers", "Tulips", "Rock", "Berg", "Far berg", "Far island"];

    static readonly Material houses = new() { Paint = Surfaces.Houses }, lamps = new() { Paint = Surfaces.Lamps }, clouds = new() { Paint = Surfaces.Clouds };

    /// <param name="onRoad">The course is a road, else it lies in the water.</param>
    public static SceneObject[] Make(string course, bool onRoad)
    {
        var plan = Run.Current.Content.Get<Texture>("karts/" + course);
        var (land, far) = (ModelTree.Read("karts/" + course), ModelTree.Read($"karts/{course}_far"));
        land.Name = Shores;
        var (ground, water) = Surfaces.Shores[course];
        var floor = new Material { Paint = ground, Texture = plan };
        var map = new Material(Color.White.Fade(0.99f)) { Paint = onRoad ? Surfaces.RoadMap : Surfaces.WaterMap, Texture = plan };
        for (var i = 0; i < land.Children.Count; i++)
        {
            var part = land.Children[i];
            var look = part.Get<MeshVisual>();
            if (far.Children[i].Find<MeshVisual>() is { } rough) (look.Far, look.FarFrom) = (rough.Mesh, FarFrom);
            look.CastsShadow = !Array.Exists(flat, name => name == part.Name);
            look.Materials = part.Name switch
            {
                "Ground" => [floor],
                "Edge" or "Lantern" => [lamps],
                "Cloud" or "Gull" => [clouds],
                "Cottage" or "House" or "Mill" or "Lighthouse" => [houses],
                _ => look.Materials,
            };
            if (onRoad && part.Name == "Edge" && i % 2 == 0) part.Position += Vector3.UnitY * KerbStep;
            if (part.Name == "Lantern") part.Children.Add(LanternLight());
            if (part.FindChild("Sails") is { } sails) sails.Components.Add(new ClipPlayer(turning) { Loops = true });
        }
        return
        [
            new("Sea")
            {
                Position = new(0, onRoad ? SeaLevel - 0.6f : SeaLevel, 0),
                Components = { new MeshVisual(Toy.Floor(SeaWidth, SeaWidth), new Material { Paint = water, Texture = plan }) { CastsShadow = false } },
            },
            Passers(land, onRoad), land,
            new("Map")
            {
                Layer = Racers.MapLayer,
                Components = { new MeshVisual(Toy.Floor(ChartWidth, ChartWidth), map) { CastsShadow = false } },
            },
        ];
    }

    static SceneObject LanternLight() => new("Light")
    {
        Position = new(0, 1.4f, 0),
        Components = { new PointLight { Color = 0xFFD08A, Strength = 1.6f, Reach = 15 } },
    };

    /// <summary>Clouds, gulls and a balloon go round the land, and sail boats where there are some.</summary>
    /// <param name="land">Has one of each; they leave it.</param>
    static SceneObject Passers(SceneObject land, bool onRoad)
    {
        var passers = new Passers(land);
        for (var i = 0; i < 3 && !onRoad; i++) passers.AddBoat(i, new(0, SeaLevel, 196 + 9 * i), 30 + 115 * i, 1.4f);
        for (var i = 0; i < 10; i++) passers.AddCloud(new(0, 52 + i * 5 % 23, 230 + i * 7 % 40), i * 36 + i % 3 * 9, 0.6f, 4.5f + i * 7 % 4);
        for (var i = 0; i < 5; i++) passers.AddGull(new(0, 13 + 2 * i, 30 + 17 * i), 70 * i, 12 - 1.4f * i);
        passers.AddBalloon(new(0, 34, 60), 150, -1.6f, size: 1.6f);
        return passers;
    }
}
