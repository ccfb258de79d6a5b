/*
 * Keeps laid-out texts by text, style, width and alignment, so that Get lays out only new ones,
 * while EndFrame ages them.
 */
using Playhouse.Engine.Text;

namespace Playhouse.Engine.Interface;

/// <summary>Laid-out texts of the immediate interface, kept while they are asked for.</summary>
sealed class TextCache
{
    const int KeptFrames = 60;

    readonly Dictionary<(string, TextStyle, float, float), Entry> entries = [];
    readonly Stack<Entry> spare = [];
    int frame;

    /// <summary>
    /// The layout is refilled for another text once its entry is recycled, so ask again each frame.
    /// </summary>
    public TextLayout Get(string text, TextStyle style, float width, float align)
    {
        var key = (text, style, width, align);
        if (!entries.TryGetValue(key, out var entry))
        {
            if (!spare.TryPop(out entry)) entry = new();
            entry.Layout.Set(text, style, width, align);
            entries[key] = entry;
        }
        entry.LastFrame = frame;
        return entry.Layout;
    }

    public void EndFrame()
    {
        // Sweeps every 60th frame only: a text last asked for in frame 61 survives 120 and goes at
        // 180.
        if (++frame % KeptFrames != 0) return;
        foreach (var (key, entry) in entries)
        {
            if (frame - entry.LastFrame < KeptFrames) continue;
            entries.Remove(key);
            spare.Push(entry);
        }
    }

    sealed class Entry
    {
        public readonly TextLayout Layout = new();
        public int LastFrame;
    }
}
