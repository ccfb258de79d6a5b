using System.Numerics;

namespace Playhouse.Engine.Interface;

/// <summary>A row or column that is being filled.</summary>
readonly record struct GuiFlow(bool IsRow, Vector2 Next)
{
    public Vector2 Start { get; } = Next;

    /// <summary>Width and height so far.</summary>
    public Vector2 Used { get; init; }

    /// <summary>The part of the width that only fills up the row.</summary>
    public float Stretched { get; init; }

    public GuiFlow After(float width, float height, float gap)
    {
        var end = Next + new Vector2(width, height) - Start;
        return this with
        {
            Next = Next + (IsRow ? new Vector2(width + gap, 0) : new(0, height + gap)),
            Used = Vector2.Max(Used, end),
        };
    }
}
