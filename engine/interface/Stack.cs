using System.Numerics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Engine.Interface;

/// <summary>Lays its object's children out in rows, as a whole in the middle. They fill their cells, or keep the size of their <see cref="Place"/>.</summary>
public sealed class Stack : Component
{
    Vector2 start, room;
    int next;

    /// <summary>Children in a row.</summary>
    public int Columns { get; set; } = 1;

    /// <summary>Width and height of a cell, without the gap.</summary>
    public required Vector2 Cell { get; set; }

    public float Gap { get; set; } = 40;

    /// <summary>The rows begin at the top edge, as a list to scroll does.</summary>
    public bool FromTop { get; set; }

    internal void BeginContent(Vector2 size)
    {
        next = 0;
        room = Cell + new Vector2(Gap);
        var count = 0;
        foreach (var child in Object.Children) count += child.ActiveInTree ? 1 : 0;
        var rows = (count + Columns - 1) / Columns;
        var whole = new Vector2(Math.Min(Columns, Math.Max(1, count)), rows) * room - new Vector2(Gap);
        start = (size - whole) / 2;
        if (FromTop) start.Y = Gap;
    }

    internal void Arrange(ref Pane child, bool hasSize)
    {
        var cell = start + new Vector2(next % Columns, next / Columns) * room;
        next++;
        if (!hasSize) child.Size = Cell;
        child.Corner = cell + (Cell - child.Size) / 2;
    }
}
