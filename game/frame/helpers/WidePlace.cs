/*
 * Swaps the values of the object's Place between a wide set and the upright set that Wake saves.
 * SwitchedOn and Update both compare isWide with the screen and copy only when the two differ.
 */
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Frame;

/// <summary>Something on a canvas that stands elsewhere while the picture is wider than high.</summary>
public sealed class WidePlace(Place wide) : Component
{
    /// <summary>How much larger it is there.</summary>
    public float Scale { get; init; } = 1;

    Place place = null!, upright = null!;
    bool isWide;

    protected override void Wake()
    {
        place = Get<Place>();
        // A separate copy, because Update overwrites the fields of place itself.
        upright = new();
        Copy(place, upright);
    }

    protected override void SwitchedOn() => Update();

    protected override void Update()
    {
        if (isWide == Run.Screen.IsWide) return;
        // isWide starts false, matching the values just saved, so an upright picture leaves the
        // place untouched until it first becomes wide.
        isWide = !isWide;
        Copy(isWide ? wide : upright, place);
        if (Scale != 1) Object.Scale = new(isWide ? Scale : 1);
    }

    static void Copy(Place from, Place to) => (to.Min, to.Max, to.Pivot, to.Offset, to.Size) = (from.Min, from.Max, from.Pivot, from.Offset, from.Size);
}

static class WidePlaces
{
    public static SceneObject InWide(this SceneObject item, Place wide) => item.InWide(new WidePlace(wide));

    public static SceneObject InWide(this SceneObject item, WidePlace wide)
    {
        item.Components.Add(wide);
        return item;
    }
}
