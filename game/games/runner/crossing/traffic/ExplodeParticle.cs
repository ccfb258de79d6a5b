using System.Numerics;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;
using Playhouse.Engine.Sound;

namespace Playhouse.Game.Games.Runner.Crossing;

/// <summary>A bang that everybody shares: it is moved to where it is needed.</summary>
public sealed class ExplodeParticle : Component
{
    /// <summary>One of these is heard, never the last unless it is the only one.</summary>
    public required Clip[] RandomSound { get; init; }

    /// <summary>Sets off the bang of that name.</summary>
    public static void Explode(string name, Vector3 at) => Scenes.Get(name).Get<ExplodeParticle>().Explode(at);

    public void Explode(Vector3 at)
    {
        Object.WorldPosition = at;
        if (RandomSound.Length > 0) Get<AudioSource>().PlayOneShot(RandomSound[Random.Next(Math.Max(1, RandomSound.Length - 1))]);
        foreach (var particles in Object.AllBelow<Particles>()) particles.Play();
    }
}
