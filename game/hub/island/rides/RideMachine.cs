using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Hub.Island;

/// <summary>What makes a ride go.</summary>
/// <param name="motions">In the order in which they move their parts.</param>
sealed class RideMachine(params Motion[] motions) : Component
{
    /// <summary>Goes one step before its first update.</summary>
    public bool StepsAtStart { get; init; }

    protected override void Wake()
    {
        foreach (var motion in motions) motion.Begin(Object, Random);
    }

    protected override void Start()
    {
        if (StepsAtStart) Update();
    }

    protected override void Update()
    {
        foreach (var motion in motions) motion.Step(Time.Delta);
    }
}
