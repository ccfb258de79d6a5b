using System.Numerics;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Input;
using Playhouse.Engine.Physics;
using Playhouse.Engine.Routines;
using Playhouse.Engine.Scenes;
using Playhouse.Engine.Sound;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.Arcade.Shooter;

/// <summary>The baby's rocket. It turns to the mouse or the finger. A short tap sends it there; while a finger is held it shoots.</summary>
public sealed class Player : OnePerScene<Player>
{
    /// <summary>The tag of the ship.</summary>
    public const string Name = "Player";

    const float FirstShot = 0.1f; // seconds; whoever lets go by then has tapped
    const float Gone = 1, SafeAtStart = 5, SafeAfterLoss = 2; // seconds
    const float Arrived = 0.5f, MarkerSpin = 100;
    const float PickReach = 0.9f; // units round a pickup that count as touching it

    Body body = null!;
    Ticker shots = new();
    int? finger;
    Vector3 hit, moveTo;
    bool shooting;
    Routine? protection;

    /// <summary>Weapon levels, the weakest first.</summary>
    public required Weapon[] Bullets { get; init; }

    /// <summary>A finger that is lifted from a pickup fetches it.</summary>
    public bool ClickToPickup { get; init; }

    /// <summary>What is seen of the ship; it turns to the finger.</summary>
    public required SceneObject ShipModel { get; init; }

    public required SceneObject Shield { get; init; }
    public required Particles Rocket { get; init; }
    public required Burst Explosion { get; init; }
    public required Burst LostHeart { get; init; }
    public required Puff Puff { get; init; }

    /// <summary>Shows where the ship flies to.</summary>
    public required SceneObject MoveTo { get; init; }

    /// <summary>Units from the ship's middle to where bullets start.</summary>
    public float BulletPoint { get; init; } = 1.1f;

    public Clip? AudioDeath { get; init; }

    /// <summary>Flight speed for each unit of the way that is left.</summary>
    public float Speed { get; init; } = 0.5f;

    public float RotateSpeed { get; init; } = 3;

    /// <summary>Lives in reserve; the last ship flies with 0.</summary>
    public int Lives { get; private set; }

    /// <summary>The weapon level, from 0.</summary>
    public int CurrentBullet { get; private set; }

    public bool Invunerable { get; private set; }

    /// <summary>It is there and can be steered.</summary>
    public bool InControl { get; private set; } = true;

    /// <summary>At least one shot was fired since the finger came down.</summary>
    public bool Shooting => shooting;

    /// <summary>Where the ship is going.</summary>
    public Vector3 Target => moveTo;

    static GameControllerSCN Game => GameControllerSCN.Instance;

    Weapon Bullet => Bullets[CurrentBullet];

    public Vector3 Muzzle => Object.WorldPosition + ShipModel.Forward * BulletPoint;

    public void UpgradeWeapon()
    {
        if (CurrentBullet >= Bullets.Length - 1) return;
        CurrentBullet++;
        if (shooting) shots.Begin(FirstShot, Bullet.FireRate);
    }

    public void ResetWeapon() => CurrentBullet = 0;

    public void StopShoot() => shots.Stop();

    /// <summary>By a visitor's bubble, or by an asteroid.</summary>
    public void Hit()
    {
        if (!Invunerable) Begin(DestroyShip());
    }

    public void AddLife() => Lives = Math.Min(Lives + 1, Game.Plan.Lives);

    protected override void Wake()
    {
        base.Wake();
        body = Get<Body>();
    }

    protected override void Start()
    {
        moveTo = Object.WorldPosition;
        hit = moveTo + ShipModel.Forward;
        Lives = Game.Plan.Lives;
        Game.CheckPlayer();
        Protect(SafeAtStart);
    }

    protected override void LateUpdate()
    {
        shots.Pass(Time.Delta);
        Steer();
        Turn();
        var way = moveTo - Object.WorldPosition;
        body.Velocity = (way with { Y = 0 }) * Speed;
        ShowMarker(way.Length());
        while (shots.Ticks()) Shoot();
    }

    /// <summary>Runs into something: an asteroid breaks with the ship.</summary>
    protected override void ContactBegan(Contact contact)
    {
        if (Invunerable || contact.Object.Find<Asteroid>() is not { } asteroid) return;
        asteroid.HitPoints = -1;
        Hit();
    }

    void Steer()
    {
        if (finger == null && Run.Input.Hovers) hit = Playfield.OnPlane(Game.Camera, Run.Input.MousePosition);
        foreach (var one in Run.Input.Fingers)
        {
            if (one.Number == finger && one.GaveWay) Release(isMeant: false);
            var isNew = one.Phase == FingerPhase.Began || one is { HasReturned: true, GaveWay: false, IsDown: true };
            if (isNew && finger == null && !Run.Interface.Has(one) && !Time.Stands) Press(one);
            if (one.Number != finger) continue;
            hit = Playfield.OnPlane(Game.Camera, one.Position);
            if (!one.IsDown) Release(one.Phase == FingerPhase.Ended);
        }
    }

    void Press(Finger one)
    {
        finger = one.Number;
        if (!shooting) shots.Begin(FirstShot, Bullet.FireRate);
    }

    void Release(bool isMeant)
    {
        finger = null;
        shots.Stop();
        if (isMeant && ClickToPickup && Touched() is { } pickup) pickup.Pick();
        else if (isMeant && !shooting && Time.Pace == 1)
        {
            moveTo = hit;
            if (Game.Touch(hit) && InControl) Puff.Blow();
        }
        shooting = false;
    }

    Pickup? Touched()
    {
        foreach (var pickup in Scenes.All<Pickup>())
            if (Vector3.Distance(pickup.SeenAt, hit) < PickReach) return pickup;
        return null;
    }

    void Turn()
    {
        var way = hit - Object.WorldPosition;
        if (way.LengthSquared() < 1e-4f) return;
        var goal = SceneObject.Looking(way with { Y = 0 }, Vector3.UnitY);
        ShipModel.Rotation = Quaternion.Slerp(ShipModel.Rotation, goal, MathF.Min(1, Time.Delta * RotateSpeed));
    }

    void ShowMarker(float distance)
    {
        MoveTo.WorldPosition = moveTo;
        MoveTo.Active = distance >= Arrived && InControl;
        MoveTo.Turn += new Vector3(0, MarkerSpin * Time.Delta, 0);
    }

    void Shoot()
    {
        if (!InControl) return;
        shooting = true;
        Bullet.Fire(Muzzle, ShipModel.Forward);
    }

    IEnumerator<Wait> DestroyShip()
    {
        Explosion.At(Object.WorldPosition);
        LostHeart.At(Object.WorldPosition + Vector3.UnitY); // before the foam
        Game.SetScoreMultiplier(1);
        Lives--;
        if (AudioDeath != null)
        {
            SoundSpaceShooterController.Instance.StopAll();
            SoundSpaceShooterController.Instance.Play(AudioDeath, 2, 1);
        }
        protection?.Stop();
        (Invunerable, InControl, Get<Collider>().Enabled) = (true, false, false);
        Game.CheckPlayer();
        Rocket.Stop();
        (ShipModel.Active, Shield.Active) = (false, false);
        Object.WorldPosition = moveTo = Vector3.Zero;
        if (Lives < 0)
        {
            Game.GameOver(levelComplete: false);
            yield break;
        }
        yield return Wait.Seconds(Gone);
        ShipModel.Active = InControl = true;
        Rocket.Play();
        ResetWeapon();
        shots.Stop(); // a finger that is still held does not go on firing
        Protect(SafeAfterLoss);
    }

    /// <summary>Nothing can harm it for so long.</summary>
    void Protect(float seconds)
    {
        protection?.Stop();
        protection = Begin(Protection(seconds));
    }

    IEnumerator<Wait> Protection(float seconds)
    {
        (Invunerable, Shield.Active, Get<Collider>().Enabled) = (true, true, false);
        yield return Wait.Seconds(seconds);
        (Invunerable, Shield.Active, Get<Collider>().Enabled) = (false, false, true);
    }
}
