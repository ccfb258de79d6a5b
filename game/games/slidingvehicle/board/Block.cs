using System.Numerics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.SlidingVehicle;

/// <summary>
/// A vehicle as the rules know it: so many cells of a row or a column. Its object's scale is its size; a <see cref="CarView"/> shows it.
/// This file holds where it stands, the other one how it is moved.
/// </summary>
public sealed partial class Block : Component
{
    /// <summary>Half of a vehicle's length and width that counts when two of them touch.</summary>
    const float Reach = 0.49f;

    /// <summary>The one that must leave through the exit.</summary>
    public bool isMain { get; set; }

    public DIRECTION direction { get; private set; }
    public int countCells { get; private set; }

    /// <summary>The cells that it covers, ascending.</summary>
    public List<int> ij { get; } = [];

    /// <summary>Whole cells.</summary>
    public float scaleWidth { get; private set; }

    public float scaleHeight { get; private set; }

    public CarView? cv => Constructor.Instance.FindCarByBlock(this);

    /// <summary>The vehicle as a level file keeps it.</summary>
    public BT Data => new(IsHorizontal, ij[0], countCells);

    public bool IsHorizontal => direction == DIRECTION.Horizontal;

    /// <summary>The way that it can go, to the right or up.</summary>
    Vector3 Axis => IsHorizontal ? Vector3.UnitX : Vector3.UnitY;

    Vector2 HalfSize => new Vector2(scaleWidth, scaleHeight) / 2;

    /// <summary>To be called whenever its object was placed or scaled anew.</summary>
    public void Init()
    {
        var (grid, size) = (Grid.Instance, Object.Scale);
        (touchMode, wasTouch) = (TOUCH_MODE.Init, false);
        direction = size.X > size.Y ? DIRECTION.Horizontal : DIRECTION.Vertical;
        countCells = (int)MathF.Round(IsHorizontal ? size.X / grid.cellWidth : size.Y / grid.cellHeight);
        scaleWidth = (IsHorizontal ? countCells : 1) * grid.cellWidth;
        scaleHeight = (IsHorizontal ? 1 : countCells) * grid.cellHeight;
        var (first, last) = (grid.upperLeftPoint.Position, grid.lowerRightPoint.Position);
        (min, max) = IsHorizontal
            ? (first.X + scaleWidth / 2, last.X - scaleWidth / 2)
            : (last.Y + scaleHeight / 2, first.Y - scaleHeight / 2);
        SetIJ();
    }

    /// <summary>Finds the cells below it and snaps onto them.</summary>
    public void SetIJ()
    {
        ij.Clear();
        for (var i = 0; i < countCells; i++) ij.Add(Grid.Instance.CellAt(Middle(i)));
        ij.Sort();
        SetPosition();
    }

    public void SetPosition()
    {
        if (ij.Count > 0) Object.Position += (Grid.Instance.cells[ij[0]] - Middle(0)) * new Vector3(1, 1, 0);
    }

    /// <summary>Overlaps another vehicle.</summary>
    public bool CheckRectIntersect()
    {
        foreach (var other in Grid.Instance.blocks)
            if (!ReferenceEquals(other, this) && CheckRectIntersect(other)) return true;
        return false;
    }

    public bool CheckRectIntersect(Block other) => Grid.RectCollideRect(
        Flat(Object.Position), 2 * Reach * HalfSize, Flat(other.Object.Position), 2 * Reach * other.HalfSize);

    static Vector2 Flat(Vector3 place) => new(place.X, place.Y);

    /// <summary>The middle of one of its cells, counted from the left or from the top.</summary>
    Vector3 Middle(int cell)
    {
        var grid = Grid.Instance;
        var corner = Object.Position + new Vector3(-scaleWidth / 2, scaleHeight / 2, 0);
        var (across, down) = IsHorizontal ? (cell, 0) : (0, cell);
        return corner + new Vector3((across + 0.5f) * grid.cellWidth, -(down + 0.5f) * grid.cellHeight, 0);
    }
}
