/*
 * Runs chip movements as routines that advance by session.Delta and pause for a frame between
 * steps. A swap goes through SwapRoutine, which either mixes two bombs or lets KeepOrTakeBack
 * exchange the chips and look for a match. The swaping flag admits one such swap at a time and
 * also stops a teleport from moving its chip meanwhile. Blasts need no routine here: Explode only
 * adds impulse, and the chips' own Update does the rest.
 */
using System.Numerics;

namespace Playhouse.Game.Games.Match3;

/// <summary>The movements that the rules wait for: swaps, teleports, and the push of a blast.</summary>
public sealed class AnimationAssistant(Session session)
{
    const float swapDuration = 0.2f, Bulge = 0.2f;
    const float TeleportSpeed = 10, ArrivalScale = 0.2f;

    /// <summary>A swap that makes no match is kept too.</summary>
    public bool forceSwap;

    bool swaping;

    public void SwapTwoItem(Chip? a, Chip? b)
    {
        if (!session.isPlaying || !session.HasLimitLeft) return;
        if (!swaping && session.CanIAnimate() && IsLoose(a) && IsLoose(b)) session.Routines.Begin(SwapRoutine(a!, b!));
    }

    /// <summary>
    /// Exchanges at once, with no animation, no search for a match and no move spent.
    /// </summary>
    public void SwapTwoItemNow(Chip? a, Chip? b)
    {
        if (a == b || !IsLoose(a) || !IsLoose(b)) return;
        Exchange(a!, b!);
        Arrive(a!, b!);
    }

    public void TeleportChip(Chip chip, Slot target) => session.Routines.Begin(TeleportRoutine(chip, target));

    /// <summary>Pushes the chips around a point away; they spring back by themselves.</summary>
    public void Explode(Vector2 centre, float radius, float force)
    {
        foreach (var chip in session.field.Chips)
        {
            var way = chip.position - centre;
            // Falls from 1 at the centre to 0 at the radius and is squared below. With radius 2
            // and force 4, a chip at distance 1 has nearness 0.5 and gains a speed of 1 * 4 * 0.25
            // = 1.
            var nearness = 1 - way.Length() / radius;
            if (nearness > 0) chip.impulse += way * force * nearness * nearness;
        }
    }

    internal static void Exchange(Chip a, Chip b)
    {
        // Both cells are read before either is written, since Cell follows the chip's parent slot.
        var (first, second) = (a.Cell!, b.Cell!);
        second.SetChip(a);
        first.SetChip(b);
    }

    /// <summary>
    /// Null fails the pattern too, so callers may use the chip and its Cell without a check
    /// afterwards.
    /// </summary>
    static bool IsLoose(Chip? chip) => chip is { destroing: false, Cell: { } cell } && cell.GetBlock() == null;

    IEnumerable<Pause> SwapRoutine(Chip a, Chip b)
    {
        var mix = BombMixEffect.ContainsPair(a.chipType, b.chipType);
        swaping = true;
        session.animate++;
        // For a mix only the first chip moves, onto the second, where the effect will start.
        foreach (var pause in Circle(a, b, bothMove: !mix)) yield return pause;
        if (mix)
        {
            // Taken before HideChip, which clears the chip's parent slot and with it Cell.
            var cell = b.Cell!;
            a.HideChip();
            b.HideChip();
            BombMixEffect.Mix(session, new(a.chipType, b.chipType), cell);
            session.movesCount--;
            session.News.Swapped?.Invoke(true);
        }
        else
        {
            foreach (var pause in KeepOrTakeBack(a, b)) yield return pause;
            session.firstChipGeneration = false;
            session.EventCounter();
        }
        session.animate--;
        swaping = false;
    }

    IEnumerable<Pause> KeepOrTakeBack(Chip a, Chip b)
    {
        // The exchange is real before the search, because MatchAnaliz is asked of the slots that
        // the chips now stand in. Without a match it is undone and costs no move.
        Exchange(a, b);
        Arrive(a, b);
        var isKept = forceSwap || a.parentSlot!.MatchAnaliz() != null || b.parentSlot!.MatchAnaliz() != null;
        session.Shot(isKept ? "SwapSuccess" : "SwapFailed");
        session.News.Swapped?.Invoke(isKept);
        if (isKept)
        {
            session.swapEvent++;
            session.movesCount--;
            yield break;
        }
        // The other side on the way back, so that the pair completes a turn instead of retracing
        // its path.
        foreach (var pause in Circle(a, b, side: -1)) yield return pause;
        Exchange(a, b);
        Arrive(a, b);
    }

    /// <summary>Each goes to the other's cell, on its own side of the straight line.</summary>
    IEnumerable<Pause> Circle(Chip a, Chip b, float side = 1, bool bothMove = true)
    {
        var (posA, posB) = (a.Cell!.position, b.Cell!.position);
        // Across the line of the swap: sideways for two chips in one column, otherwise upwards.
        // The bulge peaks at 0.2 halfway and is gone at both ends.
        var normal = a.Cell.x == b.Cell.x ? Vector2.UnitX : Vector2.UnitY;
        for (var progress = 0f; progress < swapDuration; progress += session.Delta)
        {
            var t = progress / swapDuration;
            var bulge = normal * side * MathF.Sin(t * MathF.PI) * Bulge;
            a.position = Vector2.Lerp(posA, posB, t) + bulge;
            if (bothMove) b.position = Vector2.Lerp(posB, posA, t) - bulge;
            yield return Pause.Frame;
        }
    }

    /// <summary>
    /// Call it after Exchange, as it reads the new cells. It also removes what the last frame of
    /// Circle left short, and the new movement ids help MatchSolution choose where a bomb goes.
    /// </summary>
    void Arrive(Chip a, Chip b)
    {
        (a.position, a.movementID) = (a.Cell!.position, session.GetMovementID());
        (b.position, b.movementID) = (b.Cell!.position, session.GetMovementID());
    }

    IEnumerable<Pause> TeleportRoutine(Chip chip, Slot target)
    {
        var entry = chip.Cell;
        // At 10 a second, full size is gone in about 0.1 seconds.
        for (; chip.scale > 0; chip.scale -= TeleportSpeed * session.Delta) yield return Pause.Frame;
        chip.scale = 0;

        // Meanwhile the player, a match or the weed may have taken the chip or the target.
        if (!swaping && !chip.destroing && chip.Cell == entry && target.GetChip() == null && target.GetBlock() == null)
        {
            target.SetChip(chip);
            // Set along with the cell; otherwise the chip would count as out of place and travel
            // across the board.
            chip.position = target.position;
            yield return Pause.Frame;
        }
        yield return Pause.Frame;
        // Runs even when the move was called off, so the chip grows back wherever it is.
        for (chip.scale = ArrivalScale; chip.scale < 1; chip.scale += TeleportSpeed * session.Delta) yield return Pause.Frame;
        chip.scale = 1;
    }
}
