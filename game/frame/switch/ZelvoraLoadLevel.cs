using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Frame;

/// <summary>The way into a mini-game, for the hub.</summary>
public sealed partial class ZelvoraLoadLevel : Component
{
    string _name = "";

    /// <summary>The first living switcher.</summary>
    public static ZelvoraLoadLevel? Instance => Scenes.FindAny<ZelvoraLoadLevel>();

    /// <summary>The switcher, made together with its doors when no scene has brought any.</summary>
    public static ZelvoraLoadLevel Ensure() => ScreenLOader.Ensure().Get<ZelvoraLoadLevel>();

    /// <summary>Behind closing doors, with a break.</summary>
    public void LoadLevelWithInterstitialNotInstant(string name)
    {
        if (!Way.To(name, withBreak: true, wayBack: Scenes.Active.Name)) return;
        _name = name;
        Log.Info("LoadLevelWithInterstitialNotInstant");
    }
}
