/*
 * Give fills the player's sound fields with new clips in one call, and a second call replaces
 * them. Where a volume, delay or loop is not given, the clip keeps its default.
 */
namespace Playhouse.Game.Games.Runner;

/// <summary>What is heard of the player.</summary>
static class PlayerSounds
{
    public static void Give(MyCharacter player)
    {
        player.LeftRightSound = new("effects/swish") { Volume = 0.5f };
        player.JumpSound = new("effects/jump") { Volume = 0.7f };
        player.SpringSound = new("effects/spring");
        player.JumperSound = new("effects/bounce");
        player.SlideUnderSound = new("effects/slide") { Volume = 0.7f };
        player.SideHitSound = new("effects/thud_soft");
        // The delay lets the thud be heard first where Contacts plays SideHitSound and this one
        // straight after each other.
        player.DogBarkingSound = new("effects/dog") { delay = 0.2f };
        player.DieSound = new("voice/aww") { Volume = 0.5f };
        player.KartEnd = new("effects/runner_crash");
        player.TrashCanHit = new("effects/runner_bin");
        player.BallSound = new("effects/ball");
        player.CheckenSound = new("effects/runner_chicken");
        // The five loops from here on do not end by themselves: what starts one must also stop it.
        player.SoundFlying = new("effects/runner_missile_loop") { isLooping = true, Volume = 0.6f };
        player.SoundKart = new("effects/motor_fast_loop") { isLooping = true, Volume = 0.35f };
        player.SoundMotorBike = new("effects/runner_bike_loop") { isLooping = true, Volume = 0.4f };
        player.SoundJetPack = new("effects/runner_jet_loop") { isLooping = true, Volume = 0.6f };
        player.SoundJumperBall = new("effects/runner_ball_loop") { isLooping = true, Volume = 0.5f };
        player.SpringDestroyeSound = new("effects/pop_2");
    }
}
