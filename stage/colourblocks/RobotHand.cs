using System.Numerics;
using Playhouse.Engine.Input;
using Playhouse.Game.Games.ColourBlocks;
using Playhouse.Stage.Play;

namespace Playhouse.Stage.ColourBlocks;

/// <summary>Plays the open level as a child could: one piece with the buttons, the next with strokes on the well, the third with keys.</summary>
public sealed class RobotHand(Player player)
{
    enum Way { Buttons, Strokes, Keys }

    /// <summary>Where strokes begin: the column and the row.</summary>
    static readonly Vector2 middle = new(5, 8);

    readonly Robot robot = new();
    int pieces;

    static Grid Grid => Board.main.Grid;

    Way Now => (Way)(pieces % 3);

    /// <summary>For moves files: plays on beside them, as long as the game is open, each piece all at once.</summary>
    public void GoOn()
    {
        if (player.Run.Scenes.Find<Board>() == null) return;
        robot.Play(Grid);
        player.After(0.8, GoOn);
    }

    /// <summary>Plays until something is true; false when the level has ended before.</summary>
    public bool PlayUntil(Func<bool> isTrue)
    {
        while (!isTrue())
        {
            if (Grid.state == STATE.GameOver) return false;
            if (Grid is { state: STATE.Running, HasPieceInPlay: true }) PlayPiece();
            player.Update();
        }
        return true;
    }

    void PlayPiece()
    {
        var plan = robot.Choose(Grid);
        for (var i = 0; i < plan.Colours; i++) Do("Change colour", Key.Space, Vector2.Zero);
        if (plan.Turns) Do("Rotate", Key.Up, new(0, -3));
        var (side, key) = plan.Shift < 0 ? ("Left", Key.Left) : ("Right", Key.Right);
        if (Now == Way.Strokes && plan.Shift != 0) Do(side, key, new(plan.Shift, 0));
        for (var i = 0; Now != Way.Strokes && i < Math.Abs(plan.Shift); i++) Do(side, key, default);
        while (Grid.state == STATE.Running && Grid.currentCellItems.Any(static item => item != null)) Drop();
        pieces++;
    }

    /// <param name="cells">The way of the stroke; none is a tap.</param>
    void Do(string button, Key key, Vector2 cells)
    {
        if (Now == Way.Buttons) player.Tap(player.Object(button));
        else if (Now == Way.Keys) player.Key(key);
        else Stroke(cells);
        player.Updates(3); // a button takes no second press at once
    }

    void Drop()
    {
        if (Now == Way.Strokes)
        {
            Stroke(new(0, 9));
            return;
        }
        var button = player.Run.Interface.PlaceOf(player.Object("Down"));
        if (Now == Way.Keys) player.Run.Input.PressKey(Key.Down);
        else player.Press(button.X / player.Run.Screen.Width, 1 - button.Y / player.Run.Screen.Height);
        player.Seconds(1);
        player.Run.Input.ReleaseAll();
        player.Update();
    }

    void Stroke(Vector2 cells)
    {
        var (from, to) = (Seen(middle), Seen(middle + cells));
        if (cells == Vector2.Zero) player.Tap(from.X, from.Y);
        else player.Drag(from.X, from.Y, to.X, to.Y, 0.1);
    }

    /// <summary>A cell as fractions of the picture from its top left.</summary>
    Vector2 Seen(Vector2 cell)
    {
        var at = player.Run.Graphics.MainCamera!.WorldToScreen(Board.main.Object.PointToWorld(Board.At(cell)));
        return new(at.X / player.Run.Screen.Width, 1 - at.Y / player.Run.Screen.Height);
    }
}
