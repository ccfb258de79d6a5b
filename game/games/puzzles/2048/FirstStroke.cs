using System.Numerics;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.Puzzles.Board2048;

/// <summary>A hand strokes over the board, sideways and down in turn, until the player has moved it.</summary>
public sealed class FirstStroke : Component
{
    const float Patience = 1.5f, Every = 3.2f; // seconds
    const float Reach = 1.7f;

    static readonly Vector3 front = new(0, 0, -2);

    float waits = Patience;
    int shown;

    protected override void Update()
    {
        if (Get<Game>().HasMoved)
        {
            Enabled = false;
            return;
        }
        waits -= Time.Delta;
        if (waits > 0) return;
        waits = Every;
        var way = (shown++ % 2 == 0 ? Vector3.UnitX : -Vector3.UnitY) * Reach;
        PointingHand.Stroke(front - way, front + way);
    }
}
