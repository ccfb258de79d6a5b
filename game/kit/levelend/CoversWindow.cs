using System.Numerics;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Kit;

/// <summary>A painting as large as the window: where the picture leaves room beside it, that is painted too.</summary>
sealed class CoversWindow : Component
{
    readonly Place place = Place.Fill();

    protected override void Wake() => Object.Add(place);

    protected override void Update()
    {
        var screen = Run.Screen;
        var half = new Vector2(screen.WindowWidth / (float)screen.Width, screen.WindowHeight / (float)screen.Height) / 2;
        (place.Min, place.Max) = (new Vector2(0.5f) - half, new Vector2(0.5f) + half);
    }
}
