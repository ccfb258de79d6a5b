using Playhouse.Engine.Animation;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;
using Playhouse.Engine.Sound;

namespace Playhouse.Game.Games.Racing.SpaceRacer;

/// <summary>On the flying baby: it leans into every curve.</summary>
public sealed class Pilot : Component
{
    public const string Steers = "steers", Cheers = "cheers";

    protected override void Update() => Get<Animator>().Set(Steers, GameSpaceRacerManager.Player.currentsteervalue);
}

/// <summary>What flies out behind the ship, and its hum: the faster, the more and the higher.</summary>
public sealed class Exhaust : Component
{
    const float Rate = 16, Boosted = 150; // a second, and more for each part of speed gained

    protected override void Update()
    {
        var (speed, hum) = (GameSpaceRacerManager.Player.SpeedMultiplier, Get<AudioSource>());
        Get<Particles>().Rate = MathF.Max(0, Rate + Boosted * (speed - 1));
        (hum.Pitch, hum.Mute) = (0.5f + speed / 2, GameSpaceRacerManager.CurrentState == GameState.Paused);
    }
}

/// <summary>Shows a soap bubble about the ship as long as nothing can stop it.</summary>
public sealed class Safety(SceneObject bubble) : Component
{
    protected override void Update() => bubble.Active = GameSpaceRacerManager.Player.isInvincible;
}
