using Playhouse.Engine.Interface;
using Playhouse.Engine.Routines;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Runner;

/// <summary>The bar that fills up while the player may still be revived. Then the run is over.</summary>
public sealed class MyProgress : Component
{
    const float time = 3; // seconds

    /// <summary>The time begins anew when this ends.</summary>
    public bool pauseCounting;

    /// <summary>What may follow, and the panel that goes.</summary>
    public SceneObject GiftRoot = null!, GameOverRoot = null!, MyRoot = null!;

    public void CloseTimer()
    {
        (MyCharacter.Instance!.HasEarnedGift ? GiftRoot : GameOverRoot).Active = true;
        MyRoot.Active = false;
    }

    protected override void SwitchedOn() => Begin(UpdateProgres());

    IEnumerator<Wait> UpdateProgres()
    {
        var bar = Get<Box>();
        bar.Filled = 0;
        var start = Time.Now;
        for (var until = start + time; until > Time.Now;)
        {
            if (pauseCounting) until = Time.Now + time;
            else bar.Filled = (Time.Now - start) / (until - start);
            yield return Wait.Frame;
        }
        CloseTimer();
    }
}
