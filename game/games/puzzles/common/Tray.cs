using System.Numerics;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Puzzles.Common;

/// <summary>What a board lies on. It makes the board as large as the layout has room for, and wraps its own picture around it.</summary>
public sealed class Tray : Component
{
    Vector2 board = Vector2.One, area = Vector2.One;

    /// <summary>Carries the board, which begins at the top left corner of an area around this object's middle.</summary>
    public required SceneObject Root { get; init; }

    /// <summary>The room for the board in the two layouts.</summary>
    public required Vector2 Sideways { get; init; }

    public required Vector2 Upright { get; init; }

    /// <summary>Width of the picture's edge around the board.</summary>
    public required float Margin { get; init; }

    /// <summary>What it hangs from: they keep to its upper corners, and a low board stays at the top of its room.</summary>
    public (SceneObject Left, SceneObject Right)? Pegs { get; init; }

    /// <summary>Both sizes count in the root's units.</summary>
    public void Hold(Vector2 boardSize, Vector2 areaSize)
    {
        (board, area) = (boardSize, areaSize);
        LateUpdate();
    }

    protected override void LateUpdate()
    {
        var room = Run.Screen.Orientation == Orientation.Portrait ? Upright : Sideways;
        var scale = Math.Min(room.X / board.X, room.Y / board.Y);
        var size = board * scale;
        var spare = (area - board) * scale / 2;
        Root.Scale = new(scale, scale, 1);
        Root.Position = new(spare.X, -spare.Y, 0);
        Get<Sprite>().Size = size + new Vector2(2 * Margin);
        if (Pegs is not { } pegs) return;
        Object.Position = new(0, (room.Y - size.Y) / 2, 0);
        pegs.Left.Position = new(-size.X / 2, size.Y / 2, 0);
        pegs.Right.Position = new(size.X / 2, size.Y / 2, 0);
    }
}
