using System.Numerics;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Consent;

/// <summary>Arranges its page for as long as it is switched on.</summary>
/// <param name="whenHigh">Taken instead in a window that is about as high as wide, or higher.</param>
public sealed class PageLayout(Arrangement usual, Arrangement? whenHigh = null) : Component
{
    /// <summary>How much of the baby's square lies below its feet.</summary>
    const float BelowFeet = 0.04f;

    /// <summary>From its feet to just above its hair, as a part of the square.</summary>
    const float Tall = 0.9f;

    const float High = 0.9f; // height by width

    Slot[] slots = [];

    protected override void Wake() => slots = [.. Object.Parent!.AllBelow<Slot>(alsoInactive: true)];

    protected override void SwitchedOn() => Arrange();

    protected override void LateUpdate() => Arrange();

    void Arrange()
    {
        var plan = Run.Screen.Height > High * Run.Screen.Width ? whenHigh ?? usual : usual;
        var canvas = Object.GetAbove<Canvas>();
        canvas.Reference = plan.Fits;
        foreach (var slot in slots)
        {
            var place = slot.Get<Place>();
            switch (slot.Holds)
            {
                case SlotKind.Garden:
                    slot.Get<Image>().Picture = plan.Garden;
                    Hang(place, plan.Feet, plan.GardenPoint, Covering(canvas.Size, plan));
                    break;
                case SlotKind.Hero:
                    Hang(place, plan.Feet, new(0.5f, 1 - BelowFeet), new(plan.Hero));
                    break;
                case SlotKind.Bubble:
                    Hang(place, plan.Feet, new(0.5f, 1), plan.Bubble, above: plan.Hero * Tall);
                    break;
                case SlotKind.Card when plan.IsStacked:
                    Hang(place, plan.CardAt, new(0.5f, 0), slot.CardSize.Below);
                    break;
                case SlotKind.Card:
                    Hang(place, plan.CardAt, new(0.5f), slot.CardSize.Beside);
                    break;
            }
        }
    }

    /// <summary>The garden's size at which it reaches all four edges of the window.</summary>
    static Vector2 Covering(Vector2 window, Arrangement plan)
    {
        var picture = new Vector2(plan.Garden.Width, plan.Garden.Height);
        var scales = Vector2.Max(plan.Feet / plan.GardenPoint, (Vector2.One - plan.Feet) / (Vector2.One - plan.GardenPoint)) * window / picture;
        return picture * Math.Max(scales.X, scales.Y);
    }

    static void Hang(Place place, Vector2 at, Vector2 by, Vector2 size, float above = 0) =>
        (place.Min, place.Max, place.Pivot, place.Size, place.Offset) = (at, at, by, size, new(0, -above));
}
