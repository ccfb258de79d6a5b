using Playhouse.Engine;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Text;

namespace Playhouse.Game.Ads;

/// <summary>What all advertisements ask about the screen.</summary>
static class AdScreen
{
    public const string Landscape = "Landscape", Portrait = "Portrait";

    const int SmallPrintPerMille = 25;

    public static bool IsLandscape => Run.Current.Screen.IsWide;

    /// <summary>A square screen is neither.</summary>
    public static bool IsPortrait => Run.Current.Screen.Height > Run.Current.Screen.Width;

    public static string Orientation => IsLandscape ? Landscape : Portrait;

    public static Area Whole => new(0, 0, Run.Current.Screen.Width, Run.Current.Screen.Height);

    /// <summary>A style for small labels at the screen's edge; it is made anew only when the screen's size has changed.</summary>
    public static TextStyle SmallPrint(TextStyle style)
    {
        var size = Math.Max(1, Math.Min(Run.Current.Screen.Width, Run.Current.Screen.Height) * SmallPrintPerMille / 1000);
        return style.Size == size ? style : style with { Size = size };
    }

    /// <summary>Every press of an advertisement is heard, also while the game is silent.</summary>
    public static bool Pressed(this Gui gui, Area place)
    {
        if (!gui.HiddenButton(place)) return false;
        Run.Current.Sound.PlayOnce("effects/tap");
        return true;
    }
}
