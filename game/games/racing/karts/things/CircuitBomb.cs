using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Racing.Karts;

/// <summary>Goes off when a kart runs into it, and is back ten seconds later.</summary>
public sealed class CircuitBomb : Component
{
    const float ComesBack = 10; // seconds

    CircuitManager manager = null!;

    /// <summary>An object of its own, with an <see cref="Explosion"/>.</summary>
    public required SceneObject explosionParticles { get; init; }

    /// <summary>From the driver who ran into it.</summary>
    public void Hit()
    {
        explosionParticles.WorldPosition = Object.WorldPosition;
        explosionParticles.Send(nameof(Explosion.Explode));
        manager.DespawnAndSpawnAfterSecs(Object, ComesBack);
    }

    protected override void Start() => manager = Scenes.Get<CircuitManager>();
}
