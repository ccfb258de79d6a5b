using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Frame;

/// <summary>
/// Lies over a game, whose time stands still as long as the page is there. A finger on its buttons is theirs until it is lifted,
/// so a game that asks <c>Run.Interface.Has(finger)</c> never takes the tap that ends a pause for a move.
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
