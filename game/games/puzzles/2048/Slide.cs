using System.Numerics;

namespace Playhouse.Game.Games.Puzzles.Board2048;

/// <param name="Merges">It grows together with the tile that is there.</param>
public readonly record struct Slide((int X, int Y) From, (int X, int Y) To, bool Merges)
{
    /// <summary>In the world.</summary>
    public Vector3 Way => Table.PlaceOf(To.X, To.Y) - Table.PlaceOf(From.X, From.Y);
}
