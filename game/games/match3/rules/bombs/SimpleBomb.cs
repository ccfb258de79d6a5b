/*
 * Strikes the eight neighbours in one go for half points, then pushes the chips around with an
 * explosion.
 */
namespace Playhouse.Game.Games.Match3;

/// <summary>Made by four in a line. Destroys the eight cells around it.</summary>
public sealed class SimpleBomb(Session session, int id) : Bomb(session, id, Powerup.SimpleBomb)
{
    const float PushRadius = 3, PushForce = 25;

    static readonly Side[] clockwise = [Side.Top, Side.TopRight, Side.Right, Side.BottomRight, Side.Bottom, Side.BottomLeft, Side.Left, Side.TopLeft];

    protected override void Blast(int sx, int sy)
    {
        // The ring of sides leaves out the bomb's own cell, so its jelly is hit here.
        Field.JellyCrush(sx, sy);
        foreach (var side in clockwise) NeighborMustDie(sx + Utils.SideOffsetX(side), sy + Utils.SideOffsetY(side));
        session.Animation.Explode(position, PushRadius, PushForce);
    }

    /// <summary>
    /// At an edge some neighbours lie off the board, and Crush does nothing there.
    /// </summary>
    void NeighborMustDie(int x, int y) => Field.Crush(x, y, BlastScore);
}
