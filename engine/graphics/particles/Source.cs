namespace Playhouse.Engine.Graphics;

/// <summary>Where particles come from and where they fly.</summary>
public enum Source
{
    /// <summary>From one point in all directions.</summary>
    Point,

    /// <summary>From within a ball, away from its middle.</summary>
    Ball,

    /// <summary>From within a box, upwards.</summary>
    Box,

    /// <summary>From a disc upwards, opening by <see cref="Particles.Opening"/>.</summary>
    Cone,

    /// <summary>From within an upright circle, away from its middle: for flat games.</summary>
    Circle,
}
