using Playhouse.Engine.Animation;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Runner;

/// <summary>The buttons that start a power from stock. What cannot begin now stays there, and its picture shakes; where nothing is in stock, nothing happens.</summary>
public sealed class POwerUpButtons : Component
{
    readonly clsAudio refusal = new("effects/lock") { Volume = 0.6f };

    public clsAudio AudioClip = new();
    public required GUIScript Screen;

    public void StartJet()
    {
        if (Starts(ShopData.JetInHand, Screen.JetIMage, static player => player.Riding.FlyAction())) ShopData.JetInHand--;
    }

    public void StartKart()
    {
        if (Starts(ShopData.KartInHand, Screen.kartImagel, static player => player.Karting.KartAction(null))) ShopData.KartInHand--;
    }

    public void StartMagnet()
    {
        if (Starts(ShopData.MagnetInHjand, Screen.MagnetImage, static player => player.Powers.MagnetAction(null))) ShopData.MagnetInHjand--;
    }

    public void StartShiledAction()
    {
        if (Starts(ShopData.SupperPowerInHand, Screen.SupperPowerImage, static player => player.Powers.ShieldAction(null))) ShopData.SupperPowerInHand--;
    }

    public void StartJumpBall()
    {
        if (Starts(ShopData.JumpShoueInHand, Screen.SpringShoueImage, static player => player.Powers.JumpBallStart(null))) ShopData.JumpShoueInHand--;
    }

    bool Starts(int stock, Image picture, Func<MyCharacter, bool> power)
    {
        if (stock < 1 || MyCharacter.Instance is not { isGameOver: false } player) return false;
        if (!power(player))
        {
            picture.Object.Shake(14, 0.35f);
            AudioManager.PlaySoundFx(refusal);
            return false;
        }
        Screen.Begin(Screen.UpdatePuwerUpas());
        AudioManager.PlaySoundFx(AudioClip);
        return true;
    }
}
