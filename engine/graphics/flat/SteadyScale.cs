namespace Playhouse.Engine.Graphics;

/// <summary>
/// The scale that a text's letters are drawn for. While it grows or shrinks, the letters that exist are stretched;
/// at rest they are made to measure.
/// </summary>
struct SteadyScale
{
    const float Stretch = 1.25f;

    float last, drawn;

    public float Next(float scale)
    {
        if (scale == last || scale > drawn * Stretch || scale * Stretch < drawn) drawn = scale;
        last = scale;
        return drawn;
    }
}
