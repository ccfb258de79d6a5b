namespace Playhouse.Game.Games.Match3;

/// <summary>Chips of one colour still to collect.</summary>
public sealed class ColorCounter(int id) : Counter
{
    protected override int Count() => Session.countOfEachTargetCount[id];
}
