namespace Playhouse.Tests.Games.Wins;

/// <summary>Air hockey, basketball, darts, forest, space shooter and squirrel.</summary>
static class ArcadeWins
{
    public static readonly Win[] All = [];
}
