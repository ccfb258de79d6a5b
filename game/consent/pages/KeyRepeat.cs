using Playhouse.Engine;
using Playhouse.Engine.Input;

namespace Playhouse.Game.Consent;

/// <summary>A key that is held strikes again and again, as in any text field.</summary>
struct KeyRepeat
{
    const int FirstPause = 24, Pause = 5; // updates

    long pressedAt;

    public bool Strikes(Key key)
    {
        var (input, now) = (Run.Current.Input, Run.Current.Time.Frame);
        if (input.Down(key))
        {
            pressedAt = now;
            return true;
        }
        var held = now - pressedAt;
        return input.Held(key) && held >= FirstPause && held % Pause == 0;
    }
}
