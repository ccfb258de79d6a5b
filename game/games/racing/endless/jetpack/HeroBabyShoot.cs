using Playhouse.Engine.Graphics;
using Playhouse.Engine.Input;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Racing.Endless;

/// <summary>The hero's beam and its energy, which drains while it shoots and comes back otherwise.</summary>
public sealed class HeroBabyShoot : Component
{
    const float MostEnergy = 150, BarHeight = 12;

    /// <summary>The beams; each has one part that takes the colour.</summary>
    public required List<SceneObject> Lasers { get; init; }

    /// <summary>A bar as long as the energy that is left.</summary>
    public required Place LaserValueFeedback { get; init; }

    /// <summary>Holds the bar, and is seen only while energy is missing.</summary>
    public required SceneObject LaserFrame { get; init; }

    public required float LaserMaximumEnergy { get; init; }

    /// <summary>Energy a second.</summary>
    public required float RegenerateMultiplicator { get; init; }
    public required float MinusMultiplicator { get; init; }

    public required Color LaserColor { get; init; }

    public float CurrentLaserEnergy { get; private set; }
    public bool LaserOn { get; private set; }
    public bool CanShoot { get; private set; }

    public void Shoot()
    {
        LaserOn = CanShoot;
        if (!CanShoot) return;
        foreach (var beam in Lasers) beam.Active = true;
    }

    public void StopShoot()
    {
        LaserOn = false;
        foreach (var beam in Lasers) beam.Active = false;
    }

    protected override void Start()
    {
        foreach (var beam in Lasers)
        {
            beam.Active = false;
            beam.GetBelow<ITinted>(alsoInactive: true).Tint = LaserColor;
        }
        CurrentLaserEnergy = LaserMaximumEnergy;
        LaserValueFeedback.Get<Box>().Color = LaserColor;
    }

    protected override void Update()
    {
        CanShoot = CurrentLaserEnergy > 0;
        if (!CanShoot) StopShoot(); // it has to be let go first, or it would stay empty
        if (Run.Input.Down(Key.S) || Run.Input.Down(Key.Space)) Shoot();
        if (Run.Input.Up(Key.S) || Run.Input.Up(Key.Space)) StopShoot();
    }

    protected override void PhysicsUpdate()
    {
        if (LaserOn && CurrentLaserEnergy > 0) CurrentLaserEnergy -= Time.Delta * MinusMultiplicator;
        else if (CurrentLaserEnergy < LaserMaximumEnergy) CurrentLaserEnergy += Time.Delta * RegenerateMultiplicator;
        CurrentLaserEnergy = Math.Clamp(CurrentLaserEnergy, 0, Math.Min(MostEnergy, LaserMaximumEnergy));
        LaserValueFeedback.Size = new(CurrentLaserEnergy, BarHeight);
        LaserFrame.Active = CurrentLaserEnergy < Math.Min(MostEnergy, LaserMaximumEnergy);
    }
}
