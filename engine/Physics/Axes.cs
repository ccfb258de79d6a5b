namespace Playhouse.Engine.Physics;

/// <summary>Directions of the world in which a body can be held.</summary>
[Flags]
public enum Axes
{
    None = 0,
    X = 1, Y = 2, Z = 4,
    TurnX = 8, TurnY = 16, TurnZ = 32,
    Turns = TurnX | TurnY | TurnZ,

    /// <summary>What a flat game holds: a body then moves in x and y and turns like the hand of a clock.</summary>
    Flat = Z | TurnX | TurnY,
}
