using System.Numerics;
using Playhouse.Engine.Scenes;
using Playhouse.Engine.Sound;

namespace Playhouse.Game.Games.Arcade.Shooter;

/// <summary>What one shot lets out: a bullet from each barrel.</summary>
/// <param name="FireRate">Seconds between two shots.</param>
/// <param name="Sound">Heard once for all barrels.</param>
public sealed record Weapon(Pool Bullets, float FireRate, Clip? Sound, params Barrel[] Barrels)
{
    const float LowestPitch = 0.9f, HighestPitch = 1.15f;

    /// <param name="ahead">Where it points to, of length 1.</param>
    public void Fire(Vector3 from, Vector3 ahead)
    {
        var (random, aside) = (Engine.Run.Current.Random, Vector3.Cross(Vector3.UnitY, ahead));
        foreach (var barrel in Barrels)
        {
            var turn = barrel.RotationOffset + Engine.RandomExtensions.Between(random, -barrel.RandomRotationOffset, barrel.RandomRotationOffset);
            Bullets.Take(from + aside * barrel.Aside).Get<SpaceShooterBullet>().Fly(SpaceShooterBullet.Turned(ahead, turn));
        }
        if (Sound == null) return;
        var volume = Engine.RandomExtensions.Between(random, 0.5f, 1);
        SoundSpaceShooterController.Instance.Play(Sound, volume, Engine.RandomExtensions.Between(random, LowestPitch, HighestPitch));
    }
}

/// <param name="Aside">Units to the right of the muzzle.</param>
/// <param name="RotationOffset">Degrees to the right.</param>
/// <param name="RandomRotationOffset">Up to so many more, to either side.</param>
public readonly record struct Barrel(float Aside = 0, float RotationOffset = 0, float RandomRotationOffset = 0);
