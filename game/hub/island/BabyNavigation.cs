using System.Globalization;
using System.Numerics;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Input;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Physics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Hub.Island;

/// <summary>Lets the baby walk and jump, and opens the attraction that is tapped. The figure below it turns where it goes.</summary>
public sealed class BabyNavigation : Component
{
    /// <summary>The tag of what opens an activity.</summary>
    public const string Attraction = "Minigames";

    const float velocity = 7, jumpDistance = 10, floorDistance = 0.25f; // units a second, impulse, units from the feet
    const float SpeedScale = 5; // of the value that the moves know
    const float FloorTestHeight = 0.1f;
    const float TurnTime = 0.07f; // seconds

    /// <summary>Steers the walk, and taps go through it.</summary>
    public required Camera navigationCamera;

    /// <summary>Those that the player may choose from.</summary>
    public Camera[] cams = [];

    /// <summary>Neither walks nor opens anything.</summary>
    public bool repeatMode;

    /// <summary>Stands on the floor.</summary>
    public bool ground { get; private set; }

    /// <summary>The player has found out how.</summary>
    public bool HasWalked { get; private set; }

    /// <summary>Of the camera in use.</summary>
    public int index { get; private set; }

    Body body = null!;
    GameManager manager = null!;
    Animator? anim;
    LookPad? lookPad;
    Hit hit;
    float heading, turnSpeed;

    protected override void Start()
    {
        body = Get<Body>();
        manager = Scenes.Get<GameManager>();
        anim = Object.FindBelow<Animator>();
        lookPad = Scenes.Find<LookPad>();
        heading = anim!.Object.Turn.Y;
    }

    protected override void SwitchedOn() => anim?.Set("grounded", true);

    protected override void PhysicsUpdate()
    {
        if (!repeatMode) Walk();
        TestFloor();
    }

    public void Jump()
    {
        if (!ground) return;
        body.AddImpulse(Object.Up * jumpDistance);
        anim!.Trigger("Jump");
    }

    public void ChangeCamera()
    {
        cams[index].Enabled = false;
        index = (index + 1) % cams.Length;
        navigationCamera = cams[index];
        navigationCamera.Enabled = true;
    }

    void Walk()
    {
        var (x, y) = (Run.Input.Axis("Horizontal"), Run.Input.Axis("Vertical"));
        var forward = Vector3.Normalize(navigationCamera.Object.Forward with { Y = 0 });
        var move = x * new Vector3(forward.Z, 0, -forward.X) + y * forward;
        anim!.Set("Speed", move.Length() * SpeedScale);
        body.Velocity = new(move.X * velocity, body.Velocity.Y, move.Z * velocity);
        if (move == Vector3.Zero) TakeTap();
        else (HasWalked, heading) = (true, float.RadiansToDegrees(MathF.Atan2(-move.X, -move.Z))); // the model faces backwards
        var figure = anim.Object;
        figure.Turn = new(0, Smooth.DampAngle(figure.Turn.Y, heading, ref turnSpeed, TurnTime, step: (float)Engine.Time.PhysicsStep), 0);
    }

    /// <summary>A finger that was lifted, unless it pressed a button or looked round.</summary>
    void TakeTap()
    {
        foreach (var finger in Run.Input.Fingers)
        {
            if (finger.Number != 0 || finger.Phase != FingerPhase.Ended) continue;
            if (Run.Interface.Has(finger) || lookPad?.Took(finger) == true) continue;
            if (GameManager.canClick && Tapped(navigationCamera.RayAt(finger.Position)) is { } name) Open(name);
        }
    }

    /// <summary>The attraction that is seen there; next to one, the first whose place or sign is hit.</summary>
    string? Tapped(Ray ray)
    {
        if (AttractionBehaviours.At(ray) is { } seen) return seen.Name;
        return Run.Physics.Raycast(ray.Start, ray.Direction, out hit, layers: Layers.AllButClear) && hit.Object.Tag == Attraction ? hit.Object.Name : null;
    }

    void Open(string name)
    {
        if (int.TryParse(name, NumberStyles.None, CultureInfo.InvariantCulture, out var number) && number + 1 < manager.minigames.Length)
            manager.ActivateMinigame(number + 1);
    }

    void TestFloor()
    {
        var feet = Object.WorldPosition;
        if (Run.Physics.Raycast(feet + new Vector3(0, FloorTestHeight, 0), -Vector3.UnitY, out hit, layers: Layers.AllButClear, triggers: false))
            ground = Vector3.Distance(feet, hit.Point) < floorDistance;
        anim!.Set("isGrounded", ground);
    }
}
