namespace Playhouse.Engine.Interface;

/// <summary>Lets its object grow in with an overshoot each time it is switched on: nothing just appears. It can shrink away again, too.</summary>
public sealed class PopIn : Element
{
    /// <summary>Seconds until it is gone once it leaves.</summary>
    public const float LeaveTime = 0.14f;

    const float Overshoot = 1.9f, FirstSize = 0.55f;

    /// <summary>Seconds that it waits at most for the pictures below it.</summary>
    const float Patience = 0.25f;

    float began, leaves, called;

    /// <summary>Seconds to wait, so that the parts of a page arrive one after the other.</summary>
    public float Delay { get; set; }

    public float Seconds { get; set; } = 0.32f;

    /// <summary>Grows in, as it does each time it is switched on.</summary>
    public void Come() => (began, leaves) = (Run.Interface.Now + Delay, float.MaxValue);

    /// <summary>Shrinks away until it comes again.</summary>
    public void Leave(float after = 0) => leaves = Run.Interface.Now + after;

    protected internal override void SwitchedOn()
    {
        called = Run.Interface.Now;
        Come();
    }

    protected internal override void Shape(ref Pane pane)
    {
        if (Run.Interface.Now > leaves)
        {
            var gone = Math.Min(1, (Run.Interface.Now - leaves) / LeaveTime);
            pane.Scale(1 + (FirstSize - 1) * gone, 1 + (FirstSize - 1) * gone);
            pane.Opacity *= 1 - gone;
            return;
        }
        if (Run.Interface.Now < called + Patience && !Run.Time.IsByHand && !Run.Content.IsSettled) began = Run.Interface.Now + Delay + (float)Time.Step;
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
