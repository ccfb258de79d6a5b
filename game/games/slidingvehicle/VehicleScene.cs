using System.Numerics;
using Playhouse.Engine;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.SlidingVehicle;

/// <summary>
/// The board in its place, the vehicles on it, the magic box behind it and the buttons in front. The board and its camera count depth
/// away from the viewer; their object lays them down onto the ground. Everything else stands on that ground as usual.
/// </summary>
public sealed class VehicleScene : Scene
{
    /// <summary>Of the ground, for board and camera.</summary>
    public const float Depth = 21;

    const float Half = 6; // of the board's side
    const int ExitRow = 2;

    /// <summary>Where the board's middle is seen.</summary>
    public static readonly Vector2 middle = new(0.2f, -1);

    public override Orientation Orientation => IsWide ? Orientation.Landscape : Orientation.Portrait;

    static bool IsWide => !Run.Exists || Run.Current.Screen.IsWindowWide;

    public override IEnumerable<SceneObject> Objects()
    {
        GameStateData levels = new();
        levels.LoadData(GameStateXML.LoadXML(GameStateData.XML_LEVEL_NAME));

        Camera eye = new() { Far = 200 };
        SceneObject camera = new("Vehicles Camera") { Components = { eye, new ClipPlayer(), new ViewFit() } };
        var (upperLeft, lowerRight) = (Point("Upper left", -Half, Half), Point("Lower right", Half, -Half));
        SceneObject seenUpperLeft = Point("Corner top left", middle.X - Half, middle.Y + Half, Depth);
        SceneObject seenLowerRight = Point("Corner bottom right", middle.X + Half, middle.Y - Half, Depth);
        SceneObject blocks = new("Blocks"), cars = new("Cars");
        var hand = new Hand { secondsToWait = Constructor.ZoomedOut };
        Grid grid = new()
        {
            upperLeftPoint = upperLeft, lowerRightPoint = lowerRight, cornerTopLeft = seenUpperLeft, cornerBottomRight = seenLowerRight, vehiclesCamera = eye,
        };
        SceneObject board = new("Board")
        {
            Position = new(middle, Depth),
            Components = { grid, new Constructor { blocksRoot = blocks, carsPlane = cars }, levels },
            Children =
            {
                upperLeft, lowerRight, blocks, new("Exit") { Components = { new Exit { rowIndex = ExitRow } } }, new("Hand") { Components = { hand } },
            },
        };

        var display = PlayDisplay.Make(IsWide, hand);
        var corner = MagicCorner.Make(IsWide, out var view, out var boxDisplay);
        board.Components.Add(new LevelEnd { PlayDisplay = display, MagicBoxView = view });
        var places = Places.All();
        board.Components.Add(new Seasons { All = places });
        return
        [
            new("Table") { Position = new(0, Depth, 0), Turn = new(90, 0, 0), Children = { camera, board, cars, seenUpperLeft, seenLowerRight } },
            new("Surroundings") { Position = new(middle.X, 0, middle.Y), Children = { places.Select(static season => season.Place), corner, Visitors.Make() } },
            new("Light") { Components = { new SceneLight { ShadowsFrom = Quality.Medium }, new SeasonLight() } },
            display,
            boxDisplay,
            new("Pointing hand") { Components = { new PointingHand(() => hand.IsMoving ? hand.Object : null) { Lifted = static () => 0 } } },
        ];
    }

    static SceneObject Point(string name, float x, float y, float depth = 0) => new(name) { Position = new(x, y, depth) };
}
