using Playhouse.Engine.Animation;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.Runner;

/// <summary>What a run has brought. It may offer something new to buy, and leads on.</summary>
public abstract class ResultScreen : Component
{
    /// <summary>Canvas units from the middle to the card, beside an offer and without one.</summary>
    const float BesideOffer = 0, Alone = 180;

    public Label CurrentScore = new(), TotalCoins = new("0", RunScreens.Count);

    /// <summary>Shown, and hidden, when the screen opens.</summary>
    public List<SceneObject> EnableObject = [], DisableObject = [];

    /// <summary>Offers to buy something.</summary>
    public CharacterSelectionPopup CharactersS = null!, CarS = null!;

    /// <summary>The chosen character, on the stage.</summary>
    public IntroCharacterChange Runner = null!;

    /// <summary>Holds the numbers.</summary>
    public SceneObject Card = null!;

    /// <summary>Shows the way on, and where on its button.</summary>
    public PointingHand Hand = null!;
    public readonly Place Rim = new(Anchor.Center, 1, 1, 0, -25);

    /// <summary>What happens when nobody chooses.</summary>
    public abstract void GoOn();

    public void MainMenue() => Leave("MainMenue");

    protected static void Leave(string scene) => Way.To(scene, withBreak: true);

    protected override void SwitchedOff() => ShopData.OnFinishUpgrade -= Refresh;

    /// <summary>Either panel is asked first; one offer is enough.</summary>
    protected void Offer()
    {
        var (first, second) = Random.Next(2) == 1 ? (CarS, CharactersS) : (CharactersS, CarS);
        var isOffered = first.CheckIfHaveMOneyToBuyCoins() || second.CheckIfHaveMOneyToBuyCoins();
        var place = Card.Get<Place>();
        place.Offset = place.Offset with { X = isOffered ? BesideOffer : Alone };
        // Beside an offer it would hide the price, and else what was earned.
        (Hand.FromLeft, Rim.Offset) = (!isOffered, Rim.Offset with { X = isOffered ? -125 : -85 });
    }

    protected void Open(bool dances)
    {
        CurrentScore.Set((int)MyCharacter.MetersRun);
        foreach (var item in EnableObject) item.Active = true;
        foreach (var item in DisableObject) item.Active = false;
        var baby = Runner.Get<Animator>();
        if (dances) baby.Set("Waiting", true);
        else baby.Trigger("Won");
        ShopData.OnFinishUpgrade += Refresh;
        TotalCoins.Set(ShopData.CoinsInHand);
    }

    /// <summary>Something was bought here; the runner puts it on.</summary>
    void Refresh(enumItemType item)
    {
        TotalCoins.Set(ShopData.CoinsInHand);
        Runner.Wear(Characters.Owned.Chosen);
        Runner.Get<Animator>().Trigger("Won");
    }
}
