using Playhouse.Engine.Animation;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Racing.SpaceRacer;

/// <summary>On the flying baby: it leans into every curve.</summary>
public sealed class Pilot : Component
{
    public const string Steers = "steers", Cheers = "cheers";

    protected override void Update() => Get<Animator>().Set(Steers, GameSpaceRacerManager.Player.currentsteervalue);
}
