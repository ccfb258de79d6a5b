/*
 * Counts a timer down by the frame time and plays a random clip when it runs out, so the pause
 * runs from start to start of the sounds.
 */
using Playhouse.Engine;
using Playhouse.Engine.Scenes;
using Playhouse.Engine.Sound;

namespace Playhouse.Game.Games.SlidingVehicle;

/// <summary>Plays one of some sounds now and then.</summary>
public sealed class RandomSounds(params Clip[] sounds) : Component
{
    const float LeastPause = 5, MostPause = 11; // seconds

    float _time;

    protected override void Update()
    {
        if (sounds.Length == 0 || Object.Find<AudioSource>() is not { } source) return;
        // The timer begins at 0, so the first sound doesn't wait.
        if (_time <= 0)
        {
            _time = Random.Between(LeastPause, MostPause);
            source.Play(Random.Pick(sounds));
        }
        _time -= Time.Delta;
    }
}
