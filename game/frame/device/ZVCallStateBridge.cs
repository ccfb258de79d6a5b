using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Frame;

/// <summary>A call rings ("1") or runs ("2"): all sound waits until it is over. One of them listens through the whole run.</summary>
public sealed class ZVCallStateBridge : Component
{
    protected override void Wake()
    {
        if (Scenes.FindAny<ZVCallStateBridge>() != this) Object.Remove();
        else Object.Keep();
    }

    public void OnCallStateChange(string state) => Run.Sound.Paused = state is "1" or "2";
}
