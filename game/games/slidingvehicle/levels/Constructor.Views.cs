using System.Collections.Immutable;
using Playhouse.Engine;
using Playhouse.Engine.Scenes;
using Playhouse.Engine.Sound;

namespace Playhouse.Game.Games.SlidingVehicle;

public sealed partial class Constructor
{
    /// <summary>Carries the views.</summary>
    public required SceneObject carsPlane { get; init; }

    /// <summary>The views on the board, in the order in which they were made.</summary>
    public List<CarView> cars { get; } = [];

    /// <summary>The baby that the level editor wants in new vehicles.</summary>
    public int? carViewIndex { get; set; }

    /// <summary>Makes the view of a vehicle, or makes it anew. A vehicle of a length that no toy has gets none.</summary>
    public void SetCarViewSeason(Block block)
    {
        if (FindCarByBlock(block) is { } old) Drop(old);
        var templates = TemplatesFor(block);
        if (templates.IsEmpty) return;
        var template = Random.Pick(templates);
        var view = template.Copy(parent: carsPlane).Get<CarView>();
        (view.Object.Name, view.block) = ($"{template.Name} {Grid.Instance.blocks.IndexOf(block)}", block);
        view.planeView.Get<PlaneView>().IsShown = false;
        view.Object.Find<AudioSource>()?.Enabled = false;
        view.Object.FindBelow<ModelView>()?.Init(isEnabled ? carViewIndex : null);
        view.DisableAllSounds();
        view.SetOffsetView();
        cars.Add(view);
    }

    public CarView? FindCarByBlock(Block block)
    {
        foreach (var view in cars)
            if (ReferenceEquals(view.block, block)) return view;
        return null;
    }

    public void ClearCarsView()
    {
        foreach (var view in cars) view.Object.RemoveNow();
        cars.Clear();
    }

    /// <summary>Colours the ground below all vehicles, to tell them apart, or clears it again. True: it is coloured now.</summary>
    public bool EnableDisableCarPlanes()
    {
        var showsPlanes = cars is [var first, ..] && !first.planeView.Get<PlaneView>().IsShown;
        foreach (var view in cars)
        {
            var plane = view.planeView.Get<PlaneView>();
            (plane.IsShown, plane.Color) = (showsPlanes, Seasons.Instance.PlaneColor(view.block!));
        }
        return showsPlanes;
    }

    public void Drop(CarView view)
    {
        cars.Remove(view);
        view.Object.RemoveNow();
    }

    ImmutableArray<SceneObject> TemplatesFor(Block block)
    {
        var season = Seasons.Instance.Cars;
        if (block.isMain) return season.mainCar;
        var looksAhead = Random.Next(2) == 1;
        return (block.countCells, block.IsHorizontal) switch
        {
            (2, true) => looksAhead ? season.car2cellsRight : season.car2cellsLeft,
            (2, false) => looksAhead ? season.car2cellsDown : season.car2cellsUp,
            (3, true) => looksAhead ? season.car3cellsRight : season.car3cellsLeft,
            (3, false) => looksAhead ? season.car3cellsDown : season.car3cellsUp,
            _ => [],
        };
    }
}
