using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.Puzzles.Zelvora15Puzzle;

/// <summary>Until the player has moved a stone, a hand shows how: any neighbour of the gap is drawn into it.</summary>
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
        var gap = table.Puzzle.Gap;
        var neighbour = gap with { j = gap.j == 1 ? 2 : gap.j - 1 };
        PointingHand.Stroke(table.At(neighbour).Object.WorldPosition, table.At(gap).Object.WorldPosition);
    }
}
