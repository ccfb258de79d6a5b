using Playhouse.Engine.Input;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Racing.Endless;

/// <summary>
/// The mouse or a finger instead of a telephone's buttons. Held on the world it lets the hero fly; the car it leads to its own height, after
/// a tap, too. Held on the button it shoots.
/// </summary>
public sealed class FingerControl(Control shootButton) : Component
{
    const float CloseEnough = 0.06f; // units between the car and where it was sent

    float? goal;
    bool shoots;

    /// <summary>A finger draws the car along, or keeps it in its lane. One that only rests on the glass does neither.</summary>
    public bool Leads => Held is { IsAtRest: false };

    protected override void Update()
    {
        var player = Get<TwoDEndlessPlayerControl>();
        Shoot(Get<HeroBabyShoot>(), shootButton.Held);
        if (player.TopDownRacer) Drive(player);
        else Fly(player);
    }

    /// <summary>A hand that only lies on the glass does not steer once another finger has.</summary>
    static Finger? Held
    {
        get
        {
            foreach (var finger in Run.Input.Fingers)
                if (finger is { IsDown: true, GaveWay: false } && !Run.Interface.Has(finger)) return finger;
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

    static void Fly(TwoDEndlessPlayerControl player)
    {
        if (Held != null) player.Fly();
        else player.StopFly();
    }

    void Drive(TwoDEndlessPlayerControl player)
    {
        if (!player.GameStarted) goal = null;
        else if (Held is { } finger && HeightOf(finger) is { } height) goal = Math.Clamp(height, player.minimumYPosition, player.maximumYPosition);
        if (goal is not { } wanted) return;
        var way = wanted - player.Object.Position.Y;
        if (way > CloseEnough) player.PlayerUp();
        else if (way < -CloseEnough) player.PlayerDown();
        else
        {
            goal = null;
            player.PlayerUpRealese();
            player.PlayerDownRealese();
        }
    }

    /// <summary>Where the finger points at on the road.</summary>
    float? HeightOf(in Finger finger)
    {
        var road = Object.Parent!;
        var met = Engine.Graphics.Camera.GetMain().RayAt(finger.Position).Meets(road.WorldPosition, road.Forward);
        return met is { } point ? road.FromWorld(point).Y : null;
    }
}
