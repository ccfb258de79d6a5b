using System.Numerics;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Routines;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Racing.SpaceRacer;

/// <summary>
/// The ship. It never moves: what it steers and how fast it flies tells the track how to move the world. It feels ahead for what it hits.
/// </summary>
public sealed class PlayerControl : Component
{
    /// <summary>Degrees.</summary>
    const float tiltAngle = 30;

    /// <summary>How quickly it follows the hand: part of the way a second.</summary>
    const float tiltSpeed = 10;

    /// <summary>How strongly the device's lean steers.</summary>
    const float accelerometerSensitivity = 4;

    /// <summary>The layer "ZVObject1": what lies there is collected instead of hit.</summary>
    public const int PowerupLayer = 13;

    const float SafeTime = 0.5f; // seconds after a continue
    const float Foresight = 1.25f; // updates
    const float ExplosionTime = 2;

    /// <summary>Units a second.</summary>
    public float speed = 80;

    /// <summary>Units a second to the side.</summary>
    public float steerSpeed = 8;

    public float collisionRadius = 0.5f;

    /// <summary>Steers by <see cref="aisteering"/> instead of the player's hand.</summary>
    public bool aisteer;
    public float aisteering;

    /// <summary>What it flies with until another one is bought.</summary>
    public required SceneObject defaultShip;

    /// <summary>Plays the <see cref="animiation"/> for a gift.</summary>
    public required ClipPlayer anim;
    public required MotionClip[] animiation;

    public required Pool PickupFX;
    public required Pool collisionParticles;

    /// <summary>Which picture the explosion throws about: stars, or hearts when a spare life is left.</summary>
    int currtenttype => continueamount < 1 ? 0 : 1;

    /// <summary>Spare lives, as the game counts them.</summary>
    public int continueamount = 1;

    /// <summary>Of the next pickup effect.</summary>
    public Color colorFx = new(0, 1, 1);

    /// <summary>What the player's hand says now: -1 is left, 1 right; a strong lean goes beyond.</summary>
    public float currentsteervalue { get; private set; }

    float startingSpeed, tilt;
    bool crashed;
    SceneObject? shipModel;

    /// <summary>Units a second to the side, smoothed.</summary>
    public float Steer { get; private set; }

    /// <summary>1 is normal; power-ups change it.</summary>
    public float SpeedMultiplier { get; set; } = 1;

    /// <summary>For a moment after a continue it flies through everything.</summary>
    public bool isInvincible { get; private set; }

    public float Speed => crashed ? 0 : speed * SpeedMultiplier;

    /// <summary>Ready for a race, or to go on with one.</summary>
    public void Reset()
    {
        Steer = tilt = 0;
        SpeedMultiplier = 1;
        crashed = false;
        speed = startingSpeed;
        Begin(EndInvincibility());
    }

    public void SetShipModel(SceneObject template)
    {
        if (shipModel != null) shipModel.RemoveNow();
        shipModel = template.Copy(parent: anim.Object);
    }

    /// <summary>A flash of the colour of what was collected, and a roll for joy.</summary>
    public void MakePickupSpin()
    {
        foreach (var part in PickupFX.Take(Object.WorldPosition, Object.WorldRotation, seconds: 1).Tree())
            if (part.Find<MeshVisual>() is { } look) look.Tint = colorFx.Fade(1);
        anim.Play(animiation[Random.Next(animiation.Length)]);
        anim.Object.FindBelow<Animator>()?.Trigger(Pilot.Cheers);
    }

    protected override void Wake()
    {
        startingSpeed = speed;
        SetShipModel(defaultShip);
        Reset();
    }

    protected override void SwitchedOn() => Run.Input.TakesTilt = true;

    protected override void SwitchedOff() => Run.Input.TakesTilt = false;

    protected override void Update()
    {
        var input = currentsteervalue = aisteer ? aisteering : GetSteerInput();
        var follows = Math.Min(1, tiltSpeed * Time.Delta);
        Steer = float.Lerp(Steer, input * steerSpeed * (SpeedMultiplier + 1) / 2, follows);
        tilt = float.Lerp(tilt, -input * tiltAngle, follows);
        Object.Turn = Object.Turn with { Z = tilt };
        FeelAhead();
    }

    /// <summary>The half of the screen that is held, the keys, or the device's lean where it has a sensor for it.</summary>
    float GetSteerInput()
    {
        var keys = Run.Input.Axis("Horizontal");
        if (Run.Prefs.GetText("input") == "keyboard") return keys;
        foreach (var finger in Run.Input.Fingers)
            if (finger.IsDown && !finger.GaveWay && !Run.Interface.Has(finger)) return finger.Position.X < Run.Screen.Width * 0.5f ? -1 : 1;
        return keys == 0 && Run.Input.Tilt is { } tilt ? tilt * accelerometerSensitivity : keys;
    }

    /// <summary>Looks further the faster it flies, so that it passes through nothing between two updates.</summary>
    void FeelAhead()
    {
        var from = Object.WorldPosition - Vector3.UnitZ * collisionRadius;
        var reach = Speed * Foresight * Time.Delta + 2 * collisionRadius;
        if (!Run.Physics.SweepBall(from, collisionRadius, Vector3.UnitZ, out var hit, reach)) return;
        if (hit.Object.Layer == PowerupLayer) hit.Object.Find<PowerupCollectable>()?.OnCollected();
        else if (!isInvincible) Crash();
    }

    void Crash()
    {
        collisionParticles.Take(Object.WorldPosition, seconds: ExplosionTime).Get<PoofTextureSwitch>().SetTexture(currtenttype);
        SoundManager.PlaySfx("Explosion");
        Steer = 0;
        if (continueamount < 1)
        {
            crashed = true;
            Object.Active = false;
            GameSpaceRacerManager.OnGameOver();
            return;
        }
        tilt = speed = 0;
        SpeedMultiplier = 1;
        Object.Active = false;
        GameSpaceRacerManager.OnContinue();
        isInvincible = true;
    }

    IEnumerator<Wait> EndInvincibility()
    {
        yield return Wait.Seconds(SafeTime);
        isInvincible = false;
    }
}
