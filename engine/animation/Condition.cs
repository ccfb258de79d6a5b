namespace Playhouse.Engine.Animation;

/// <summary>What must hold before a state machine goes on; made by <see cref="If"/>.</summary>
public readonly record struct Condition()
{
    internal string Name { get; init; } = "";
    internal Test Test { get; init; }
    internal float Number { get; init; }
    internal int Whole { get; init; }
}

enum Test { On, Off, Triggered, Is, WholeAbove, Above, Below }
