using System.Numerics;

namespace Playhouse.Game.Games.Racing.Karts;

/// <summary>What a racer has reached with a checkpoint.</summary>
public enum Reached { Nothing, Checkpoint, Lap, End }

/// <summary>How far each racer has come, and who is first. Racer 0 is the player.</summary>
public sealed class Standings
{
    const float PerCheckpoint = 1000, PerLap = 10_000;

    readonly Vector3[] checkpoints;
    readonly int[] order;
    readonly Comparison<int> firstAhead;

    /// <param name="checkpoints">Where they stand: ten at most, or a lap would count less than they do.</param>
    public Standings(int racers, Vector3[] checkpoints)
    {
        if (checkpoints.Length is 0 or > (int)(PerLap / PerCheckpoint))
            throw new ArgumentException($"A lap has 1 to {PerLap / PerCheckpoint} checkpoints, not {checkpoints.Length}.");
        this.checkpoints = checkpoints;
        checkpointEarned = new int[racers];
        lastCheckpointEarned = new int[racers];
        lapsEarned = new int[racers];
        distances = new float[racers];
        places = new int[racers];
        endPlaces = new int[racers];
        order = [.. Enumerable.Range(0, racers)];
        firstAhead = Compare;
        Begin();
    }

    /// <summary>The checkpoint that a racer must reach next.</summary>
    public int[] checkpointEarned { get; }

    public int[] lastCheckpointEarned { get; }
    public int[] lapsEarned { get; }
    public float[] distances { get; }

    /// <summary>1 for the leader.</summary>
    public int[] places { get; }

    /// <summary>Who came in first, second and so on; 0 while a racer is on its way.</summary>
    public int[] endPlaces { get; }

    public void Begin()
    {
        Array.Fill(lastCheckpointEarned, checkpoints.Length - 1);
        Array.Clear(checkpointEarned);
        Array.Clear(lapsEarned);
        Array.Clear(endPlaces);
        Array.Clear(distances);
        Rank();
    }

    /// <summary>A racer has passed a checkpoint; one out of turn counts nothing.</summary>
    public Reached Reach(int racer, int checkpoint, int totalLapsToWin)
    {
        if (checkpoint != checkpointEarned[racer] || endPlaces[racer] > 0) return Reached.Nothing;
        lastCheckpointEarned[racer] = checkpoint;
        checkpointEarned[racer] = (checkpoint + 1) % checkpoints.Length;
        if (checkpointEarned[racer] > 0) return Reached.Checkpoint;
        if (++lapsEarned[racer] < totalLapsToWin) return Reached.Lap;
        endPlaces[racer] = endPlaces.Count(static place => place > 0) + 1;
        return Reached.End;
    }

    public void Follow(int racer, Vector3 place)
    {
        var (next, last) = (checkpoints[checkpointEarned[racer]], checkpoints[lastCheckpointEarned[racer]]);
        distances[racer] = Vector3.Distance(next, last) - Vector3.Distance(next, place)
            + checkpointEarned[racer] * PerCheckpoint + lapsEarned[racer] * PerLap;
    }

    public void Rank()
    {
        Array.Sort(order, firstAhead);
        for (var i = 0; i < order.Length; i++) places[order[i]] = i + 1;
    }

    /// <summary>Who has finished stays ahead of all who are still on their way.</summary>
    int Compare(int one, int other)
    {
        var (ended, otherEnded) = (endPlaces[one], endPlaces[other]);
        if (ended != otherEnded) return ended == 0 ? 1 : otherEnded == 0 ? -1 : ended.CompareTo(otherEnded);
        var ahead = distances[other].CompareTo(distances[one]);
        return ahead != 0 ? ahead : one.CompareTo(other);
    }
}
