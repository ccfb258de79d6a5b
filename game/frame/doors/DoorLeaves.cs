using System.Numerics;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Frame;

/// <summary>Moves the two leaves, also while game time stands still: they meet with a thump, press into each other, and slide back into the walls.</summary>
public sealed class DoorLeaves : Component
{
    const float CloseTime = 0.3f, OpenTime = 0.34f; // seconds
    const float ThumpBegins = CloseTime - 0.13f; // the sound swells before it thumps
    const float Squeeze = 0.025f, SqueezeTime = 0.2f; // how far they press into each other, as a part of the way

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
            Gap = time < CloseTime ? from * (1 - fall * fall) : Press((time - CloseTime) / SqueezeTime);
            if (Passes(ThumpBegins, before)) Run.Sound.PlayOnce("effects/door_close");
        }
        else
        {
            var way = Math.Min(1, time / OpenTime);
            Gap = from + (1 - from) * way * way * (3 - 2 * way);
        }
        if (Passes(closes ? CloseTime : OpenTime, before)) Get<AnimationEvent>().FinishAnimation();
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

    static float Press(float part) => part >= 1 ? 0 : -Squeeze * MathF.Sin(part * MathF.PI) * (1 - part);
}
