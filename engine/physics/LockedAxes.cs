namespace Playhouse.Engine.Physics;

/// <summary>Constraints: directions of the world in which a body is frozen.</summary>
[Flags]
public enum LockedAxes
{
    None = 0,
    X = 1, Y = 2, Z = 4,
    TurnX = 8, TurnY = 16, TurnZ = 32,
    Turns = TurnX | TurnY | TurnZ,

    /// <summary>Meets everything in front of it and behind it: in a flat game z only orders the pictures.</summary>
    AllDepths = 64,

    /// <summary>What a flat game needs: a body then moves in x and y and turns like the hand of a clock.</summary>
    Flat = Z | TurnX | TurnY | AllDepths,
}
