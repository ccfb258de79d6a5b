namespace Playhouse.Game.Games.Arcade.DartWheelGame;

/// <summary>A ring of a target.</summary>
/// <param name="hitDistance">From the target's middle to the ring's outer edge.</param>
public readonly record struct HitDistance(float hitDistance = 0.5f, int hitBonus = 100, string bonusText = "GREAT!", string bonusSound = "effects/star_1");
