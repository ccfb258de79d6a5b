using System.Numerics;
using Playhouse.Engine.Physics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Hub.Island;

/// <summary>Knows where the toys belong.</summary>
/// <param name="eye">Looks at them again once they are tidied up.</param>
sealed class ToyBox(IReadOnlyList<Body> toys, SceneObject eye) : Component
{
    const float Sunk = -0.3f;

    readonly Vector3[] places = [.. toys.Select(static toy => toy.Object.Position)];
    readonly Vector3[] turns = [.. toys.Select(static toy => toy.Object.Turn)];

    /// <summary>A toy that was squeezed out of the pit is back in its place.</summary>
    protected override void Update()
    {
        for (var i = 0; i < toys.Count; i++)
            if (toys[i].Object.Position.Y < Sunk) Place(i);
    }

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
            Place(i);
            toys[i].Locked = LockedAxes.Turns;
        }
    }

    void Place(int toy)
    {
        (toys[toy].Object.Position, toys[toy].Object.Turn) = (places[toy], turns[toy]);
        (toys[toy].Velocity, toys[toy].Spin) = (Vector3.Zero, Vector3.Zero);
    }
}
