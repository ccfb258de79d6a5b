using Playhouse.Engine;

namespace Playhouse.Game.Frame;

/// <summary>The player's switch for music or for sounds; on until somebody turns it.</summary>
/// <param name="key">The preference that keeps it; without one it lasts as long as its owner.</param>
/// <param name="on">What is stored while it is on, 1 or 0; the other number means off.</param>
public sealed class SoundSwitch(string key = "", int on = 1)
{
    /// <summary>Seconds in which a second press is the tremor of the first.</summary>
    const float TremorTime = 0.3f;

    bool isOn = true;
    float turned = -1;

    public bool IsOn
    {
        get => key == "" ? isOn : Run.Current.Prefs.GetInt(key, on) == on;
        set
        {
            if (key == "") isOn = value;
            else Run.Current.Prefs.SetInt(key, value ? on : 1 - on);
        }
    }

    public void Turn()
    {
        var now = Run.Current.Interface.Now;
        if (now >= turned && now - turned < TremorTime) return;
        turned = now;
        IsOn = !IsOn;
    }
}
