using System.Numerics;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Consent;

/// <summary>Where baby, bubble and card stand in one shape of window. It arranges its page for as long as it is switched on.</summary>
public sealed class PageLayout : Component
{
    /// <summary>How much of the baby's square lies below its feet.</summary>
    const float BelowFeet = 0.04f;

    /// <summary>From its feet to just above its hair, as a part of the square.</summary>
    const float Tall = 0.9f;

    /// <summary>The middle of the rug in the wide garden, as parts of the picture.</summary>
    static readonly Vector2 rug = new(0.26f, 0.885f);

    Slot[] slots = [];

    /// <summary>The baby stands on the card.</summary>
    public static PageLayout Portrait => new()
    {
        Name = "Portrait", Fits = new(1000, 1920), Garden = Load("party_tall"), GardenPoint = new(0.5f, 0.475f), Feet = new(0.5f, 0.475f),
        Hero = 560, Bubble = new(920, 340), CardAt = new(0.5f, 0.468f), CardPoint = new(0.5f, 0),
    };

    /// <summary>The baby stands on its rug, beside the card.</summary>
    public static PageLayout Landscape => new()
    {
        Name = "Landscape", Fits = new(1920, 1080), Garden = Load("party_wide"), GardenPoint = rug, Feet = rug,
        Hero = 630, Bubble = new(860, 320), CardAt = new(0.738f, 0.505f),
    };

    public static PageLayout Cube => new()
    {
        Name = "Cube", Fits = new(1680, 1200), Garden = Load("party_wide"), GardenPoint = rug, Feet = rug with { X = 0.225f },
        Hero = 640, Bubble = new(690, 410), CardAt = new(0.712f, 0.51f),
    };

    public required string Name { get; init; }

    /// <summary>Canvas units that always fit into the window.</summary>
    Vector2 Fits { get; init; }

    Texture Garden { get; init; } = null!;

    /// <summary>The point of the garden's picture that lies under the baby's <see cref="Feet"/>, which are a point of the window.</summary>
    Vector2 GardenPoint { get; init; }

    Vector2 Feet { get; init; }
    float Hero { get; init; }
    Vector2 Bubble { get; init; }

    /// <summary>The point of the window on which the card hangs by its <see cref="CardPoint"/>.</summary>
    Vector2 CardAt { get; init; }

    Vector2 CardPoint { get; init; } = new(0.5f);

    protected override void Wake() => slots = [.. Object.Parent!.AllBelow<Slot>(alsoInactive: true)];

    protected override void SwitchedOn() => Arrange();

    protected override void LateUpdate() => Arrange();

    void Arrange()
    {
        var canvas = Object.GetAbove<Canvas>()!;
        canvas.Reference = Fits;
        foreach (var slot in slots)
        {
            var place = slot.Get<Place>();
            switch (slot.Holds)
            {
                case SlotKind.Garden:
                    slot.Get<Image>().Picture = Garden;
                    Hang(place, Feet, GardenPoint, Covering(canvas.Size));
                    break;
                case SlotKind.Hero:
                    Hang(place, Feet, new(0.5f, 1 - BelowFeet), new(Hero));
                    break;
                case SlotKind.Bubble:
                    Hang(place, Feet, new(0.5f, 1), Bubble, above: Hero * Tall);
                    break;
                case SlotKind.Card:
                    Hang(place, CardAt, CardPoint, place.Size);
                    break;
            }
        }
    }

    /// <summary>The garden's size at which it reaches all four edges of the window.</summary>
    Vector2 Covering(Vector2 window)
    {
        var picture = new Vector2(Garden.Width, Garden.Height);
        var scales = Vector2.Max(Feet / GardenPoint, (Vector2.One - Feet) / (Vector2.One - GardenPoint)) * window / picture;
        return picture * Math.Max(scales.X, scales.Y);
    }

    static void Hang(Place place, Vector2 at, Vector2 by, Vector2 size, float above = 0) =>
        (place.Min, place.Max, place.Pivot, place.Size, place.Offset) = (at, at, by, size, new(0, -above));

    static Texture Load(string name) => Run.Content.Get<Texture>("consent/" + name);
}
