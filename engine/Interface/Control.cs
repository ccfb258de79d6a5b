using System.Numerics;

namespace Playhouse.Engine.Interface;

/// <summary>An element that a finger can hold. Points are picture pixels from the top left.</summary>
public abstract class Control : Element
{
    const float SoftTint = 0.45f;

    /// <summary>When false it is seen, paler, and a press does nothing.</summary>
    public bool Usable { get; set; } = true;

    /// <summary>Units around the control that still count as hitting it: small fingers miss.</summary>
    public float Reach { get; set; } = 16;

    /// <summary>A finger holds it.</summary>
    public bool Held { get; internal set; }

    public sealed override bool StopsTouches { get => true; set { } }

    protected internal override void Shape(ref Pane pane)
    {
        if (!Usable) pane.Opacity *= SoftTint;
    }

    /// <summary>A finger came down here and nothing lies in front.</summary>
    protected internal virtual void Press(Vector2 point) { }

    /// <summary>The finger moves, or stays.</summary>
    protected internal virtual void Drag(Vector2 point) { }

    /// <summary>The finger was lifted.</summary>
    protected internal virtual void Release(Vector2 point) { }

    /// <summary>The finger was taken away, by the system or by a list that scrolls: nothing was meant.</summary>
    protected internal virtual void Cancel() { }
}
