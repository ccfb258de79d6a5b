using Playhouse.Engine.Graphics;
using Playhouse.Engine.Routines;
using Playhouse.Engine.Scenes;

#pragma warning disable CS8981 // a name in small letters

namespace Playhouse.Game.Games.Racing.Endless;

/// <summary>Takes an effect away when the last particle on it and below it is gone.</summary>
public sealed class autodestroypoof : Component
{
    const float Pause = 0.5f; // seconds

    List<Particles>? effects;

    protected override void SwitchedOn()
    {
        effects ??= [.. Object.AllBelow<Particles>(alsoInactive: true)];
        if (effects.Count > 0) Begin(CheckIfAlive(effects));
    }

    IEnumerator<Wait> CheckIfAlive(List<Particles> effects)
    {
        do yield return Wait.Seconds(Pause);
        while (effects.Exists(static effect => effect.IsAlive));
        Pool.Return(Object);
    }
}
