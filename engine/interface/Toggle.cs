using System.Numerics;

namespace Playhouse.Engine.Interface;

/// <summary>A switch. It shows one of two children: the object named "On" or the one named "Off".</summary>
public sealed class Toggle : Control
{
    bool on;

    public bool Value
    {
        get => on;
        set { on = value; Show(); }
    }

    public override bool IgnoresTremor { get => true; set { } }

    /// <summary>Called with the new value after the player changed it.</summary>
    public Action<bool>? Changed { get; set; }

    protected internal override void Wake() => Show();

    protected internal override void Press(Vector2 point)
    {
        if (!Usable) return;
        Value = !on;
        Run.Sound.PlayOnce("effects/tap");
        Changed?.Invoke(on);
    }

    void Show()
    {
        if (Object is null) return;
        if (Object.FindChild("On") is { } lit) lit.Active = on;
        if (Object.FindChild("Off") is { } dark) dark.Active = !on;
    }
}
