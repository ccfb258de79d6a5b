using Playhouse.Engine;

namespace Playhouse.Game.Frame;

/// <summary>The player's switch for music or for sounds; on until somebody turns it.</summary>
/// <param name="key">The preference that keeps it; without one it lasts as long as its owner.</param>
/// <param name="on">What is stored while it is on, 1 or 0; the other number means off.</param>
public sealed class SoundSwitch(string key = "", int on = 1)
{
    bool isOn = true;

    public bool IsOn
    {
        get => key == "" ? isOn : Run.Current.Prefs.GetInt(key, on) == on;
        set
        {
            if (key == "") isOn = value;
            else Run.Current.Prefs.SetInt(key, value ? on : 1 - on);
        }
    }

    public void Turn() => IsOn = !IsOn;
}
