using System.Numerics;

namespace Playhouse.Engine.Interface;

/// <summary>
/// Follows a finger from left to right, or upwards when it is higher than wide. The child named "Knob" moves along, a
/// <see cref="Box"/> or <see cref="Image"/> of the child named "Fill" fills up.
/// </summary>
public sealed class Slider : Control
{
    public float Least { get; set; }
    public float Most { get; set; } = 1;

    public float Value
    {
        get => Math.Clamp(field, Math.Min(Least, Most), Math.Max(Least, Most));
        set;
    }

    /// <summary>Called with the new value while the player changes it.</summary>
    public Action<float>? Changed { get; set; }

    protected override bool IsSoft => false;

    protected internal override void Shape(ref Pane pane)
    {
        base.Shape(ref pane);
        var part = Most == Least ? 0 : (Value - Least) / (Most - Least);
        var upright = pane.Size.Y > pane.Size.X;
        var fill = Object.FindChild("Fill");
        if (fill?.Find<Box>() is { } box) box.Filled = part;
        if (fill?.Find<Image>() is { } image) (image.Filled, image.Filling) = (part, upright ? Filling.FromBottom : Filling.FromLeft);
        if (Object.FindChild("Knob") is { } knob)
            knob.Position = upright ? new(0, (0.5f - part) * pane.Size.Y, 0) : new((part - 0.5f) * pane.Size.X, 0, 0);
    }

    protected internal override void Press(Vector2 point) => Drag(point);

    protected internal override void Drag(Vector2 point)
    {
        if (!Usable) return;
        var at = Pane.From(point) / Pane.Size;
        var part = Pane.Size.Y > Pane.Size.X ? 1 - at.Y : at.X;
        var before = Value;
        Value = Least + Math.Clamp(part, 0, 1) * (Most - Least);
        if (Value != before) Changed?.Invoke(Value);
    }
}
