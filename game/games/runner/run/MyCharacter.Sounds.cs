/*
 * Keeps one ready sound for each event of the run, with its own volume, delay and looping, for the
 * other parts of the class to hand to AudioManager.PlaySoundFx.
 */
namespace Playhouse.Game.Games.Runner;

/// <summary>What is heard of the player.</summary>
public sealed partial class MyCharacter
{
    readonly clsAudio LeftRightSound = new("effects/swish") { Volume = 0.5f };
    readonly clsAudio JumpSound = new("effects/jump") { Volume = 0.7f };
    /// <summary>
    /// PlayJumpSound asks for the springs first, so this one wins over JumperSound when both could
    /// apply.
    /// </summary>
    readonly clsAudio SpringSound = new("effects/spring");
    readonly clsAudio JumperSound = new("effects/bounce");
    readonly clsAudio SlideUnderSound = new("effects/slide") { Volume = 0.7f };
    readonly clsAudio SideHitSound = new("effects/thud_soft");
    readonly clsAudio DogBarkingSound = new("effects/dog") { delay = 0.2f };
    readonly clsAudio DieSound = new("voice/aww") { Volume = 0.5f };
    readonly clsAudio KartEnd = new("effects/runner_crash");
    readonly clsAudio TrashCanHit = new("effects/runner_bin");
    readonly clsAudio BallSound = new("effects/ball");
    readonly clsAudio CheckenSound = new("effects/runner_chicken");
    readonly clsAudio SoundFlying = new("effects/runner_missile_loop") { isLooping = true, Volume = 0.6f };
    readonly clsAudio SoundKart = new("effects/motor_fast_loop") { isLooping = true, Volume = 0.35f };
    readonly clsAudio SoundMotorBike = new("effects/runner_bike_loop") { isLooping = true, Volume = 0.4f };
    readonly clsAudio SoundJetPack = new("effects/runner_jet_loop") { isLooping = true, Volume = 0.6f };
    /// <summary>
    /// MoveForwed starts it when the ball is on the ground and sets isRideHeard, so that it is not
    /// started again in each step; the next jump stops the loop and clears the flag.
    /// </summary>
    readonly clsAudio SoundJumperBall = new("effects/runner_ball_loop") { isLooping = true, Volume = 0.5f };
    readonly clsAudio SpringDestroyeSound = new("effects/pop_2");
}
