using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Runner;

/// <summary>A lock over a city. It goes once a stage far enough is open, or after a run that was long enough.</summary>
public sealed class UnLock : Component
{
    const int Score = 1500; // metres
    const int Level = 0; // what the later stages' keys must exceed

    protected override void SwitchedOn()
    {
        var isStageOpen = Run.Prefs.GetInt("Level-3") > 0 || Run.Prefs.GetInt("Level-C3") > Level || Run.Prefs.GetInt("Level-I3") > Level;
        if (isStageOpen || Run.Prefs.GetInt(UIGameOver.Best) > Score) Object.Active = false;
    }
}
