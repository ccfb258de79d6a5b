using System.Numerics;
using Playhouse.Engine.Interface;

namespace Playhouse.Game.Games.Runner;

/// <summary>Leafs under a finger: a stroke to the left shows the next thing, one to the right the one before.</summary>
public sealed class SwipePad : Control
{
    const float Shortest = 2; // picture pixels

    float from;

    /// <summary>1 for the next thing, -1 for the one before.</summary>
    public required Action<int> Leafs { get; init; }

    /// <summary>The finger did not move.</summary>
    public required Action Tapped { get; init; }

    protected override bool IsSoft => false;

    protected override void Press(Vector2 point) => from = point.X;

    protected override void Release(Vector2 point)
    {
        var way = point.X - from;
        if (MathF.Abs(way) > Shortest) Leafs(way < 0 ? 1 : -1);
        else Tapped();
    }
}
