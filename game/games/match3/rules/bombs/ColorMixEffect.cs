namespace Playhouse.Game.Games.Match3;

/// <summary>A colour bomb and any bomb: one chip of every colour becomes a bomb of that other kind, then all go off.</summary>
public sealed class ColorMixEffect(Session session, Powerup targetBomb) : BombMixEffect(session)
{
    const float PlaceTime = 0.1f, GoOffTime = 0.2f;

    protected override bool IsBoardReady => session.CanIWait();

    protected override IEnumerable<Pause> Blast()
    {
        session.Shot("ColorBombCrush");
        session.News.Blast?.Invoke(this);
        var targets = Field.PlainChips().GroupBy(static chip => chip.id).OrderBy(static color => color.Key)
            .Select(color => color.ElementAt(session.Random.Next(color.Count())).Cell!).ToArray();
        foreach (var cell in targets)
        {
            var bomb = Field.AddPowerup(cell.x, cell.y, targetBomb);
            session.News.Reached?.Invoke(this, bomb);
            yield return new(PlaceTime);
        }
        yield return new(WindUp);

        // Bombs cannot go off in the event that made them.
        session.EventCounter();
        foreach (var cell in targets)
        {
            cell.CrushChip();
            yield return new(GoOffTime);
        }
        yield return new(0.4f);
        Field.JellyCrush(sx, sy);
    }
}
