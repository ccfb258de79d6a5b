/*
 * Turns a press on one of the five buttons into a power for the running character. Each Start
 * method hands Press the current stock, a way to store the rest, the picture and the power to try;
 * Press does the same steps for all of them.
 */
using Playhouse.Engine.Animation;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Runner;

/// <summary>The buttons that start a power from stock. A press takes one, also when the power cannot begin now: its picture shakes then.</summary>
public sealed class POwerUpButtons : Component
{
    public clsAudio AudioClip = new();
    public required GUIScript Screen;

    public void StartJet() =>
        Press(ShopData.JetInHand, static left => ShopData.JetInHand = left, Screen.JetIMage, static player => player.Riding.FlyAction());

    public void StartKart() =>
        Press(ShopData.KartInHand, static left => ShopData.KartInHand = left, Screen.kartImagel, static player => player.Karting.KartAction(null));

    public void StartMagnet() =>
        Press(ShopData.MagnetInHjand, static left => ShopData.MagnetInHjand = left, Screen.MagnetImage, static player => player.Powers.MagnetAction(null));

    public void StartShiledAction() =>
        Press(ShopData.SupperPowerInHand, static left => ShopData.SupperPowerInHand = left, Screen.SupperPowerImage,
            static player => player.Powers.ShieldAction(null));

    public void StartJumpBall() =>
        Press(ShopData.JumpShoueInHand, static left => ShopData.JumpShoueInHand = left, Screen.SpringShoueImage,
            static player => player.Powers.JumpBallStart(null));

    /// <summary>
    /// Without stock, without a character or after the game is over, nothing is taken and no sound
    /// plays. Otherwise the smaller stock is stored before UpdatePuwerUpas reads it: the last one
    /// leaves 0, which hides the badge. A power that returns false has still cost one.
    /// </summary>
    void Press(int stock, Action<int> keep, Image picture, Func<MyCharacter, bool> power)
    {
        if (stock < 1 || MyCharacter.Instance is not { isGameOver: false } player) return;
        keep(stock - 1);
        if (!power(player)) picture.Object.Shake(14, 0.35f);
        Screen.Begin(Screen.UpdatePuwerUpas());
        AudioManager.PlaySoundFx(AudioClip);
    }
}
