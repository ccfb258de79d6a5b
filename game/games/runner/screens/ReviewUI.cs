using Playhouse.Engine.Animation;
using Playhouse.Engine.Graphics;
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

    public required Label RemainingUI, KeyNeeded;

    /// <summary>Sells lives; the run's clock stands meanwhile.</summary>
    public required SceneObject BuyButtonsRoot;

    /// <summary>The button that revives. It is grey when lives and coins together are too few.</summary>
    public required SceneObject Heart;

    /// <summary>The bar.</summary>
    public required MyProgress ForGround;

    /// <summary>Lives that are missing can be bought.</summary>
    bool CanGoOn => ShopData.KeyInHand + ShopPanels.LivesFor(ShopData.CoinsInHand) >= ReviewCount;

    /// <summary>Whatever comes of it, the child has the full time again afterwards.</summary>
    public void ReviewNow()
    {
        if (Way.IsTaken) return;
        ForGround.pauseCounting = true;
        AdBreak.Ask(this, _ => TryToRevive(), instant: true);
    }

    public void LoadMainMenue() => Way.To("MainMenue", withBreak: true);

    /// <summary>The lives that were bought may be enough.</summary>
    public void FinishUPgrade(enumItemType item)
    {
        if (item == enumItemType.Life && ShopData.KeyInHand >= ReviewCount) Revive(ReviewCount);
    }

    public void HandheldFinishUpgrade(enumItemType item)
    {
        RemainingUI.Set(ShopData.KeyInHand);
        ShowHeart();
    }

    public void CloseMoreLives() => BuyButtonsRoot.Active = false;

    /// <summary>A revival that costs nothing.</summary>
    public void HandleOnFriendRequestFinish() => Revive(0);

    public void PurchaseLife() => BuyButtonsRoot.Active = true;

    protected override void SwitchedOn()
    {
        RemainingUI.Set(ShopData.KeyInHand);
        ShowHeart();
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

    void ShowHeart()
    {
        KeyNeeded.Set(ReviewCount);
        Heart.Get<ClipPlayer>().Enabled = CanGoOn;
        Heart.Get<Image>().Picture = Picture(CanGoOn ? "ui/round_green" : "ui/round_grey");
        Heart.Child("Heart").Get<Image>().Picture = Picture(CanGoOn ? "ui/heart" : "runner/heart_empty");

        static Texture Picture(string name) => Run.Content.Get<Texture>(name);
    }

    void TryToRevive()
    {
        ForGround.pauseCounting = false;
        var city = Run.Prefs.GetInt(StartFlags.CityID) == 0 ? "l" : "c";
        if (LevelManager.Instance!._InfinityMode) LevelLog.Send((int)MyCharacter.MetersRun, EndlessLog, city);
        else LevelLog.Send(LevelManager.Instance.CurrentLevelNo + 1, StageLog, city);
        if (ShopData.KeyInHand >= ReviewCount) Revive(ReviewCount);
        else PurchaseLife();
    }

    /// <summary>The panel closes first: it need not hear that lives were spent.</summary>
    void Revive(int price)
    {
        MyCharacter.Instance!.Review();
        if (price > 0) ShopData.Instance.UseKey(price);
        ReviewCount *= 2;
    }
}
