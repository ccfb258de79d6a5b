using System.Numerics;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Hub;

/// <summary>When night falls the baby hops into its bed and the blanket comes up; in the morning it hops out again, and the bed goes.</summary>
sealed class Bed(SceneObject baby, Night night, CameraWork camera) : Component
{
    const float MoveTime = 0.6f, Hop = 0.55f; // seconds, units
    const float Folded = 0.4f, Flat = 0.3f; // parts of the blanket's length and height while it lies at the bed's foot
    const float LeansBack = 13; // degrees

    /// <summary>Seconds after nightfall, matched with the baby's movement.</summary>
    const float LiesDown = 0.2f, IsCovered = 1.1f, WakesUp = 8, GetsUp = 8.45f, Goes = 9.2f;

    static readonly Vector3 seat = new(0, 0.6f, 1.3f);
    static readonly View near = new(MainPage.Nursery.Upright, new(0.5f, 0.5f, 1.47f)); // an upright page is just as wide as the bed

    float time, slept;

    protected override void Wake() => Update();

    protected override void Update()
    {
        time += Time.Delta;
        if (night.Passed > 0) slept += Time.Delta;
        Object.Scale = new(MathF.Max(0.001f, Done(time, 0, Ease.OutBack) - Done(slept, Goes, Ease.InBack)));

        var isIn = Done(slept, LiesDown) - Done(slept, GetsUp);
        baby.Position = seat * isIn + new Vector3(0, Hop * MathF.Sin(isIn * MathF.PI), 0);
        baby.Turn = new(LeansBack * isIn, 0, 0);
        var isCovered = Done(slept, IsCovered) - Done(slept, WakesUp);
        Object.Child("Blanket").Scale = new(1, float.Lerp(Flat, 1, isCovered), float.Lerp(Folded, 1, isCovered));
        camera.Frame(slept is > LiesDown and < GetsUp ? near : MainPage.Nursery);
    }

    static float Done(float time, float begins, Ease ease = Ease.InOutSine) => ease.At(Math.Clamp((time - begins) / MoveTime, 0, 1));
}
