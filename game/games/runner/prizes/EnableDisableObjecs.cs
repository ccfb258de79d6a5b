using Playhouse.Engine;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Runner;

/// <summary>A panel that shows and hides other things when it opens, and may have a prize of its own: a large one from an egg, or a consolation.</summary>
public sealed class EnableDisableObjecs : Component
{
    const int FewestInEgg = 4, MostInEgg = 9;

    static readonly int[] eggCoins = [1200, 1500, 1800, 2500, 3000, 3200], consolations = [50, 100, 200, 300, 400, 500];
    static readonly PrizeCounter[] eggPieces =
        [PrizeCounter.Magnets, PrizeCounter.Karts, PrizeCounter.SuperPowers, PrizeCounter.JetPacks, PrizeCounter.JumpShoes];

    /// <summary>Shown, and hidden, when it opens.</summary>
    public List<SceneObject> EnableObject = [], DisableoBjects = [];

    /// <summary>What is still shut; the prize takes its place.</summary>
    public SceneObject? giftbox;

    /// <summary>The way on after a consolation.</summary>
    public SceneObject? BackButton;

    /// <summary>The fortune wheel after a run.</summary>
    public SceneObject WheelRoot = null!;

    public PrizeStand Stand = null!;

    public bool isEggGift;

    /// <summary>It has no prize.</summary>
    public bool isOnlyList;

    public static IEnumerable<PrizeCounter> EggCounters => eggPieces.Append(PrizeCounter.Coins);

    /// <summary>The egg's prize.</summary>
    public void WitOutCharacter()
    {
        var drawn = Random.Next(eggCoins.Length + eggPieces.Length);
        var pieces = Random.Next(FewestInEgg, MostInEgg + 1);
        Give(drawn < eggCoins.Length ? new(PrizeCounter.Coins, eggCoins[drawn]) : new(eggPieces[drawn - eggCoins.Length], pieces));
    }

    /// <summary>The consolation for a run without a gift.</summary>
    public void WithCharacter()
    {
        if (MyCharacter.Instance is not { HasGift: false }) return;
        if (BackButton != null) BackButton.Active = true;
        Give(new(PrizeCounter.Coins, Random.Pick(consolations)));
    }

    /// <summary>Away from the wheel.</summary>
    public void Back()
    {
        Run.Log.Info("11111");
        WheelRoot.Active = false;
    }

    protected override void SwitchedOn()
    {
        foreach (var item in EnableObject)
            if (item != null) item.Active = true;
        foreach (var item in DisableoBjects)
            if (item != null) item.Active = false;
        if (isOnlyList) return;
        if (isEggGift) WitOutCharacter();
        else WithCharacter();
    }

    void Give(Prize prize)
    {
        if (giftbox != null) giftbox.Active = false;
        prize.Give();
        Stand.Show(prize);
    }
}
