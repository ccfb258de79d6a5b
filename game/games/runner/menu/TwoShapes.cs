using System.Numerics;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Runner;

/// <summary>On a canvas: lays its things out in one way in wide windows, and in another in high ones.</summary>
public sealed class TwoShapes : Component
{
    /// <summary>What always fits on the canvas.</summary>
    static readonly Vector2 wideSheet = new(1600, 1080), highSheet = new(1080, 1920);

    readonly List<(Place Place, Place Wide, Place High, float WideScale)> places = [];
    bool? isWide;

    /// <param name="wideScale">How much larger it is in wide windows.</param>
    public SceneObject Put(SceneObject item, Place wide, Place high, float wideScale = 1)
    {
        var place = item.Find<Place>() ?? new Place();
        if (place.Object is null) item.Components.Add(place);
        places.Add((place, wide, high, wideScale));
        return item;
    }

    protected override void SwitchedOn() => LayOut();

    protected override void Update()
    {
        if (isWide != Run.Screen.Width >= Run.Screen.Height) LayOut();
    }

    void LayOut()
    {
        var wide = Run.Screen.Width >= Run.Screen.Height;
        isWide = wide;
        Get<Canvas>().Reference = wide ? wideSheet : highSheet;
        foreach (var entry in places)
        {
            var (place, to) = (entry.Place, wide ? entry.Wide : entry.High);
            (place.Min, place.Max, place.Pivot, place.Offset, place.Size) = (to.Min, to.Max, to.Pivot, to.Offset, to.Size);
            if (entry.WideScale != 1) place.Object.Scale = new(wide ? entry.WideScale : 1);
        }
    }
}
