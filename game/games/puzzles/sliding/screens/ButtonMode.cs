using Playhouse.Game.Frame.Touching;

namespace Playhouse.Game.Games.Puzzles.Zelvora15Puzzle;

/// <summary>A button that chooses pictures or numbers.</summary>
public sealed class ButtonMode(Game.Mode mode) : ButtonAct(() => Game.Instance.mode = mode);
