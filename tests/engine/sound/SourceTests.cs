/*
 * Plays clips through an AudioSource, through one-shots and through the music player, and judges
 * them by the samples that were last mixed. Time moves only with the updates, 60 to a second, so
 * each test can count exactly where a clip must be. Tones of known loudness make the peak of one
 * update enough to tell which sounds are in the mix and how strongly. Where the peak says too
 * little, the samples are compared one by one with what the clip itself reads.
 */
using Playhouse.Engine;
using Playhouse.Engine.Scenes;
using Playhouse.Engine.Sound;
using Playhouse.Tests.Core;

namespace Playhouse.Tests.Sound;

public class SourceTests
{
    /// <summary>
    /// One update's share of a second: 48000 / 60.
    /// </summary>
    const int UpdateFrames = 800;

    /// <summary>
    /// xUnit makes a new instance of the class for each test, so no test inherits the state of
    /// another's source.
    /// </summary>
    readonly AudioSource source = new();

    /// <summary>
    /// The sine advances 0.1 radians a sample whatever the frequency. A cycle is about 63 samples,
    /// so at 48000 one update holds some twelve cycles and its peak comes very close to the
    /// loudness.
    /// </summary>
    static Clip Tone(float seconds, int frequency = 48000, float loudness = 0.5f, string name = "tone") =>
        new(name, [.. Enumerable.Range(1, (int)(seconds * frequency)).Select(i => loudness * MathF.Sin(i * 0.1f))], frequency);

    Run Open() => TestRun.Of(new SceneObject("Radio") { Components = { source } });

    static float LoudnessOf(AudioSource source)
    {
        var samples = new float[UpdateFrames];
        source.LastSamples(samples);
        return samples.Max(Math.Abs);
    }

    /// <summary>
    /// Measures the whole mix, music and one-shots included, while LoudnessOf hears a single
    /// source.
    /// </summary>
    static float Loudness(Run run)
    {
        var samples = new float[UpdateFrames];
        run.Sound.LastSamples(samples);
        return samples.Max(Math.Abs);
    }

    [Theory]
    [InlineData(1, 60)]
    [InlineData(1.5f, 40)]
    [InlineData(0.5f, 120)]
    public void Pitch_changes_how_long_a_clip_plays(float pitch, int updates)
    {
        using var run = Open();
        source.Pitch = pitch;
        source.Play(Tone(1, frequency: 22050));
        // Stops one update short of the end. At pitch 1.5, 39 updates reach 0.975 of the clip's
        // one second, and the fortieth ends it and sets the time back to 0.
        run.Updates(updates - 1);
        Assert.True(source.IsPlaying);
        Assert.Equal((updates - 1) * pitch / 60, source.Time, 1e-4);
        run.Update();
        Assert.False(source.IsPlaying);
        Assert.Equal(0, source.Time);
    }

    [Fact]
    public void What_is_played_is_heard_sample_by_sample_and_then_there_is_nothing()
    {
        using var run = Open();
        var clip = Tone(0.1f);
        var (expected, mixed, own) = (new float[1024], new float[1024], new float[1024]);
        source.Play(clip);
        run.Updates(5);
        // The clip has 4800 samples and 4000 have been played, so the last 1024 begin at 2976 and
        // lie wholly inside it.
        clip.Read(5 * UpdateFrames - 1024, expected);
        run.Sound.LastSamples(mixed);
        source.LastSamples(own);
        Assert.Equal(expected, own);
        Assert.Equal(expected, mixed);

        // Eight updates make 6400 samples, 1600 past the clip's end, so the last 1024 must be
        // empty.
        run.Updates(3);
        run.Sound.LastSamples(mixed);
        source.LastSamples(own);
        Assert.All(mixed.Concat(own), sample => Assert.Equal(0f, sample));
    }

    /// <summary>Long pieces are decoded as they play, for each source by itself: from anywhere, over the end, at any speed.</summary>
    [Fact]
    public void Long_pieces_are_heard_sample_by_sample_wherever_they_begin()
    {
        var other = new AudioSource { Loop = true };
        using var run = TestRun.Of(new SceneObject("Radio") { Components = { source } }, new SceneObject("Other") { Components = { other } });
        var tune = run.Content.Get<Clip>("music/menu_1");
        // Whole seconds, so that the start times the frequency is an exact frame. The 200 updates
        // that follow last 3.3 seconds and so cross the end.
        var nearEnd = (int)tune.Length - 2;
        source.Loop = true;
        source.Play(tune);
        other.Play(tune);
        source.Time = nearEnd;
        Hear(source, nearEnd * tune.Frequency, updates: 200);
        // The other source has been playing during the first 200 updates as well, so it is
        // compared from there on.
        Hear(other, 200 * UpdateFrames, updates: 200);

        source.Pause();
        source.Time = 7;
        run.Updates(5);
        source.Play();
        // The faded samples would not equal the clip's, so this update is left out and the
        // comparison starts one update later.
        run.Update(); // fades in
        Hear(source, 7 * tune.Frequency + UpdateFrames, updates: 3);

        source.Time = 0;
        source.Pitch = 8;
        run.Updates(300);
        source.Pitch = 1;
        // At pitch 8 each update passes 6400 frames, so 300 of them lead to frame 1920000, from
        // where normal speed must match again.
        Hear(source, 300 * 8 * UpdateFrames, updates: 3);

        source.Time = tune.Length - 0.5f;
        source.Loop = false;
        // Half a second takes 30 updates. One more fills the last samples with silence.
        run.Updates(31);
        Assert.Equal((false, 0f), (source.IsPlaying, LoudnessOf(source)));

        void Hear(AudioSource source, int from, int updates)
        {
            // The piece is read as stereo pairs and heard as their average, so twice as many
            // values are expected as are heard. The position counts frames, not values.
            var (expected, heard) = (new float[2 * UpdateFrames], new float[UpdateFrames]);
            for (var i = 0; i < updates; i++, from += UpdateFrames)
            {
                run.Update();
                source.LastSamples(heard);
                tune.Read(from, expected);
                for (var s = 0; s < heard.Length; s++) Assert.Equal((expected[2 * s] + expected[2 * s + 1]) * 0.5f, heard[s]);
            }
        }
    }

    [Fact]
    public void Pause_stop_and_switching_off()
    {
        using var run = Open();
        source.Loop = true;
        source.Play(Tone(1));
        run.Updates(90);
        // 90 updates are 1.5 seconds, once around the one-second loop and half a second on.
        Assert.Equal(0.5f, source.Time, 1e-4);

        source.Pause();
        run.Updates(10);
        Assert.Equal((false, 0f), (source.IsPlaying, Loudness(run)));
        Assert.Equal(0.5f, source.Time, 1e-4);

        source.Play();
        run.Updates(6);
        Assert.Equal(0.6f, source.Time, 1e-4);

        run.Sound.Paused = true;
        run.Updates(10);
        // Pausing all sound silences the source but does not count as its own pause: it still says
        // that it plays.
        Assert.Equal((true, 0f), (source.IsPlaying, Loudness(run)));
        run.Sound.PlayOnce(Tone(1));
        run.Updates(2);
        // A clip played through Sound itself is heard even during that pause.
        Assert.Equal(0.5f, Loudness(run), 1e-3);
        run.Sound.Paused = false;

        source.Object.Active = false;
        // The one-second clip from above still has 58 updates to go, so the mix falls silent only
        // after those.
        run.Updates(70);
        Assert.Equal((false, 0f), (source.IsPlaying, Loudness(run)));
    }

    [Fact]
    public void One_shots_overlap_but_a_crowd_never_hurts()
    {
        using var run = Open();
        source.Volume = 0.5f;
        source.PlayOneShot(Tone(1, loudness: 0.4f));
        source.PlayOneShot(Tone(1, loudness: 0.4f), volume: 0.5f);
        run.Updates(3);
        Assert.False(source.IsPlaying);
        // Both clips run in step, so their peaks add up: 0.4 * 0.5 + 0.4 * 0.5 * 0.5 = 0.3.
        // One-shots do not make the source count as playing.
        Assert.Equal(0.3f, Loudness(run), 1e-3);

        // Simply added, 200 full tones would peak near 200.
        for (var i = 0; i < 200; i++) run.Sound.PlayOnce(Tone(1, loudness: 1));
        for (var i = 0; i < 20; i++)
        {
            run.Update();
            Assert.InRange(Loudness(run), 0, 1);
        }
    }

    [Fact]
    public void Music_goes_on_across_scenes_and_makes_room_for_speech()
    {
        using var run = Open();
        var (first, second) = (Tone(10, loudness: 0.2f, name: "music/first"), Tone(10, loudness: 0.1f, name: "music/second"));
        run.Sound.Music.Play(first);
        run.Updates(30);
        run.Scenes.Load("Other");
        run.Sound.Music.Play(first);
        run.Updates(30);
        // Asking for the song that already plays must not start a second copy, which could raise
        // the peak above 0.2.
        Assert.Equal(0.2f, Loudness(run), 1e-3);

        // The speech is itself silent, so only the music is measured: it sinks to 40 percent of
        // 0.2.
        run.Sound.PlayOnce(Tone(2, loudness: 0, name: "voice/hello"));
        run.Updates(60);
        Assert.Equal(0.08f, Loudness(run), 1e-2);
        // 135 updates have passed since the speech began. It took 120, so the music has had 15 to
        // rise again.
        run.Updates(75);
        Assert.InRange(Loudness(run), 0.1f, 0.15f); // slowly, for more may be said
        run.Updates(300);
        Assert.Equal(0.2f, Loudness(run), 1e-3);

        run.Sound.Music.Play(second, fade: 0.5f);
        // The fade takes 30 updates. The two more leave a full update of the second song alone.
        run.Updates(32);
        Assert.Equal(0.1f, Loudness(run), 1e-3);
        run.Sound.Music.Play(first, cuts: true);
        run.Updates(3);
        Assert.Equal(0.2f, Loudness(run), 1e-3); // no gap
        run.Sound.MusicVolume = 0;
        run.Updates(3);
        Assert.Equal(0, Loudness(run));
    }

    /// <summary>A scene stops its song when it closes, and the next one may ask for the same.</summary>
    [Fact]
    public void A_song_that_the_next_scene_wants_too_goes_on_where_it_was()
    {
        using var run = Open();
        // The samples rise from 0 to 1 over ten seconds, so the loudness shows the place in the
        // song.
        var growing = new Clip("song", [.. Enumerable.Range(0, 480_000).Select(static i => i / 480_000f)], 48000);
        run.Sound.Music.Play(growing);
        run.Updates(180);
        run.Sound.Music.Stop(0.6f);
        run.Scenes.Load("Other");
        run.Sound.Music.Play(growing);
        run.Updates(60);
        // Three seconds before the change and one after it give 0.4. A song begun anew would stand
        // at 0.1.
        Assert.Equal(0.4f, Loudness(run), 0.01f);
    }

    [Fact]
    public void Sound_that_goes_on_allocates_nothing()
    {
        using var run = Open();
        source.Loop = true;
        source.Play(Tone(1, frequency: 44100));
        run.Sound.Music.Play("music/menu_1");
        run.Microphone.Start();
        var (samples, bins) = (new float[1024], new float[Signal.Bins]);
        // The first round makes whatever is made once. Only the second is measured, and it is long
        // enough for the one-second loop to pass its end.
        Listen();
        var before = GC.GetAllocatedBytesForCurrentThread();
        Listen();
        Assert.Equal(0, GC.GetAllocatedBytesForCurrentThread() - before);

        void Listen()
        {
            for (var i = 0; i < 100; i++)
            {
                run.Update();
                source.LastSamples(samples);
                source.Spectrum(bins);
            }
        }
    }
}
