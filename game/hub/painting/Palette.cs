using System.Collections.Immutable;
using Playhouse.Engine.Graphics;

namespace Playhouse.Game.Hub.Painting;

/// <summary>The paints by number. 0 is the bare paper, which the eraser paints with; white is another paint than that.</summary>
public static class Palette
{
    public const int Paper = 0, Paints = 12;

    public static readonly ImmutableArray<Color> Colors =
    [
        0xFFFDF7,
        0xEE3D4A, 0xFF8C1A, 0xFFD52E, 0x3DBB5E, 0x7AD6F8, 0x2F80ED, 0x8B5FE6, 0xFF7EB3, 0xFFCFA8, 0xA86C3E, 0x4E4A5C, 0xFFFFFF,
    ];
}
