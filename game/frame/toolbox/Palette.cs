/*
 * Holds the fixed colours that the frame's parts share, so a changed value shows wherever it is
 * used, as Cream does in both Pill and Sprays.
 */
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Text;

namespace Playhouse.Game.Frame;

/// <summary>The colours of every toy, page and button, as art/toybox/palette.py names them.</summary>
public static class Palette
{
    public static readonly Color Sky = 0x9FD4E8;
    public static readonly Color Floor = 0xD8F6FA;
    public static readonly Color Cream = 0xFFF6E3;
    /// <summary>
    /// Follows the text style, so a change there reaches this colour too.
    /// </summary>
    public static readonly Color Ink = TextStyle.Ink;

    /// <summary>
    /// Sprays.Paper picks its confetti from Blue, Pink, Green, Orange and Yellow.
    /// </summary>
    public static readonly Color Blue = 0x2F80ED;
    public static readonly Color Pink = 0xF2548B;
    public static readonly Color Green = 0x3DBB5E;
    public static readonly Color Orange = 0xFF8C1A;
    public static readonly Color Yellow = 0xFFC21A;
    public static readonly Color Violet = 0x7B4DDB;
    public static readonly Color Red = 0xEE3D4A;

    /// <summary>
    /// Slightly grey at 244, 245, 247; Sprays writes 0xFFFFFF where it wants full white.
    /// </summary>
    public static readonly Color White = 0xF4F5F7;
    public static readonly Color Grey = 0xB8C4CE;
    public static readonly Color Wood = 0xE8B878;
    public static readonly Color Mint = 0xA6E8C8;
    public static readonly Color Peach = 0xFFC9A3;
    public static readonly Color Lilac = 0xCDB8F5;
    public static readonly Color Rose = 0xFFB8CF;
}
