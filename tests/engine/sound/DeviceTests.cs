/*
 * Runs a whole game against SDL's disk audio driver, so that what would reach the loudspeaker can
 * be read back as samples. WaitUntil keeps updating the game while it waits, whereas Play only
 * waits for the speaker file to grow, which leaves the game standing still. The test alternates
 * the two to play a clip, interrupt it and start music, then measures the stretches of sound and
 * silence in the file.
 */
using System.Diagnostics;
using System.Runtime.InteropServices;
using Playhouse.Engine;
using Playhouse.Engine.Sound;
using Playhouse.Tests.Core;
using static SDL.SDL3;

namespace Playhouse.Tests.Sound;

public class DeviceTests : InFolder
{
    /// <summary>With a clock on the wall, the system's devices play and listen beside the game. Files stand in for them.</summary>
    [Fact]
    public void Speaker_and_microphone_work_beside_the_game()
    {
        var (speaker, microphone) = (Path.Combine(folder, "speaker.raw"), Path.Combine(folder, "microphone.raw"));
        File.WriteAllBytes(microphone, []);
        // SDL reads these hints when its audio starts, so they must be set before the Run exists.
        SDL_SetHint(SDL_HINT_AUDIO_DRIVER, "disk");
        SDL_SetHint(SDL_HINT_AUDIO_DISK_OUTPUT_FILE, speaker);
        SDL_SetHint(SDL_HINT_AUDIO_DISK_INPUT_FILE, microphone);
        // Two seconds of a constant 0.25: with no zero inside the clip, the first zero after it
        // begins marks a real pause.
        var clip = new Clip("step", [.. Enumerable.Repeat(0.25f, 2 * 48000)], 48000);
        var clock = Stopwatch.StartNew();
        using (var run = new Run(new() { WallClock = () => clock.Elapsed.TotalSeconds }))
        {
            run.Microphone.Start();
            WaitUntil(() => run.Sound.IsLive && run.Microphone.Position > 1000);
            run.Sound.PlayOnce(clip);
            Play(seconds: 0.1f);
            run.Sound.Away = true; // and no updates come
            Play(seconds: 1);
            run.Sound.Away = false;
            WaitUntil(() => !run.Sound.WasHeard(0));
            Play(seconds: 0.5f);
            run.Sound.Music.Play("music/basketball");
            WaitUntil(() => Played().TakeLast(4800).Max() > 0.05f);
            Assert.Empty(run.Log.Errors);

            void WaitUntil(Func<bool> isTrue) => Assert.True(SpinWait.SpinUntil(() =>
            {
                run.Update();
                return isTrue();
            }, 30_000));

            void Play(float seconds)
            {
                // The file holds stereo floats, 8 bytes a frame: 0.1 seconds are 4800 frames, or
                // 38400 bytes.
                var end = new FileInfo(speaker).Length + (long)(seconds * 48000) * 2 * sizeof(float);
                Assert.True(SpinWait.SpinUntil(() => new FileInfo(speaker).Length > end, 30_000));
            }
        }

        // One step in two parts with a pause between them, of which nothing is lost, and then music.
        var left = Played();
        var begin = Array.FindIndex(left, static sample => sample > 0);
        var pause = Array.IndexOf(left, 0, begin);
        var second = Array.FindIndex(left, pause, static sample => sample > 0);
        var end = Array.IndexOf(left, 0, second);
        // Both parts together must come to the clip's 96000 samples, give or take 3000.
        Assert.Equal(clip.Samples, pause - begin + end - second, 3000.0);
        Assert.True(second - pause > 4800);
        Assert.Contains(left.Skip(end), static sample => sample > 0.05f);

        // Channels alternate in the file, so the even positions are the left one.
        float[] Played() => [.. MemoryMarshal.Cast<byte, float>(File.ReadAllBytes(speaker)).ToArray().Where((_, i) => i % 2 == 0)];
    }
}
