namespace Playhouse.Engine.Physics;

public enum Motion
{
    /// <summary>Falls, is pushed, comes to rest.</summary>
    Dynamic,

    /// <summary>Moved by rules only; pushes dynamic bodies aside.</summary>
    Kinematic,

    /// <summary>Stands still, like a collider without a body.</summary>
    Fixed,
}
