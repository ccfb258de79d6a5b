/*
 * Restores a group of coins at every switching on: shown, touchable and back in place. ShowAgain
 * repeats the showing a moment later. EnableAnimator is a separate routine for callers, which
 * starts the coins turning one by one.
 */
using System.Numerics;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Physics;
using Playhouse.Engine.Routines;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.Runner;

/// <summary>A group of coins, complete again each time it is used.</summary>
public sealed class CoinSetRotationDelay : Component
{
    /// <summary>On screens that were made this much smaller, coins stand still.</summary>
    const float SlowScreen = 1.2f;

    const float Delay = 0.15f; // seconds from the turning of one coin to that of the next

    public List<SceneObject> Coins = [];
    public List<Collider> CoinsCollider = [];

    public List<Vector3> OriginalPos = [];

    protected override void SwitchedOn()
    {
        Coins.RemoveAll(static coin => coin == null);
        // Taken only the first time, because later the magnet may have moved the coins away.
        if (OriginalPos.Count == 0) OriginalPos.AddRange(Coins.Select(static coin => coin.Position));
        for (var i = 0; i < Coins.Count; i++)
        {
            Coins[i].Active = true;
            if (Coins[i].Find<Collider>() is { } collider) collider.Enabled = true;
            Coins[i].Position = OriginalPos[i];
        }
        foreach (var collider in CoinsCollider)
            if (collider != null) collider.Enabled = true;
        Begin(ShowAgain());
    }

    public IEnumerator<Wait> EnableAnimator()
    {
        var turns = !IsSlow();
        foreach (var coin in Coins)
        {
            if (coin == null) continue;
            if (coin.FindBelow<ClipPlayer>(alsoInactive: true) is { } turning) turning.Enabled = turns;
            // Makes a wave: the third coin turns 0.3 seconds after the first. Without turning
            // there is no wait, and all are switched off at once.
            if (turns) yield return Wait.Seconds(Delay);
        }
    }

    /// <summary>
    /// A height of 1200 reduced to 1000 gives 1.2 and already counts as slow; without settings
    /// nothing does.
    /// </summary>
    static bool IsSlow() =>
        GlobalVariables.Find() is { } settings && (float)settings.optimizeOriginalHeight / settings.newResolutionHeight >= SlowScreen;

    IEnumerator<Wait> ShowAgain()
    {
        // A coin that was hidden during this tenth of a second is shown again.
        yield return Wait.Seconds(0.1f);
        foreach (var coin in Coins)
            if (coin != null) coin.Active = true;
    }
}
