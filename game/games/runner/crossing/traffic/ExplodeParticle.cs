using System.Numerics;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;
using Playhouse.Engine.Sound;

namespace Playhouse.Game.Games.Runner.Crossing;

/// <summary>A bang that everybody shares: it is moved to where it is needed.</summary>
public sealed class ExplodeParticle : Component
{
    /// <summary>One of these sounds, never the last; without any, the source's own.</summary>
    public Clip[] RandomSound { get; init; } = [];

    /// <summary>Sets off the bang of that name.</summary>
    public static void Explode(string name, Vector3 at) => Scenes.Find(name)!.Get<ExplodeParticle>()!.Explode(at);

    public void Explode(Vector3 at)
    {
        Object.WorldPosition = at;
        var source = Get<AudioSource>();
        if ((RandomSound is [] ? source.Clip : RandomSound[Random.Next(Math.Max(1, RandomSound.Length - 1))]) is { } sound) source.PlayOneShot(sound);
        foreach (var particles in Object.AllBelow<Particles>()) particles.Play();
    }
}
