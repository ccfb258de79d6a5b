using System.Collections.Immutable;
using Playhouse.Engine.Animation;

namespace Playhouse.Game.Games.Puzzles.Rotator;

/// <summary>How the ring gathers and loses speed in a turn, in the order in which levels count them.</summary>
public enum RingEase
{
    Unset, Linear,
    InSine, OutSine, InOutSine, InQuad, OutQuad, InOutQuad, InCubic, OutCubic, InOutCubic, InQuart, OutQuart, InOutQuart, InQuint, OutQuint, InOutQuint,
    InExpo, OutExpo, InOutExpo, InCirc, OutCirc, InOutCirc, InElastic, OutElastic, InOutElastic, InBack, OutBack, InOutBack, InBounce, OutBounce, InOutBounce,
    Flash, InFlash, OutFlash, InOutFlash, INTERNAL_Zero, INTERNAL_Custom,
}

public static class RingEases
{
    static readonly ImmutableArray<Ease> curves =
        [.. Enum.GetValues<RingEase>().Select(static ease => Enum.TryParse<Ease>(ease.ToString(), out var curve) ? curve : Nearest(ease))];

    public static Ease Curve(this RingEase ease) => curves[(int)ease];

    /// <summary>The same way of gathering and losing speed, but so gently that the ring never seems to rest.</summary>
    public static RingEase Gentle(this RingEase ease) => RingEase.InSine + (ease - RingEase.InSine) % 3;

    /// <summary>The ring jerks so hard that not even a good player can tell where the next gap will be.</summary>
    public static bool IsUnfair(this RingEase ease) => ease is >= RingEase.InCubic and <= RingEase.InOutBounce;

    /// <summary>For those that the engine does not have.</summary>
    static Ease Nearest(RingEase ease) => ease switch
    {
        RingEase.Unset or RingEase.OutFlash => Ease.OutQuad,
        RingEase.InFlash => Ease.InQuad,
        RingEase.InOutFlash => Ease.InOutQuad,
        _ => Ease.Linear,
    };
}
