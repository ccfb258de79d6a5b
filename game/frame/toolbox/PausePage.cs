using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Frame;

/// <summary>
/// Lies over a game, whose time stands still as long as the page is there. The press that ends the pause is no move in the game:
/// <see cref="Engine.Time.Stands"/> still holds in that update, and the finger belongs to the page until it is lifted.
/// </summary>
public sealed class PausePage : SceneObject
{
    /// <param name="veil">How much the game is dimmed, 0 to 1.</param>
    public PausePage(string name, float veil = 0.4f) : base(name)
    {
        Active = false;
        Components.Add(PageVeil.Make(veil));
        Components.Add(new HoldsTime());
    }
}
