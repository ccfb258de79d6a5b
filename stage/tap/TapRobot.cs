/*
 * Simulates a game from event to event instead of frame by frame. Play jumps to the next fall,
 * touch or end of the level, lets Choose pick a toy, and leaves all changes of the heap to
 * Lattice. Nothing is carried from one game to the next, and chance comes from the Random passed
 * in, so heaps can be compared on equal seeds.
 */
using Playhouse.Game.Games.TapGame;
using Playhouse.Stage.Curve;

namespace Playhouse.Stage.Tap;

/// <summary>Plays a level on a lattice instead of in its scene: thousands of times as fast, and close enough to compare heaps.</summary>
sealed class TapRobot(Skin skin, Lattice lattice, int level, int falling)
{
    /// <summary>Seconds that a finger is down.</summary>
    const float Touch = 0.1f;

    readonly Goal goal = skin.Goals[level];
    readonly float interval = Skin.levelsTime[level];
    /// <summary>
    /// Splits the level, counted from 1, into a group of 25 and a place in it, both from 1: level
    /// 25 gives (1, 25), level 26 gives (2, 1).
    /// </summary>
    readonly int wrong = skin.WrongTouchCost((level - 1) / 25 + 1, (level - 1) % 25 + 1);

    /// <returns>The part of the level in which some tap pays, and how many times the target is reached.</returns>
    public (float Paid, float Score) Play(sbyte[] begin, Kid kid, Random chance)
    {
        // A copy, because callers play the same heap many times.
        Span<sbyte> heap = stackalloc sbyte[begin.Length];
        begin.CopyTo(heap);
        var (time, falls, acts, paid) = (0f, interval, Wait(), 0f);
        var (score, last, streak) = (0, 0, 1);
        while (time < goal.Seconds)
        {
            var next = Math.Min(Math.Min(falls, acts), goal.Seconds);
            // The heap changes only at events, so whether it pays holds for the whole span up to
            // the next one.
            if (lattice.Pays(heap)) paid += next - time;
            time = next;
            if (falls <= acts)
            {
                falls += interval;
                var place = lattice.Top[chance.Next(lattice.Top.Length)];
                if (heap[place] == Lattice.Empty) lattice.Drop(heap, place, (sbyte)chance.Next(falling), chance);
                continue;
            }
            acts += Wait();
            if (Choose(heap, kid, chance) is not { } toy) continue;
            if (chance.NextSingle() < Misses(kid)) toy = lattice.Beside(heap, toy, chance);
            // Counted before Burst empties the place. Only direct neighbours count, though Burst
            // takes all that hang together.
            var count = 1 + lattice.Neighbours(heap, toy);
            lattice.Burst(heap, toy, chance);
            if (count == 1) (score, last, streak) = (Math.Max(0, score - wrong), 0, 0);
            else
            {
                var points = skin.AwardFor(count).Points;
                streak = Skin.StreakAfter(count, last, streak);
                score += points + (streak > 1 ? skin.ComboShare(streak) * points : 0);
                last = count;
            }
        }
        return (paid / goal.Seconds, (float)score / goal.Score);

        float Wait() => Touch + (float)kid.Pause * (0.6f + 0.8f * chance.NextSingle());
    }

    /// <summary>How often the finger comes down on a neighbour.</summary>
    static float Misses(Kid kid) => MathF.Exp(-Piece.Width * Piece.Width / 8 / (kid.Aim * kid.Aim));

    int? Choose(ReadOnlySpan<sbyte> heap, Kid kid, Random chance)
    {
        Span<int> toys = stackalloc int[lattice.Places.Length];
        var count = 0;
        foreach (var place in lattice.Places)
            if (heap[place] >= 0) toys[count++] = place;
        if (count == 0) return null;
        toys = toys[..count];
        if (chance.NextSingle() < kid.Slip) return toys[chance.Next(toys.Length)];
        var (best, most) = (0, -1f);
        for (var i = 0; i < Math.Min(kid.Looks, toys.Length); i++)
        {
            // Swaps the toy looked at to the front, so none is drawn twice.
            var other = chance.Next(i, toys.Length);
            (toys[i], toys[other]) = (toys[other], toys[i]);
            // The random part stays below a half: it settles ties but never outweighs a neighbour.
            var worth = lattice.Neighbours(heap, toys[i]) + chance.NextSingle() / 2;
            if (worth > most) (best, most) = (toys[i], worth);
        }
        // A toy with two like neighbours is always taken. Otherwise, with Clever at 0.6, a pair is
        // touched with a chance of 0.4 and a single toy with 0.2; null lets the turn pass.
        return most >= 2 || chance.NextSingle() < (1 - kid.Clever) / (most < 1 ? 2 : 1) ? best : null;
    }
}
