using Playhouse.Engine.Device;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Match3;

/// <summary>A camera that shows what stands at its parent's middle in the bottom right corner of a picture of any shape, smaller in an upright one.</summary>
public sealed class CornerView : Component
{
    const float WideSize = 2.85f, UprightSize = 8.5f;
    const float FromRight = 1.09f, FromBottom = 0.25f, Away = 10;

    protected override void SwitchedOn() => Update();

    protected override void Update()
    {
        var shape = Run.Screen.Shape;
        var size = shape > 1 ? WideSize * Math.Max(1, Screen.WideShape / shape) : UprightSize;
        Get<Camera>().Size = size;
        Object.Position = new(FromRight - size * shape, size - FromBottom, -Away);
    }
}
