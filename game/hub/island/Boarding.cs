using System.Numerics;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Hub.Island;

/// <summary>A seat that the baby can take.</summary>
sealed class Boarding : Component
{
    static readonly StateMachine sitting = new() { States = { new(GuestBaby.Idle, "ride") } };

    /// <summary>One guest for all rides.</summary>
    public required SceneObject Guest { get; init; }

    public static SceneObject Passenger()
    {
        var passenger = GuestBaby.Make(sitting, "baby/playground");
        passenger.Name = "Passenger";
        return passenger;
    }

    public void Board()
    {
        Guest.SetParent(Object, staysInPlace: false);
        (Guest.Position, Guest.Turn) = (Vector3.Zero, Vector3.Zero);
        Run.Sound.PlayOnce("voice/whee");
    }
}
