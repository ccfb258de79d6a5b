using System.Numerics;
using Playhouse.Engine.Interface;

namespace Playhouse.Game.Games.Racing.Karts;

/// <summary>A button that the player's driver follows for as long as a finger holds it.</summary>
sealed class Pedal(Action<ExamplePlayerController> press, Action<ExamplePlayerController> release) : Control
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

    static void Call(Action<ExamplePlayerController> what)
    {
        if (Scenes.Find<ExamplePlayerController>() is { } driver) what(driver);
    }
}
