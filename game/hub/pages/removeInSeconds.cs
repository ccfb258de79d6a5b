using Playhouse.Engine.Routines;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Hub;

/// <summary>Removes its object after some seconds, also while the game stands still.</summary>
public sealed class removeInSeconds : Component
{
    public float waitTime;

    protected override void Start() => Begin(Vanish());

    public new void Remove()
    {
        Log.Info("destroying");
        Object.Remove();
    }

    IEnumerator<Wait> Vanish()
    {
        yield return Wait.RealSeconds(waitTime);
        Object.Remove();
    }
}
