using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Frame;

/// <summary>A call rings ("1") or runs ("2"): all sound waits until it is over.</summary>
public sealed class ZVCallStateBridge : Component
{
    public void OnCallStateChange(string state) => Run.Sound.Paused = state is "1" or "2";
}
