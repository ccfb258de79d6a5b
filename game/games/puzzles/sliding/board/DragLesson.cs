using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.Puzzles.Zelvora15Puzzle;

/// <summary>Until the player has moved a stone, a hand shows how: a neighbour of the gap is drawn into it.</summary>
public sealed class DragLesson : Component
{
    const float Patience = 1.2f, Again = 3; // seconds

    float left = Patience;

    protected override void Update()
    {
        var table = Table.Instance;
        var isNeeded = table.TakesInput && !table.WasPlayed && table.Dragged == null;
        left = isNeeded ? left - Time.Delta : Patience;
        if (left > 0) return;
        left = Again;
        PointingHand.Stroke(Example(table).tablePos.Object.WorldPosition, table.At(table.Puzzle.Gap).Object.WorldPosition);
    }

    /// <summary>A child does what the hand does, so it leaves alone what already lies right.</summary>
    static Stone Example(Table table)
    {
        var neighbours = table.stones.FindAll(stone => stone.Place.IsNextTo(table.Puzzle.Gap));
        return neighbours.Find(static stone => stone.Place != stone.Goal) ?? neighbours[0];
    }
}
