using System.Numerics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Hub.Island;

/// <summary>Keeps the ride's "View" beside its "Seat", as the part turns on which the view stands, however the seat tumbles.</summary>
sealed class Alongside : Motion
{
    /// <summary>In a round seat the baby turns towards the view.</summary>
    public bool TurnsSeat { get; init; }

    SceneObject seat = null!, view = null!;
    Vector3 beside;

    public override void Begin(SceneObject ride, Random random)
    {
        seat = ride.Tree().First(static part => part.Name == "Seat");
        view = ride.Tree().First(static part => part.Name == "View");
        beside = view.Position;
    }

    public override void Step(float seconds)
    {
        view.Position = view.Parent!.FromWorld(seat.WorldPosition) + beside;
        if (!TurnsSeat) return;
        var way = seat.Parent!.FromWorld(view.WorldPosition) - seat.Position;
        seat.Turn = new(0, float.RadiansToDegrees(MathF.Atan2(-way.X, -way.Z)), 0); // who sits there looks backwards
    }
}
