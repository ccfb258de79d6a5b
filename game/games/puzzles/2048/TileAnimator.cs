using System.Numerics;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Puzzles.Board2048;

/// <summary>Slides a tile to its place, lets a new one grow in and a merged one pop.</summary>
public sealed class TileAnimator : Component
{
    public const float SlideTime = 0.05f;

    const float GrowTime = 0.4f;
    const float PopSize = 0.22f, PopTime = 0.27f, LeaveTime = 0.15f;

    float enteredAt, poppedAt = float.NegativeInfinity;

    bool isAnimationFinished = true;

    /// <summary>No slide is under way.</summary>
    public bool isFinished() => isAnimationFinished;

    public void animatePositionChange(Vector3 to)
    {
        isAnimationFinished = false;
        Object.MoveTo(to, SlideTime, Ease.OutSine).WhenDone(animationFinished);
    }

    public void animationFinished() => isAnimationFinished = true;

    public void entryAnimation() => (enteredAt, Object.Scale) = (Time.Now, Vector3.Zero);

    public void Pop() => poppedAt = Time.Now;

    public void Leave()
    {
        Enabled = false;
        Object.ScaleTo(0, LeaveTime).WhenDone(() => Object.Remove());
    }

    /// <summary>Its size follows from the clock alone: however quickly moves follow each other, it ends as large as all others.</summary>
    protected override void Update()
    {
        var grown = Ease.OutBack.At(Math.Min(1, (Time.Now - enteredAt) / GrowTime));
        var popped = (Time.Now - poppedAt) / PopTime;
        var swell = popped < 1 ? PopSize * MathF.Sin(MathF.PI * MathF.Sqrt(popped)) : 0;
        Object.Scale = new(Table.tileSize * grown * (1 + swell));
    }
}
