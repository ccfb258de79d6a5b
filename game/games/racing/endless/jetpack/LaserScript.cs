using Playhouse.Engine.Physics;
using Playhouse.Engine.Scenes;
using Playhouse.Engine.Sound;

namespace Playhouse.Game.Games.Racing.Endless;

/// <summary>An obstacle that turns. It goes on and off by turns, or is a swarm whose parts fall one by one.</summary>
public sealed class LaserScript : Component
{
    const float EffectSeconds = 3;

    /// <summary>Seconds from one change to the next.</summary>
    const float interval = 0.5f;

    /// <summary>How it looks while it hurts, and while it doesn't.</summary>
    public SceneObject? laserOnSprite { get; init; }
    public SceneObject? laserOffSprite { get; init; }

    /// <summary>Degrees a second.</summary>
    public required float rotationSpeed { get; init; }

    /// <summary>A swarm, which never goes off.</summary>
    public bool SquirrelRun { get; init; }

    /// <summary>The swarm's parts, each with a collider of its own.</summary>
    public List<SceneObject> Bees { get; init; } = [];

    public Pool? BeeDie { get; init; }
    public required Clip LaserExplosionSound { get; init; }

    public bool isLaserOn { get; private set; } = true;
    public float timeUntilNextToggle { get; private set; }
    public AudioSource? ObstacleAudio { get; private set; }

    protected override void SwitchedOn()
    {
        (isLaserOn, timeUntilNextToggle) = (true, interval);
        ShowLaser();
        CheckGameStartet();
        Reactivate();
    }

    /// <summary>Hums from the beginning when it appears during a run.</summary>
    public void CheckGameStartet()
    {
        ObstacleAudio = Object.Find<AudioSource>();
        if (Scenes.FindTagged(Tags.Player)?.Find<TwoDEndlessPlayerControl>() is { GameStarted: true }) ObstacleAudio?.Play();
    }

    /// <summary>A swarm that comes back is whole.</summary>
    public void Reactivate()
    {
        foreach (var part in Bees) part.Active = true;
    }

    /// <summary>Takes away one part, or the whole obstacle.</summary>
    public void DestroyLaser(SceneObject item)
    {
        if (Bees.Contains(item))
        {
            Burst(item);
            return;
        }
        if (item != Object) return;
        Scenes.Get<GeneratorScript>().RemoveLater(Object);
        Run.Sound.PlayOnce(LaserExplosionSound);
        if (!SquirrelRun) return;
        foreach (var part in Bees) Burst(part);
    }

    /// <summary>The parts stay upright while the swarm turns.</summary>
    protected override void Update()
    {
        foreach (var part in Bees) part.WorldRotation = SceneObject.FromTurn(new(0, 0, part.Rotation.Z - Object.WorldRotation.Z));
    }

    protected override void PhysicsUpdate()
    {
        if (!SquirrelRun)
        {
            timeUntilNextToggle -= Time.Delta;
            if (timeUntilNextToggle <= 0)
            {
                (isLaserOn, timeUntilNextToggle) = (!isLaserOn, interval);
                ShowLaser();
            }
        }
        Object.Turn += new System.Numerics.Vector3(0, 0, rotationSpeed * Time.Delta);
    }

    void ShowLaser()
    {
        if (SquirrelRun) return;
        Get<Collider>().Enabled = laserOnSprite!.Active = isLaserOn;
        laserOffSprite!.Active = !isLaserOn;
    }

    void Burst(SceneObject part)
    {
        BeeDie!.Take(part.WorldPosition, part.WorldRotation, seconds: EffectSeconds);
        part.Active = false;
    }
}
