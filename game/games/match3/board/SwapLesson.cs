/*
 * Waits until the first level has been calm for a moment, then lets a hand stroke from a chip to
 * the cell where it would match. Each frame that is not calm, or in which the player holds
 * something, starts the wait again.
 */
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.Match3;

/// <summary>In the first level, until the child has made a match, a hand shows how a chip is dragged.</summary>
public sealed class SwapLesson(Skin skin) : Component
{
    const float FirstWait = 0.5f, Repeat = 2.6f;

    float calm;
    SceneObject? hand;

    protected override void Update()
    {
        var session = SessionAssistant.main.Session;
        if (session is not { Profile.level: 1, swapEvent: 0, isPlaying: true } || !session.CanIWait() || Run.Input.Holding)
        {
            calm = 0;
            return;
        }
        calm += Time.Delta;
        if (calm < FirstWait) return;
        // After the first 0.5 seconds this leaves about -2.1, so the next try comes 2.6 seconds
        // later.
        calm -= Repeat;
        if (hand == null && !skin.IsComplete(1)) Show(session);
    }

    void Show(Session session)
    {
        var best = session.Hint ?? session.FindMoves().MaxBy(static move => move.potencial);
        if (best.solution is not { } match) return;
        var to = session.field.PositionOf(match.x, match.y);
        // The sum of both cells less the matching one gives the other: for (2,3) and (3,3) with
        // the match at (3,3), it is (2,3).
        var from = session.field.PositionOf(best.fromX + best.toX - match.x, best.fromY + best.toY - match.y);
        hand = PointingHand.Stroke(new(from, 0), new(to, 0));
    }
}
