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

    public Game() => Pages = new(Screens);

    public PageStack<State> Pages { get; }

    public State state
    {
        get => Pages.Page;
        set => Pages.Page = value;
    }

    protected override void Update()
    {
        if (Run.Input.Down(Key.Return) && !Way.IsTaken) Pages.Back();
    }

    SceneObject[] Screens(State of) => [of == State.MENU ? menu : gamePlay];
}
