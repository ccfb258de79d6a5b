using Playhouse.Engine.Input;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Puzzles.Zelvora15Puzzle;

/// <summary>Turns the release of an arrow key, or of W, A, S or D, into a message; one a frame at most.</summary>
public sealed class Gestures : Component
{
    static readonly (Key Arrow, Key Letter, string Message)[] keys =
    [
        (Key.Right, Key.D, nameof(Table.GestureRight)),
        (Key.Left, Key.A, nameof(Table.GestureLeft)),
        (Key.Down, Key.S, nameof(Table.GestureDown)),
        (Key.Up, Key.W, nameof(Table.GestureUp)),
    ];

    public SceneObject? gestureListener;

    protected override void Update()
    {
        if (gestureListener == null || !Table.Instance.TakesInput) return;
        foreach (var (arrow, letter, message) in keys)
        {
            if (!Run.Input.Up(arrow) && !Run.Input.Up(letter)) continue;
            gestureListener.Send(message);
            return;
        }
    }
}
