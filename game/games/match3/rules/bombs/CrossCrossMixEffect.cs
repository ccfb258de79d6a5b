/*
 * Sends the rays out one ring per pause, from the centre's neighbours to the farthest cell a board
 * can have.
 */
namespace Playhouse.Game.Games.Match3;

/// <summary>Two cross bombs: a star of eight rays that grows ring by ring.</summary>
public sealed class CrossCrossMixEffect(Session session) : BombMixEffect(session)
{
    static readonly Side[] rays = [Side.TopRight, Side.Right, Side.BottomRight, Side.Top, Side.Bottom, Side.TopLeft, Side.Left, Side.BottomLeft];

    protected override IEnumerable<Pause> Blast()
    {
        session.Shot("CrossBombCrush");
        yield return new(WindUp);
        session.News.Blast?.Invoke(this);
        // The rings start at 1 and never touch the centre, so its jelly is hit here.
        Field.JellyCrush(sx, sy);
        for (var i = 1; i <= Rings; i++)
        {
            // From (4, 4), TopRight at i = 2 strikes (6, 6); places off the board are passed over.
            foreach (var ray in rays) Crush(sx + Utils.SideOffsetX(ray) * i, sy + Utils.SideOffsetY(ray) * i);
            yield return new(RingTime);
        }
        yield return new(0.2f);
    }
}
