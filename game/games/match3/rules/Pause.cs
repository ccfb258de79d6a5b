namespace Playhouse.Game.Games.Match3;

/// <summary>What a routine of the rules waits for: seconds of game time, or real seconds for which a test holds.</summary>
public readonly record struct Pause(float Seconds, Func<bool>? Test = null)
{
    public static Pause Frame => default;
}
