using Playhouse.Engine;
using Playhouse.Engine.Interface;

namespace Playhouse.Game.Games.Runner;

/// <summary>How a power is seen on the screen of the run while it lasts: a picture in full colour, and a ring about it that fills up.</summary>
static class PowerClock
{
    const float PercentPerLevel = 20; // that an upgrade adds

    public static float Upgraded(float seconds, int level) => seconds + level * PercentPerLevel * seconds / 100;

    public static void Begin(Image ring, Image picture)
    {
        ring.Filled = 0;
        picture.Tint = picture.Tint.Fade(1);
    }

    /// <param name="start">Game time; so is <paramref name="stop"/>.</param>
    public static void Advance(Image ring, float start, float stop) => ring.Filled = (Run.Current.Time.Now - start) / (stop - start);

    /// <summary>The picture is pale when nothing is left in stock.</summary>
    public static void End(Image ring, Image picture, int stock)
    {
        ring.Filled = 0;
        picture.Tint = picture.Tint.Fade(stock < 1 ? GUIScript.Pale : 1);
    }
}
