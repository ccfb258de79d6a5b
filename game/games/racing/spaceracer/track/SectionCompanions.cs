using Playhouse.Engine.Animation;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Racing.SpaceRacer;

/// <summary>On a section's object: greets the player a moment after the section has begun.</summary>
public sealed class SectionMessage(string message) : Component
{
    const float Delay = 1; // seconds

    public void OnSectionStarted() => Object.After(Delay, ShowMessage);

    /// <summary>Unless the player has gone back to the menu by then.</summary>
    void ShowMessage()
    {
        if (GameSpaceRacerManager.CurrentState != GameState.InMenus) GameSpaceRacerManager.ShowInfo(message, InfoPopup.NoPicture);
    }
}

/// <summary>On a section's object: the ship flies faster from here on.</summary>
public sealed class SpeedIncreaser : Component
{
    const string message = "Speed Increased!";

    public float increaseFactor = 1.1f;

    public void OnSectionStarted()
    {
        GameSpaceRacerManager.Player.speed *= increaseFactor;
        GameSpaceRacerManager.ShowInfo(message, InfoPopup.Rocket);
    }
}
