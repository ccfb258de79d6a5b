using Playhouse.Engine.Routines;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Runner;

/// <summary>The buttons that start a power from stock. It runs on the player, and so goes on when the buttons are hidden.</summary>
public sealed class POwerUpButtons : Component
{
    public clsAudio AudioClip = new();

    public void StartJet()
    {
        if (ShopData.JetInHand < 1) return;
        ShopData.JetInHand--;
        Begin(static player => player.FlyAction());
    }

    public void StartKart()
    {
        if (ShopData.KartInHand < 1 || MyCharacter.Instance is not { } player) return;
        ShopData.KartInHand--;
        player.KartAction(null, null);
        Pressed();
    }

    public void StartMagnet()
    {
        if (ShopData.MagnetInHjand < 1) return;
        ShopData.MagnetInHjand--;
        Begin(static player => player.MagnetAction(null));
    }

    public void StartShiledAction()
    {
        if (ShopData.SupperPowerInHand < 1) return;
        ShopData.SupperPowerInHand--;
        Begin(static player => player.ShieldAction(null));
    }

    public void StartJumpBall()
    {
        if (ShopData.JumpShoueInHand < 1) return;
        ShopData.JumpShoueInHand--;
        Begin(static player => player.JumpBallStart(null));
    }

    void Begin(Func<MyCharacter, IEnumerator<Wait>> power)
    {
        if (MyCharacter.Instance is { } player) player.Begin(power(player));
        Pressed();
    }

    void Pressed()
    {
        if (GUIScript.Instance is { } screen) screen.Begin(screen.UpdatePuwerUpas());
        AudioManager.PlaySoundFx(AudioClip);
    }
}
