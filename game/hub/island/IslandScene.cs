using System.Numerics;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Physics;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Hub.Island;

/// <summary>A toy island with a fairground: the baby walks about, and whatever is tapped becomes an activity.</summary>
public sealed class IslandScene : Scene
{
    const int Horizon = 0xD3F1F7, Sky = 0x6FC3EE;
    const float RoundPlace = 2; // a place whose sides differ by more is no circle
    const float LookSpeed = 90; // degrees a second
    const float Low = 5; // the cameras see over such a place
    const float Root = 8; // walls go so deep into the ground that nothing is ever pushed below them

    static readonly Vector3 start = new(0, 0, -31);

    public override Orientation Orientation => Orientation.Landscape;

    public override IEnumerable<SceneObject> Objects()
    {
        var land = Landscape.Land();
        var baby = Walker(out var figure);
        var cameras = Cameras(baby, figure, out var eyes);
        var navigation = new BabyNavigation { navigationCamera = eyes[0], cams = eyes };
        baby.Components.Add(navigation);

        var manager = new GameManager();
        var controls = new Controls(land, manager, navigation);
        var activities = new Activities(land, controls);
        SceneObject signs = new("Signs"), walls = new("Walls");
        for (var i = 0; i < Activities.Places.Length; i++)
        {
            var name = Activities.Places[i];
            var place = land.Child(name);
            signs.Children.Add(Sign.Make(place, i, Activities.Picture(name)));
            walls.Children.Add(Wall(place, i));
        }
        manager.minigames = [new(baby, null, [cameras], [controls.Walking, signs, walls]), .. Activities.Places.Select(activities.Make)];
        return
        [
            new("Light") { Components = { new SceneLight { Fog = Horizon, ShadowsFrom = Quality.Medium, ShadowLight = 0.58f }, new FaceLight() } },
            Landscape.Sea(), Landscape.Passers(land), land, Landscape.Borders(), walls, signs,
            baby, cameras, .. activities.Scenery, activities.Ambience,
            new("Manager") { Components = { manager, new FillsWindow() } }, controls.Page,
        ];
    }

    public static Camera Camera() => new() { Near = 0.5f, Far = 900, Background = Horizon, Sky = Sky };

    /// <summary>A camera that the player can turn: all round, and a little up and down.</summary>
    public static SceneObject Eye(float view) => new("Eye") { Components = { Camera(), new Lens(view), new CameraInteraction { sensivity = LookSpeed } } };

    /// <summary>A camera that always keeps its place in view, however the player turns it.</summary>
    /// <param name="place">Gets the stand on which the camera hangs.</param>
    /// <param name="down">Degrees by which the stand looks down.</param>
    /// <param name="most">Degrees that the camera may be turned by.</param>
    public static SceneObject Watch(SceneObject place, Vector3 at, float down, float view, float most)
    {
        var eye = Eye(view);
        var look = eye.Get<CameraInteraction>();
        (look.maxXRotation, look.maxYRotation) = (most, most);
        place.Children.Add(new("Stand") { Position = at, Turn = new(down, 0, 0), Children = { eye } });
        return eye;
    }

    static SceneObject Walker(out SceneObject figure)
    {
        figure = GuestBaby.Make(WalkingMoves.Machine, "baby/walks");
        (figure.Name, figure.Turn) = ("Figure", new(0, 180, 0));
        figure.Components.Add(new Footsteps());
        return new("Baby")
        {
            Position = start, Layer = Layers.Clear,
            Components =
            {
                new CapsuleCollider { Height = 2.4f, Radius = 0.7f, Offset = new(0, 1.2f, 0), Friction = 0 },
                new Body { Locked = LockedAxes.Turns, GravityFactor = 2 },
            },
            Children = { figure, RoundShadow.Make() },
        };
    }

    /// <summary>Behind the baby, far behind it, and high above.</summary>
    static SceneObject Cameras(SceneObject baby, SceneObject figure, out Camera[] eyes)
    {
        eyes = [Camera(), Camera(), Camera()];
        eyes[1].Enabled = eyes[2].Enabled = false;
        var follow = new FollowCamera { Figure = figure };
        return new("Cameras")
        {
            Position = baby.Position,
            Components = { new StaysWith(baby), follow, new LookAround { camController = follow } },
            Children =
            {
                new("Behind") { Position = new(0, 5.2f, -10.5f), Turn = new(13, 0, 0), Components = { eyes[0], new Lens(45), new KeepsInSight() } },
                new("Far") { Position = new(0, 12, -22), Turn = new(20, 0, 0), Components = { eyes[1], new Lens(50), new KeepsInSight() } },
                new("Above") { Position = new(0, 30, -17), Turn = new(58, 0, 0), Components = { eyes[2], new Lens(45) } },
            },
        };
    }

    /// <summary>An attraction stops the baby and can be tapped all over.</summary>
    static SceneObject Wall(SceneObject place, int number)
    {
        var size = place.Scale;
        var isRound = MathF.Abs(size.X - size.Z) < RoundPlace;
        Collider form = isRound ? new HullCollider(Drum(size.X / 2, size.Y))
            : new BoxCollider { Size = size with { Y = size.Y + Root }, Offset = new(0, (size.Y - Root) / 2, 0) };
        form.Friction = 0;
        return new(number.ToString())
        {
            Tag = BabyNavigation.Attraction, Layer = size.Y > Low ? Layers.Ride : 0,
            Position = place.Position, Rotation = place.Rotation,
            Components = { form },
        };
    }

    static Vector3[] Drum(float radius, float height)
    {
        const int corners = 14;
        var points = new Vector3[2 * corners];
        for (var i = 0; i < points.Length; i++)
        {
            var (sin, cos) = MathF.SinCos(i / 2 * MathF.Tau / corners);
            points[i] = new(sin * radius, i % 2 == 0 ? -Root : height, cos * radius);
        }
        return points;
    }
}
