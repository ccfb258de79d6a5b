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

    /// <summary>Seconds. Without it the model's movement or the longest curve counts.</summary>
    public float Length { get; init; }

    public CurveList Curves { get; } = [];
    public EventList Events { get; } = [];

    public static implicit operator MotionClip(string name) => new(name);
}
