using System.Numerics;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Puzzles.Board2048;

/// <summary>Slides a tile to its place, lets a new one grow in and a merged one pop.</summary>
public sealed class TileAnimator : Component
{
    public const float SlideTime = 0.05f;

    const float GrowTime = 0.4f;
    const float PopSize = 1.22f, PopTime = 0.09f, PressedSize = 0.88f, PressTime = 0.06f;
    const float LeanReach = 0.16f, LeanTime = 0.22f;

    /// <summary>No slide is under way.</summary>
    public bool IsFinished { get; private set; } = true;

    public void Slide(Vector3 to)
    {
        IsFinished = false;
        Object.MoveTo(to, SlideTime, Ease.OutSine).WhenDone(() => IsFinished = true);
    }

    /// <summary>Twice towards a neighbour and back.</summary>
    public void Lean(Vector3 way) => Object.MoveTo(Object.Position + way * LeanReach, LeanTime).PingPong().Repeat(2);

    public void Enter()
    {
        Object.Scale = Vector3.Zero;
        Object.ScaleTo(Table.TileSize, GrowTime, Ease.OutBack);
    }

    public void Pop() => SpringFrom(PopSize, PopTime);

    /// <summary>Gives way to a finger.</summary>
    public void Press() => SpringFrom(PressedSize, PressTime);

    void SpringFrom(float size, float time) =>
        Object.ScaleTo(Table.TileSize * size, time, Ease.OutSine).Then(Object.ScaleTo(Table.TileSize, time * 2, Ease.OutBack));
}
