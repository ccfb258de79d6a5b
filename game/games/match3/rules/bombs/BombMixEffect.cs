/*
 * Turns a pair of bombs into one effect that strikes later. Mix looks the pair up, puts the effect
 * into the cell and begins its routine, which waits for the board, opens a new event and runs the
 * subclass's Blast. Subclasses take the centre from sx and sy, which are set only just before
 * Blast. When the last pause of Blast is over, the base hits the centre's blocker and removes the
 * effect.
 */
namespace Playhouse.Game.Games.Match3;

/// <summary>What two bombs become when they are swapped together. It stands in a cell like a chip, waits until the board is ready, and strikes.</summary>
public abstract class BombMixEffect : Chip
{
    /// <summary>Rays reach across the largest board.</summary>
    protected const int Rings = LevelProfile.maxSize - 1;

    protected const float WindUp = 0.3f; // seconds
    public const float RingTime = 0.05f;

    /// <summary>
    /// BombPair ignores order, so one row serves both ways of swapping.
    /// </summary>
    static readonly Dictionary<BombPair, (string Template, Func<Session, BombMixEffect> Make)> data = new()
    {
        [new(nameof(CrossBomb), nameof(CrossBomb))] = ("CrossCrossMixEffect", static session => new CrossCrossMixEffect(session)),
        [new(nameof(SimpleBomb), nameof(SimpleBomb))] = ("SimpleSimpleMixEffect", static session => new SimpleSimpleMixEffect(session)),
        [new(nameof(ColorBomb), nameof(ColorBomb))] = ("ColorColorMixEffect", static session => new ColorMixEffect(session, Powerup.ColorBomb)),
        [new(nameof(CrossBomb), nameof(SimpleBomb))] = ("SimpleCrossMixEffect", static session => new SimpleCrossMixEffect(session)),
        [new(nameof(CrossBomb), nameof(ColorBomb))] = ("CrossColorMixEffect", static session => new ColorMixEffect(session, Powerup.CrossBomb)),
        [new(nameof(SimpleBomb), nameof(ColorBomb))] = ("SimpleColorMixEffect", static session => new ColorMixEffect(session, Powerup.SimpleBomb)),
    };

    /// <summary>The centre.</summary>
    protected int sx, sy;

    string template = "";

    /// <summary>No blast can destroy it, not even its own.</summary>
    protected BombMixEffect(Session session) : base(session, EffectId) => destroyable = false;

    public override string chipType => template;

    protected Field Field => session.field;
    protected virtual bool IsBoardReady => session.CanIMatch();

    public static bool ContainsPair(string pa, string pb) => data.ContainsKey(new(pa, pb));

    public static void Mix(Session session, BombPair pair, Slot slot)
    {
        if (!data.TryGetValue(pair, out var row)) return;
        var effect = row.Make(session);
        // Set before Put, because Put announces the chip and a listener may read chipType.
        effect.template = row.Template;
        session.field.Put(effect, slot.x, slot.y, slot.position);
        session.Routines.Begin(effect.MixEffect());
    }

    protected abstract IEnumerable<Pause> Blast();

    protected void Crush(int x, int y) => Field.Crush(x, y, Bomb.BlastScore);

    protected sealed override IEnumerable<Pause> DestroyChipFunction() => [];

    IEnumerable<Pause> MixEffect()
    {
        // Pauses before the first test, so the board is checked at the earliest one step after
        // Mix.
        do yield return Pause.Frame;
        while (!IsBoardReady);
        // An effect that lost its cell during the wait has no centre and strikes nothing.
        if (Cell is not { } centre) yield break;
        (sx, sy, matching) = (centre.x, centre.y, true);
        // A blocker takes one hit in an event, so a new event lets the mix hit those struck just
        // before.
        session.EventCounter();
        foreach (var pause in Blast()) yield return pause;
        Field.BlockCrush(sx, sy, radius: false);
        Remove(ChipEnd.Destroyed);
    }
}
