using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Puzzles.Zelvora15Puzzle;

/// <summary>A button that chooses pictures or numbers.</summary>
public sealed class ButtonMode(Game.Mode mode) : Component
{
    public void ButtonAction() => Game.Instance.mode = mode;
}
