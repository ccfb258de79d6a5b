using Playhouse.Engine.Interface;
using Playhouse.Engine.Routines;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Frame;

/// <summary>Counts down to one on its object's label whenever the object is switched on, and then hides it.</summary>
/// <param name="from">The first number: it takes as many seconds.</param>
/// <param name="holds">Whether the game waits for it.</param>
public sealed class Countdown(int from, bool holds) : Component
{
    protected override void SwitchedOn()
    {
        if (holds) Time.Hold(this);
        Begin(Count());
    }

    IEnumerator<Wait> Count()
    {
        for (var number = from; number > 0; number--)
        {
            Get<Label>().Set(number);
            Get<PopIn>().Come();
            Run.Sound.PlayOnce("effects/count_tick");
            yield return holds ? Wait.RealSeconds(1) : Wait.Seconds(1);
        }
        Object.Active = false;
    }
}
