/*
 * Fills two labels with the present and best values of the board in each LateUpdate, and switches
 * the confetti by isSolved. Each text is put together piece by piece on the stack: every Write
 * returns the length it used, so that the next one begins behind it.
 */
using System.Globalization;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.Puzzles.ZelvoraInAppMemory;

/// <summary>Shows time and tries beside the records of the board's size, and lets confetti rain on a cleared board.</summary>
public sealed class Scoreboard : Component
{
    public required Label timeLabel, triesLabel;
    public required Confetti confetti;

    protected override void LateUpdate()
    {
        var board = ZelvoraMemory.Instance;
        Show(timeLabel, "Time: ", board.time, board.Records.Time, "N1");
        Show(triesLabel, "Tries: ", board.tries, board.Records.Tries, "F0");
        confetti.Rains = board.isSolved;
    }

    static void Show(Label label, string caption, double now, double? best, string format)
    {
        // Holds the whole line, such as "Time: 12.3 / Best: ?". Words that do not fit make CopyTo
        // throw; a number that does not fit is left out.
        Span<char> text = stackalloc char[160];
        var length = Write(text, caption);
        length += Write(text[length..], now, format);
        length += Write(text[length..], " / Best: ");
        length += best is { } record ? Write(text[length..], record, format) : Write(text[length..], "?");
        label.Set(text[..length]);
    }

    static int Write(Span<char> text, string words)
    {
        words.CopyTo(text);
        return words.Length;
    }

    static int Write(Span<char> text, double number, string format) =>
        number.TryFormat(text, out var length, format, CultureInfo.InvariantCulture) ? length : 0;
}
