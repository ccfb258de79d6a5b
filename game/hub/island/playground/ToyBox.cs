using System.Numerics;
using Playhouse.Engine.Physics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Hub.Island;

/// <summary>Knows where the toys belong.</summary>
/// <param name="eye">Looks at them again once they are tidied up.</param>
sealed class ToyBox(IReadOnlyList<Body> toys, SceneObject eye) : Component
{
    readonly Vector3[] places = [.. toys.Select(static toy => toy.Object.Position)];
    readonly Vector3[] turns = [.. toys.Select(static toy => toy.Object.Turn)];

    /// <summary>Every toy stands in its place again, and stays there until one is tapped.</summary>
    public void TidyUp()
    {
        Run.Graphics.Dissolve();
        PutBack();
    }

    public void PutBack()
    {
        eye.Turn = Vector3.Zero;
        for (var i = 0; i < toys.Count; i++)
        {
            (toys[i].Object.Position, toys[i].Object.Turn) = (places[i], turns[i]);
            (toys[i].Velocity, toys[i].Spin, toys[i].Locked) = (Vector3.Zero, Vector3.Zero, LockedAxes.Turns);
        }
    }
}
