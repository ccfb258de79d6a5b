using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.BoxTap;

/// <summary>One of the five buttons, and when it can be pressed.</summary>
/// <param name="Word">Its object is this word with "Button" behind it, its hand the word after "Hand".</param>
/// <param name="After">It never opens before this second...</param>
/// <param name="Every">...and then once in so many seconds,</param>
/// <param name="For">until so many more are over.</param>
/// <param name="Lesson">The level of the first group that teaches it: there it is open all the time, and before it never.</param>
public sealed record PowerUp(string Word, string Picture, int After, int Every, int For, int Lesson)
{
    public static readonly PowerUp[] All =
    [
        new("Minimize", "minimize", 10, 10, 3, 7), new("Identical", "identical", 15, 10, 2, 9), new("Reorganize", "reorganize", 6, 15, 5, 12),
        new("SuperStone", "super_stone", 0, 13, 2, 10), new("DeleteSame", "delete_same", 4, 14, 2, 11),
    ];

    public string Button { get; } = Word + "Button";
    public string Hand { get; } = "Hand" + Word;

    /// <param name="second">Whole seconds since the level began.</param>
    public bool IsOpen(int group, int level, int second) =>
        group == 1 && level == Lesson || (group > 1 || level > Lesson) && second > After && second % Every <= For;
}
