using System.Numerics;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Physics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Runner;

/// <summary>The templates of everything that stands, drives and runs about on the lanes of one town. All are at home in the middle of a lane.</summary>
public sealed partial class RoadThings
{
    const string Props = "runner/props", Cars = "runner/cars";

    /// <summary>Units behind the player at which a thing can be used again.</summary>
    const float Passed = 12;

    const float Widest = 2.2f, HurdleTop = 1.1f, BarFrom = 1.5f, BarTo = 5;

    readonly string town;

    public RoadThings(string town, PickUps pickUps)
    {
        this.town = town;
        Hurdles = [Hurdle(town + "_hurdle"), Hurdle(town + "_hurdle_2")];
        Bars = [Bar(town + "_bar"), Bar(town + "_bar_2")];
        string[] cars = town switch
        {
            "normal" => ["normal_blue", "normal_taxi", "normal_van"],
            "china" => ["china_panda", "china_rickshaw", "china_van"],
            _ => ["italy_bubble", "italy_lemons", "italy_van"],
        };
        Walls = [.. cars.Append(town + "_bus").Select(Standing)];
        Driving = [.. cars.Select(Moving)];
        foreach (var car in Walls.Concat(Driving)) car.Components.Add(new AddToPool { Distance = Passed });
        Walls.Add(Wall(town + "_wall"));
        Ramps = [Ramp(town, pickUps)];
    }

    /// <summary>To jump over.</summary>
    public List<SceneObject> Hurdles { get; }

    /// <summary>To slide under.</summary>
    public List<SceneObject> Bars { get; }

    /// <summary>To go round: parked cars, and a thing as high as they are.</summary>
    public List<SceneObject> Walls { get; }

    public List<SceneObject> Driving { get; }

    /// <summary>A ramp to the roofs of two buses, where coins lie.</summary>
    public List<SceneObject> Ramps { get; }

    public List<SceneObject> Bins { get; } = [Bin()];
    public List<SceneObject> Manholes { get; } = [Manhole()];
    public List<SceneObject> Cans { get; } = [HangingCans()];
    public List<SceneObject> Balls { get; } = [Ball()];
    public List<SceneObject> Chickens { get; } = [Chicken()];
    public List<SceneObject> Cows { get; } = [Cow()];
    public List<SceneObject> Ladies { get; } = [Lady()];

    public IEnumerable<SceneObject> All =>
        [.. Hurdles, .. Bars, .. Walls, .. Driving, .. Ramps, .. Bins, .. Manholes, .. Cans, .. Balls, .. Chickens, .. Cows, .. Ladies];

    static SceneObject Hurdle(string model)
    {
        var (look, mesh) = Look(Props, model);
        var size = new Vector3(MathF.Min(mesh.Most.X - mesh.Least.X, Widest) - 0.2f, MathF.Min(mesh.Most.Y, HurdleTop), mesh.Most.Z - mesh.Least.Z);
        return Obstacle(model, look, size, size.Y / 2);
    }

    static SceneObject Bar(string model) => Obstacle(model, Look(Props, model).Look, new(Widest, BarTo - BarFrom, 0.4f), (BarFrom + BarTo) / 2);

    static SceneObject Wall(string model)
    {
        var (look, mesh) = Look(Props, model);
        return Obstacle(model, look, new(2, mesh.Most.Y, mesh.Most.Z - mesh.Least.Z), mesh.Most.Y / 2);
    }

    static SceneObject Obstacle(string name, SceneObject look, Vector3 size, float middle) => new(name)
    {
        Tag = Tags.Obstacles,
        Layer = Layers.Obstacles,
        Components = { new BoxCollider { Size = size, Offset = new(0, middle, 0) }, new Animator(Antics.Rocking), new AddToPool { Distance = Passed } },
        Children = { look },
    };

    static (SceneObject Look, Mesh Mesh) Look(string model, string thing)
    {
        var look = Models.Take(model, thing);
        look.Name = "Look";
        return (look, look.Get<MeshVisual>().Mesh!);
    }
}
