using System.Numerics;
using Jitter2.LinearMath;

namespace Playhouse.Engine.Physics;

/// <summary>Where the body is: rules move the object, steps move the body, and pictures show it between two steps.</summary>
sealed partial class SimulatedBody
{
    /// <summary>Units per second from which on a thing that is moved by hand is set to its new place, without pushing what lies between.</summary>
    const float Jump = 60;

    /// <summary>For so long nothing new may fall asleep.</summary>
    const int FreshSteps = 5;

    /// <summary>What falls further away than this is stopped.</summary>
    const float Edge = 200_000;

    Vector3 lastPosition, startPosition, startVelocity, startSpin, shownPosition;
    Quaternion lastRotation, startRotation, shownRotation;
    Vector3 handWay, handTurn, handVelocity, handSpin, ownVelocity, ownSpin, velocityBefore, spinBefore;
    bool settled, pushed, wasAwake;
    int freshSteps;

    public Vector3 Position;
    public Quaternion Rotation;

    /// <summary>Gravity in the directions in which it is free.</summary>
    Vector3 Pull
    {
        get
        {
            var gravity = Body!.GravityNow;
            if ((Body.Locked & LockedAxes.X) != 0) gravity.X = 0;
            if ((Body.Locked & LockedAxes.Y) != 0) gravity.Y = 0;
            if ((Body.Locked & LockedAxes.Z) != 0) gravity.Z = 0;
            return gravity;
        }
    }

    /// <summary>Its speed at a point when the rules of this step began, whatever they have added since.</summary>
    public Vector3 SpeedAtStart(Vector3 at) => startVelocity + Vector3.Cross(startSpin, at - Rigid.Position.ToNumerics());

    /// <summary>Its speed at a point before the last step, from which contacts tell how hard they were.</summary>
    public Vector3 SpeedBefore(Vector3 at) => velocityBefore + Vector3.Cross(spinBefore, at - Rigid.Position.ToNumerics());

    /// <summary>Once a frame: how fast rules moved the object since the last one.</summary>
    public void MarkHandMotion(float frame)
    {
        if (frame <= 0) return;
        (handVelocity, handSpin) = (handWay / frame, handTurn / frame);
        (handWay, handTurn) = (Vector3.Zero, Vector3.Zero);
    }

    /// <summary>Before the rules of a physics step.</summary>
    public void BeginStep()
    {
        (startPosition, startRotation) = (Position, Rotation);
        (startVelocity, startSpin) = (Rigid.Velocity.ToNumerics(), Rigid.AngularVelocity.ToNumerics());
    }

    public void BeforeStep(float step, int substeps)
    {
        if (freshSteps > 0)
        {
            // A body that has just joined may be put to rest with the island of a former one.
            freshSteps--;
            if (!Awake) Rigid.SetActivationState(true);
        }
        wasAwake = Awake;
        TakeGround();
        var moved = startPosition != Position || startRotation != Rotation;
        if (moved)
        {
            (handVelocity, handSpin) = ((Position - startPosition) / step, TurnBetween(startRotation, Rotation) / step);
            (handWay, handTurn) = (Vector3.Zero, Vector3.Zero);
        }
        var jumped = handVelocity.LengthSquared() > Jump * Jump;
        (lastPosition, lastRotation) = moved && !jumped ? (startPosition, startRotation) : (Position, Rotation);
        (velocityBefore, spinBefore) = (Rigid.Velocity.ToNumerics(), Rigid.AngularVelocity.ToNumerics());
        if (Body!.Motion == Motion.Dynamic) Rigid.Data.DeltaVelocity = (Pull * (step / substeps)).ToJitter();
        else if (Body.Motion == Motion.Kinematic && !jumped && (handVelocity != Vector3.Zero || handSpin != Vector3.Zero)) PushThere(step);
    }

    public void AfterStep()
    {
        if (!Awake && !pushed)
        {
            // What falls asleep keeps a trace of speed, which rules would take for motion. A body that has just joined is roused again and needs its own.
            if (wasAwake && freshSteps == 0) Rigid.Data.Velocity = Rigid.Data.AngularVelocity = JVector.Zero;
            return;
        }
        var rotation = Rigid.Orientation.ToNumerics();
        var position = Rigid.Position.ToNumerics() - Vector3.Transform(centre, rotation);
        if (pushed)
        {
            pushed = false;
            (Rigid.Velocity, Rigid.AngularVelocity) = (ownVelocity.ToJitter(), ownSpin.ToJitter());
            if (ownVelocity != Vector3.Zero || ownSpin != Vector3.Zero) (Position, Rotation) = (position, rotation);
            else PlaceRigid();
            return;
        }
        var possible = position.IsFinite() && rotation.IsFinite() && Rigid.Velocity.ToNumerics().IsFinite();
        if (possible && position.LengthSquared() < Edge * Edge)
        {
            (Position, Rotation) = (position, rotation);
            return;
        }
        if (!possible) world.Refuse(Object, "motion");
        (Position, Rotation) = (lastPosition, lastRotation);
        PlaceRigid();
        Rigid.Velocity = Rigid.AngularVelocity = JVector.Zero;
        Rigid.SetActivationState(!possible);
    }

    /// <summary>Puts the object where the body is, 0 to 1 of the way between the last two steps.</summary>
    public void Show(float fraction)
    {
        if (!Awake)
        {
            if (settled) return;
            (lastPosition, lastRotation) = (Position, Rotation);
        }
        settled = !Awake;
        var position = lastPosition + (Position - lastPosition) * fraction;
        var rotation = lastRotation == Rotation ? Rotation : Quaternion.Slerp(lastRotation, Rotation, fraction);
        if (position != shownPosition) Object.WorldPosition = position;
        if (rotation != shownRotation) Object.WorldRotation = rotation;
        (shownPosition, shownRotation) = (Object.ToWorld.Translation, Object.WorldRotation);
    }

    /// <summary>A kinematic body that was moved by hand arrives with speed, so that it pushes what is in its way and takes riders along.</summary>
    void PushThere(float step)
    {
        pushed = true;
        (ownVelocity, ownSpin) = (velocityBefore, spinBefore);
        (velocityBefore, spinBefore) = (ownVelocity + handVelocity, ownSpin + handSpin);
        Rigid.Position = (Position - handVelocity * step).ToJitter();
        var turn = handSpin.Length() * step;
        if (turn > 0) Rigid.Orientation = (Quaternion.CreateFromAxisAngle(Vector3.Normalize(handSpin), -turn) * Rotation).ToJitter();
        (Rigid.Velocity, Rigid.AngularVelocity) = (velocityBefore.ToJitter(), spinBefore.ToJitter());
    }

    void BeginMotion()
    {
        handWay = handTurn = handVelocity = handSpin = startVelocity = startSpin = velocityBefore = spinBefore = centre = lastHandMove = Vector3.Zero;
        settled = pushed = wasAwake = false;
        freshSteps = FreshSteps;
        ground = nextGround = null;
        Rigid.Data.Velocity = Rigid.Data.AngularVelocity = Rigid.Data.DeltaVelocity = JVector.Zero;
        (Position, Rotation) = (Object.ToWorld.Translation, Object.WorldRotation);
        (lastPosition, lastRotation) = (startPosition, startRotation) = (shownPosition, shownRotation) = (Position, Rotation);
        PlaceRigid();
        EndWay();
    }

    /// <summary>Only what a rule really changed moves the body: the rest of the object's place lies between two steps.</summary>
    bool TakeMove()
    {
        var place = Object.ToWorld.Translation;
        var rotation = Object.WorldRotation;
        if (place == shownPosition && rotation == shownRotation) return false;
        if (!place.IsFinite() || !rotation.IsFinite())
        {
            world.Refuse(Object, "place");
            (Object.WorldPosition, Object.WorldRotation) = (Position, Rotation);
        }
        else
        {
            var (from, turnedFrom) = (Position, Rotation);
            for (var axis = 0; axis < 3; axis++)
                if (place[axis] != shownPosition[axis]) Position[axis] = lastPosition[axis] = place[axis];
            if (rotation != shownRotation) Rotation = lastRotation = rotation;
            TakeHandMove(Position - from);
            handWay += Position - from;
            handTurn += TurnBetween(turnedFrom, Rotation);
        }
        (shownPosition, shownRotation) = (Object.ToWorld.Translation, Object.WorldRotation);
        settled = false;
        return true;
    }

    void PlaceRigid()
    {
        Rigid.Position = (Position + Vector3.Transform(centre, Rotation)).ToJitter();
        Rigid.Orientation = Rotation.ToJitter();
    }

    static Vector3 TurnBetween(Quaternion from, Quaternion to)
    {
        var turn = to * Quaternion.Inverse(from);
        if (turn.W < 0) turn = -turn;
        var axis = new Vector3(turn.X, turn.Y, turn.Z);
        var sine = axis.Length();
        return sine < 1e-6f ? Vector3.Zero : axis * (2 * MathF.Atan2(sine, turn.W) / sine);
    }
}
