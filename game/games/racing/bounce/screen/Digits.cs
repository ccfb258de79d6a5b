/*
 * Formats through a stack buffer; twelve characters hold even the lowest int, which takes eleven
 * with its sign.
 */
using System.Globalization;
using Playhouse.Engine.Interface;

namespace Playhouse.Game.Games.Racing.Bounce;

static class Digits
{
    /// <summary>A number with leading zeros.</summary>
    public static void Show(Label label, int number, int digits)
    {
        Span<char> text = stackalloc char[12];
        // Five places unless 4 is asked for; longer numbers keep their digits.
        number.TryFormat(text, out var length, digits == 4 ? "D4" : "D5", CultureInfo.InvariantCulture);
        label.Set(text[..length]);
    }
}
