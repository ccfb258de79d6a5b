using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame.Touching;

namespace Playhouse.Game.Games.Puzzles.ZelvoraInAppMemory;

/// <summary>A button of the menu that starts a board of its size.</summary>
public sealed class ButtonCategory : ButtonAct
{
    public int rows = 4, cols = 4;

    /// <summary>Seen once a board of this size has been cleared.</summary>
    public required SceneObject star;

    public override void ButtonAction()
    {
        var game = Game.Instance;
        (game.memory.rows, game.memory.cols) = (rows, cols);
        game.state = Game.State.GAME_PLAY;
    }

    protected override void SwitchedOn() => star.Active = new Records(rows, cols).Tries != null;
}
