using System.Numerics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Hub.Island;

/// <summary>Keeps the ride's "View" beside its "Seat", always level, however that tumbles.</summary>
sealed class Alongside : Motion
{
    SceneObject ride = null!, seat = null!, view = null!;
    Vector3 beside;

    public override void Begin(SceneObject ride, Random random)
    {
        this.ride = ride;
        seat = ride.Tree().First(static part => part.Name == "Seat");
        view = Find(ride, "View");
        beside = view.Position;
    }

    public override void Step(float seconds) => view.Position = ride.FromWorld(seat.WorldPosition) + beside;
}
