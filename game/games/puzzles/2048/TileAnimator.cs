using System.Numerics;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Puzzles.Board2048;

/// <summary>Slides a tile to its place, lets a new one grow in and a merged one pop.</summary>
public sealed class TileAnimator : Component
{
    const float SlideTime = 0.05f, GrowTime = 0.4f, PopTime = 0.09f, PopSize = 1.22f;

    /// <summary>No slide is under way.</summary>
    public bool IsFinished { get; private set; } = true;

    public void Slide(Vector3 to)
    {
        IsFinished = false;
        Object.MoveTo(to, SlideTime, Ease.OutSine).WhenDone(() => IsFinished = true);
    }

    public void Enter(float size)
    {
        Object.Scale = Vector3.Zero;
        Object.ScaleTo(size, GrowTime, Ease.OutBack);
    }

    public void Pop(float size) =>
        Object.ScaleTo(size * PopSize, PopTime, Ease.OutSine).Then(Object.ScaleTo(size, PopTime * 2, Ease.OutBack));
}
