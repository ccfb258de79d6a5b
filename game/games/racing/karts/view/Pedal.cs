using System.Numerics;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Racing.Karts;

/// <summary>A button that acts on the player's kart for as long as a finger holds it.</summary>
sealed class Pedal<T>(Action<T> press, Action<T> release) : Control where T : Component
{
    const string Sound = "effects/tap_soft";

    protected override void Press(Vector2 point)
    {
        Run.Sound.PlayOnce(Sound);
        Call(press);
    }

    protected override void Release(Vector2 point) => Call(release);

    protected override void Cancel() => Call(release);

    protected override void SwitchedOff()
    {
        if (Held) Call(release);
    }

    static void Call(Action<T> what)
    {
        if (Scenes.Find<T>() is { } driver) what(driver);
    }
}
