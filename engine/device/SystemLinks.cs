/*
 * Hands pages to the system through SDL and logs a failure.
 */
using SDL;

namespace Playhouse.Engine.Device;

/// <summary>The player's own browser.</summary>
sealed class SystemLinks(Log log) : ILinks
{
    public bool IsAway { get; set; }

    public bool Open(Uri page)
    {
        // A failed opening also clears IsAway.
        IsAway = SDL3.SDL_OpenURL(page.AbsoluteUri);
        if (!IsAway) log.Warning($"no browser opened {page}: {SDL3.SDL_GetError()}");
        return IsAway;
    }
}
