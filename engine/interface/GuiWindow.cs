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
