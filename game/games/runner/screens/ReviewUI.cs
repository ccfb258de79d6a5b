using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.Runner;

/// <summary>Offers to go on after a crash, for lives: each time in a run costs twice as many.</summary>
public sealed class ReviewUI : Component
{
    const int StageLog = 3, EndlessLog = 4;

    /// <summary>Lives that the next revival costs.</summary>
    public int ReviewCount = 1;

    public Label RemainingUI = new(), KeyNeeded = new();

    /// <summary>Sells lives.</summary>
    public SceneObject BuyButtonsRoot = null!;

    public SceneObject ReviewRoot = null!;

    /// <summary>The bar.</summary>
    public MyProgress ForGround = null!;

    bool isLeaving;

    public void ReviewNow() => Ask(_ => TryToRevive(), instant: true);

    public void LoadMainMenue()
    {
        EnableTimeScale();
        Ask(static _ => Way.To("MainMenue"), instant: false);
    }

    /// <summary>The lives that were bought may be enough.</summary>
    public void FinishUPgrade(enumItemType item)
    {
        if (item == enumItemType.Life && ShopData.KeyInHand >= ReviewCount) Revive(ReviewCount);
    }

    public void HandheldFinishUpgrade(enumItemType item) => RemainingUI.Set(ShopData.KeyInHand);

    public void CloseMoreLives()
    {
        BuyButtonsRoot.Active = false;
        EnableTimeScale();
    }

    /// <summary>A revival that costs nothing.</summary>
    public void HandleOnFriendRequestFinish()
    {
        EnableTimeScale();
        Revive(0);
    }

    public void PurchaseLife() => Time.Scale = 0;

    public void EnableTimeScale() => Time.Scale = 1;

    protected override void SwitchedOn()
    {
        isLeaving = false;
        RemainingUI.Set(ShopData.KeyInHand);
        KeyNeeded.Set(ReviewCount);
        ShopData.OnFinishUpgrade += HandheldFinishUpgrade;
        ShopData.OnFinishUpgrade += FinishUPgrade;
        BuyButtonsRoot.Active = false;
        Scenes.Find("ZelvoraVideoAds")?.Send("RestartAllInterstitial", Object);
    }

    protected override void SwitchedOff()
    {
        ShopData.OnFinishUpgrade -= HandheldFinishUpgrade;
        ShopData.OnFinishUpgrade -= FinishUPgrade;
    }

    /// <summary>No clock runs behind an advertisement, and none behind the offer of lives.</summary>
    protected override void Update() => ForGround.pauseCounting = isLeaving || BuyButtonsRoot.Active;

    void Ask(Action<bool> then, bool instant)
    {
        if (isLeaving) return;
        ForGround.pauseCounting = isLeaving = true;
        AdBreak.Ask(this, then, instant);
    }

    void TryToRevive()
    {
        isLeaving = false;
        var city = Run.Prefs.GetInt(StartFlags.CityID) == 0 ? "l" : "c";
        if (LevelManager.Instance!._InfinityMode) LevelLog.Send((int)MyCharacter.MetersRun, EndlessLog, city);
        else LevelLog.Send(LevelManager.Instance.CurrentLevelNo + 1, StageLog, city);
        if (ShopData.KeyInHand >= ReviewCount)
        {
            Revive(ReviewCount);
            return;
        }
        BuyButtonsRoot.Active = true;
        PurchaseLife();
    }

    /// <summary>The panel closes first: it need not hear that lives were spent.</summary>
    void Revive(int price)
    {
        MyCharacter.Instance!.Review();
        if (price > 0) ShopData.Instance!.UseKey(price);
        ReviewCount *= 2;
        ReviewRoot.Active = false;
    }
}
