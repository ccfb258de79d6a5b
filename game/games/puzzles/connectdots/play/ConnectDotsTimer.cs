/*
 * Writes the time to the label on its own object, waits a second and adds one, until it is
 * stopped. Stopping keeps the count, which the game then turns into stars.
 */
using System.Globalization;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Routines;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Puzzles.ConnectDots;

/// <summary>Counts whole seconds on the label beside it.</summary>
public sealed class ConnectDotsTimer : Component
{
    bool isRunning;

    public int timeInSeconds { get; private set; }

    /// <summary>From 0 on.</summary>
    public void Reset()
    {
        // Ends an earlier count; two routines would both add to the same seconds.
        Stop();
        (isRunning, timeInSeconds) = (true, 0);
        Begin(Count());
    }

    public void Stop()
    {
        isRunning = false;
        StopRoutines();
    }

    IEnumerator<Wait> Count()
    {
        while (isRunning)
        {
            ApplyTime();
            yield return Wait.Seconds(1);
            timeInSeconds++;
        }
    }

    void ApplyTime()
    {
        Span<char> text = stackalloc char[32];
        // 75 seconds read 01:15.
        text.TryWrite(CultureInfo.InvariantCulture, $"Time : {timeInSeconds / 60:00}:{timeInSeconds % 60:00}", out var length);
        Get<Label>().Set(text[..length]);
    }
}
