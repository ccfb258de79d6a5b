using Playhouse.Engine.Graphics;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Physics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Racing.Karts;

/// <summary>The player's hands: keys, buttons on the screen, or the lean of the device.</summary>
public sealed class ExamplePlayerController : KartDriver
{
    const float Crawling = 1; // miles an hour

    /// <summary>Seconds at the border after which a slow kart is put back.</summary>
    const float stuckTime = 2;

    bool mobileControl, isSensibility, checkIfStuck;
    float steering, thrust, time;
    int borders; // pieces of the border that the kart touches

    public required SceneObject leftSteeringButton { get; init; }
    public required SceneObject rightSteeringButton { get; init; }

    /// <summary>The brake of those who steer by leaning the device.</summary>
    public required SceneObject breakLeftButton { get; init; }

    public required SceneObject breakRightButton { get; init; }

    /// <summary>How strongly a lean steers.</summary>
    public required SceneObject slider { get; init; }

    /// <summary>Switches steering by leaning on and off.</summary>
    public required SceneObject sensibilityToggle { get; init; }

    public float accelSensibility { get; private set; } = 1;

    /// <summary>Shown on the last lap.</summary>
    public Visual? FinishFalg { get; init; }

    public void LeftSteering() => steering = -1;

    public void RightSteering() => steering = 1;

    public void ResetSteering() => steering = kart.Steering = 0;

    public void Throttle() => thrust = 1;

    public void Brake() => thrust = -1;

    public void decelerate() => thrust = kart.Thrust = 0;

    public void OnValueChanged() => accelSensibility = slider.Get<Slider>().Value;

    public void SensibilityChanged() => isSensibility = sensibilityToggle.Get<Toggle>().Value;

    /// <summary>From a checkpoint that the kart has left.</summary>
    public void AssignNextCheckpoint(CheckPoint checkpoint) => manager.ReachCheckpoint(checkpoint);

    protected override void SwitchedOn() => Run.Input.TakesTilt = true;

    protected override void SwitchedOff() => Run.Input.TakesTilt = false;

    protected override void Start()
    {
        base.Start();
        mobileControl = Run.Device.IsHandheld;
        ShowControls();
    }

    protected override void Update()
    {
        ShowControls();
        ShowSpeed();
        if (!startRace)
        {
            kart.Thrust = 0;
            return;
        }
        if (offRoadCollided) return;
        Drive();
        if (!checkIfStuck || Time.Now - time <= stuckTime || kart.MPH >= Crawling) return;
        (Object.WorldPosition, Object.WorldRotation) = (manager.GetNextCheckPointPos(), manager.GetNextCheckPointRot());
        checkIfStuck = false;
    }

    /// <summary>A finger on a button ramps its input up.</summary>
    protected override void PhysicsUpdate()
    {
        kart.Thrust += (thrust - kart.Thrust) * Time.Delta;
        kart.Steering += (steering - kart.Steering) * Time.Delta;
    }

    protected override void ContactBegan(Contact contact)
    {
        var isBorder = contact.Object.Tag == OffRoad;
        if (isBorder) borders++;
        if (contact.Speed <= 0 || HitsObstacle(contact)) return;
        if (!offRoadCollided && contact.Object.Tag == Oil) Begin(Wiggle());
        else if (isBorder) (checkIfStuck, time) = (true, Time.Now);
    }

    protected override void ContactEnded(Contact contact)
    {
        if (contact.Object.Tag == OffRoad && --borders == 0) checkIfStuck = false;
    }

    protected override void TriggerEntered(Collider other)
    {
        if (other.IsTrigger && other.Object.Tag == Oil && !offRoadCollided) Begin(LittleWiggle());
        if (other.Object.Tag == "RaceEndPoint" && manager.IsLastLap) FinishFalg?.Enabled = true;
    }

    /// <summary>A tablet can be leaned; all else steers with buttons and keys.</summary>
    void ShowControls()
    {
        var leans = mobileControl && Run.Input.Tilt != null;
        slider.Active = sensibilityToggle.Active = leans;
        var byButtons = mobileControl && !(isSensibility && leans);
        leftSteeringButton.Active = rightSteeringButton.Active = breakRightButton.Active = byButtons;
        breakLeftButton.Active = !byButtons;
    }

    void Drive()
    {
        var (ahead, aside) = (Run.Input.Axis("Vertical"), Run.Input.Axis("Horizontal"));
        if (!mobileControl) (kart.Thrust, kart.Steering) = (ahead, aside);
        else if (isSensibility && Run.Input.Tilt is { } tilt) kart.Steering = tilt * accelSensibility;
        else
        {
            // A desktop has both: a key is followed at once, a button glides.
            if (ahead != 0) kart.Thrust = ahead;
            if (steering == 0) kart.Steering = aside;
        }
    }
}
