using Playhouse.Engine;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Routines;
using Playhouse.Engine.Scenes;
using Playhouse.Engine.Sound;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Hub.Island;

/// <summary>The baby on board of a ride: it holds on, and again and again, or when it is touched, throws up its arms or waves.</summary>
public sealed class Passenger : Component
{
    const string Cheer = "ride_cheer", Wave = "ride_wave";
    const float Flow = 0.25f; // seconds from one movement into the next
    const float ShortestHold = 2.5f, LongestHold = 5; // seconds
    const float Joy = 2.4f; // seconds
    const float VoiceVolume = 0.5f;

    static readonly string[] voices = ["whee", "yay_0", "yay_1", "laugh_1", "laugh_3", "wow"];
    static readonly StateMachine moves = new() { States = { new(GuestBaby.Idle, "ride_hold"), new(Cheer, Cheer), new(Wave, Wave) } };

    /// <summary>The baby for a ride's "Seat".</summary>
    public static SceneObject Make()
    {
        var (baby, passenger) = (GuestBaby.Make(moves, "baby/rides"), new Passenger());
        baby.Components.Add(new AudioSource { Volume = VoiceVolume });
        baby.Components.Add(passenger);
        baby.Components.Add(new Ticklish(passenger.Rejoice));
        return baby;
    }

    protected override void SwitchedOn() => Begin(Ride());

    void Rejoice()
    {
        StopRoutines();
        Begin(Ride(isLaughing: true));
    }

    IEnumerator<Wait> Ride(bool isLaughing = false)
    {
        var (animator, voice) = (Get<Animator>(), Get<AudioSource>());
        yield return Wait.Frame;
        for (; ; isLaughing = false)
        {
            if (!isLaughing) voice.PlayOneShot("voice/" + Random.Pick(voices));
            animator.Enter(Random.Next(3) == 0 ? Wave : Cheer, Flow);
            yield return Wait.Seconds(Joy);
            animator.Enter(GuestBaby.Idle, Flow);
            yield return Wait.Seconds(Random.Between(ShortestHold, LongestHold));
        }
    }
}
