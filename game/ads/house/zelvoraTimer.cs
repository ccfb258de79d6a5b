using Playhouse.Engine.Interface;
using Playhouse.Engine.Routines;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Ads;

/// <summary>Fills the bar on its object, each time that is switched on.</summary>
public sealed class zelvoraTimer : Component
{
    /// <summary>Seconds of game time until it is full.</summary>
    public float time = 15;

    bool pauseCounting;

    protected override void SwitchedOn() => Begin(UpdateProgres());

    protected override void Paused(bool away) => pauseCounting = away;

    IEnumerator<Wait> UpdateProgres()
    {
        var (bar, start) = (Get<Box>(), Time.Now);
        for (var end = start + time; end > Time.Now;)
        {
            if (pauseCounting) end = Time.Now + time;
            else bar.Filled = (Time.Now - start) / (end - start);
            yield return Wait.Frame;
        }
    }
}
