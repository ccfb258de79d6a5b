namespace Playhouse.Engine.Graphics;

/// <summary>A dissolve: what the window showed before a sudden change fades over what it shows now.</summary>
sealed class Afterimage(SideBars bars, Time time) : IDisposable
{
    const float Lasts = 16; // updates

    RenderTarget? window;
    long began;

    public bool BeganNow => window != null && began == time.Frame;

    public void Begin(RenderTarget shown)
    {
        window?.Dispose();
        (window, began) = (shown, time.Frame);
    }

    /// <summary>Slower at both ends.</summary>
    public void Draw()
    {
        if (window == null) return;
        var left = 1 - (time.Frame - began) / Lasts;
        if (left > 0) bars.DrawOver(window, left * left * (3 - 2 * left));
        else Dispose();
    }

    public void Dispose()
    {
        window?.Dispose();
        window = null;
    }
}
