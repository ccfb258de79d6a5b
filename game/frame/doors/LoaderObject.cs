using System.Numerics;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Frame;

/// <summary>The object that carries doors and scene switcher through the whole run.</summary>
public static class LoaderObject
{
    /// <summary>Of the doors' canvas: only advertisements lie in front.</summary>
    public const int Depth = 10_000;

    const int LeafColor = 0x2F7FD6;
    const float LeafBeyond = 0.03f; // parts of the window that a leaf is wider than its half: they press into each other
    const float FaceSize = 690, FaceHeight = 0.42f;
    const float TrackLength = 700, TrackHeight = 0.88f, GoalSize = 120, GoalBeyond = 34;

    /// <param name="loadsAtStart">Opens the stored scene when it first appears.</param>
    public static SceneObject Make(bool loadsAtStart = true)
    {
        var doors = new ScreenLOader { LoadsAtStart = loadsAtStart };
        var car = new LoadingCar { Way = TrackLength - 60 };
        var leaves = new DoorLeaves();
        var face = new DoorFace { Leaves = leaves, Car = car };

        SceneObject door, baby, shown;
        SceneObject loader = new("Loader")
        {
            Components = { doors, new ZelvoraLoadLevel() },
            Children =
            {
                (shown = new("Doors")
                {
                    Active = false,
                    Components = { MakeCanvas() },
                    Children =
                    {
                        (door = new("Door")
                        {
                            Components = { leaves, new AnimationEvent { SL = doors } },
                            Children =
                            {
                                (leaves.Left = Leaf("Left", 0, face.LeftHalf = new Image { Filled = 0.5f, Filling = Filling.FromLeft })),
                                (leaves.Right = Leaf("Right", 1, face.RightHalf = new Image { Filled = 0.5f, Filling = Filling.FromRight })),
                            },
                        }),
                        (baby = new("Baby face") { Components = { face } }),
                        (leaves.Floor = Track(car)),
                    },
                }),
            },
        };
        (doors.Door, doors.BabyFace, doors.Aniam, doors.LoadingRoot, doors.LoadingBar) = (door, baby, shown, leaves.Floor, car);
        return loader;
    }

    /// <summary>The sheet of the doors, and of what is drawn on them.</summary>
    public static Canvas MakeCanvas() => new() { Depth = Depth, FillsWindow = true, Reference = new(1080, 1240) };

    /// <summary>A place on that sheet around the star at the end of the track.</summary>
    public static Place AtGoal(float size) => new()
    {
        Min = new(0.5f, TrackHeight), Max = new(0.5f, TrackHeight), Size = new(size), Offset = new((TrackLength - GoalSize) / 2 + GoalBeyond, 0),
    };

    /// <param name="side">0 left, 1 right: the face's half hangs on the edge where the leaves meet.</param>
    static SceneObject Leaf(string name, int side, Image face) => new(name)
    {
        Components =
        {
            Place.Between(side == 0 ? -LeafBeyond : 0.5f, 0, side == 0 ? 0.5f : 1 + LeafBeyond, 1),
            new Box(LeafColor) { Radius = 0, StopsTouches = true }, // nothing peeps through beside the round corners
            new Image("doors/leaf") { Edge = 68, EdgeScale = 1.9f },
        },
        Children =
        {
            Sticker("star", side, 0.32f, 0.2f, 130, -14),
            Sticker("heart", side, 0.66f, 0.15f, 74, 16),
            Sticker("heart", side, 0.34f, 0.69f, 96, -10),
            Sticker("star", side, 0.6f, 0.76f, 110, 12),
            new("Face")
            {
                Components = { new Place { Min = new(1 - side, FaceHeight), Max = new(1 - side, FaceHeight), Size = new(FaceSize) }, face },
            },
        },
    };

    static SceneObject Sticker(string picture, int side, float x, float y, float size, float turn)
    {
        var at = new Vector2(side == 0 ? x : 1 - x, y);
        return new(picture)
        {
            Turn = new(0, 0, side == 0 ? turn : -turn),
            Components = { new Place { Min = at, Max = at, Size = new(size) }, new Image("doors/" + picture) },
        };
    }

    static SceneObject Track(LoadingCar car) => new("Loading")
    {
        Components = { new Place { Min = new(0.5f, TrackHeight), Max = new(0.5f, TrackHeight), Size = new(TrackLength, 84) }, car, new PopIn() },
        Children =
        {
            new("Track") { Components = { new Image("doors/track") { Edge = 38, EdgeScale = 1.05f } } },
            new("Trail") { Components = { Place.Fill(19), (car.Trail = new Image("doors/trail") { Fit = Fit.Stretch }) } },
            new("Star") { Components = { new Place(Anchor.Right, GoalSize, GoalSize, GoalBeyond, -4), new Image("doors/goal") } },
            (car.Car = new("Car") { Components = { new Place(Anchor.Left, 190, 190, -70, -62), new Image("doors/car") } }),
        },
    };
}
