using System.Numerics;
using Playhouse.Engine;
using Playhouse.Engine.Scenes;
using Playhouse.Engine.Sound;

namespace Playhouse.Game.Games.Arcade.Shooter;

/// <summary>What a pickup is good for.</summary>
public enum PickupType { Point, Bomb, Life }

/// <summary>A present that flies to the ship when it comes near: a higher multiplier, a better weapon or one more life. It blinks before it goes.</summary>
public sealed class Pickup : Component
{
    const float BlinkTime = 3, Near = 2, Reached = 0.25f, Pull = 2, Padding = 1;
    const float Whole = 1.35f; // units from the field's edges, where all of it is in the picture

    /// <summary>How long it is hidden and shown in turn, in seconds.</summary>
    static readonly float[] blinks = [0.1f, 0.5f, 0.2f, 0.4f, 0.3f, 0.3f, 0.2f, 0.2f, 0.1f, 0.1f, 0.1f, 0.1f, 0.1f, 0.1f, 0.1f, 0.1f];

    float age;
    int moveCounter;
    Vector3 moveFrom;

    /// <summary>What shows each <see cref="PickupType"/>, and what is heard when it is collected.</summary>
    public required SceneObject[] Models { get; init; }
    public required Clip[] Sounds { get; init; }

    /// <summary>Seconds until it goes.</summary>
    const float Lifetime = 10;

    public PickupType Type { get; private set; }
    public bool PickedUp { get; private set; }

    /// <summary>At the picture's edge it is seen a little farther in than it lies.</summary>
    public Vector3 SeenAt => Game.Field.Clamp(Object.WorldPosition, Whole);

    static GameControllerSCN Game => GameControllerSCN.Instance;

    /// <summary>Sends it to the ship.</summary>
    public void Pick()
    {
        if (PickedUp) return;
        (PickedUp, moveCounter, moveFrom) = (true, 0, Object.WorldPosition);
        ShowModel(true);
    }

    /// <param name="lot">0 to 1.</param>
    public static PickupType Draw(float lot, LevelPlan plan, bool lacksLife, bool mayUpgrade)
    {
        if (lot < plan.LifeDropRate && lacksLife) return PickupType.Life;
        return lot < plan.BombDropRate && mayUpgrade ? PickupType.Bomb : PickupType.Point;
    }

    protected override void SwitchedOn()
    {
        var ship = Player.Instance;
        (age, PickedUp) = (0, false);
        Type = Draw(Random.Between(0, 1), Game.Plan, ship.Lives < Game.Plan.Lives, ship.CurrentBullet < ship.Bullets.Length - 1);
        foreach (var model in Models) model.Active = false;
        ShowModel(true);
    }

    protected override void PhysicsUpdate()
    {
        var ship = Player.Instance;
        if (!ship.InControl)
        {
            Pool.Return(Object);
            return;
        }
        var goal = ship.Object.WorldPosition;
        if (!PickedUp)
        {
            Object.WorldPosition = Game.Field.Clamp(Object.WorldPosition, Padding);
            if (Vector3.Distance(Object.WorldPosition, goal) < Near) Pick();
            else Age();
            return;
        }
        moveCounter++;
        Object.WorldPosition = Vector3.Lerp(moveFrom, goal, MathF.Min(1, Time.Delta * moveCounter * Pull));
        if (Vector3.Distance(Object.WorldPosition, goal) < Reached) Collect(ship);
    }

    protected override void LateUpdate() => Models[(int)Type].WorldPosition = SeenAt;

    void Age()
    {
        age += Time.Delta;
        if (age >= Lifetime) Pool.Return(Object);
        else if (age > Lifetime - BlinkTime) ShowModel(!IsHidden(age - Lifetime + BlinkTime));
    }

    static bool IsHidden(float time)
    {
        var step = 0;
        while (step < blinks.Length - 1 && time >= blinks[step]) time -= blinks[step++];
        return step % 2 == 0;
    }

    void ShowModel(bool shown) => Models[(int)Type].Active = shown;

    void Collect(Player ship)
    {
        SoundSpaceShooterController.Instance.Play(Sounds[(int)Type], 2, Type == PickupType.Point ? Random.Between(1.25f, 1.5f) : 1.25f);
        if (Type == PickupType.Point) Game.AddScoreMultiplier(1);
        else if (Type == PickupType.Bomb) ship.UpgradeWeapon();
        else ship.AddLife();
        Game.CheckPlayer();
        ship.Object.FindBelow<Porthole>()?.Laugh();
        Pool.Return(Object);
    }
}
