namespace Playhouse.Game.Hub;

/// <summary>
/// How loud the room is when nobody speaks: the quietest moment of the last seconds. Speech has gaps, a fan has none.
/// </summary>
sealed class RoomNoise
{
    const float FirstStretch = 0.25f, Stretch = 2.5f; // seconds
    const float Muted = -100; // dB; once the microphone is switched on again, the room is soon known

    float before = float.MaxValue, now = float.MaxValue, left = FirstStretch;

    /// <summary>False while the room is still new.</summary>
    public bool IsKnown => before < float.MaxValue;

    /// <summary>In dB.</summary>
    public float Level => MathF.Min(before, now);

    public void Hear(float level, float seconds)
    {
        now = MathF.Min(now, level);
        left -= seconds;
        if (left > 0 && (level > Muted || !IsKnown)) return;
        (before, now, left) = (now, float.MaxValue, Stretch);
    }
}
