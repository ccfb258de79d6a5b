using Playhouse.Engine.Graphics;
using Playhouse.Engine.Interface;

namespace Playhouse.Game.Frame;

/// <summary>Lies behind a page that opens over a game: it dims the game and keeps touches from it.</summary>
public static class PageVeil
{
    static readonly Color dusk = 0x352C78;

    /// <param name="depth">0 lets everything through, 1 nothing.</param>
    public static Box Make(float depth = 0.4f) => new(dusk.Fade(depth)) { Radius = 0, StopsTouches = true };
}
