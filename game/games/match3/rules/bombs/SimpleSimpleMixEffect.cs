/*
 * Crushes the whole disc in one frame, its centre included, so the centre's jelly needs no hit of
 * its own.
 */
namespace Playhouse.Game.Games.Match3;

/// <summary>Two simple bombs: a disc.</summary>
public sealed class SimpleSimpleMixEffect(Session session) : BombMixEffect(session)
{
    const int Radius = 3; // cells
    const float PushRadius = 5, PushForce = 30;

    protected override IEnumerable<Pause> Blast()
    {
        session.Shot("BombCrush");
        session.News.Blast?.Invoke(this);
        foreach (var cell in Field.Cells)
            if (CheckTarget(cell.x, cell.y)) Crush(cell.x, cell.y);
        session.Animation.Explode(position, PushRadius, PushForce);
        yield return new(0.6f);
    }

    /// <summary>
    /// Compares squares: (2, 2) from the centre gives 8 and is struck, (3, 1) gives 10 and is not.
    /// </summary>
    bool CheckTarget(int x, int y) => (x - sx) * (x - sx) + (y - sy) * (y - sy) <= Radius * Radius;
}
