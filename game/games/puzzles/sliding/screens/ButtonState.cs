using Playhouse.Game.Frame.Touching;

namespace Playhouse.Game.Games.Puzzles.Zelvora15Puzzle;

/// <summary>A button that leads to a screen.</summary>
public sealed partial class ButtonState(Game.State state) : ButtonAct
{
    /// <summary>It also works in the moments between the solved board and the success screen.</summary>
    public bool isActiveOnPuzzleSolved;

    /// <summary>It goes on to the next picture.</summary>
    public bool tableTexturesIndexInc;

    public override void ButtonAction()
    {
        if (showZelvoraVideoAds) ZelvoraVideoAds();
        else _Action();
    }

    void _Action()
    {
        var game = Game.Instance;
        if (game.table.isPuzzleSolved && !isActiveOnPuzzleSolved) return;
        if (tableTexturesIndexInc) game.tableTexturesIndex = (game.tableTexturesIndex + 1) % game.tableTextures.Length;
        game.state = state;
    }
}
