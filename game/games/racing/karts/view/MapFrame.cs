using System.Numerics;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Racing.Karts;

/// <summary>Lies round the map, wherever its camera draws it.</summary>
sealed class MapFrame(Camera map) : Component
{
    const float Overhang = 8; // canvas units

    protected override void Update()
    {
        var (place, shown) = (Get<Place>(), map.Viewport);
        place.Min = new(shown.X, 1 - shown.Y - shown.Height);
        place.Max = new(shown.X + shown.Width, 1 - shown.Y);
        place.Size = new Vector2(2 * Overhang);
    }
}
