using Playhouse.Engine.Scenes;

namespace Playhouse.Engine.Graphics;

/// <summary>
/// Everything that cameras see. By default it is a flat thing: drawn by <see cref="Draw"/> after the solid ones, low
/// <see cref="DrawOrder"/> first, then the farther before the nearer. A class that overrides SwitchedOn or SwitchedOff calls its base.
/// </summary>
public abstract class Visual : Component
{
    internal int ListIndex = -1;

    /// <summary>Higher numbers lie in front, whatever their distance. -30000 to 30000.</summary>
    public int DrawOrder { get; set; }

    /// <summary>Is visible: some camera has it in view now, hidden behind other things or not. True in runs that draw nothing, too.</summary>
    public bool IsSeen => IsOn && Run.Graphics.Sees(this);

    /// <summary>Where it is in the world; cameras leave out what they cannot see.</summary>
    protected internal abstract Sphere Bounds { get; }

    /// <summary>Also collected when only its shadow may fall into the view.</summary>
    protected internal virtual bool ThrowsShadow => false;

    /// <summary>Tells a camera what to draw. Solid things override this.</summary>
    protected internal virtual void Collect(View view) => view.AddFlat(this);

    /// <summary>Draws one part that <see cref="Collect"/> announced as flat.</summary>
    protected internal virtual void Draw(View view, int part) { }

    protected internal override void SwitchedOn() => Run.Graphics.Visuals.Add(this);

    protected internal override void SwitchedOff() => Run.Graphics.Visuals.Remove(this);
}
