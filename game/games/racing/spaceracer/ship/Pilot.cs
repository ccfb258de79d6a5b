using Playhouse.Engine.Animation;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Racing.SpaceRacer;

/// <summary>On the flying baby: it leans into every curve.</summary>
public sealed class Pilot : Component
{
    public const string Steers = "steers", Cheers = "cheers";

    protected override void Update() => Get<Animator>().Set(Steers, GameSpaceRacerManager.Player.currentsteervalue);
}

/// <summary>On what flies out behind the ship: the faster, the more.</summary>
public sealed class Exhaust : Component
{
    const float Rate = 16, Boosted = 150; // a second, and more for each part of speed gained

    protected override void Update() =>
        Get<Particles>().Rate = MathF.Max(0, Rate + Boosted * (GameSpaceRacerManager.Player.SpeedMultiplier - 1));
}
