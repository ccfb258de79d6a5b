namespace Playhouse.Game.Games.Match3;

/// <summary>Made by an L or a T. Destroys its row and its column.</summary>
public sealed class CrossBomb(Session session, int id) : Bomb(session, id, Powerup.CrossBomb)
{
    const float PushRadius = 5, PushForce = 10;

    protected override void Blast(int sx, int sy)
    {
        Field.JellyCrush(sx, sy);
        for (var x = 0; x < Field.width; x++)
            if (x != sx) Field.Crush(x, sy, BlastScore);
        for (var y = 0; y < Field.height; y++)
            if (y != sy) Field.Crush(sx, y, BlastScore);
        session.Animation.Explode(position, PushRadius, PushForce);
    }
}
