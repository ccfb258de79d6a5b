namespace Playhouse.Engine.Animation;

/// <summary>How a change gathers and loses speed.</summary>
public enum Ease
{
    Linear,

    /// <summary>Stays, and jumps at the end.</summary>
    Hold,

    /// <summary>Starts and stops softly, by the plainest curve that does.</summary>
    Smooth,

    /// <summary>Rises quickly to the goal and returns to the start: a number that jumps for joy.</summary>
    Kick,

    InSine, OutSine, InOutSine,
    InQuad, OutQuad, InOutQuad,
    InCubic, OutCubic, InOutCubic,
    InQuart, OutQuart, InOutQuart,
    InQuint, OutQuint, InOutQuint,
    InExpo, OutExpo, InOutExpo,
    InCirc, OutCirc, InOutCirc,

    /// <summary>Draws back a little first; <see cref="OutBack"/> shoots past the end and returns.</summary>
    InBack, OutBack, InOutBack,

    /// <summary>Swings like a spring.</summary>
    InElastic, OutElastic, InOutElastic,

    /// <summary>Hops like a ball.</summary>
    InBounce, OutBounce, InOutBounce,
}
