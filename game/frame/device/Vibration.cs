using Playhouse.Engine;

namespace Playhouse.Game.Frame;

/// <summary>Lets the device tremble once in the hands that hold it. A desktop lies still.</summary>
public static class Vibration
{
    static readonly PerRun<Action> device = new(static () => static () => { });

    public static Action Device
    {
        get => device.Value;
        set => device.Value = value;
    }
}
