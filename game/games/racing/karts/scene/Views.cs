using System.Numerics;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Physics;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.Racing.Karts;

/// <summary>The cameras of a race.</summary>
sealed class Views
{
    const float Wide = 52; // degrees

    /// <summary>Those that show the world, not the map.</summary>
    public List<Camera> All { get; } = [];

    /// <summary>In front of the start, where all faces are seen.</summary>
    public SceneObject Menu(Course course)
    {
        var (place, turn) = course.At(7, 0);
        return new("Menu camera") { Position = place with { Y = 4.2f }, Turn = new(13, turn + 180, 0), Components = { Eye(1), new Lens(43) } };
    }

    /// <summary>Behind the player, and for boats one just above the bow.</summary>
    public SceneObject[] Driving(SceneObject player, bool fromBow)
    {
        var ahead = new SceneObject("Ahead") { Position = new(0, 1.6f, 5), Components = { new LeavesRoom() } };
        player.Children.Add(ahead);
        var chase = new SceneObject("Chase camera")
        {
            Position = player.Position + Vector3.Transform(new(0, 5, -9), player.Rotation),
            Components =
            {
                Eye(0), new Lens(Wide) { Narrow = 0.95f }, new Body { Motion = Motion.Kinematic },
                new CameraController(ahead) { followOffset = new(0, 3.1f, -12.5f), smoothTime = 0.28f },
            },
        };
        if (!fromBow) return [chase];
        var bow = new SceneObject("Bow") { Position = new(0, 1.95f, 0.55f), Turn = new(6, 0, 0) };
        player.Child("Body").Children.Add(bow);
        var low = new SceneObject("Low camera") { Active = false, Components = { Eye(0), new Lens(58), new CameraBoat(bow) } };
        return [chase, low, new("Views") { Components = { new ViewSwitch(chase, low) } }];
    }

    /// <summary>From the player's face to its back, while nobody may drive yet.</summary>
    public SceneObject Overture(SceneObject player) => new("Overture")
    {
        Active = false,
        Components = { Eye(1), new Lens(Wide), new CirclingView(player, 3, toFace: false) },
    };

    /// <summary>Round to the player's face, with room for its prize, and with a light on both: the sun may stand behind them.</summary>
    public SceneObject Face(SceneObject player) => new("Face")
    {
        Components =
        {
            Eye(1), new Lens(Wide) { Narrow = 1.6f }, new CirclingView(player, 2, toFace: true),
            new PointLight { Color = 0xFFEFD6, Strength = 0.9f, Reach = 16 },
        },
    };

    public static SceneObject Map() => new("Map camera")
    {
        Turn = new(90, 0, 0),
        Components = { new Camera { Depth = 50, Flat = true, Layers = 1u << Racers.MapLayer, Clear = Clear.Depth }, new MapCamera(), new MapView() },
    };

    Camera Eye(int depth)
    {
        var eye = new Camera { Depth = depth, Near = 0.5f, Far = 900, Layers = ~(1u << Racers.MapLayer) };
        All.Add(eye);
        return eye;
    }
}
