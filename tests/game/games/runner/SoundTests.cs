using Playhouse.Engine.Sound;
using Playhouse.Game.Games.Runner;

namespace Playhouse.Tests.Games.Runner;

public class SoundTests
{
    [Fact]
    public void One_looping_sound_takes_the_place_of_another()
    {
        using var track = new Track();
        var manager = track.Player.The<AudioManager>();
        var source = manager.Object.Components.OfType<AudioSource>().Single(static source => source.Loop);
        var (motor, wind) = (new clsAudio("effects/motor_loop") { isLooping = true }, new clsAudio("effects/wind_loop") { isLooping = true });
        AudioManager.PlaySoundFx(motor);
        AudioManager.PlaySoundFx(wind);
        Assert.Equal((wind.Clip, true), (source.Clip, source.IsPlaying));
        manager.StopLoopAudio();
        Assert.False(source.IsPlaying);
    }

    [Theory]
    [InlineData(1, 0, 0)]
    [InlineData(0, 1, 1)]
    public void At_the_start_of_a_run_effects_follow_the_switch_of_the_music(int music, int effects, int heard)
    {
        using var track = new Track($"playSound {music}", $"playFx {effects}");
        Assert.Equal((heard, heard), (track.Player.Run.Sound.MusicVolume, track.Player.Run.Sound.EffectsVolume));
    }

    [Fact]
    public void The_sound_button_of_the_pause_is_remembered()
    {
        using var track = new Track();
        track.Player.The<GUIScript>().Pause();
        var pause = track.Player.The<UIPauseMenue>();
        pause.MuteSound();
        Assert.Equal((1, 1, true), (track.Player.Run.Prefs.GetInt("playSound"), track.Player.Run.Prefs.GetInt("playFx"), pause.UnMute.Active));
        pause.UnMuteSound();
        Assert.Equal((0, 0, true), (track.Player.Run.Prefs.GetInt("playSound"), track.Player.Run.Prefs.GetInt("playFx"), pause.Mute.Active));
    }
}
