using Playhouse.Engine.Scenes;

namespace Playhouse.Stage.Puzzles;

/// <summary>Keeps its object's shape on the screen, however its parent is stretched.</summary>
public sealed class KeepProportions : Component
{
    float initY, proportion;

    protected override void Wake() => (initY, proportion) = (Object.Scale.Y, Object.Scale.X / Object.Scale.Y);

    protected override void Update()
    {
        var parent = Object.Parent!.WorldScale;
        var stretch = parent.Y / parent.X;
        var y = initY * stretch;
        Object.Scale = new(y * stretch * proportion, y, Object.Scale.Z);
    }
}
