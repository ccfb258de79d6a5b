/*
 * Moves one pillow towards the baby, takes its hits and removes it. LateUpdate picks a speed from
 * the game's mode, and PhysicsUpdate gives it to the body while the pillow is alive. PB_Player
 * decides how a meeting ends and calls Damage or LoseHelmet. Damage leaves the object in the scene
 * to fall, and the repeating CheckBounds removes it once it is out of bounds.
 */
using Playhouse.Engine.Animation;
using Playhouse.Engine.Physics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Racing.Bounce;

/// <summary>A pillow that wants a fight.</summary>
public sealed class PB_Enemy(Animator anim) : Component
{
    public const string Regular = "Regular", Flapping = "Flapping", Helmet = "Helmet", Spiked = "Spiked";

    const float WalkSpeed = 2, LeaveSpeed = 4;
    const float LeftEdge = -10, FadesFrom = -9, RightEdge = 4, Bottom = -2.5f;
    const float FirstCheck = 5, CheckPeriod = 0.5f; // seconds

    float _speed;
    bool _alive = true;

    public string _type { get; set; } = Regular;

    /// <summary>Points for beating it.</summary>
    public int _killPoint { get; init; } = 1;

    /// <summary>Points when it gets away; may be below 0.</summary>
    public int _alivePoint { get; init; }

    /// <summary>How far above the spawner it comes.</summary>
    public float _spawnHeight { get; init; }

    /// <summary>It has lost its helmet and stands still.</summary>
    public bool _stunned { get; set; }

    protected override void Start()
    {
        anim.Enter("Puff");
        Object.Position = new(Object.Position.X, Object.Position.Y + _spawnHeight, 0);
        SetTimer(nameof(CheckBounds), FirstCheck, CheckPeriod);
    }

    protected override void LateUpdate()
    {
        // Walking is 2 * 1.5 = 3 units a second to the left. Outside a game even a stunned pillow
        // turns round and leaves to the right at 4.
        var leaves = PB_GameController.Instance._mode != "Game";
        if (leaves) _speed = LeaveSpeed;
        else _speed = _stunned ? 0 : -WalkSpeed * PB_GameController._gameSpeed;
        if (_alive) anim.Object.Turn = new(0, leaves ? -EnemyTemplates.Facing : EnemyTemplates.Facing, 0);
    }

    protected override void PhysicsUpdate()
    {
        if (_alive) Get<Body>().Velocity = new(_speed, 0, 0);
    }

    public void CheckBounds()
    {
        var (x, y) = (Object.Position.X, Object.Position.Y);
        // A pillow found at -9.2 starts to shrink; half a second later, 1.5 further on at -10.7,
        // it is removed.
        if (x < FadesFrom) anim.Enter("PuffDeath");
        if (y < Bottom || x > RightEdge || x < LeftEdge) DestroyEnemy();
    }

    public void DestroyEnemy()
    {
        // A beaten pillow has given its points in Damage already, so only a living one counts as
        // got away.
        if (_alive) PB_GameController.Instance.AddPoint(_alivePoint);
        if (_alive && Object.Position.X > RightEdge) PB_Player.Instance.Feathers(Object.Position);
        Object.Remove();
    }

    /// <param name="kind">"Jump", "Dive" or "Slash".</param>
    public void Damage(string kind)
    {
        PB_GameController.Instance.AddPoint(_killPoint);
        // Without its box it can't be met twice. Once _alive is false, PhysicsUpdate no longer
        // overwrites the speed of the throw, and the dynamic body can fall.
        Get<BoxCollider>().Enabled = false;
        _alive = false;
        var body = Get<Body>();
        body.Motion = Motion.Dynamic;
        var isSlashed = kind == "Slash";
        anim.Enter(isSlashed ? "Hit2" : "Hit");
        body.Velocity = isSlashed ? new(Random.Next(3, 5), Random.Next(1, 3), 0) : new(Random.Next(1, 3), Random.Next(2, 10), 0);
        body.Spin = new(0, 0, Random.Next(-249, 251));
        foreach (var part in Object.Tree()) part.Layer = BounceScene.FrontLayer;
    }

    /// <summary>
    /// As a Regular it can now be beaten. Nothing here clears _stunned, so it stands until it is
    /// hit or the game ends.
    /// </summary>
    public void LoseHelmet()
    {
        (_type, _stunned) = (Regular, true);
        anim.Object.FindChild("Body/Helmet")?.Active = false;
        anim.Enter("Stunned");
    }
}
