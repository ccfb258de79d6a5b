using Playhouse.Engine.Graphics;
using Playhouse.Engine.Physics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Racing.Karts;

/// <summary>Lies on the course until a kart drives through it, and is back five seconds later. It always shows its front.</summary>
public abstract class PickupItemBase : Component
{
    const float ComesBack = 5; // seconds

    public void Hide() => Object.Active = false;

    public void Show() => Object.Active = true;

    protected abstract void OnPickupCollected(KartController kart);

    protected override void TriggerEntered(Collider other)
    {
        if (other.Body is not { } body) return;
        if (body.Object.Find<KartController>() is { } kart) OnPickupCollected(kart);
        SetTimer(nameof(Hide), 0); // the kart's driver is told only after this
        SetTimer(nameof(Show), ComesBack);
    }

    protected override void LateUpdate()
    {
        if (Camera.Main is { } camera) Object.WorldRotation = SceneObject.Looking(-camera.Object.Forward, camera.Object.Up);
    }
}

/// <summary>Throws a kart a metre up.</summary>
public sealed class JumpItem : PickupItemBase
{
    protected override void OnPickupCollected(KartController kart) => kart.Jump(1);
}

public sealed class OilSlickItem : PickupItemBase
{
    protected override void OnPickupCollected(KartController kart)
    {
        kart.SpeedPenalty(0.25f, 1, 1);
        kart.Wiggle(1);
    }
}

public sealed class SpeedBoostItem : PickupItemBase
{
    protected override void OnPickupCollected(KartController kart) => kart.SpeedBoost();
}

/// <summary>Slows a kart down and spins it.</summary>
public sealed class SpeedPenatlyItem : PickupItemBase
{
    protected override void OnPickupCollected(KartController kart)
    {
        kart.SpeedPenalty();
        kart.Spin(2);
    }
}
