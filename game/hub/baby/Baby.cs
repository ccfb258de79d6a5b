using Playhouse.Engine.Animation;
using Playhouse.Engine.Scenes;
using Playhouse.Engine.Sound;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Hub;

/// <summary>The baby as every page of the hub has it: dressed as the child left it, alive, its mouth moving to whatever "Main Camera" says.</summary>
public static class Baby
{
    /// <summary>Its voice stands a little above songs and effects, and what it repeats is as loud as what it says.</summary>
    const float VoiceVolume = 0.7f, RepeatedVolume = 0.4f;

    /// <param name="moves">One of <see cref="BabyMoves"/>.</param>
    /// <param name="talksBack">It listens to the microphone.</param>
    public static SceneObject Make(StateMachine moves, bool talksBack = false)
    {
        var baby = GuestBaby.Make(moves);
        var mouth = new MouthControl();
        var effects = new AudioSource();
        var coin = BabyCoin.Make();
        Component[] parts = [new BehavioursHelper { effects = effects }, new BabyCoin { Coin = coin }, mouth, new AudioToTalk { MouthHandler = mouth }];
        foreach (var part in parts) baby.Components.Add(part);
        baby.Children.Add(new("Effects") { Components = { effects } });
        baby.Children.Add(coin);
        if (!talksBack) return baby;

        var voice = new AudioSource { Volume = RepeatedVolume };
        baby.Components.Add(new Zelvora_RudozevScript { characterAnim = baby.Find<Animator>(), voxOutput = voice });
        baby.Children.Add(new("Voice") { Components = { voice, new AudioToTalk { audioOutput = voice, MouthHandler = mouth } } });
        return baby;
    }

    /// <summary>Plays what the mouth moves to: a line of its own, or a sound that it makes.</summary>
    public static void Say(this AudioSource mouth, Clip clip)
    {
        mouth.Volume = clip.Name.StartsWith("voice/", StringComparison.Ordinal) ? VoiceVolume : 1;
        mouth.Play(clip);
    }
}
