using System.Numerics;

namespace Playhouse.Engine.Interface;

/// <summary>An element that a finger can hold. Points are picture pixels from the top left.</summary>
public abstract class Control : Element
{
    const float PaleOpacity = 0.5f;

    Squash squash = new();

    /// <summary>When false it is seen, paler, and a press does nothing.</summary>
    public bool Usable { get; set; } = true;

    /// <summary>Units around the control that still count as hitting it: small fingers miss.</summary>
    public float Reach { get; set; } = 16;

    /// <summary>A second press that follows at once counts for nothing: it would turn a switch back, or leaf a page too far.</summary>
    public virtual bool IgnoresTremor { get; set; }

    /// <summary>A finger holds it.</summary>
    public bool Held
    {
        get;
        protected internal set
        {
            field = value;
            if (value) squash.Press(Run.Interface.Now);
            else squash.Release(Run.Interface.Now);
        }
    }

    public sealed override bool StopsTouches { get => true; set { } }

    /// <summary>It gives way under a finger, with all that is drawn on its object and below.</summary>
    protected virtual bool IsSoft => true;

    protected internal override void Shape(ref Pane pane)
    {
        if (!Usable) pane.Opacity *= PaleOpacity;
        if (!IsSoft) return;
        var size = squash.SizeAt(Run.Interface.Now, Run.Interface.Pointed == this);
        if (size != 1) pane.Scale(size, size);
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
