using System.Numerics;

namespace Playhouse.Engine.Interface;

/// <summary>
/// An on-screen (virtual) joystick for a finger or the mouse, read with <c>Run.Input.Axis</c>. Its child named "Knob" shows the deflection,
/// that of the axes' keys too.
/// </summary>
public sealed class Stick : Control
{
    /// <summary>How far the knob goes, as a part of the stick's width.</summary>
    const float Throw = 0.3f;

    /// <summary>Part of that way in which a resting thumb means nothing.</summary>
    const float DeadZone = 0.12f;

    const string AxisX = "Horizontal", AxisY = "Vertical";

    protected override bool IsSoft => false;

    protected internal override void Shape(ref Pane pane)
    {
        base.Shape(ref pane);
        if (Object.FindChild("Knob") is not { } knob) return;
        var shown = new Vector2(Run.Input.Axis(AxisX), -Run.Input.Axis(AxisY));
        knob.Position = new(shown / MathF.Max(1, shown.Length()) * pane.Size.X * Throw, 0);
    }

    protected internal override void Press(Vector2 point) => Drag(point);

    protected internal override void Drag(Vector2 point)
    {
        var way = (Pane.From(point) - Pane.Size / 2) / (Pane.Size.X * Throw);
        var length = way.Length();
        var counts = Usable && length > DeadZone && float.IsFinite(length);
        Say(counts ? way / length * MathF.Min(1, (length - DeadZone) / (1 - DeadZone)) : Vector2.Zero);
    }

    protected internal override void Release(Vector2 point) => Say(Vector2.Zero);

    protected internal override void Cancel() => Say(Vector2.Zero);

    protected internal override void SwitchedOff() => Say(Vector2.Zero);

    /// <param name="deflection">As on a canvas, y down.</param>
    void Say(Vector2 deflection)
    {
        Run.Input.SetAxis(AxisX, deflection.X);
        Run.Input.SetAxis(AxisY, -deflection.Y);
    }
}
