using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.TapGame;

/// <summary>
/// Lies in the vessel when a level begins. Each level has its own heap in content/levels; equal digits are equal pieces, and which ones,
/// and from which side it is built, chance decides.
/// </summary>
/// <param name="turn">Each game goes through every ten heaps in a turn of its own, so that no two begin a level alike.</param>
public sealed class FirstHeap(Vessel vessel, Sleepers sleepers, int turn) : Component
{
    const float Step = 0.805f, Rise = 0.66f;
    const int Ten = 10;

    /// <summary>Below this height the first level has a kind less: more lie together, and even who taps anywhere may win.</summary>
    const float Easy = 3.3f;

    /// <summary>Where a vessel gets narrower so much above a piece, there is no room for it.</summary>
    const float Room = 1.6f;

    protected override void Start()
    {
        var spawner = Get<instantiate_csharp>();
        var kinds = spawner.KindsInPlay;
        Random.Shuffle(kinds);
        var side = Random.Next(2) * 2 - 1;
        var heaps = DrawnHeap.All("taps");
        var number = Math.Min(spawner.Level.Number, heaps.Length - 1);
        var heap = heaps[Math.Min(number / Ten * Ten + (number + turn) % Ten, heaps.Length - 1)];
        foreach (var (digit, place) in DrawnHeap.Read(heap, Step, Rise))
        {
            var at = place with { X = Vessel.Middle + side * (place.X - Vessel.Middle) };
            if (!vessel.Holds(at with { Y = at.Y + Room }) || !sleepers.LeaveRoom(at)) continue;
            var isEasy = spawner.Level.Number == 1 && at.Y < Easy;
            var piece = kinds[(digit - '0') % (isEasy ? kinds.Length - 1 : kinds.Length)].Copy(at);
            piece.SetParent(Object);
            piece.Active = true;
        }
    }
}
