/*
 * Counts down from ten on the game's clock each time it is switched on; a derived class reads
 * IsOver, which holds once the time is below zero.
 */
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Runner;

/// <summary>Shows how many seconds are left.</summary>
public class CountDownGeneral : Component
{
    const float timeLeft = 10; // seconds

    public Label text = new();

    float temptimeLeft;

    protected bool IsOver => temptimeLeft < 0;

    protected override void SwitchedOn() => temptimeLeft = timeLeft;

    protected override void Update()
    {
        temptimeLeft -= Time.Delta;
        text.Set((long)MathF.Round(temptimeLeft));
    }
}
