/*
 * Runs the kart shop: it shows one kart with its level marks and price, sells it for coins and
 * makes it the chosen one. Show and Select both lead to SelectCar, which sets Shown first, since
 * Current and the marks and price taken from it depend on that number. BuyCar ends in Select, so a
 * bought kart is chosen at once.
 */
using Playhouse.Engine.Animation;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Runner;

/// <summary>The shop of karts.</summary>
public sealed class BuyCarController : ShopPage
{
    public required List<clsBuyCar> Cars;

    /// <summary>Cover the marks of a level that the kart has not: its shield's, and its jump's.</summary>
    public SceneObject[] ALevel = [], SLevel = [];

    /// <summary>Carries the models.</summary>
    public required SceneObject Turntable;

    public override Ownership Owned => Karts.Owned;

    /// <summary>
    /// Goes by position, while SelectCar compares CarID, so each kart must stand in Cars at the
    /// index that equals its CarID.
    /// </summary>
    clsBuyCar Current => Cars[Shown];

    public override void Show(int number) => SelectCar(number);

    public override void Buy() => BuyCar();

    public void SelectCar(int ID)
    {
        Shown = ID;
        foreach (var car in Cars) car.MainObject!.Active = car.CarID == ID;
        // The first one has no levels.
        Cover(ALevel, ID == 0 ? 0 : Current.Amor);
        Cover(SLevel, ID == 0 ? 0 : Current.Jump);
        ShowState(enumItemType.Coin, Current.Coins);
    }

    public void BuyCar()
    {
        // A second press on a kart that is owned must not cost coins again.
        if (Owned.Has(Shown)) return;
        if (ShopData.CoinsInHand < Current.Coins)
        {
            Refuse(enumItemType.Coin);
            return;
        }
        Owned.Take(Shown);
        ShopData.Instance.UseCoin(Current.Coins);
        PurchaseConformation.Instance.ShowMessage(null, null, "You own a new car!", Run.Content.Get<Engine.Graphics.Texture>(Karts.Picture(Shown)));
        Select();
    }

    public override void Select()
    {
        Karts.Choose(Shown, Current.Jump, Current.Amor);
        SelectCar(Shown);
    }

    public override void Greet() => Turntable.TurnBy(new(0, 360, 0), 0.9f, Ease.OutBack);

    static void Cover(SceneObject[] covers, int level)
    {
        var reached = level <= covers.Length ? level : 0;
        // With three covers and level 2, covers 0 and 1 go and cover 2 stays; level 0 leaves all
        // of them on.
        for (var i = 0; i < covers.Length; i++) covers[i].Active = i >= reached;
    }
}
