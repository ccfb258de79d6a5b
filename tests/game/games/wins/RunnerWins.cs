namespace Playhouse.Tests.Games.Wins;

/// <summary>The runner and the road crossing.</summary>
static class RunnerWins
{
    public static readonly Win[] All = [];
}
