using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;
using Playhouse.Engine.Sound;

namespace Playhouse.Game.Games.Racing.Karts;

/// <summary>All the effects below its object go off at once, with a bang. A bomb brings it to its own place first.</summary>
public sealed class Explosion : Component
{
    public void Explode()
    {
        foreach (var particles in Object.AllBelow<Particles>())
        {
            particles.Stop(clear: true);
            particles.Play();
        }
        Get<AudioSource>().Play();
    }
}
