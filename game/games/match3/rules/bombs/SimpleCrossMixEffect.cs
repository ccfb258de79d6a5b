/*
 * Moves four fronts of three cells outward, one step per pause, each with a shock wave at its
 * middle.
 */
namespace Playhouse.Game.Games.Match3;

/// <summary>A simple and a cross bomb: a cross three cells wide, with shock waves along its arms.</summary>
public sealed class SimpleCrossMixEffect(Session session) : BombMixEffect(session)
{
    const float WaveRadius = 3, WaveForce = 10;

    protected override IEnumerable<Pause> Blast()
    {
        session.Shot("CrossBombCrush");
        yield return new(WindUp);
        session.News.Blast?.Invoke(this);
        // No front covers the centre, so its jelly is hit here.
        Field.JellyCrush(sx, sy);
        for (var i = 1; i <= Rings; i++)
        {
            // At i = 1 the fronts share the four corner cells, such as (sx + 1, sy + 1). These are
            // crushed twice, so their jelly can lose two layers, while a blocker takes one hit in
            // the event.
            for (var across = 1; across >= -1; across--) Crush(sx + i, sy + across);
            for (var across = 1; across >= -1; across--) Crush(sx - i, sy + across);
            for (var across = -1; across <= 1; across++) Crush(sx + across, sy + i);
            for (var across = -1; across <= 1; across++) Crush(sx + across, sy - i);
            Wave(sx + i, sy);
            Wave(sx - i, sy);
            Wave(sx, sy + i);
            Wave(sx, sy - i);
            yield return new(RingTime);
        }
        yield return new(0.1f);
    }

    void Wave(int x, int y)
    {
        // Explode needs a position, so a wave past the edge or on a missing cell is left out.
        if (Field.GetSlot(x, y) is { } cell) session.Animation.Explode(cell.position, WaveRadius, WaveForce);
    }
}
