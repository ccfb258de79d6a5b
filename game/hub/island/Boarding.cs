using System.Numerics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Hub.Island;

/// <summary>A seat that the baby can take.</summary>
sealed class Boarding : Component
{
    /// <summary>One guest for all rides.</summary>
    public required SceneObject Guest { get; init; }

    public void Board()
    {
        Guest.SetParent(Object, staysInPlace: false);
        (Guest.Position, Guest.Turn) = (Vector3.Zero, Vector3.Zero);
    }
}
