namespace Playhouse.Tests.Games.Wins;

/// <summary>The boats and cars, the space race, the propeller and the traffic.</summary>
static class RacingWins
{
    public static readonly Win[] All = [];
}
