using Playhouse.Engine.Physics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Racing.Karts;

/// <summary>Tells karts that leave it where to go next.</summary>
public sealed class CheckPoint : Component
{
    public SceneObject? nextPoint { get; set; }

    /// <summary>Throttle of rivals until the next one.</summary>
    public float tramVel { get; init; } = 1;

    protected override void TriggerLeft(Collider other)
    {
        if (!other.IsTrigger || other.Object.Tag != "Car") return;
        var kart = other.Object;
        while (kart.Parent != null) kart = kart.Parent;
        kart.Send(nameof(ExampleAIController.AssignNextCheckpoint), this);
        if (other.Object.Find<ExampleAIController>() != null) kart.Send(nameof(ExampleAIController.SetCheckPointVelocity), tramVel);
    }
}
