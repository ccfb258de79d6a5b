using Playhouse.Engine;
using Playhouse.Engine.Graphics;

namespace Playhouse.Game.Consent;

/// <summary>A tap area of a menu, in units of half its picture's size, and the round button that is seen there.</summary>
public sealed record MenuButton(string Label, Area Area, string Picture, Action Pressed)
{
    public Texture Face { get; } = Run.Current.Content.Get<Texture>(Picture);

    /// <summary>A button without its link is neither seen nor pressed.</summary>
    public bool IsOffered { get; init; } = true;

    /// <summary>The area itself is seen with this opacity.</summary>
    public float Opacity { get; init; }
}
