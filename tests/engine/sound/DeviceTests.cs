using System.Diagnostics;
using Playhouse.Engine;

namespace Playhouse.Tests.Sound;

public class DeviceTests
{
    /// <summary>With a clock on the wall, files are decoded and the system's devices opened beside the game. The silent driver stands in for them.</summary>
    [Fact]
    public void SpeakerAndMicrophoneWorkBesideTheGame()
    {
        SDL.SDL3.SDL_SetHint(SDL.SDL3.SDL_HINT_AUDIO_DRIVER, "dummy");
        var clock = Stopwatch.StartNew();
        using var run = new Run(new() { WallClock = () => clock.Elapsed.TotalSeconds });
        run.Sound.Music.Play("music/basketball");
        run.Microphone.Start();

        Assert.True(SpinWait.SpinUntil(() => run.Sound.IsLive, 30_000));
        var heard = new float[1024];
        Assert.True(SpinWait.SpinUntil(() => Loudness() > 0.1f, 30_000));
        Assert.True(SpinWait.SpinUntil(HasListened, 30_000));

        run.Sound.Away = true;
        Assert.True(SpinWait.SpinUntil(() => Loudness() == 0, 30_000));
        Assert.Empty(run.Log.Errors);

        float Loudness()
        {
            run.Sound.LastSamples(heard);
            return heard.Max();
        }

        bool HasListened()
        {
            run.Update();
            return run.Microphone.Position > 1000;
        }
    }
}
