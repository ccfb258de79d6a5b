using System.Numerics;
using Playhouse.Engine.Graphics;

namespace Playhouse.Engine.Interface;

/// <summary>What the immediate interface remembers of a developer's window from one frame to the next.</summary>
sealed class GuiWindow
{
    readonly List<float> rowWidths = [];

    public Area Place;
    public Vector2 Size;

    /// <summary>The finger that drags it.</summary>
    public int Finger = -1;

    /// <summary>Rows that ended in this frame.</summary>
    public int Rows;

    /// <summary>Width that the current row had in the last frame, without stretched space.</summary>
    public float RowWidth => Rows < rowWidths.Count ? rowWidths[Rows] : 0;

    public void SetRowWidth(float width)
    {
        if (Rows == rowWidths.Count) rowWidths.Add(width);
        rowWidths[Rows++] = width;
    }
}

/// <summary>A row or column that is being filled.</summary>
readonly record struct GuiFlow(bool IsRow, Vector2 Next)
{
    public Vector2 Start { get; init; } = Next;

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
