namespace Playhouse.Engine.Interface;

/// <summary>Lets its object grow in with an overshoot each time it is switched on: nothing just appears.</summary>
public sealed class PopIn : Element
{
    const float Overshoot = 1.9f, FirstSize = 0.55f;

    float began;

    /// <summary>Seconds to wait, so that the parts of a page arrive one after the other.</summary>
    public float Delay { get; set; }

    public float Seconds { get; set; } = 0.32f;

    protected internal override void SwitchedOn() => began = Run.Interface.Now + Delay;

    protected internal override void Shape(ref Pane pane)
    {
        var time = (Run.Interface.Now - began) / Seconds;
        if (time >= 1) return;
        if (time < 0)
        {
            pane.Opacity = 0;
            return;
        }
        var left = time - 1;
        var size = 1 + (Overshoot + 1) * left * left * left + Overshoot * left * left;
        size = FirstSize + (1 - FirstSize) * size;
        pane.Scale(size, size);
        pane.Opacity *= Math.Min(1, time * 3);
    }
}
