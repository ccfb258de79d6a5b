/*
 * Makes a pair equal to its mirror image, so a dictionary keyed by pairs finds it either way.
 */
namespace Playhouse.Game.Games.Match3;

/// <summary>Two chip types, in any order.</summary>
public readonly record struct BombPair(string a, string b)
{
    public bool CompareTo(string pa, string pb) => (a, b) == (pa, pb) || (a, b) == (pb, pa);
    public bool CompareTo(BombPair other) => CompareTo(other.a, other.b);
    public bool Equals(BombPair other) => CompareTo(other);
    /// <summary>
    /// Equal pairs need equal hashes, and a sum is the same in both orders.
    /// </summary>
    public override int GetHashCode() => a.GetHashCode() + b.GetHashCode();
}
