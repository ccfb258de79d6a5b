/*
 * Feeds speech, noise and echo into the simulated microphone of Page_Main and checks when the baby
 * listens (isLisen) and when it speaks the recording back (isRudozev). Several tests check after
 * each update, 60 to the second, so that even a short lapse is caught. Setting
 * actionsAnimationsNumber to zero keeps the baby's own actions from disturbing a measurement.
 * Speech names the recorded sentence, and Hearing makes the noise and the echo.
 */
using System.Runtime.CompilerServices;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Sound;
using Playhouse.Game.Hub;
using Playhouse.Stage.Play;

namespace Playhouse.Tests.Hub;

public sealed class TalkBackTests
{
    const float SpeechSeconds = 2.58f; // of hello.wav

    [Theory]
    [InlineData(1, 0)]
    [InlineData(0.25f, 0)]      // softly, as a computer's microphone hears it
    [InlineData(1, 0.03f)]      // beside a fan
    [InlineData(0.5f, 0.015f)]
    public void What_was_said_comes_back_whole_and_higher_a_second_later_once(float volume, float fan)
    {
        using var player = new Player("Page_Main");
        var baby = player.The<Zelvora_RudozevScript>();
        player.The<RudozevBehaviours>().actionsAnimationsNumber = 0; // no ideas of its own
        if (fan > 0) player.Run.Microphone.Hear(Hearing.Noise(fan, 20));
        player.Seconds(2); // it has said hello

        player.Run.Microphone.Hear(Speech, volume);
        player.Seconds(0.4);
        Assert.True(baby.isLisen, "it listens at once");
        player.Seconds(SpeechSeconds - 0.4);
        var waited = 0;
        // Counting starts as the sentence ends, since 0.4 s of it were spent above. The answer is
        // due after 54 to 66 updates (0.9 to 1.1 s); the cap of 120 only ends a hopeless wait, and
        // 120 / 60 = 2 fails the range.
        while (!baby.isRudozev && waited < 120) { player.Update(); waited++; }
        Assert.InRange(waited / 60f, 0.9f, 1.1f);

        var voice = baby.voxOutput!;
        Assert.Equal(1.5f, voice.Pitch);
        // The clip may hold up to 0.6 s more than the sentence, but less would mean that a part
        // was cut off.
        Assert.InRange(voice.Clip!.Length, SpeechSeconds, SpeechSeconds + 0.6f);
        var mouth = 0f;
        while (baby.isRudozev) { player.Update(); mouth = Math.Max(mouth, Shape(player, "MouthOpen")); }
        Assert.True(mouth > 0.5f, "its mouth moves");

        // Eight quiet seconds would show the baby answering its own voice or the fan.
        for (var i = 0; i < 8 * 60; i++)
        {
            player.Update();
            Assert.False(baby.isRudozev || baby.isLisen, "once is enough");
        }
        Assert.Equal(0, player.The<MouthControl>().dbValue);
        player.Run.Microphone.Hear(Speech, volume);
        player.Until(() => baby.isRudozev, SpeechSeconds + 1.5f, "the next answer");
    }

    [Theory]
    [InlineData(0.01f, 0)] // a microphone that gives pure silence between words
    [InlineData(0.01f, 0.0025f)]
    [InlineData(0.05f, 0.012f)]
    public void Soft_voices_and_short_words_are_heard(float voice, float room) => Assert.Equal(5, Hearing.Repeated(voice, room, tries: 5));

    /// <summary>
    /// The listening time outlasts the noise, 15 s against 10 and 2 s against 0.02, so the end of
    /// the noise is tested like its start.
    /// </summary>
    [Theory]
    [InlineData(10, 15)] // somebody switches a fan on, and off again
    [InlineData(0.02f, 2)] // a click
    public void Noise_alone_is_never_repeated(float lasts, int listenSeconds)
    {
        using var player = new Player("Page_Main");
        var baby = player.The<Zelvora_RudozevScript>();
        player.The<RudozevBehaviours>().actionsAnimationsNumber = 0;
        player.Seconds(1);
        player.Run.Microphone.Hear(Hearing.Noise(0.03f, lasts));
        for (var i = 0; i < listenSeconds * 60; i++)
        {
            player.Update();
            // Only speaking is forbidden during the noise. Listening may begin at its onset, but
            // must have been given up by the end.
            Assert.False(baby.isRudozev);
        }
        Assert.False(baby.isLisen);
    }

    [Theory]
    [InlineData(0.3f)]
    [InlineData(2)] // the microphone stands before the speakers
    public void It_hears_itself_through_the_speakers_and_never_answers(float echo)
    {
        using var player = new Player("Page_Main");
        // Here baby is the RudozevBehaviours, and ears is the script that other tests call baby.
        var (ears, baby) = (player.The<Zelvora_RudozevScript>(), player.The<RudozevBehaviours>());
        baby.actionsAnimationsNumber = 0;
        Hearing.Echo(player, echo);
        player.Seconds(4);
        foreach (var sound in baby.speechClips.Concat(BabyActs.Sounds.Distinct().Select(player.Run.Content.Get<Clip>)))
        {
            player.Run.Sound.PlayOnce(sound);
            // One second beyond the clip's length leaves room for a late reaction to its echo.
            for (var i = 0; i < (sound.Length + 1) * 60; i++)
            {
                player.Update();
                Assert.False(ears.isLisen, $"It took its \"{sound.Name}\" for a voice.");
            }
        }
    }

    [Theory]
    [InlineData(0)]
    [InlineData(0.5f)]
    public void Who_talks_over_it_is_heard_from_the_moment_it_is_silent(float echo)
    {
        using var player = new Player("Page_Main");
        var (ears, baby) = (player.The<Zelvora_RudozevScript>(), player.The<RudozevBehaviours>());
        baby.actionsAnimationsNumber = 0;
        if (echo > 0) Hearing.Echo(player, echo);
        player.Seconds(4);
        var voice = baby.musicSource!;
        // The clip must end well before the sentence of 2.58 s: being shorter than 1.5 s, it
        // leaves more than 1.08 s of speech to be heard in silence.
        voice.Say(baby.speechClips.First(static clip => clip.Length is > 0.8f and < 1.5f));
        player.Run.Microphone.Hear(Speech);
        while (voice.IsPlaying)
        {
            player.Update();
            Assert.False(ears.isLisen);
        }
        player.Until(() => ears.isLisen, 0.7);
        player.Until(() => ears.isRudozev, SpeechSeconds + 1);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void It_hears_nothing_while_another_window_is_in_use_or_the_game_stands(bool losesFocus)
    {
        using var player = new Player("Page_Main");
        var baby = player.The<Zelvora_RudozevScript>();
        player.Seconds(4);
        player.Run.Microphone.Hear(Speech);
        player.Until(() => baby.isLisen, 1);
        // Either cause alone must close the microphone by the very next update.
        if (losesFocus) player.Run.Input.HasFocus = false;
        else player.Run.Time.Hold(baby);
        for (var i = 0; i < 5 * 60; i++)
        {
            player.Update();
            Assert.False(player.Run.Microphone.IsListening || baby.isLisen || baby.isRudozev);
        }
        player.Run.Input.HasFocus = true;
        player.Run.Time.Release(baby);
        player.Seconds(1);
        player.Run.Microphone.Hear(Speech);
        player.Until(() => baby.isRudozev, 5);
    }

    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    [InlineData(2)]
    public void Who_speaks_is_not_interrupted(int updates)
    {
        using var player = new Player("Page_Main");
        var baby = player.The<Zelvora_RudozevScript>();
        player.Seconds(5);
        player.The<RudozevBehaviours>().DoAction(8); // it waves, and greets 0.35 s later
        // The sentence starts 0, 1 or 2 updates after the action, well before the greeting due at
        // 0.35 s, so that the greeting falls into the time of listening.
        player.Updates(updates);
        player.Run.Microphone.Hear(Speech);
        player.Until(() => baby.isLisen, 2);
        player.Until(() => !baby.isLisen, SpeechSeconds + 1.5);
        // Checked in the update in which listening ends: it must have turned into an answer and
        // not merely been dropped.
        Assert.True(baby.isRudozev);
    }

    [Fact]
    public void What_the_game_plays_is_not_recorded()
    {
        using var player = new Player("Page_Main");
        var baby = player.The<Zelvora_RudozevScript>();
        player.Seconds(4);
        player.Tap(player.Object("music"));
        player.Run.Microphone.Hear(Speech);
        for (var i = 0; i < 5 * 60; i++)
        {
            player.Update();
            Assert.False(baby.isLisen || baby.isRudozev);
        }
        player.Run.Sound.EffectsVolume = player.Run.Sound.MusicVolume = 0;
        player.The<RudozevBehaviours>().actionsAnimationsNumber = 0;
        player.Seconds(1);
        player.Run.Microphone.Hear(Speech);
        player.Until(() => baby.isLisen, 2, "that it listens again");
    }

    [Fact]
    public void Speech_across_the_end_of_the_recording_loop_is_repeated_in_one_piece()
    {
        using var player = new Player("Page_Main");
        player.The<RudozevBehaviours>().actionsAnimationsNumber = 0;
        var baby = player.The<Zelvora_RudozevScript>();
        // The restart follows the new length, so that a loop of 5 s begins here. Speech from 3.9 s
        // to 6.48 s then crosses the loop's end 1.1 s into the sentence; its last third begins at
        // 1.72 s and so lies beyond the seam.
        baby.maxRecordLength = 5;
        baby.restartExternMic();
        player.Seconds(3.9);
        player.Run.Microphone.Hear(Speech);
        player.Until(() => baby.isRudozev, 6);

        var said = new float[(int)(SpeechSeconds * 22050)];
        baby.voxOutput!.Clip!.Read((int)(0.3f * 22050), said);
        // The last third of the sentence lies behind the loop's end.
        Assert.True(Signal.Rms(said.AsSpan(0, said.Length / 3)) > 0.05f && Signal.Rms(said.AsSpan(said.Length * 2 / 3)) > 0.05f);
    }

    [Fact]
    public void No_action_interrupts_it_while_it_listens()
    {
        using var player = new Player("Page_Main");
        player.Seconds(1);
        player.Run.Microphone.Hear(Speech);
        player.Until(() => player.The<Zelvora_RudozevScript>().isLisen, 1);
        player.The<RudozevBehaviours>().DoAction(RudozevBehaviours.Surprise);
        player.Seconds(0.5);
        // Half a second after DoAction the state is still a listening one, so the action was
        // turned down.
        Assert.StartsWith("listen_", player.Object("Baby").Get<Animator>().State);
        player.Until(() => player.The<Zelvora_RudozevScript>().isRudozev, 5);
    }

    [Fact]
    public void A_microphone_may_come_and_go()
    {
        using var player = new Player("Page_Main");
        var baby = player.The<Zelvora_RudozevScript>();
        player.The<RudozevBehaviours>().actionsAnimationsNumber = 0;
        player.Run.Microphone.Connected = false;
        // Spoken to a microphone that is not there, so this sentence must be lost. The later one
        // must work without a call of restartExternMic.
        player.Run.Microphone.Hear(Speech);
        player.Seconds(4);
        Assert.False(baby.isLisen || baby.isRudozev);

        player.Run.Microphone.Connected = true;
        player.Seconds(1);
        player.Run.Microphone.Hear(Speech);
        player.Until(() => baby.isRudozev, 5);
        Assert.Equal(0, player.Run.Log.ErrorCount);
    }

    [Fact]
    public void Rumble_is_cut_and_a_voice_is_kept()
    {
        Assert.InRange(Kept(50), 0, 0.4f);
        Assert.InRange(Kept(400), 0.9f, 1);

        // Gives the share of a tone's loudness that is left. CutRumble changes the samples in
        // place, so the loudness before has to be taken first. A tone of 50 Hz may keep at most
        // 0.4, one of 400 Hz must keep at least 0.9.
        static float Kept(float pitch)
        {
            float[] tone = [.. Enumerable.Range(0, 22050).Select(i => MathF.Sin(2 * MathF.PI * pitch * i / 22050))];
            var before = Signal.Rms(tone);
            VoiceFilter.CutRumble(tone);
            return Signal.Rms(tone) / before;
        }
    }

    /// <summary>
    /// Found beside this source file by the path noted at compile time, so the tests need the
    /// source folder where it was built.
    /// </summary>
    internal static string Speech => Path.Combine(Path.GetDirectoryName(Here())!, "hello.wav");

    static string Here([CallerFilePath] string path = "") => path;

    static float Shape(Player player, string name)
    {
        var model = player.Object("Baby").Get<Model>();
        return model.Pose.Shapes[model.File.Shape(name)];
    }
}
