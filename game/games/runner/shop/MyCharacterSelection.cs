/*
 * Runs the page where characters are browsed, tried on, bought and chosen. ChangeCharacter is the
 * centre: it stores the number in Shown, lets the figure strike a pose and wear the costume, then
 * fills in texts and price. Buying checks the stock, records ownership and choice, and only then
 * takes the payment. While the page is on, ShopData.OnFinishUpgrade leads back to ChangeCharacter
 * with the chosen number.
 */
using Playhouse.Engine.Animation;
using Playhouse.Engine.Interface;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.Runner;

/// <summary>The shop of characters: the baby tries them on.</summary>
public sealed class MyCharacterSelection : ShopPage
{
    const int Poses = 16;

    public List<clsCharacterSelection> CharacterSelection = [];
    public Label Descripation = new();

    /// <summary>The baby on show.</summary>
    public required IntroCharacterChange Figure;

    public clsAudio BuyButtonSound = new();

    /// <summary>Sixteen ways to show off a costume.</summary>
    public static StateMachine Moves { get; } = MakeMoves();

    public override Ownership Owned => Characters.Owned;

    /// <summary>
    /// Looked up by position, while Wear and Ownership get the same number as an ID, so entry n of
    /// the list must have ID n.
    /// </summary>
    clsCharacterSelection Current => CharacterSelection[Shown];

    public override void Show(int number) => ChangeCharacter(number);

    public override void Buy() => BuyCharacter();

    public override void Select() => SelectCharacter();

    public void ChangeCharacter(int id)
    {
        Shown = id;
        Greet();
        Figure.Wear(id);
        (Name.Text, Descripation.Text) = (Current.CharacterName, Current.Discripation);
        ShowState(Current.Currency, Cost(Current));
    }

    public void BuyCharacter()
    {
        var bought = Current;
        // A second press on an owned character ends here, so nothing is paid twice.
        if (Owned.Has(bought.ID)) return;
        if (Missing(bought) is { } missing)
        {
            Refuse(missing);
            return;
        }
        AudioManager.PlaySoundFx(BuyButtonSound);
        Owned.Take(bought.ID);
        Owned.Chosen = bought.ID;
        PurchaseConformation.Instance.ShowMessage(null, null, "You have a new Baby!", Run.Content.Get<Engine.Graphics.Texture>(Characters.Picture(bought.ID)));
        switch (bought.Currency)
        {
            case enumItemType.Robots: ShopData.Instance.UseRobots(bought.Robots); break;
            case enumItemType.Potion: ShopData.Instance.UsePotion(bought.Potions); break;
            default: ShopData.Instance.UseCoin(bought.Price); break;
        }
    }

    public void SelectCharacter()
    {
        Owned.Chosen = Shown;
        ChangeCharacter(Shown);
    }

    public override void Greet()
    {
        var figure = Figure.Get<Animator>();
        // Set before the trigger, because the transitions out of Any test both.
        figure.Set("AnimInt", Random.Next(Poses));
        figure.Trigger("Anim");
    }

    protected override void SwitchedOn()
    {
        Owned.Take(0);
        base.SwitchedOn();
        ShopData.OnFinishUpgrade += ShowChosen;
    }

    protected override void SwitchedOff()
    {
        // The event is static: without this, a page that is off would still be called and kept
        // alive.
        ShopData.OnFinishUpgrade -= ShowChosen;
        base.SwitchedOff();
    }

    /// <summary>
    /// The item doesn't matter; a character merely being browsed gives way to the chosen one.
    /// </summary>
    void ShowChosen(enumItemType item) => ChangeCharacter(Owned.Chosen);

    /// <returns>What there is too little of. A character that costs robots must be within reach of the coins as well.</returns>
    static enumItemType? Missing(clsCharacterSelection wanted)
    {
        // With Robots 3 and Price 500, a stock of 3 robots and 400 coins passes here and yields
        // Coin below. A price in potions leaves the coins unasked.
        if (ShopData.RobotsInHand < wanted.Robots) return enumItemType.Robots;
        if (wanted.Potions >= 1) return ShopData.PotionInHand < wanted.Potions ? enumItemType.Potion : null;
        return ShopData.CoinsInHand < wanted.Price ? enumItemType.Coin : null;
    }

    /// <summary>
    /// Must pick the same field per currency as the payment in BuyCharacter, or the price shown
    /// differs from the one taken.
    /// </summary>
    static int Cost(clsCharacterSelection character) => character.Currency switch
    {
        enumItemType.Robots => character.Robots,
        enumItemType.Potion => character.Potions,
        _ => character.Price,
    };

    static StateMachine MakeMoves()
    {
        var moves = new StateMachine { States = { new(GuestBaby.Idle, "idle_0") } };
        for (var i = 0; i < Poses; i++)
        {
            var pose = $"Pose {i}";
            moves.States.Add(new(pose, $"action_{i}") { Loops = false });
            // With AnimInt at 7, Anim leads from any state to Pose 7, which plays action_7.
            moves.Transitions.Add(new(StateMachine.Any, pose, If.Triggered("Anim"), If.Is("AnimInt", i)));
            moves.Transitions.Add(new(pose, GuestBaby.Idle));
        }
        return moves;
    }
}
