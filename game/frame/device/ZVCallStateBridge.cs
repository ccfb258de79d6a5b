namespace Playhouse.Game.Frame;

/// <summary>A call rings ("1") or runs ("2"): all sound waits until it is over. One of them listens through the whole run.</summary>
public sealed class ZVCallStateBridge : OnePerScene<ZVCallStateBridge>
{
    protected override void Wake()
    {
        base.Wake();
        Object.Keep();
    }

    public void OnCallStateChange(string state) => Run.Sound.Paused = state is "1" or "2";
}
