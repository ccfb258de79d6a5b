using System.Numerics;
using Playhouse.Engine.Physics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Hub.Island;

/// <summary>Knows where the toys belong.</summary>
sealed class ToyBox(IReadOnlyList<Body> toys) : Component
{
    readonly Vector3[] places = [.. toys.Select(static toy => toy.Object.Position)];
    readonly Vector3[] turns = [.. toys.Select(static toy => toy.Object.Turn)];

    protected override void SwitchedOff() => TidyUp();

    /// <summary>Every toy stands in its place again, and stays there until one is tapped.</summary>
    public void TidyUp()
    {
        for (var i = 0; i < toys.Count; i++)
        {
            (toys[i].Object.Position, toys[i].Object.Turn) = (places[i], turns[i]);
            (toys[i].Velocity, toys[i].Spin, toys[i].Locked) = (Vector3.Zero, Vector3.Zero, LockedAxes.Turns);
        }
    }
}
