/*
 * Plays one-shot sounds for steps, jumps and landings; it keeps no state, so calls may come in any
 * order.
 */
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Hub.Island;

/// <summary>What is heard of the baby's feet.</summary>
sealed class Footsteps : Component
{
    const float StepVolume = 0.5f;

    /// <summary>
    /// Foot 0 plays step_1; any other number, such as 1 or 2, plays step_2.
    /// </summary>
    public void Step(int foot) => Run.Sound.PlayOnce(foot == 0 ? "effects/step_1" : "effects/step_2", volume: StepVolume);

    public void Jump() => Run.Sound.PlayOnce("effects/jump");

    public void Land() => Run.Sound.PlayOnce("effects/land");
}
