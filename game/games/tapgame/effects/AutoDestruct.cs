using Playhouse.Engine.Routines;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.TapGame;

/// <summary>Removes or hides its object some time after each time that it is switched on.</summary>
public sealed class AutoDestruct : Component
{
    public float timeBeforeDestruct = 0.5f;
    public bool OnlyDeactivate;

    protected override void SwitchedOn() => Begin(CheckIfAlive());

    IEnumerator<Wait> CheckIfAlive()
    {
        yield return Wait.Seconds(timeBeforeDestruct);
        if (OnlyDeactivate) Object.Active = false;
        else Object.Remove();
    }
}
