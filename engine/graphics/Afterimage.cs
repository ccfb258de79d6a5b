namespace Playhouse.Engine.Graphics;

/// <summary>What the window showed a moment ago, fading over what it shows now.</summary>
/// <param name="began">The update in which it was taken.</param>
sealed class Afterimage(RenderTarget window, long began) : IDisposable
{
    const float Lasts = 16; // updates

    public RenderTarget Window => window;
    public long Began => began;

    /// <summary>From 1 down to 0, slowly at both ends.</summary>
    public float OpacityAt(long update)
    {
        var left = Math.Clamp(1 - (update - began) / Lasts, 0, 1);
        return left * left * (3 - 2 * left);
    }

    public void Dispose() => window.Dispose();
}
