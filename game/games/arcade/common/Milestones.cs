namespace Playhouse.Game.Games.Arcade.Common;

/// <summary>
/// When something new comes in a game without levels: with 2 points, 5, 9, 14 and so on, for ever. So small children see some of it, and who plays
/// well has time to look.
/// </summary>
static class Milestones
{
    public static int Passed(int points)
    {
        var passed = 0;
        for (var next = 2; points >= next; next += passed + 2) passed++;
        return passed;
    }
}
