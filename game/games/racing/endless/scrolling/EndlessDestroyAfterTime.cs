/*
 * Starts a new wait each time the object is switched on, then returns it to its pool for reuse.
 */
using Playhouse.Engine.Routines;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Racing.Endless;

/// <summary>Takes an effect away after some seconds.</summary>
public sealed class EndlessDestroyAfterTime(float waitTime) : Component
{
    protected override void SwitchedOn() => Begin(Go());

    IEnumerator<Wait> Go()
    {
        yield return Wait.Seconds(waitTime);
        Pool.Return(Object);
    }
}
