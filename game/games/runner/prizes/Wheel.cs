using Playhouse.Engine;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Routines;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.Runner;

/// <summary>The fortune wheel: a stroke up or down or the button spins it, and the sector at which it stops is won.</summary>
public sealed class Wheel : Component
{
    const float SpinMinSpeed = 9, SpinMaxSpeed = 11; // degrees an update

    /// <summary>What the speed loses in a second.</summary>
    const float Slowing = 2;

    const float ActiveAgain = 0.5f; // seconds after a prize was looked at

    /// <summary>Speeds between which the sectors melt into one whirl.</summary>
    const float SeenBelow = 5, WhirlsAbove = 10;

    static readonly PerRun<enumWheelSelection> wheelSelection = new(static () => enumWheelSelection.Qustion);

    /// <summary>What the question mark may turn out to be.</summary>
    static readonly enumWheelSelection[] surprises =
    [
        enumWheelSelection.C100, enumWheelSelection.C1000, enumWheelSelection.C10000, enumWheelSelection.C200, enumWheelSelection.C500,
        enumWheelSelection.Life, enumWheelSelection.Magnet, enumWheelSelection.Shoue, enumWheelSelection.StreeingWheel, enumWheelSelection.SupperPower,
    ];

    /// <summary>The sector under the pointer.</summary>
    public static enumWheelSelection WheelSelection { get => wheelSelection.Value; set => wheelSelection.Value = value; }

    /// <summary>A record for each kind but the question mark and the bankruptcy.</summary>
    public clsWheelGifts[] WheelGifts =
    [
        new(enumWheelSelection.C100, new(PrizeCounter.Coins, 100)),
        new(enumWheelSelection.C200, new(PrizeCounter.Coins, 200)),
        new(enumWheelSelection.C500, new(PrizeCounter.Coins, 500)),
        new(enumWheelSelection.C1000, new(PrizeCounter.Coins, 1000)),
        new(enumWheelSelection.C10000, new(PrizeCounter.Coins, 2000)),
        new(enumWheelSelection.SupperPower, new(PrizeCounter.ShieldLevels, 1)),
        new(enumWheelSelection.Life, new(PrizeCounter.Lives, 1)),
        new(enumWheelSelection.Magnet, new(PrizeCounter.Magnets, 1)),
        new(enumWheelSelection.StreeingWheel, new(PrizeCounter.Karts, 1)),
        new(enumWheelSelection.Shoue, new(PrizeCounter.JumpShoes, 1)),
    ];

    /// <summary>Coins won at this wheel.</summary>
    public int TotalCoins;

    public Label Coins = new("0");

    /// <summary>How many pieces were won of the kinds that are no coins. They answer a touch once there are any.</summary>
    public readonly Dictionary<enumWheelSelection, (Button Button, Label Number)> Counters = [];

    /// <summary>Points at the button until the first spin, and again when the wheel is only tapped.</summary>
    public SceneObject Hand = null!;

    public SceneObject PressButton = null!;

    /// <summary>Shows the prize.</summary>
    public WheelGIfts Gift = null!;

    /// <summary>Lies over the sectors while they are too fast for the eye.</summary>
    public Sprite Whirl = null!;

    public bool isStartRotating, isWheelActive = true;

    /// <summary>Where a stroke began, in pixels from below.</summary>
    float? y;

    /// <summary>The spin button.</summary>
    public void SpeeinWHeel()
    {
        isStartRotating = true;
        Begin(RoateWheel());
    }

    public void setWheelActive() => Begin(SetWheelActiveDelay());

    public IEnumerator<Wait> SetWheelActiveDelay()
    {
        yield return Wait.Seconds(ActiveAgain);
        isWheelActive = true;
    }

    public IEnumerator<Wait> RoateWheel()
    {
        Hand.Active = PressButton.Active = false;
        Gift.Stand.Await(true);
        for (var speed = Random.Between(SpinMinSpeed, SpinMaxSpeed); speed >= 0; speed -= Slowing * Time.Delta)
        {
            Object.Turn = Object.Turn with { Z = (Object.Turn.Z - speed * Time.Pace) % 360 };
            Whirl.Tint = Color.White.Fade(Math.Clamp((speed - SeenBelow) / (WhirlsAbove - SeenBelow), 0, 1));
            yield return Wait.Frame;
        }
        Gift.Stand.Await(false);
        UpdateGift();
        PressButton.Active = true;
        isStartRotating = false;
    }

    /// <summary>Gives what the wheel has stopped at.</summary>
    public void UpdateGift()
    {
        Gift.Object.Active = true;
        switch (WheelSelection)
        {
            case enumWheelSelection.Bankrupt:
                Bankrupt();
                Gift.WitOutCharacter(null);
                break;
            case enumWheelSelection.Qustion:
                Gift.WitOutCharacter(Qustion());
                break;
            case var kind:
                Gift.WitOutCharacter(Win(kind));
                break;
        }
        UpdateText();
    }

    public Prize Qustion() => Win(Random.Pick(surprises));

    /// <summary>Takes back all that was won at this wheel.</summary>
    public void Bankrupt()
    {
        TotalCoins = 0;
        foreach (var gift in WheelGifts)
        {
            if (gift.Items != 0) gift.Prize.Counter.Add(-gift.Items);
            gift.Items = 0;
        }
    }

    public void UpdateText()
    {
        Coins.Set(TotalCoins);
        foreach (var gift in WheelGifts)
        {
            if (!Counters.TryGetValue(gift.selection, out var counter)) continue;
            counter.Button.Enabled = gift.Items != 0;
            counter.Number.Set(gift.Items);
        }
    }

    public void LoadMainmenue() => Way.To("MainMenue");

    protected override void Wake() => UpdateText();

    protected override void SwitchedOn() => Run.BackKey.Listen(this, BackOrder.Game, TakeBackKey);

    protected override void Update()
    {
        if (isStartRotating || !isWheelActive)
        {
            y = null;
            return;
        }
        var height = Run.Input.MousePosition.Y;
        if (Run.Input.Pressed)
        {
            y = Run.Interface.IsTouched ? null : height;
            if (y != null) Answer();
        }
        else if (Run.Input.Released && y is { } from)
        {
            if (MathF.Abs(height - from) >= 1) SpeeinWHeel();
            else Hand.Active = true;
        }
    }

    /// <summary>A touch lets it swing to and fro on its stand.</summary>
    void Answer()
    {
        Object.Parent!.Get<ClipPlayer>().Play();
        Scenes.Get<WheelPointer>().Push();
        Run.Sound.PlayOnce("effects/wheel_tick");
    }

    Prize Win(enumWheelSelection kind)
    {
        var gift = Array.Find(WheelGifts, gift => gift.selection == kind)!;
        gift.Items += gift.Prize.Amount;
        gift.Prize.Give();
        if (gift.Prize.Counter == PrizeCounter.Coins) TotalCoins += gift.Prize.Amount;
        return gift.Prize;
    }

    /// <summary>A spinning wheel is waited for.</summary>
    bool TakeBackKey()
    {
        if (!isStartRotating && isWheelActive) LoadMainmenue();
        return true;
    }
}
