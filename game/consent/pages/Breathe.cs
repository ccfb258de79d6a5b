using Playhouse.Engine.Interface;

namespace Playhouse.Game.Consent;

/// <summary>Lets a picture stretch and sink a little, its lower edge staying where it is.</summary>
public sealed class Breathe : Element
{
    const float Depth = 0.014f, Period = 2.2f; // of its size; seconds

    protected override void Shape(ref Pane pane)
    {
        var stretch = Depth * MathF.Sin(Run.Interface.Now * MathF.Tau / Period);
        pane.Move(new(0, -stretch * pane.Size.Y / 2));
        pane.Scale(1 - stretch / 2, 1 + stretch);
    }
}
