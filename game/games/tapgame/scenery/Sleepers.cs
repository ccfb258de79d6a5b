using System.Numerics;
using Playhouse.Engine.Physics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.TapGame;

/// <summary>Big ones that sleep on the vessel's ground, whatever falls on them. Each world but the first has its own, so toys pile up anew.</summary>
public sealed class Sleepers(int world)
{
    /// <summary>From the vessel's middle; how many toys wide.</summary>
    static readonly (float X, float Size)[][] worlds =
    [
        [], [(0.4f, 2.4f)], [(-2.6f, 1.9f), (2.6f, 1.9f)], [(-1.7f, 2.7f)],
        [(-1.9f, 1.5f), (-0.1f, 1.5f), (1.7f, 1.5f)], [(1.6f, 2.2f), (-1.4f, 2.2f)], [(2.4f, 2.6f), (-2.8f, 1.4f)], [(0.4f, 3)],
    ];

    readonly (Vector3 Place, float Size)[] all =
        [.. worlds[(world - 1) % worlds.Length].Select(static one => (new Vector3(Vessel.Middle + one.X, one.Size * Piece.Width / 2, 0), one.Size))];

    public bool LeaveRoom(Vector3 toy) => Array.TrueForAll(all, one => Vector3.Distance(one.Place, toy) > (one.Size + 0.9f) * Piece.Width / 2);

    public IEnumerable<SceneObject> Make(PieceModel look) => all.Select(one => new SceneObject("Sleeper")
    {
        Position = one.Place,
        Scale = new(one.Size, one.Size, 1),
        Components = { new BallCollider { Radius = Piece.Width / 2, Friction = 0.05f } },
        Children = { Piece.Look(look, swingsUpright: false) },
    });
}
