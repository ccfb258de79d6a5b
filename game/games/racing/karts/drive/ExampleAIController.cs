using System.Numerics;
using Playhouse.Engine.Physics;
using Playhouse.Engine.Routines;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Racing.Karts;

/// <summary>
/// Drives a rival: straight at the next checkpoint, or for a moment at a point beside an obstacle or a kart that its sensor meets. Each
/// checkpoint tells it the throttle for the next stretch.
/// </summary>
public sealed class ExampleAIController : KartDriver
{
    const int FramesUntilLook = 60;
    const float Sight = 5;

    /// <summary>Seconds that it reverses before it looks again.</summary>
    const float turnBackTime = 0.5f;

    readonly List<Hit> seen = [];
    SceneObject? mainTarget, avoided;
    float desiredVelocity = 1;

    /// <summary>Where it drives now.</summary>
    public SceneObject? targetObject { get; set; }

    /// <summary>At the bow, looking ahead.</summary>
    public required SceneObject offRoadSensor { get; init; }

    /// <summary>Top speed for each difficulty.</summary>
    public required float[] MPHDifficulty { get; init; }

    /// <summary>Its place in the race's list of rivals.</summary>
    public required int AIID { get; init; }

    public void SetDifficulty(int index) => kart.topSpeedMPH = MPHDifficulty[index];

    /// <summary>Back at the start, it forgets where it was going.</summary>
    public void BeginAnew(SceneObject firstPoint) => (targetObject, mainTarget, avoided) = (firstPoint, null, null);

    /// <summary>From a checkpoint that it has left.</summary>
    public void AssignNextCheckpoint(CheckPoint checkpoint)
    {
        if (mainTarget?.Find<CheckPoint>() != null) mainTarget = checkpoint.nextPoint;
        else targetObject = checkpoint.nextPoint;
        manager.ReachCheckpoint(checkpoint, AIID);
    }

    /// <summary>From the same checkpoint: the throttle until the next one.</summary>
    public void SetCheckPointVelocity(float vel) => kart.Thrust = desiredVelocity = vel;

    protected override void Start()
    {
        base.Start();
        kart.Thrust = 1;
        SetDifficulty(0);
    }

    protected override void Update()
    {
        ShowSpeed();
        if (!startRace)
        {
            (kart.Thrust, kart.Steering) = (0, 0);
            return;
        }
        if (avoided is { ActiveInTree: false }) DriveOn(); // an exploded bomb never leaves the sensor
        if (targetObject == null || offRoadCollided) return;
        if (kart.Thrust == 0) kart.Thrust = 1;
        var way = Vector3.Transform(targetObject.WorldPosition - Object.WorldPosition, Quaternion.Conjugate(Object.WorldRotation));
        kart.Steering = float.RadiansToDegrees(MathF.Atan2(way.X, way.Z)) / KartController.maxSteerAngle;
    }

    protected override void TriggerEntered(Collider other)
    {
        if (other.IsTrigger && other.Object.Tag == Oil) Begin(Wiggle());
        if (!IsInTheWay(other)) return;
        if (targetObject?.Find<CheckPoint>() != null) mainTarget = targetObject;
        avoided = other.Object;
        targetObject = avoided.Children[Random.Next(avoided.Children.Count)];
    }

    protected override void TriggerLeft(Collider other)
    {
        if (IsInTheWay(other) && targetObject?.Find<CheckPoint>() == null) DriveOn();
    }

    protected override void ContactBegan(Contact contact)
    {
        if (contact.Speed <= 0 || HitsObstacle(contact)) return;
        if (!offRoadCollided && contact.Object.Tag == Oil) Begin(LittleWiggle());
        else Begin(GoBackAndReset());
    }

    static bool IsInTheWay(Collider other) => !other.IsTrigger && other.Object.Tag is Obstacle or "Car";

    void DriveOn() => (targetObject, mainTarget, avoided) = (mainTarget, null, null);

    /// <summary>A second after a bump, backs out if it still faces the border.</summary>
    IEnumerator<Wait> GoBackAndReset()
    {
        var steering = kart.Steering;
        for (var i = 0; i < FramesUntilLook; i++) yield return Wait.Frame;
        if (!kart.IsOffRoad || !FacesBorder()) yield break;
        offRoadCollided = true;
        (kart.Thrust, kart.Steering) = (0, -steering);
        yield return Wait.Seconds(1);
        kart.Thrust = -0.25f;
        while (kart.IsOffRoad) yield return Wait.Seconds(turnBackTime);
        kart.Thrust = desiredVelocity;
        offRoadCollided = false;
    }

    bool FacesBorder()
    {
        Run.Physics.Raycast(offRoadSensor.WorldPosition, offRoadSensor.Forward, seen, Sight);
        foreach (var hit in seen)
            if (hit.Object.Tag == OffRoad) return true;
        return false;
    }
}
