namespace Playhouse.Game.Games.Match3;

/// <summary>The score that wins a score level.</summary>
public sealed class TargetScoreCounter : Counter
{
    protected override int Count() => Session.Profile.firstStarScore;
}
