using Playhouse.Engine.Scenes;
using Playhouse.Engine.Sound;
using Playhouse.Game.Games.Runner;
using Playhouse.Stage.Play;
using Playhouse.Tests.Frame;

namespace Playhouse.Tests.Games.Runner;

public class SoundTests
{
    [Fact]
    public void One_looping_sound_takes_the_place_of_another_and_full_sources_drop_the_rest()
    {
        using var track = new Track();
        var manager = track.Player.The<AudioManager>();
        var (motor, wind) = (new clsAudio("effects/motor_loop") { isLooping = true }, new clsAudio("effects/wind_loop") { isLooping = true });
        AudioManager.PlaySoundFx(motor);
        AudioManager.PlaySoundFx(wind);
        Assert.Equal(wind.Clip, manager.LoopAudioSource!.Clip);
        Assert.Single(manager.AudioSourceLIst, static source => source.IsPlaying && source.Loop);
        manager.StopLoopAudio();
        Assert.DoesNotContain(manager.AudioSourceLIst, static source => source.IsPlaying && source.Loop);
    }

    [Theory]
    [InlineData(1, 0, 1)]
    [InlineData(0, 1, 0)]
    public void At_the_start_of_a_run_effects_follow_the_switch_of_the_music(int music, int effects, int muted)
    {
        using var track = new Track($"playSound {music}", $"playFx {effects}");
        var manager = track.Player.The<AudioManager>();
        Assert.Equal((muted, muted), (manager.isMuteSound, manager.isMuteFx));
    }

    [Theory]
    [InlineData(1, false)]
    [InlineData(2, true)]
    public void The_first_scene_behind_the_start_begins_without_clips(int index, bool keeps)
    {
        var scenes = new SceneList();
        var source = new AudioSource();
        scenes.Add("Menu", index, "Menu", () => new Plain(() =>
        {
            source.Clip = new clsAudio("effects/coin").Clip;
            return [new("Audio") { Components = { new AudioManager(), source } }];
        }));
        using var player = new Player("Menu", new() { Scenes = scenes });
        Assert.Equal(keeps, source.Clip != null);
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
