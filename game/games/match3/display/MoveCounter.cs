namespace Playhouse.Game.Games.Match3;

/// <summary>Moves left.</summary>
public sealed class MoveCounter : Counter
{
    protected override int Count() => Session.GetMovesCount();
}
