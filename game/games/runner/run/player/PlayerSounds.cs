namespace Playhouse.Game.Games.Runner;

/// <summary>Sounds that several sides of the player make.</summary>
sealed class PlayerSounds
{
    public readonly clsAudio SideHitSound = new("effects/thud_soft");
    public readonly clsAudio DogBarkingSound = new("effects/dog") { delay = 0.2f };
    public readonly clsAudio KartEnd = new("effects/runner_crash");

    /// <summary>Shoes or a vehicle vanish.</summary>
    public readonly clsAudio SpringDestroyeSound = new("effects/pop_2");
}
