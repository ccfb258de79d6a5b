namespace Playhouse.Game.Games.BoxTap;

/// <summary>One of the five buttons, and when it can be pressed.</summary>
/// <param name="Word">Its object is this word with "Button" behind it, its hand the word after "Hand".</param>
/// <param name="After">It never opens before this second...</param>
/// <param name="Every">...and then once in so many seconds,</param>
/// <param name="For">until so many more are over.</param>
/// <param name="Lesson">The level of the first group that teaches it: there it is open all the time, and before it never.</param>
public sealed record PowerUp(string Word, string Picture, int After, int Every, int For, int Lesson)
{
    /// <summary>From left to right.</summary>
    public static readonly PowerUp[] All =
    [
        new("Minimize", "minimize", After: 10, Every: 10, For: 3, Lesson: 7),
        new("Identical", "identical", After: 15, Every: 10, For: 2, Lesson: 9),
        new("Reorganize", "reorganize", After: 6, Every: 15, For: 5, Lesson: 12),
        new("DeleteSame", "delete_same", After: 4, Every: 14, For: 2, Lesson: 11),
        new("SuperStone", "super_stone", After: 0, Every: 13, For: 2, Lesson: 10),
    ];

    public string Button { get; } = Word + "Button";
    public string Hand { get; } = "Hand" + Word;

    /// <summary>Its lesson has come.</summary>
    public bool IsKnown(int group, int level) => group > 1 || level >= Lesson;

    /// <param name="second">Whole seconds since the level began.</param>
    public bool IsOpen(int group, int level, int second)
    {
        if (group == 1 && level <= Lesson) return level == Lesson;
        return second > After && second % Every <= For;
    }
}
