/*
 * Moves its object towards a target at a steady speed. Nothing happens until StartFireballMovement
 * sets the target, which also books the object's removal a second later, whether it has arrived or
 * not.
 */
using System.Numerics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Stage.Features.Tap;

/// <summary>Sends its object straight towards another one, for a second.</summary>
public sealed class fireBallManager : Component
{
    const float FBspeed = 10, Flight = 1;

    SceneObject? targetPosition;
    bool FBenabled;

    public void StartFireballMovement(SceneObject endPosition)
    {
        (targetPosition, FBenabled) = (endPosition, true);
        Object.Remove(Flight);
    }

    protected override void Update()
    {
        if (!FBenabled || targetPosition == null) return;
        // Measured afresh each frame, so a target that moves is followed.
        var way = targetPosition.WorldPosition - Object.WorldPosition;
        var step = FBspeed * Time.Delta;
        // The last step is cut to the distance left, so it lands on the target without
        // overshooting; a distance of zero is never normalized.
        Object.WorldPosition += way.Length() > step ? Vector3.Normalize(way) * step : way;
    }
}
