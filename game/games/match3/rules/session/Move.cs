namespace Playhouse.Game.Games.Match3;

/// <summary>A swap worth making, of a cell with its right-hand or upper neighbour.</summary>
/// <param name="solution">The heavier match that it makes; none for two bombs that only combine.</param>
/// <param name="potencial">The weights of the matches at both cells together.</param>
public readonly record struct Move(int fromX, int fromY, int toX, int toY, Solution? solution = null, int potencial = 0);
