/*
 * Checks that sound files are read exactly, that a recorded mix can be loaded again and that
 * damaged files never stop the game. Files are written to or copied into the test's own folder and
 * then read, either directly with Clip.Load or by name through the content of a Run. Clip.Read
 * fills a buffer in which the values of the channels alternate, left first, so a stereo buffer
 * needs two values for each sample. Damage comes from fixed seeds and can be repeated.
 */
using System.Runtime.CompilerServices;
using Playhouse.Engine;
using Playhouse.Engine.Content;
using Playhouse.Engine.Sound;
using Playhouse.Tests.Core;

namespace Playhouse.Tests.Sound;

public class ClipTests : InFolder
{
    /// <summary>
    /// The clip is named by its path in the content folder without the ending. 11025 samples at
    /// 44100 are exactly a quarter of a second, so padding at the end of the file must not be
    /// counted.
    /// </summary>
    [Fact]
    public void Files_keep_their_exact_length()
    {
        Directory.CreateDirectory(Path.Combine(folder, "music"));
        File.Copy(Beside("tone.ogg"), Path.Combine(folder, "music/tone.ogg"));
        using var run = new Run(new() { ContentFolder = folder });
        var tone = run.Content.Get<Clip>("music/tone");
        Assert.Equal(("music/tone", 2, 44100, 11025), (tone.Name, tone.Channels, tone.Frequency, tone.Samples));

        // A tenth of a second of 441 Hz, louder on the left.
        var samples = new float[2 * 4410];
        // The start is counted in samples of one channel, not in values of the buffer: 4410 skips
        // a tenth of a second. Even places then hold the left channel, odd ones the right.
        tone.Read(4410, samples);
        Assert.Equal(0.5f, samples.Where((_, i) => i % 2 == 0).Max(), 0.05f);
        Assert.Equal(0.25f, samples.Where((_, i) => i % 2 == 1).Max(), 0.05f);
    }

    /// <summary>Four dying tones: what a decoder blurs, loses or moves is found at their sudden beginnings.</summary>
    [Theory]
    [InlineData("beats.ogg", 48000)]
    [InlineData("low.ogg", 22050)] // all blocks are equally long
    public void A_file_sounds_as_it_was_recorded(string file, int frequency)
    {
        // A damaged copy that tells of three channels must not confuse the others.
        var damaged = File.ReadAllBytes(Beside(file));
        damaged[39] = 3;
        File.WriteAllBytes(Path.Combine(folder, file), damaged);
        // Must run before the good file is loaded, as anything a decoder keeps from one file to
        // the next would show only afterwards.
        Clip.Load(Path.Combine(folder, file)).Read(0, new float[100]);

        var clip = Clip.Load(Beside(file));
        var samples = new float[2 * clip.Samples];
        clip.Read(0, samples);
        Assert.Equal((frequency, 0.4f), (clip.Frequency, clip.Length));
        // Each sample is compared with the formula, so a shift of a few samples already fails at
        // the sudden start of a tone.
        for (var i = 0; i < clip.Samples; i++)
        {
            Assert.Equal(Recorded(i, 3000, 0.6), samples[2 * i], 0.03);
            Assert.Equal(Recorded(i, 2000, 0.3), samples[2 * i + 1], 0.03);
        }

        double Recorded(int sample, float pitch, double loudness)
        {
            // The remainder starts the tone anew each tenth of a second, which makes four in 0.4
            // seconds. The cast matters, since dividing whole numbers would give 0 for every
            // sample. By the end of its tenth a tone has sunk to e^-6, about 0.0025.
            var seconds = sample % (frequency / 10) / (double)frequency;
            return loudness * Math.Exp(-60 * seconds) * Math.Sin(2 * Math.PI * pitch * seconds);
        }
    }

    /// <summary>
    /// The compiler puts in the path of this source file for here, so the sound files are looked
    /// for next to it. Callers leave that argument out.
    /// </summary>
    static string Beside(string file, [CallerFilePath] string here = "") => Path.Combine(Path.GetDirectoryName(here)!, file);

    [Fact]
    public void A_recorded_mix_can_be_played_again()
    {
        var path = Path.Combine(folder, "mix.wav");
        using var run = new Run(new());
        // Recording starts before the sound is played, or its beginning would be missing from the
        // mix.
        run.Sound.Record(path, seconds: 0.5f);
        run.Sound.PlayOnce(new Clip("step", [.. Enumerable.Repeat(0.25f, 4800)], 48000));
        // 31 updates are a little more than the half second asked for, so the recording is
        // complete and can be read while the run is still open.
        for (var i = 0; i < 31; i++) run.Update();
        var mix = Clip.Load(path);
        var samples = new float[2 * mix.Samples];
        mix.Read(0, samples);
        Assert.Equal((0.5f, 48000, 2), (mix.Length, mix.Frequency, mix.Channels));
        // A tenth of a second at 0.25 went in. Each sample appears once per channel, so the count
        // is halved and must come to 4800 again, give or take 2.
        Assert.Equal(4800, samples.Count(s => s > 0.2f) / 2, 2.0);
    }

    /// <summary>
    /// 2000 bytes in the middle of a tune are overwritten, and its last quarter must still be
    /// heard.
    /// </summary>
    [Theory]
    [InlineData(30)] // bytes into a page: nobody knows how long its packets are
    [InlineData(0)] // nor where it begins
    public void A_tune_goes_on_behind_what_is_damaged(int offset)
    {
        var path = Path.Combine(ContentFolder.Default, "music/menu_1.ogg");
        var data = File.ReadAllBytes(path);
        // The search runs in the second half of the data only, so its result counts from there and
        // the half has to be added again.
        var page = data.AsSpan(data.Length / 2).IndexOf("OggS"u8) + data.Length / 2;
        new Random(1).NextBytes(data.AsSpan(page + offset, 2000));
        File.WriteAllBytes(Path.Combine(folder, "damaged.ogg"), data);
        var clip = Clip.Load(Path.Combine(folder, "damaged.ogg"));
        var later = new float[clip.Samples / 4];
        clip.Read(clip.Samples * 3 / 4, later);
        Assert.Contains(later, static sample => sample > 0.05f);
    }

    /// <summary>
    /// Tries a file with only the first mark of a format, one that ends inside its header, and an
    /// empty one.
    /// </summary>
    [Theory]
    [InlineData("OggS and then nothing that makes sense at all")]
    [InlineData("RIFFxxxxWAVEfmt ")]
    [InlineData("")]
    public void A_broken_file_is_an_error_for_developers_and_a_short_silence_for_players(string content)
    {
        Directory.CreateDirectory(Path.Combine(folder, "sounds"));
        File.WriteAllText(Path.Combine(folder, "sounds/broken.wav"), content);
        using var run = new Run(new() { ContentFolder = folder });
        run.Sound.PlayOnce("broken");
        run.Sound.PlayOnce("missing");
        run.Update();
        // One error for the broken file and one for the missing one. Neither call throws, and
        // asking for the broken clip still gives one with a short length.
        Assert.Equal(2, run.Log.Errors.Count);
        Assert.InRange(run.Content.Get<Clip>("broken").Length, 0.01f, 1);
    }

    /// <summary>
    /// 300 differently damaged copies are loaded and read. None may throw, and the errors at the
    /// end show that the damage was really met.
    /// </summary>
    [Fact]
    public void Whatever_is_damaged_in_a_file_the_game_goes_on()
    {
        Directory.CreateDirectory(Path.Combine(folder, "sounds"));
        using var run = new Run(new() { ContentFolder = folder });
        var whole = File.ReadAllBytes(Beside("beats.ogg"));
        var random = new Random(1);
        for (var i = 0; i < 300; i++)
        {
            // Every fourth file is also cut off at a random length, which may be 0. The range
            // makes a new array, so the whole file stays as it was for the next round.
            var damaged = whole[..(i % 4 == 0 ? random.Next(whole.Length) : whole.Length)];
            // Even rounds hit the first 4000 bytes, where an Ogg file has its headers, and odd
            // ones any place. For an empty file reach is 0 and the loop below is skipped, as there
            // is no byte to change.
            var reach = Math.Min(damaged.Length, i % 2 == 0 ? 4000 : whole.Length);
            for (var k = 0; k < 3 && reach > 0; k++) damaged[random.Next(reach)] = (byte)random.Next(256);
            File.WriteAllBytes(Path.Combine(folder, $"sounds/{i}.ogg"), damaged);
            run.Content.Get<Clip>($"{i}").Read(0, new float[100]);
        }
        Assert.NotEmpty(run.Log.Errors);
    }
}
