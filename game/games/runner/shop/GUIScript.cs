using Playhouse.Engine;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Routines;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.Runner;

/// <summary>What the screen shows during a run: distance, coins, lives, and five buttons for the powers in stock.</summary>
public sealed class GUIScript : OnePerScene<GUIScript>
{
    /// <summary>Opacity of a power's picture when there is none left.</summary>
    internal const float Pale = 0.25f;

    const int MostHints = 5;
    const float HintTime = 6; // seconds

    /// <summary>Preference: how often a hand has pointed at a button.</summary>
    const string HintsShown = "HandShow";

    public required Label Score, Coins, Keys;

    /// <summary>The pause panel.</summary>
    public required SceneObject PaueRoot;

    // Of each power: how much of its time is over, its picture, how many are in stock, and a hand that points at it.
    public required Image SuperPowerTimer, SpringShoueTimer, MagnetTimer, JetTimer;
    public required Image SupperPowerImage, SpringShoueImage, MagnetImage, kartImagel, JetIMage;
    public required Label SupperPowerNumber, SpringShoueNumber, MagnetNumbrs, kartNumber, JetNumber;
    public required SceneObject HandSupperPower, HandShoue, HandMagnet, HandWheel, HandRocket;

    /// <summary>What the player rides, and for how much longer.</summary>
    public required Image TimerVehicale, vehicale;

    public required Texture Motor_Bike_Sprite, Jet_Sprite, JumperSprite;

    /// <summary>Light up once such a thing was picked up.</summary>
    public required SceneObject GiftScore, PotionScore, RobotScore;

    /// <summary>The badge of the ride, shown while there is one.</summary>
    public required SceneObject VehicleBadge;

    /// <summary>A power's picture is pale while it can't be used, and so is the button beneath it: the road is seen through both.</summary>
    public static void Show(Image picture, bool isBright)
    {
        foreach (var image in new[] { picture, picture.Object.Parent!.Get<Image>() }) image.Tint = image.Tint.Fade(isBright ? 1 : Pale);
    }

    /// <summary>Brings the five buttons up to date, and points at one of them in the first runs.</summary>
    public IEnumerator<Wait> UpdatePuwerUpas()
    {
        yield return Wait.EndOfFrame;
        var hints = Run.Prefs.GetInt(HintsShown);
        var mayPoint = hints < MostHints;
        Refresh(ShopData.SupperPowerInHand, SupperPowerNumber, SupperPowerImage, HandSupperPower);
        Refresh(ShopData.JumpShoueInHand, SpringShoueNumber, SpringShoueImage, HandShoue);
        Refresh(ShopData.MagnetInHjand, MagnetNumbrs, MagnetImage, HandMagnet);
        Refresh(ShopData.KartInHand, kartNumber, kartImagel, HandWheel);
        Refresh(ShopData.JetInHand, JetNumber, JetIMage, HandRocket);

        void Refresh(int stock, Label number, Image picture, SceneObject hand)
        {
            number.Object.Parent!.Active = stock >= 1;
            if (stock < 1) return;
            number.Set(stock);
            Show(picture, isBright: true);
            if (!mayPoint) return;
            mayPoint = false;
            Run.Prefs.SetInt(HintsShown, hints + 1);
            hand.Active = true;
            hand.After(HintTime, () => hand.Active = false);
        }
    }

    public void Pause() => PaueRoot.Active = true;

    public void RestartGame()
    {
        LevelManager.BlocksInScene.Clear();
        Way.To(Scenes.Active.Name);
    }

    protected override void SwitchedOn() => Run.BackKey.Listen(this, BackOrder.Game, TakeBackKey);

    protected override void Start() => Begin(UpdatePuwerUpas());

    protected override void Update() => Keys.Set(ShopData.KeyInHand);

    /// <summary>Out of a run by way of the pause.</summary>
    bool TakeBackKey()
    {
        if (PaueRoot.Active || MyCharacter.Instance is not { isGameOver: false }) return false;
        Pause();
        return true;
    }
}
