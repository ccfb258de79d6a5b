using Playhouse.Engine.Input;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.Puzzles.ZelvoraInAppMemory;

/// <summary>Which of the two screens is shown. The back key and Return lead from play to the menu, and from the menu to the hub.</summary>
public sealed class Game : OnePerScene<Game>
{
    public required SceneObject menu, gamePlay;
    public required ZelvoraMemory memory;

    public enum State { MENU, GAME_PLAY }

    public State state { get; private set; }

    public void Show(State screen)
    {
        state = screen;
        gamePlay.Active = screen == State.GAME_PLAY;
        menu.Active = screen == State.MENU;
    }

    protected override void SwitchedOn() => Run.BackKey.Listen(this, BackOrder.Game, StepBack);

    protected override void Update()
    {
        if (Run.Input.Down(Key.Return) && !Way.IsTaken) StepBack();
    }

    bool StepBack()
    {
        if (state == State.GAME_PLAY) Show(State.MENU);
        else Scenes.Find<ZelvoraController>()?.exit();
        return true;
    }
}
