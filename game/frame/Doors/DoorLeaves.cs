using System.Numerics;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Frame;

/// <summary>Moves the two leaves: they meet with a thump, and slide back into the walls. It goes on while game time stands still.</summary>
public sealed class DoorLeaves : Component
{
    const float CloseTime = 0.36f, OpenTime = 0.42f; // seconds
    const float Recoil = 0.018f, RecoilTime = 0.22f; // how far they bounce apart, as a part of the way

    public SceneObject Left = null!, Right = null!;

    public string Thump = "effects/door_shut", Creak = "effects/door_open";

    float from = 1, time = 1; // 0 is shut, 1 is open
    bool closes;

    /// <summary>0 when shut, 1 when the leaves are gone.</summary>
    public float Gap { get; private set; } = 1;

    public void DoorClose() => Begin(closes: true);

    public void DoorOpen()
    {
        Begin(closes: false);
        Run.Sound.PlayOnce(Creak);
    }

    void Begin(bool closes) => (this.closes, from, time) = (closes, Gap, 0);

    protected override void Animate()
    {
        var before = time;
        time += Time.RealDelta;
        if (closes)
        {
            var fall = Math.Min(1, time / CloseTime);
            Gap = from * (1 - fall * fall);
            if (Passed(before, CloseTime)) Run.Sound.PlayOnce(Thump);
            if (time > CloseTime) Gap = Bounce((time - CloseTime) / RecoilTime);
            if (Passed(before, CloseTime + RecoilTime)) Get<AnimationEvent>().FinishAnimation();
        }
        else
        {
            var way = Math.Min(1, time / OpenTime);
            Gap = from + (1 - from) * way * way * (3 - 2 * way);
            if (Passed(before, OpenTime)) Get<AnimationEvent>().FinishAnimation();
        }
        Place(Left, -Gap);
        Place(Right, Gap);
    }

    bool Passed(float before, float moment) => before < moment && time >= moment;

    static float Bounce(float part) => part >= 1 ? 0 : Recoil * MathF.Sin(part * MathF.PI) * (1 - part);

    static void Place(SceneObject leaf, float gap) =>
        leaf.Position = new Vector3(gap * leaf.GetAbove<Canvas>()!.Size.X / 2, 0, 0);
}
