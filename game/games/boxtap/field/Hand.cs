/*
 * Answers each new touch outside the interface with a twinkle, and adds a soft sound if
 * clickdetecting_csharp on the same object has reported no touch since the last LateUpdate.
 */
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Input;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Games.TapGame;

namespace Playhouse.Game.Games.BoxTap;

/// <summary>Every touch leaves a little star, and is heard even where there is nothing.</summary>
public sealed class Hand : Component
{
    bool met;

    protected override void Start() => Get<clickdetecting_csharp>()!.Touching += _ => met = true;

    protected override void LateUpdate()
    {
        foreach (var finger in Run.Input.Fingers)
        {
            if (finger.Phase != FingerPhase.Began || Run.Interface.Has(finger)) continue;
            var ray = Get<Camera>()!.RayAt(finger.Position);
            // Follows the ray to the plane where Z is 0: from Z -10 with a direction Z of 1 it
            // goes 10 forward.
            Blast.Twinkle(ray.Start - ray.Direction * (ray.Start.Z / ray.Direction.Z), Color.White, 3);
            if (!met) Run.Sound.PlayOnce("effects/tap_soft", 0.5f, 0.8f);
        }
        met = false;
    }
}
