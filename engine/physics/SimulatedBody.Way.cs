using System.Numerics;

namespace Playhouse.Engine.Physics;

/// <summary>The way that the body came, on which it may have passed a thin wall or a trigger unseen.</summary>
sealed partial class SimulatedBody
{
    /// <summary>A way shorter than this skips nothing that matters.</summary>
    const float ShortWay = 0.02f;

    /// <summary>Radians a second from which on a wall may meet only corners that are on their way back, and so stop nothing.</summary>
    const float FastSpin = 20;

    /// <summary>Frames from one move by hand to the next within one motion: physics steps leave out a frame now and then.</summary>
    const int SameMotion = 2;

    Vector3 sweptTo, lastHandMove;
    long handMovedAt;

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
            var whirls = Rigid.AngularVelocity.LengthSquared() > FastSpin * FastSpin;
            var safe = body.Fast || whirls ? ShortWay : InnerRadius;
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

    /// <summary>A long move is a jump to another place, unless it is much like the move just before: that is a fast flight.</summary>
    void TakeHandMove(Vector3 move)
    {
        if (move == Vector3.Zero) return;
        var frame = Run.Current.Time.Frame;
        var expected = frame - handMovedAt <= SameMotion ? lastHandMove : Vector3.Zero;
        (lastHandMove, handMovedAt) = (move, frame);
        var surprise = MathF.Min(move.Length(), Vector3.Distance(move, expected));
        if (surprise > Jump * Time.PhysicsStep) EndWay();
        else if (Body is null) world.Moved(this);
    }
}
