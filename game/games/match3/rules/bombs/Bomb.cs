/*
 * Gives the bombs one shared course: a sound, a wait, the blast, a second wait and the removal.
 * The kind picks the sounds and the first wait. Subclasses supply only Blast, which crushes cells
 * through the field.
 */
namespace Playhouse.Game.Games.Match3;

/// <summary>A chip that goes off when it is destroyed, unless it was made in the same event.</summary>
public abstract class Bomb : Chip
{
    /// <summary>Of a chip's full points.</summary>
    internal const float BlastScore = 0.5f;

    const float SecondWait = 0.1f;

    /// <summary>
    /// Indexed by the number of a Powerup, so the rows must stand in that enum's order.
    /// </summary>
    static readonly (string Type, string Created, string Crushed, float FirstWait)[] kinds =
    [
        (nameof(SimpleBomb), "CreateBomb", "BombCrush", 0.1f),
        (nameof(CrossBomb), "CreateCrossBomb", "CrossBombCrush", 0.3f),
        (nameof(ColorBomb), "CreateColorBomb", "ColorBombCrush", 0.3f),
    ];

    readonly int birth;

    protected Bomb(Session session, int id, Powerup kind) : base(session, id)
    {
        (Kind, birth) = (kind, session.eventCount);
        session.Shot(kinds[(int)kind].Created);
    }

    public Powerup Kind { get; }
    public override string chipType => kinds[(int)Kind].Type;
    public override int powerId => (int)Kind + 1;

    protected Field Field => session.field;
    protected override bool IsSpared => birth == session.eventCount;

    protected sealed override IEnumerable<Pause> DestroyChipFunction()
    {
        // Noted now, as the bomb leaves its cell before the blast.
        var (sx, sy) = (Cell!.x, Cell.y);
        matching = true;
        session.Shot(kinds[(int)Kind].Crushed);
        // ColorBomb's Blast skips its own cell, so the jelly there is hit here.
        if (Kind == Powerup.ColorBomb) Field.JellyCrush(sx, sy);
        ParentRemove();
        yield return new(kinds[(int)Kind].FirstWait);
        session.News.Blast?.Invoke(this);
        Blast(sx, sy);
        yield return new(SecondWait);
        Remove(ChipEnd.Destroyed);
        if (Kind != Powerup.CrossBomb) yield break;
        Field.BlockCrush(sx, sy, radius: false);
        // Blast has already hit this jelly once, so a cross bomb can take two layers from its own
        // cell.
        Field.JellyCrush(sx, sy);
    }

    protected abstract void Blast(int sx, int sy);
}
