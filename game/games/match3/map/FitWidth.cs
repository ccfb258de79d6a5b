using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Match3;

/// <summary>Enlarges or shrinks what is laid out for one width, so that it fills a canvas of any shape.</summary>
public sealed class FitWidth(float width) : Component
{
    protected override void SwitchedOn() => Update();

    protected override void Update()
    {
        var canvas = Object.GetAbove<Canvas>().Size;
        var scale = canvas.X / width;
        (Object.Scale, Get<Place>().Size) = (new(scale, scale, 1), canvas / scale);
    }
}
