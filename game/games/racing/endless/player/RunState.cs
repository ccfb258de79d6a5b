namespace Playhouse.Game.Games.Racing.Endless;

public enum RunState
{
    /// <summary>Until the first tap.</summary>
    Waiting,

    UnderWay,
    Over,
}
