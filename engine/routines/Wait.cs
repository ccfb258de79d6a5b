using Playhouse.Engine.Animation;
using Playhouse.Engine.Scenes;

namespace Playhouse.Engine.Routines;

/// <summary>What a routine yields: the moment at which it goes on. However short, a wait ends in a later frame.</summary>
public readonly record struct Wait
{
    internal WaitKind Kind { get; init; }
    internal double Time { get; init; }
    internal object? On { get; init; }

    public static Wait Frame => default;
    public static Wait EndOfFrame => new() { Kind = WaitKind.EndOfFrame };
    public static Wait PhysicsStep => new() { Kind = WaitKind.PhysicsStep };

    /// <summary>Seconds of game time.</summary>
    public static Wait Seconds(float seconds) => new() { Kind = WaitKind.Seconds, Time = seconds };

    /// <summary>Seconds on the wall, also while game time stands still.</summary>
    public static Wait RealSeconds(float seconds) => new() { Kind = WaitKind.RealSeconds, Time = seconds };

    public static Wait For(Routine routine) => new() { Kind = WaitKind.Routine, On = routine };
    public static Wait For(SceneLoad load) => new() { Kind = WaitKind.Load, On = load };
    public static Wait For(Tween tween) => new() { Kind = WaitKind.Tween, On = tween };

    public static implicit operator Wait(Routine routine) => For(routine);
    public static implicit operator Wait(SceneLoad load) => For(load);
    public static implicit operator Wait(Tween tween) => For(tween);
}

enum WaitKind { Frame, Seconds, RealSeconds, EndOfFrame, PhysicsStep, Routine, Load, Tween }
