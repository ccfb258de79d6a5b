using System.Numerics;

namespace Playhouse.Engine.Interface;

/// <summary>A finger that came down on the interface, and what it holds there.</summary>
struct Hold
{
    public int Finger;

    /// <summary>What was hit; none for the immediate interface, which asks by itself.</summary>
    public Element? Element;

    /// <summary>Where it came down, in picture pixels from the top left.</summary>
    public Vector2 Start;

    /// <summary>The finger moved so far that it is clear whether it scrolls.</summary>
    public bool Decided;

    /// <summary>The finger was lifted; the hold lasts until the end of the update.</summary>
    public bool Over;
}
