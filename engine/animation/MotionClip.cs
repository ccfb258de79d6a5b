namespace Playhouse.Engine.Animation;

/// <summary>
/// A movement: one of the model's own by its name, or curves written in code, or both, with calls at certain moments.
/// It only describes, so any number of objects may share it.
/// <code>
/// static readonly MotionClip Hop = new("Hop")
/// {
///     Curves = { { Property.Y, (0, 0), (0.25f, 1), (0.5f, 0) } },
///     Events = { { 0.5f, "Landed" } },
/// };
/// </code>
/// </summary>
public sealed class MotionClip(string name)
{
    /// <summary>Also the name of the movement in the model's file, if that has it.</summary>
    public string Name { get; } = name;

    /// <summary>Seconds: as set, else of the longest curve. Where none is set, a longer movement of the model plays to its end as well.</summary>
    public float Length { get => SetLength ?? Curves.Length; init => SetLength = value; }

    internal float? SetLength { get; private init; }

    public CurveList Curves { get; } = [];
    public EventList Events { get; } = [];

    public static implicit operator MotionClip(string name) => new(name);
}
