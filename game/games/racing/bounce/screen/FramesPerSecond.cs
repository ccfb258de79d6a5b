/*
 * Measures the frame rate over half-second windows and shows it beside the seconds for which both
 * buttons have been held. Both labels stay hidden until that hold passes five seconds; from then
 * on they remain, even when the buttons are let go.
 */
using System.Globalization;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Racing.Bounce;

/// <summary>For developers: shows itself when both buttons have been held for five seconds.</summary>
public sealed class FramesPerSecond(Label _textMesh, Label _down) : Component
{
    const float Patience = 5; // seconds

    /// <summary>Seconds.</summary>
    const float updateInterval = 0.5f;

    float accum, timeleft;
    int frames;

    public bool _enabled { get; private set; }

    protected override void Start()
    {
        timeleft = updateInterval;
        _textMesh.Enabled = _down.Enabled = false;
    }

    protected override void Update()
    {
        var held = PB_Controller.Instance._b1b2DownCounter;
        if (!_enabled && held > Patience) _enabled = _textMesh.Enabled = _down.Enabled = true;
        if (!_enabled) return;
        Show(_down, held, "");
        timeleft -= Time.FrameTime;
        // Sums one rate per frame, so the result is the mean of rates: at pace 1, frames of 0.01
        // and 0.03 seconds give 66.7, not 50.
        accum += Time.Pace / Time.FrameTime;
        frames++;
        if (timeleft > 0) return;
        Show(_textMesh, accum / frames, "FPS ");
        (accum, frames, timeleft) = (0, 0, updateInterval);
    }

    static void Show(Label label, float number, string before)
    {
        Span<char> text = stackalloc char[24];
        before.CopyTo(text);
        number.TryFormat(text[before.Length..], out var length, "F2", CultureInfo.InvariantCulture);
        label.Set(text[..(before.Length + length)]);
    }
}
