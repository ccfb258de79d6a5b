/*
 * Shows the session's time and warns when it runs short. LateUpdate rewrites the label when the
 * whole second changes, while the Warning routine watches the same time on its own and handles
 * sound and throbbing.
 */
using Playhouse.Engine.Animation;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Routines;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Match3;

/// <summary>The time left. In its last ten seconds it ticks and throbs.</summary>
public sealed class Timer : Component
{
    const float WarningTime = 10, CheckTime = 0.1f;
    const int Longest = 16; // letters

    int shown;

    static Session Session => SessionAssistant.main.Session!;

    public static string ToTimerFormat(float t) => Written((int)t, stackalloc char[Longest]).ToString();

    protected override void SwitchedOn()
    {
        // No clamped time equals -1, so the first LateUpdate always writes the label.
        shown = -1;
        Begin(Warning());
    }

    protected override void LateUpdate()
    {
        // Fractions are cut off: 59.9 shows as 00:59, and the last second as 00:00.
        var seconds = Math.Max(0, (int)Session.timeLeft);
        if (seconds == shown) return;
        shown = seconds;
        Get<Label>().Set(Written(seconds, stackalloc char[Longest]));
    }

    /// <summary>
    /// 125 becomes "02:05". The result is a slice of the caller's buffer and lives no longer than
    /// that.
    /// </summary>
    static Span<char> Written(int seconds, Span<char> text)
    {
        text.TryWrite($"{seconds / 60:00}:{seconds % 60:00}", out var length);
        return text[..length];
    }

    IEnumerator<Wait> Warning()
    {
        while (true)
        {
            yield return Wait.Seconds(CheckTime);
            // Ticks once a second while this holds, otherwise looks again every CheckTime. A
            // missing session fails the pattern as well.
            while (Session is { timeLeft: > 0 and <= WarningTime, IsDecided: false, Outcome: Outcome.Open })
            {
                AudioAssistant.Shot("TimeWarrning");
                Object.Scale = new(1.4f);
                Object.ScaleTo(1, 0.5f, Ease.OutBack);
                yield return Wait.Seconds(1);
            }
        }
    }
}
