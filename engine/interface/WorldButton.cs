namespace Playhouse.Engine.Interface;

/// <summary>
/// A button that stands in the world instead of on a canvas. It hears of fingers by itself; here it is known so that it is found
/// like any other button, and that the second press of a shaking finger is kept from it, too.
/// </summary>
public abstract class WorldButton : Button
{
    /// <summary>Where it feels fingers now, as the picture shows it.</summary>
    protected internal abstract Pane Measure();

    protected internal override void SwitchedOn() => Run.Interface.Add(this);

    protected internal override void SwitchedOff() => Run.Interface.Remove(this);
}
