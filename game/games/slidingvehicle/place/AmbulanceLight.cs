/*
 * Shows one light and hides the other, then swaps them every 0.57 seconds in an endless routine,
 * so a full red and blue cycle takes 1.14 seconds.
 */
using Playhouse.Engine.Routines;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.SlidingVehicle;

/// <summary>Two lights that shine in turn, the red one first.</summary>
public sealed class AmbulanceLight(SceneObject redLight, SceneObject blueLight) : Component
{
    const float Turn = 0.57f; // seconds

    protected override void SwitchedOn() => Begin(ToggleLight(Turn));

    IEnumerator<Wait> ToggleLight(float secondsToWait)
    {
        for (var isRed = true; ; isRed = !isRed)
        {
            (redLight.Active, blueLight.Active) = (isRed, !isRed);
            yield return Wait.Seconds(secondsToWait);
        }
    }
}
