using Playhouse.Engine.Interface;
using Playhouse.Engine.Routines;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Runner;

/// <summary>The bar that fills up while the player may still be revived. Then the run is over.</summary>
public sealed class MyProgress : Component
{
    /// <summary>Seconds.</summary>
    public float time;

    /// <summary>The time begins anew when this ends.</summary>
    public bool pauseCounting;

    /// <summary>The offer is over.</summary>
    public required Action CloseTimer;

    protected override void SwitchedOn() => Begin(UpdateProgres());

    IEnumerator<Wait> UpdateProgres()
    {
        var bar = Get<Box>();
        bar.Filled = 0;
        var start = Time.Now;
        for (var counted = 0f; counted < time; counted += Time.Delta)
        {
            if (pauseCounting) counted = 0;
            else bar.Filled = (Time.Now - start) / (Time.Now - start + time - counted);
            yield return Wait.Frame;
        }
        CloseTimer();
    }
}
