using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.Racing.SpaceRacer;

/// <summary>
/// Lets one power-up act at a time: a new one ends the one before. What acts is the kind, not the thing that was collected, which stands
/// on the blanket again soon.
/// </summary>
public sealed class PowerupManager : OnePerScene<PowerupManager>
{
    SpacerRacerPowerup? activePowerup;

    public static void OnPowerupCollected(SpacerRacerPowerup powerup) => Instance.ApplyPowerup(powerup);

    public static void CancelAllPowerups() => Instance.Reset();

    public static void OnPowerupCompleted(SpacerRacerPowerup powerup) => Instance.DeletePowerup(powerup);

    void ApplyPowerup(SpacerRacerPowerup powerup)
    {
        Reset();
        SoundManager.PlaySfx(powerup.collectedSfx);
        activePowerup = powerup;
        powerup.ApplyPowerup();
    }

    void Reset()
    {
        activePowerup?.Cancel();
        activePowerup = null;
    }

    void DeletePowerup(SpacerRacerPowerup powerup)
    {
        if (activePowerup == powerup) activePowerup = null;
    }
}
