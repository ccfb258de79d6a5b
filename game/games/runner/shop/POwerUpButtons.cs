using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Runner;

/// <summary>The buttons that start a power from stock. What cannot begin now stays there.</summary>
public sealed class POwerUpButtons : Component
{
    public clsAudio AudioClip = new();

    public void StartJet()
    {
        if (Starts(ShopData.JetInHand, static player => player.FlyAction())) ShopData.JetInHand--;
    }

    public void StartKart()
    {
        if (Starts(ShopData.KartInHand, static player => player.KartAction(null))) ShopData.KartInHand--;
    }

    public void StartMagnet()
    {
        if (Starts(ShopData.MagnetInHjand, static player => player.MagnetAction(null))) ShopData.MagnetInHjand--;
    }

    public void StartShiledAction()
    {
        if (Starts(ShopData.SupperPowerInHand, static player => player.ShieldAction(null))) ShopData.SupperPowerInHand--;
    }

    public void StartJumpBall()
    {
        if (Starts(ShopData.JumpShoueInHand, static player => player.JumpBallStart(null))) ShopData.JumpShoueInHand--;
    }

    bool Starts(int stock, Func<MyCharacter, bool> power)
    {
        if (stock < 1 || MyCharacter.Instance is not { isGameOver: false } player || !power(player)) return false;
        if (GUIScript.Instance is { } screen) screen.Begin(screen.UpdatePuwerUpas());
        AudioManager.PlaySoundFx(AudioClip);
        return true;
    }
}
