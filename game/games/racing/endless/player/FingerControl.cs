using Playhouse.Engine.Input;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Racing.Endless;

/// <summary>
/// The mouse or a finger instead of a telephone's buttons. Held on the world, it lets the hero fly, or leads the car to its own height;
/// held on the button it shoots.
/// </summary>
public sealed class FingerControl(Control shootButton) : Component
{
    const float CloseEnough = 0.06f; // units between the car and the finger

    bool steers, shoots;

    protected override void Update()
    {
        var player = Get<TwoDEndlessPlayerControl>();
        Shoot(Get<HeroBabyShoot>(), shootButton.Held);
        if (Held is { } finger) Lead(player, finger);
        else if (steers) LetGo(player);
    }

    static Finger? Held
    {
        get
        {
            foreach (var finger in Run.Input.Fingers)
                if (finger.IsDown && !Run.Interface.Has(finger)) return finger;
            return null;
        }
    }

    void Shoot(HeroBabyShoot beam, bool held)
    {
        if (held == shoots) return;
        shoots = held;
        if (held) beam.Shoot();
        else beam.StopShoot();
    }

    void Lead(TwoDEndlessPlayerControl player, in Finger finger)
    {
        steers = true;
        if (!player.TopDownRacer)
        {
            player.Fly();
            return;
        }
        if (!player.GameStarted || HeightOf(finger) is not { } height) return;
        var way = height - player.Object.Position.Y;
        if (way > CloseEnough) player.PlayerUp();
        else if (way < -CloseEnough) player.PlayerDown();
        else LetGo(player);
    }

    void LetGo(TwoDEndlessPlayerControl player)
    {
        steers = false;
        player.StopFly();
        player.PlayerUpRealese();
        player.PlayerDownRealese();
    }

    /// <summary>Where the finger points at on the road.</summary>
    float? HeightOf(in Finger finger)
    {
        var road = Object.Parent!;
        var met = Engine.Graphics.Camera.Main!.RayAt(finger.Position).Meets(road.WorldPosition, road.Forward);
        return met is { } point ? road.FromWorld(point).Y : null;
    }
}
