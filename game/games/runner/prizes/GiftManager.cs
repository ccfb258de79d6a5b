using Playhouse.Engine.Animation;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Routines;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.Runner;

/// <summary>The gift box after a run. What was in it can be raised up to five times.</summary>
public sealed class GiftManager : Wrapped
{
    const string Waiting = "GiftWaiting"; // preference
    const float NextAfter = 5, OfferAfter = 5, Celebrates = 0.3f; // seconds

    /// <summary>So many offers always come, and two more by the toss of a coin.</summary>
    const int SureOffers = 3, MostOffers = 5;

    static readonly Prize[] prizes =
    [
        new(PrizeCounter.Coins, 50), new(PrizeCounter.Coins, 100), new(PrizeCounter.Coins, 200), new(PrizeCounter.Coins, 300), new(PrizeCounter.Coins, 400),
        new(PrizeCounter.Coins, 500), new(PrizeCounter.Magnets, 1), new(PrizeCounter.Karts, 1), new(PrizeCounter.SuperPowers, 1), new(PrizeCounter.JetPacks, 1),
        new(PrizeCounter.JumpShoes, 1),
    ];

    static readonly MotionClip doubleUp = new("double up animation") { Curves = { { Property.Spin, (0, 0), (0.1f, 14), (0.3f, -14), (0.4f, 0) } } };

    public required PrizeStand Stand;

    /// <summary>Shown, and hidden, when the box is open.</summary>
    public List<SceneObject> EnableObjectAfterAnimatioon = [], DisableOPenBox = [];

    /// <summary>Appears whenever the button goes.</summary>
    public required SceneObject partical;

    public clsAudio ButtonSound = new(), ParticleSound = new();
    public List<Texture> texture = [.. GiftBox.Papers];
    public List<MeshVisual> rs = [];
    public int GiftID;

    /// <summary>The amount as it is shown now.</summary>
    public int TVal;

    /// <summary>Offers made so far.</summary>
    public int SpawnedTime;

    public Button DoubleUPButon = null!;

    /// <summary>What could be raised, on the button.</summary>
    public required Image Offered;

    public required SceneObject nextButton;

    /// <summary>A gift was found on the street and has not been opened yet, perhaps in an earlier run.</summary>
    public static bool Waits
    {
        get => Engine.Run.Current.Prefs.GetInt(Waiting) == 1;
        set => Engine.Run.Current.Prefs.SetInt(Waiting, value ? 1 : 0);
    }

    public static IEnumerable<PrizeCounter> Counters => prizes.Select(static prize => prize.Counter);

    public override void BoxOPen()
    {
        foreach (var item in EnableObjectAfterAnimatioon) item.Active = true;
        foreach (var item in DisableOPenBox) item.Active = false;
        Begin(ActivateButton());
        GiftID = Random.Next(prizes.Length);
        var prize = prizes[GiftID];
        prize.Give();
        Waits = false;
        TVal = prize.Amount;
        Offered.Picture = Run.Content.Get<Texture>(prize.Counter.Icon);
        Stand.Show(prize);
        UpdateDoubleValue();
    }

    /// <summary>Offers to raise the prize, or not any more.</summary>
    public void UpdateDoubleValue()
    {
        if (SpawnedTime < SureOffers || (SpawnedTime < MostOffers && Random.Next(2) == 1))
        {
            DoubleUPButon.Usable = true;
            DoubleUPButon.Object.Active = true;
            AudioManager.PlaySoundFx(ButtonSound);
            SpawnedTime++;
        }
        else
        {
            SpawnedTime = 1;
        }
    }

    public void DoubleUPBUttonClick()
    {
        DoubleUPButon.Usable = false;
        DoubleUPButon.Get<ClipPlayer>().Play(doubleUp, loops: true);
        AdBreak.Ask(this, _ => Raise(), instant: true);
    }

    protected override void Wake() => GiftBox.Wrap(rs, texture[AddRandomTexture.TextureIndx]);

    /// <summary>The player gets half of what is shown then.</summary>
    void Raise()
    {
        TVal = TVal / SpawnedTime * (SpawnedTime + 1);
        var counter = prizes[GiftID].Counter;
        counter.Add(TVal / 2);
        if (!Object.ActiveInTree) return; // the player has gone on meanwhile
        Stand.Raise(new Prize(counter, TVal).Text);
        Begin(UpdateDoubleUpwithDelay());
    }

    IEnumerator<Wait> ActivateButton()
    {
        yield return Wait.Seconds(NextAfter);
        nextButton.Active = true;
    }

    IEnumerator<Wait> UpdateDoubleUpwithDelay()
    {
        yield return Wait.Seconds(Celebrates);
        var button = DoubleUPButon.Object;
        button.Get<ClipPlayer>().Stop();
        (button.Turn, button.Active) = (default, false);
        partical.Active = false;
        partical.Active = true;
        AudioManager.PlaySoundFx(ParticleSound);
        yield return Wait.Seconds(OfferAfter);
        UpdateDoubleValue();
    }
}
