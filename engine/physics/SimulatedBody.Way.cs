using System.Numerics;

namespace Playhouse.Engine.Physics;

/// <summary>The way that the body came, on which it may have passed a thin wall or a trigger unseen.</summary>
sealed partial class SimulatedBody
{
    /// <summary>A way shorter than this skips nothing that matters.</summary>
    const float ShortWay = 0.02f;

    Vector3 sweptTo;

    /// <summary>The way that the last step took it.</summary>
    public Vector3 StepWay => Body is null || !Awake ? Vector3.Zero : Position - lastPosition;

    /// <summary>The way since triggers were last looked for, by steps or by hand; a jump to another place is no way.</summary>
    public Vector3 Way => Position - sweptTo;

    public bool HasMoved => Way.LengthSquared() > ShortWay * ShortWay;

    public bool IsFast
    {
        get
        {
            if (Body is not { Motion: Motion.Dynamic } body) return false;
            var safe = body.Fast ? ShortWay : InnerRadius;
            return StepWay.LengthSquared() > safe * safe;
        }
    }

    public void EndWay() => sweptTo = Position;

    /// <summary>Takes back the last part of the step, and what gravity added meanwhile.</summary>
    /// <param name="otherWay">The step of the thing that it met, which it has to stay with.</param>
    public void HoldBack(float part, Vector3 otherWay)
    {
        Position += (otherWay - StepWay) * part;
        PlaceRigid();
        Rigid.Velocity -= (Pull * (part * (float)Time.PhysicsStep)).ToJitter();
    }
}
