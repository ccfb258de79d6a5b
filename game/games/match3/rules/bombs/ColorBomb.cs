namespace Playhouse.Game.Games.Match3;

/// <summary>Made by five in a line. Destroys every chip of its colour.</summary>
public sealed class ColorBomb(Session session, int id) : Bomb(session, id, Powerup.ColorBomb)
{
    protected override void Blast(int sx, int sy)
    {
        foreach (var cell in Field.Cells)
        {
            if ((cell.x, cell.y) == (sx, sy) || cell.GetChip() is not { } chip || chip.id != id) continue;
            session.News.Reached?.Invoke(this, chip);
            Field.Crush(cell.x, cell.y, factor: 1, radius: true);
        }
    }
}
