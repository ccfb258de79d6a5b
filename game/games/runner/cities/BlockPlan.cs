using System.Globalization;

namespace Playhouse.Game.Games.Runner;

/// <summary>One piece of a street, as its designer sees it; in a run it is mirrored every second time.</summary>
/// <param name="Name">Unique within the town.</param>
/// <param name="Left">Three frontages from the near end to the far end; "a|b" is another one each time.</param>
/// <param name="Road">
/// Rows such as "40 h.*B": units from the near end, then a sign for each lane from left to right. Small letters stand there by chance, capital
/// ones always.
/// <code>
/// h  hurdle to jump over        t  trash can       $  pick-up or ten coins, 24 long
/// b  bar to slide under         m  manhole         *  six coins, 14 long
/// x  one of the two             o  ball            ^  coins in the way of a jump
/// p  parked car, or a wall      k  chicken
/// c  car that drives this way   u  cow
/// r  ramp and buses, 18 long    w  woman
/// s  a string of tin cans to slide under
/// a  a ball, a chicken, a cow or a woman, who hurt nobody
/// </code>
/// </param>
public sealed record BlockPlan(string Name, string Left, string Right, params string[] Road)
{
    /// <summary>
    /// Single things of the town and their places, aside and ahead: "crossing|koi 0,40 pinwheel -17,20". The poles of lines fit between the things on
    /// the pavement at every tenth unit.
    /// </summary>
    public string Extras { get; init; } = "";

    /// <summary>Effects of which one after the other is heard along the way, as birds in a park.</summary>
    public string Sounds { get; init; } = "";

    /// <summary>Under arches from end to end.</summary>
    public bool IsTunnel { get; init; }

    /// <summary>Ends at a gate: behind it, a run through mixed cities goes on in another one.</summary>
    public bool IsGate { get; init; }

    /// <summary>A car comes out of the side street in the middle frontage.</summary>
    public bool IsJunction { get; init; }

    /// <summary>Names of the plans of which one has to follow.</summary>
    public string Next { get; init; } = "";

    /// <summary>It only comes where another plan asks for it.</summary>
    public bool OnlyAfter { get; init; }

    /// <summary>The rows as numbers and signs, and those who keep the player company.</summary>
    public IEnumerable<(float Z, string Lanes)> Rows => Planned.Concat(Company);

    IEnumerable<(float Z, string Lanes)> Planned =>
        from row in Road
        let parts = row.Split(' ')
        select (float.Parse(parts[0], CultureInfo.InvariantCulture), parts[1]);

    /// <summary>Every so often somebody who hurts nobody stands in a free lane, so that no road is ever empty.</summary>
    IEnumerable<(float Z, string Lanes)> Company
    {
        get
        {
            const int apart = 24;
            List<string> places = ["...A", "A...", "..A.", ".A.."];
            for (var z = 4; z < TownBuilder.Length; z += apart)
            {
                if (places.Find(place => IsFree(place.IndexOf('A'), z)) is not { } free) continue;
                places.Remove(free);
                places.Add(free); // somewhere else next time
                yield return (z, free);
            }
        }
    }

    /// <summary>Nothing stands near, no coins lead there, and no car comes along.</summary>
    bool IsFree(int lane, float z) =>
        !Planned.Any(row => row.Lanes[lane] switch { '.' => false, 'c' or 'C' => true, _ => row.Z > z - 26 && row.Z < z + 14 });
}
