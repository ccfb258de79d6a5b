using Playhouse.Engine.Graphics;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;
using Shape = Playhouse.Engine.Scenes.Orientation;

namespace Playhouse.Game.Frame;

/// <summary>
/// On the camera of a scene that has an upright and a sideways layout: takes the one that fits the window. It sees the same of the plane z = 0
/// whether it is flat or not.
/// </summary>
public sealed class ViewOrientation : Component
{
    const float CanvasUnits = 100;

    readonly Orientation portrait = new(Shape.Portrait, cameraSize: 9.6f), landscape = new(Shape.Landscape, cameraSize: 5.4f);
    Orientation? shown;

    /// <summary>Gives a thing of the world its two places. Returns the seat that carries it, so that the thing itself is free to move.</summary>
    public SceneObject Put(SceneObject item, Spot sideways, Spot upright)
    {
        var seat = new SceneObject(item.Name + " seat") { Children = { item } };
        landscape.placements.Add((seat, sideways));
        portrait.placements.Add((seat, upright));
        return seat;
    }

    /// <summary>The same for a thing of a canvas that hangs by its middle.</summary>
    public SceneObject PutOnCanvas(SceneObject item, Spot sideways, Spot upright)
    {
        var seat = Put(item, OnCanvas(sideways), OnCanvas(upright));
        seat.Components.Add(new Place(Anchor.Center, 0, 0));
        return seat;
    }

    /// <summary>The scenery behind everything: a picture for each layout.</summary>
    public SceneObject Background(Image wide, Image tall)
    {
        wide.Fit = tall.Fit = Fit.Cover;
        var isUpright = Fitting == portrait; // what is active is unpacked with the scene
        landscape.background = new("Wide") { Active = !isUpright, Components = { wide } };
        portrait.background = new("Tall") { Active = isUpright, Components = { tall } };
        return new("Background") { Components = { new Canvas { Depth = -1 } }, Children = { landscape.background, portrait.background } };
    }

    protected override void Wake() => SetOrientation(Fitting ?? landscape);

    protected override void Update()
    {
        if (Fitting is { } fitting && fitting != shown) SetOrientation(fitting);
    }

    /// <summary>A square window changes nothing.</summary>
    Orientation? Fitting => (Engine.Run.Current.Screen.WindowWidth - Engine.Run.Current.Screen.WindowHeight) switch
    {
        < 0 => portrait,
        > 0 => landscape,
        _ => null,
    };

    void SetOrientation(Orientation orientation)
    {
        shown = orientation;
        landscape.background?.Active = orientation == landscape;
        portrait.background?.Active = orientation == portrait;
        Run.Screen.Orientation = orientation.shape;
        var camera = Get<Camera>();
        camera.Size = orientation.cameraSize;
        if (!camera.Flat) camera.FieldOfView = 2 * MathF.Atan(orientation.cameraSize / -Object.Position.Z) * 180 / MathF.PI;
        foreach (var (seat, spot) in orientation.placements)
        {
            seat.Position = new(spot.X, spot.Y, 0);
            seat.Scale = new(spot.Scale);
        }
    }

    static Spot OnCanvas(Spot spot) => spot with { X = spot.X * CanvasUnits, Y = -spot.Y * CanvasUnits };

    sealed class Orientation(Shape shape, float cameraSize)
    {
        public readonly Shape shape = shape;
        public readonly float cameraSize = cameraSize;
        public readonly List<(SceneObject Seat, Spot Spot)> placements = [];
        public SceneObject? background;
    }
}
