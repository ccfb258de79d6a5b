using Playhouse.Engine.Interface;
using Playhouse.Engine.Routines;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Runner;

/// <summary>Counts down on the wall's clock while a paused run still waits.</summary>
public sealed class CountDown : Component
{
    const float countDownTime = 3; // seconds; the last one is not waited for

    protected override void SwitchedOn()
    {
        Time.Hold(this);
        Begin(Count());
    }

    IEnumerator<Wait> Count()
    {
        var number = Get<Label>();
        for (var until = Time.RealNow + countDownTime; Time.RealNow < until;)
        {
            var left = (int)(until - Time.RealNow);
            number.Set(left);
            if (left == 0) break;
            yield return Wait.Frame;
        }
        Object.Active = false;
    }
}
