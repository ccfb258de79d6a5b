using Playhouse.Engine.Routines;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Runner;

/// <summary>Is gone half a second after it has appeared.</summary>
public sealed class Deactivate : Component
{
    protected override void SwitchedOn() => Begin(Leave());

    IEnumerator<Wait> Leave()
    {
        yield return Wait.Seconds(0.5f);
        Object.Active = false;
    }
}
