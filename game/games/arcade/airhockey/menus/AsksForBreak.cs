using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.Arcade.ZelvoraAirHockey_InApp;

/// <summary>On every menu button. Where the button stands decides whether an advertisement comes with it.</summary>
public sealed class AsksForBreak : Component
{
    static readonly string[] begins = ["Start Button", "1 Player", "Resume"];
    static readonly string[] pages = ["Settings", "Game Menu Pause", "Settings Change Puck", "Settings Change Paddles"];

    bool IsWanted => Object is { Name: "Button", Parent: { } parent } && begins.Contains(parent.Name)
        && (parent.Name == "1 Player" || pages.Contains(parent.Parent?.Name));

    /// <summary>The button has acted by then, and nothing runs until the advertisement is over.</summary>
    public void ButtonAction()
    {
        if (IsWanted) AdBreak.Ask(this, static _ => { });
    }
}
