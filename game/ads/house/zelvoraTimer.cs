using Playhouse.Engine.Interface;
using Playhouse.Engine.Routines;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Ads;

/// <summary>Fills the bar on its object, each time that is switched on.</summary>
public sealed class zelvoraTimer : Component
{
    /// <summary>Seconds until it is full.</summary>
    public float time = 15;

    bool pauseCounting;

    protected override void SwitchedOn() => Begin(UpdateProgres());

    protected override void Paused(bool away) => pauseCounting = away;

    IEnumerator<Wait> UpdateProgres()
    {
        var bar = Get<Box>();
        var (gone, whole) = (0f, time);
        for (; gone < whole; gone += Time.RealDelta)
        {
            if (pauseCounting) whole = gone + time;
            else bar.Filled = gone / whole;
            yield return Wait.Frame;
        }
    }
}
