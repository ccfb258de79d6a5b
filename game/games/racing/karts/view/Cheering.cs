using Playhouse.Engine.Animation;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Racing.Karts;

/// <summary>Tells the baby at the wheel that it has arrived: that is a joy in any place.</summary>
sealed class Cheering : Component
{
    public const string Arrived = "arrived";

    protected override void Update() => Get<Animator>().Set(Arrived, Scenes.Find<CircuitManager>() is { EndPlace: > 0 });
}
