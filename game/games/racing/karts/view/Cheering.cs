using Playhouse.Engine.Animation;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Racing.Karts;

/// <summary>Tells the baby at the wheel that it has won.</summary>
sealed class Cheering : Component
{
    public const string Won = "won";

    protected override void Update() => Get<Animator>().Set(Won, Scenes.Find<CircuitManager>() is { HasWon: true });
}
