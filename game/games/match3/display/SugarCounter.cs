namespace Playhouse.Game.Games.Match3;

/// <summary>Sugar cubes still to bring down.</summary>
public sealed class SugarCounter : Counter
{
    protected override int Count() => Session.targetSugarDropsCount;
}
