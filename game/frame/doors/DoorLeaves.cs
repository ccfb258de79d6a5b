using System.Numerics;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Frame;

/// <summary>Moves the two leaves: they meet with a thump, and slide back into the walls. It goes on while game time stands still.</summary>
public sealed class DoorLeaves : Component
{
    const float CloseTime = 0.36f, OpenTime = 0.42f; // seconds
    const float ThumpBegins = CloseTime - 0.13f; // the sound swells before it thumps
    const float Recoil = 0.03f, RecoilTime = 0.2f; // how far they bounce apart, as a part of the way

    public SceneObject Left = null!, Right = null!;

    /// <summary>What stands before the doors and sinks away as they open.</summary>
    public SceneObject Floor = null!;

    float from = 1, time = 1;
    bool closes;

    /// <summary>0 when shut, 1 when the leaves are gone.</summary>
    public float Gap { get; private set; } = 1;

    /// <summary>The leaves have met and not yet parted.</summary>
    public bool HaveMet => closes && time >= CloseTime;

    public void DoorClose() => Begin(true);

    public void DoorOpen()
    {
        Begin(false);
        Run.Sound.PlayOnce("effects/door_open");
    }

    protected override void Animate()
    {
        var before = time;
        time += Time.RealDelta;
        if (closes)
        {
            var fall = Math.Min(1, time / CloseTime);
            Gap = time < CloseTime ? from * (1 - fall * fall) : Bounce((time - CloseTime) / RecoilTime);
            if (Passes(ThumpBegins, before)) Run.Sound.PlayOnce("effects/door_close");
        }
        else
        {
            var way = Math.Min(1, time / OpenTime);
            Gap = from + (1 - from) * way * way * (3 - 2 * way);
        }
        if (Passes(closes ? CloseTime + RecoilTime : OpenTime, before)) Get<AnimationEvent>().FinishAnimation();
        Place();
    }

    void Begin(bool close)
    {
        (closes, from, time) = (close, Gap, 0);
        Place();
    }

    void Place()
    {
        var size = Left.GetAbove<Canvas>().Size;
        Left.Position = new Vector3(-Gap * size.X / 2, 0, 0);
        Right.Position = new Vector3(Gap * size.X / 2, 0, 0);
        Floor.Position = new Vector3(0, Gap * Gap * size.Y / 4, 0);
    }

    bool Passes(float moment, float before) => before < moment && time >= moment;

    static float Bounce(float part) => part >= 1 ? 0 : Recoil * MathF.Sin(part * MathF.PI) * (1 - part);
}
